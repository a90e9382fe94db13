/*
 * Lets the player type a name or roll a random one, then hands it to MyProfile. The rolled text is
 * remembered, so that Confirm can tell it from a typed one.
 */
using static Game.Look;

namespace Game;

/// <summary>A new name for the player: typed, or by chance.</summary>
public sealed class ChangeNamePopup : Popup
{
    const int LongestName = 24;

    TextInput entry = null!;
    PushButton confirm = null!;

    /// <summary>The text is as the dice gave it.</summary>
    string? rolled;

    protected override SceneObject View()
    {
        // The callback uses the button assigned in the next statement, so it must not run while
        // the entry is being built.
        entry = Entry("Name", SocialManager.ProfileName, text => confirm.Interactable = text.Trim().Length > 0, LongestName, 620);
        confirm = Push("Confirm", Localization.Localize("confirm_upper", "CONFIRM"), Tone.Forward, Confirm, 480, 136);
        confirm.Interactable = false;
        return Card(900,
            Heading(Localization.Localize("your_name_upper", "YOUR NAME")),
            InRow(24, entry.Object, Disc("RandomName", "die", 58).Do(Roll).Object),
            confirm.Object,
            Closer(Close));
    }

    void Roll() => entry.Text = rolled = SocialManager.GetRandomProfileName();

    void Confirm()
    {
        // An untouched roll is passed on as it is; a roll edited by even one letter goes through
        // Clean like typed text.
        MyProfile.SetName(entry.Text == rolled ? entry.Text : MyProfile.Clean(entry.Text));
        Close();
    }
}
