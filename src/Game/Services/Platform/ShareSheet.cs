/*
 * Shows a card with the shared text, link and picture, and under them the ways to take these
 * along. View reads Content once and leaves out whatever is empty or can't be shown. Copy and Save
 * report back by changing the caption under their own button, while mail is handed to the browser
 * as a mailto address.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>Lets the player take along what a feature shares: text and link by clipboard or mail, the picture as a file.</summary>
public sealed class ShareSheet : Popup
{
    const float Width = 880;

    /// <summary>
    /// Fields, unlike the caption for mail, because Copy and Save change their text after the view
    /// is built.
    /// </summary>
    readonly Label copyCaption = Paragraph(Localization.Localize("copy", "Copy"), 36), saveCaption = Paragraph(Localization.Localize("save_picture", "Save picture"), 36);

    public required SharedContent Content;

    public override IWindowFamily? Family => SystemWindowManager.Ready;

    public static ShareSheet Example() => new() { Content = new("I found a new word game!", "https://example.com/word/invite?from=me") };

    protected override SceneObject View()
    {
        // An empty path, a missing file and one that can't be decoded all give null. Then both the
        // picture and the button to save it are left out.
        var picture = File.Exists(Content.Picture) && SKImage.FromEncodedData(Content.Picture) is { } decoded ? new Sprite(decoded) : null;
        return Card(Width,
            Heading(Localization.Localize("share_upper", "SHARE")),
            picture == null ? null : new SceneObject("picture") { new Image(picture) { Fit = ImageFit.Contain }, new LayoutItem { Width = 700, Height = 620 } },
            Content.Text.Length > 0 ? Paragraph(Content.Text, name: "message") : null,
            Content.Url.Length > 0 ? Link() : null,
            new SceneObject("ways")
            {
                new Row { Spacing = 60, Align = Align.Top },
                Way("Copy", "clipboard", copyCaption, Copy),
                Way("Mail", "email", Paragraph(Localization.Localize("email", "E-mail"), 36), () => Browser.Open(Content.Mail)),
                picture == null ? null : Way("Save", "picture", saveCaption, Save),
            },
            Closer(Close));
    }

    /// <summary>A long address can't wrap: its beginning tells where it leads.</summary>
    SceneObject Link()
    {
        // An address of 60 characters shows its first 44 and the dots; one of exactly 44 shows
        // whole. Only the label is cut: Copy and mail take the address from Content.
        const int longest = 44;
        var link = Paragraph(Content.Url.Length > longest ? Content.Url[..longest] + "…" : Content.Url, name: "link", color: Palette.DeepAccent);
        link.FitLine(40, 20);
        link.Object.Size = new(Width - 2 * CardPadding, 52);
        return link.Object;
    }

    static SceneObject Way(string name, string icon, Label caption, Action clicked)
    {
        var button = Disc(name, icon);
        button.Clicked = clicked;
        return InColumn(16, button, caption);
    }

    void Copy()
    {
        // Text and link, each on its own line; an empty one leaves no blank line.
        Clipboard.Text = Content.Message;
        copyCaption.Text = Localization.Localize("copied", "Copied!");
    }

    void Save()
    {
        // Create makes the pictures folder if the player has none yet.
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create);
        try
        {
            // The file itself is copied, not the decoded picture, so format and quality stay. The
            // time in the name keeps saves apart down to the second; a second save within the same
            // one replaces the first. Dots stand between hours, minutes and seconds because
            // Windows allows no colon in a file name.
            File.Copy(Content.Picture, Path.Combine(folder, $"{App.Game} {DateTime.Now:yyyy-MM-dd HH.mm.ss}{Path.GetExtension(Content.Picture)}"), overwrite: true);
            saveCaption.Text = Localization.Localize("saved_in_pictures", "In your pictures");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A full disk or a folder without write access ends here, and the sheet stays open for
            // another try. Other kinds of exceptions pass through.
            Log.Warning($"The picture can't be saved: {exception.Message}");
            saveCaption.Text = Localization.Localize("not_saved", "Not saved");
        }
    }
}
