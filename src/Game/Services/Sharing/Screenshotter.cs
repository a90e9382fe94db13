/*
 * Shares a picture through the native share sheet, together with a text and a link to the current
 * level. The lobby button waits for the menu to go, then TakeScreenshot has the screen captured
 * and hands the picture to Share; ShareDefault paints one from the title's landscape and icon
 * instead. Share encodes either as PNG, writes it into a local folder and passes on the path.
 */
using SkiaSharp;

namespace Game;

/// <summary>Shares a picture of the level, with a link that shows a friend the letters but none of the answers that are still open.</summary>
public sealed class Screenshotter : Feature
{
    const string Folder = "shared";

    /// <summary>Until the menu is off the screen.</summary>
    const float MenuSeconds = 0.7f;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Screenshot", "camera", "share_level_upper", "SHARE LEVEL", () => After(MenuSeconds, TakeScreenshot))
    {
        Place = LobbyPlace.None,
        Row = MenuRow.Screenshot,
        IsHidden = () => !SceneDictator.IsInGameScene(),
        NeedsInternet = true,
    }];

    public override IEnumerable<Prospect> Prospects => [];

    static string UrlShare => PublicPage.Address(string.Format(App.Meta.GetUrlSharePrefix(), App.Configuration.gameConfig.recommenderUrl), "/word/invite?");

    /// <summary>
    /// The time in the name goes down to the second, so later screenshots get files of their own.
    /// </summary>
    public static void TakeScreenshot() => Painter.Capture(picture => Share(picture, $"{DateTimeCheat.Now:yyyy-MM-dd-HHmmss}.png"));

    /// <summary>The game itself, without a level.</summary>
    public static void ShareDefault()
    {
        using var picture = DefaultPicture();
        Share(picture, "share-default.png");
    }

    static void Share(SKImage picture, string name)
    {
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        var file = LocalFolder.File(LocalFolder.Named(Folder), name);
        var text = string.Format(App.Meta.GetShareTextScreenShot(), "#" + App.Configuration.appConfig.gameName.Replace(" ", ""));
        // If the file can't be written, the path is empty and the text and link are still shared.
        SharePlugin.Share(text, CurrentLevelLink(), text, "", LocalFolder.Write(file, png.ToArray()) ? file! : "");
    }

    internal static string CurrentLevelLink()
    {
        return new Uri(UrlShare + App.Meta.DescribeSharedLevel()).AbsoluteUri;
    }

    /// <summary>The title's icon in its first landscape.</summary>
    static SKImage DefaultPicture()
    {
        // The rim centres the icon: (1080 - 480) / 2 leaves 300 on each side.
        const int size = 1080, iconSize = 480, rim = (size - iconSize) / 2;
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        var smooth = new SKSamplingOptions(SKCubicResampler.Mitchell);
        if (Resources.Sprite("backgrounds/" + Landscapes.Of(App.Game)[0])?.Image is { } landscape)
        {
            var side = Math.Min(landscape.Width, landscape.Height);
            // Cuts the largest square out of the middle, so that nothing is stretched: of 1920 x
            // 1080 it takes 1080 x 1080 from x = 420.
            surface.Canvas.DrawImage(landscape, SKRect.Create((landscape.Width - side) / 2f, (landscape.Height - side) / 2f, side, side), new SKRect(0, 0, size, size), smooth);
        }
        if (Resources.Sprite($"game/{App.Game}/icon")?.Image is { } icon)
            surface.Canvas.DrawImage(icon, SKRect.Create(rim, rim, iconSize, iconSize), smooth);
        return surface.Snapshot();
    }
}
