/*
 * Keeps a button with the chest's picture and its missing words in step with the manager by
 * comparing both in each frame; a click opens the progress popup.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>The chest that is being filled, and how many words it still needs.</summary>
sealed class ZentivoWordChestDisplay : Component
{
    const float HopSeconds = 0.3f;

    readonly PushButton button = Disc("Chest", "chest-wood", 66);
    readonly Label left = Pill("", 34, name: "left");
    string icon = "";
    int shown = -1;

    static ZentivoWordChestManager Chest => ZentivoWordChestManager.Instance!;

    public static SceneObject View()
    {
        var display = new ZentivoWordChestDisplay();
        display.button.Clicked = () => Popups.Open(new ZentivoWordChestProgressPopup());
        display.button.Object.Add(display);
        display.button.Object.Add(display.left.Object.At(0, -8, Anchors.Bottom));
        return display.button.Object;
    }

    protected override void OnFrame()
    {
        var (now, words) = (Chest.CurrentWordChestType.Icon(), Chest.WordsLeft);
        if (words == shown && now == icon)
            return;
        // shown is -1 until the first frame, so the first filling doesn't hop.
        if (shown >= 0)
            button.Object.Jump(22, HopSeconds);
        (icon, shown) = (now, words);
        // The picture is looked up as chest-wood whichever sprite it shows, so this name must
        // match the one given to Disc.
        button.Object.Find("chest-wood")!.Get<Image>()!.Sprite = Resources.Sprite("icons/" + now);
        left.Text = words.ToString();
    }
}
