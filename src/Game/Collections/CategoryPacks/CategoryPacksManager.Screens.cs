/*
 * Joins the pack manager to the lobby, the board and the tracking. The lobby button and
 * ShowInLobby both lead to Open, which brings up the list of packs. The board and spending hooks
 * depend on Played, which is null unless a pack is being played.
 */
using static Game.Look;

namespace Game;

public sealed partial class CategoryPacksManager
{
    /// <summary>
    /// Built anew on each get, so the unlock and display levels follow the economy's present
    /// values. There is news while a completed pack waits to be counted, or when an unseen pack can
    /// be bought; packs without words in the player's language are left out by the size check.
    /// </summary>
    public override IEnumerable<LobbyButton> LobbyButtons => [new("CategoryPacks", "books", "categories_upper", "CATEGORIES", Open)
    {
        Place = LobbyPlace.Left,
        Row = MenuRow.Categories,
        UnlockLevel = App.getGameEcon.categoryUnlockLevel,
        DisplayLevel = App.getGameEcon.categoriesButtonDisplayLevel,
        HasNews = () => PackNewlyCompleted != null || CategoryPackData.packList.Exists(pack => SizeOf(pack.packId) > 0 && IsPackNewlyDiscovered(pack)),
        Teaser = new(5, 101, 150, Localization.Localize("reminder_categories", "Categories mode is almost unlocked! Find themed words and earn MORE COINS!")),
    }];

    public void Open()
    {
        // Set before the screen opens, and told apart by scene: the same method serves the pause
        // menu in a game and the lobby.
        AmplitudePluginHelper.LastFeatureAccessPoint =
            SceneDictator.IsInGameScene() ? FeatureAccessPoints.categories_pause_categories_button : FeatureAccessPoints.categories_lobby_categories_button;
        FeatureScreens.Open(new CategoryPacksScreen());
    }

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        // Counted from the progress on each call. Whether a pack is complete depends on its size
        // in the current language, so this total can change with the language.
        tracked["Total Categories Complete"] = TotalCompletedPacks;
        tracked["Total Categories Purchased"] = TotalPurchasedPacks;
    }

    /// <summary>After a pack's last level: back to the lobby, and there to the other packs.</summary>
    internal void ShowInLobby() => GoOnInLobby(Open);

    /// <summary>The word of the theme stands in the pack's colour.</summary>
    public override void DescribeSpending(string source, Dictionary<string, object> tracked) => tracked["Categories"] = (Played != null).ToString();

    public override void OnBoardLoaded(GameLevel level)
    {
        // Colours the answer row that holds the theme's word. WordOf gives it without bars, as the
        // comparison needs; with no pack in play, no board or no matching row, nothing is
        // coloured.
        if (Played is { } pack && AnswerBoard.instance?.getLines.Find(row => row.answer == BoardMode.Current.WordOf(level)) is { } row)
            foreach (var cell in row.cells)
                cell.SetNewBackgroundAndColor(pack.color);
    }
}
