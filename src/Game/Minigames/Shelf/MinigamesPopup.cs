using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>All small games on one page, with the player's rank in each.</summary>
public sealed class MinigamesPopup : Popup
{
    const float Width = 1008, RowWidth = 464, RowHeight = 180, Gap = 20;
    const int Columns = 2;

    readonly List<MinigameButton> myButtons = [];

    protected override SceneObject View() => Skin.Wear(MinigameSkin.Instance, () =>
    {
        var list = InCells("list", Columns, new(RowWidth, RowHeight), Gap);
        foreach (var game in App.Configuration.minigamesConfig.minigames.Where(IsListed))
        {
            var button = new MinigameButton(game, this);
            myButtons.Add(button);
            list.Add(button.View());
        }
        return Card(Width, Heading(Localization.Localize("minigames_upper", "MINIGAMES"), 76), list, Closer(Close)).WithWidth(wide: Width + Columns * (RowWidth + Gap));
    });

    /// <summary>One that was played before stays, whatever its level.</summary>
    static bool IsListed(MiniGame game) => (game.enabled || CompanyDevices.CompanyDevice())
        && (App.Meta.PlayerLevel >= game.UnlockLevel || game.deeplinkIndex == Bootstrapper.DeeplinkedWhichMinigame || Preferences.Has(game.id));

    /// <summary>While one is fetched or begins, the others wait.</summary>
    internal void ToggleLoading(bool isLoading) => myButtons.ForEach(button => button.ToggleInteractable(!isLoading));
}
