/*
 * Builds one chest as a scene object in which a closed picture, an open picture and the prize lie
 * on top of each other, either the first or the other two being active. The button only reports
 * the tap; the owner decides whether Open follows, which flies a key in and shows the prize once
 * it has landed. Chests that stayed shut get Reveal at the end, which shows the prize paled. Both
 * ways take the button's handler away, so a chest is tapped to effect once.
 */
using static Game.Look;

namespace Game;

/// <summary>A chest that opens when a key has flown into it, and shows what was in it.</summary>
public sealed class KeyToRichesChest : Component
{
    const float Size = 196, KeySeconds = 0.55f, PaleAlpha = 0.55f;

    public required ChestReward Reward { get; init; }

    SceneObject closed = null!, open = null!, prize = null!;
    PushButton button = null!;

    public bool IsOpen { get; private set; }
    public bool Interactable { set => button.Interactable = value; }

    public static SceneObject View(int number, ChestReward reward, Action<KeyToRichesChest> tapped)
    {
        var chest = new KeyToRichesChest { Reward = reward };
        var amount = Pill(LocalNumbers.Show(reward.Amount), 36, 0.86f, "amount").Object.At(0, 22, Anchors.Bottom);
        chest.closed = Icon("chest-gold", Size).Object;
        chest.open = Icon("chest-gold-open", Size).Object;
        chest.prize = new SceneObject("prize") { reward.Picture(Size * 0.56f).At(0, 34), amount }.Fill();
        chest.open.Active = chest.prize.Active = false;
        chest.button = new PushButton { Clicked = () => tapped(chest) };
        var view = new SceneObject($"Chest{number}") { new TouchArea(), chest.button, chest, chest.closed, chest.open, chest.prize };
        view.Size = new(Size);
        return view;
    }

    /// <summary>The reward was paid already.</summary>
    public void Open(SceneObject key, Action opened)
    {
        // Set before the flight, so that a chest whose key is still in the air already counts as
        // open for the owner and for Reveal.
        IsOpen = true;
        button.Clicked = null;
        key.FlyTo(Object, KeySeconds, bow: 0.2f).Ease(Ease.InQuad).Then(() =>
        {
            key.Destroy();
            Show();
            ParticleEffects.StarBurst.PlayOn(Object);
            AudioController.Sounds?.PlayGameSpecificSound("ChestOpen", 0);
            opened();
        });
    }

    /// <summary>What the player has left behind.</summary>
    public void Reveal()
    {
        // An opened chest keeps its full colours; only the prizes that were missed are paled.
        if (IsOpen)
            return;
        button.Clicked = null;
        Show();
        Object.GetOrAdd<OpacityGroup>().FadeTo(PaleAlpha, 0.3f);
    }

    void Show()
    {
        closed.Active = false;
        open.Active = prize.Active = true;
        open.PunchScale(0.18f, 0.4f, vibrato: 4);
        // Starts from nothing, so that ScaleTo has the whole way to grow.
        prize.Scale = Vector2.Zero;
        prize.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }
}
