/*
 * Builds one row of the list in MoreGamesPopup: icon, name and a button that depends on whether
 * the game is installed. The whole row passes its taps on to that button, so both behave alike.
 */
using static Game.Look;

namespace Game;

/// <summary>A game in the list: a tap anywhere starts it.</summary>
static class MoreGamesItem
{
    /// <summary>
    /// Public because the popup reckons the height of its scrolling list from it.
    /// </summary>
    public const float Height = 170;

    const string Campaign = "networkbonus";
    const float IconSize = 126, ButtonWidth = 270, ButtonHeight = 104;

    public static SceneObject View(GameApp game, float width)
    {
        var name = Heading(game.UniqueName, 58, name: "name");
        name.Align = Align.Left;
        var row = new SceneObject(game.UniqueName) { Field(40), game.Icon(IconSize).At(28 + IconSize / 2, 0, Anchors.Left) };
        row.Size = new(width, Height);
        // Keeps 56 + 126 = 182 free for the icon and 270 + 56 = 326 for the button, so that a long
        // name covers neither.
        row.Add(name.Object.Fill(56 + IconSize, 16, ButtonWidth + 56, 16));
        var button = game.IsInstalled ? Installed(game) : New(game);
        // A tap beside the button is one on it.
        row.Add(new PushButton { Clicked = () => button.Clicked?.Invoke() });
        row.Add(button.Object.At(-28 - ButtonWidth / 2, 4, Anchors.Right));
        return row;
    }

    /// <summary>
    /// Opens without asking for a connection, as the game is already on the device.
    /// </summary>
    static PushButton Installed(GameApp game) =>
        Push("Play", Localization.Localize("installed_upper", "INSTALLED"), Tone.Quiet, () => game.Open(Campaign), ButtonWidth, ButtonHeight);

    static NetworkedButton New(GameApp game)
    {
        var button = Push<NetworkedButton>("Install", Localization.Localize("install_upper", "INSTALL"), Tone.Forward, ButtonWidth, ButtonHeight);
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
            {
                game.Open(Campaign);
                return;
            }
            var notice = Message.InternetRequired();
            // The list is itself an open popup, and the notice has to appear above it.
            notice.IsInFront = true;
            Popups.Open(notice);
        };
        return button;
    }
}
