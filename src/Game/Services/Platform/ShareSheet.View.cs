/*
 * Builds the share sheet's objects in code: a dimmed background over the full screen with a card
 * on it. View makes the ShareSheet first and puts the labels and buttons into its fields while it
 * lays them out, so that the sheet can reach them later. Message, link and picture get no content
 * here.
 */
using static Game.Look;

namespace Game;

public partial class ShareSheet
{
    const float Width = 880;

    [Template("platform/ShareSheet")]
    static SceneObject View()
    {
        var sheet = new ShareSheet
        {
            picture = new() { Fit = ImageFit.Contain },
            text = Paragraph(name: "message"),
            link = Paragraph(name: "link", color: Palette.DeepOrange),
            close = Closer(),
            copyCaption = Paragraph(Localization.Localize("copy", "Copy"), 36),
            saveCaption = Paragraph(Localization.Localize("save_picture", "Save picture"), 36),
        };
        // The three ways' buttons are assigned inside this call, so sheet.copy, sheet.mail and
        // sheet.save are set only once it has run.
        var popup = Popup(sheet, Width,
            Heading(Localization.Localize("share_upper", "SHARE")).Object,
            new SceneObject("picture") { sheet.picture, new LayoutItem { Width = 700, Height = 620 } },
            sheet.text.Object,
            sheet.link.Object,
            new SceneObject("ways")
            {
                new Row { Spacing = 60, Align = Align.Top },
                Way(sheet.copy = Disc("Copy", "clipboard"), sheet.copyCaption),
                Way(sheet.mail = Disc("Mail", "email"), Paragraph(Localization.Localize("email", "E-mail"), 36)),
                Way(sheet.save = Disc("Save", "picture"), sheet.saveCaption),
            });
        // A long address can't wrap.
        (sheet.link.Size, sheet.link.MaxSize, sheet.link.MinSize, sheet.link.Wraps) = (0, 40, 20, false);
        sheet.link.Object.Size = new(Width - 2 * CardPadding, 52);
        // The closer goes on last, because the card it hangs on is found by name in the finished
        // popup.
        popup.Find("card")!.AtCorner(sheet.close);
        return new SceneObject { new Canvas { Order = Depth.System }, new Image { Color = Palette.Deep.Fade(0.72f) }, popup }.Fill();
    }

    static SceneObject Way(Button button, Label caption) => new(button.Name + " way") { new Column { Spacing = 16 }, button, caption };
}
