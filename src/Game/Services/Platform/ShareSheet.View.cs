using static Game.Look;

namespace Game;

public partial class ShareSheet
{
    [Template("platform/ShareSheet")]
    static SceneObject View()
    {
        var sheet = new ShareSheet
        {
            picture = new() { Fit = ImageFit.Contain },
            text = Paragraph(name: "message"),
            close = Closer(),
            copyCaption = Paragraph(Localization.Localize("copy", "Copy"), 36),
            saveCaption = Paragraph(Localization.Localize("save_picture", "Save picture"), 36),
        };
        var popup = Popup(sheet, 880,
            Heading(Localization.Localize("share_upper", "SHARE")).Object,
            new SceneObject("picture") { sheet.picture, new LayoutItem { Width = 700, Height = 620 } },
            sheet.text.Object,
            new SceneObject("ways")
            {
                new Row { Spacing = 60, Align = Align.Top },
                Way(sheet.copy = Disc("Copy", "clipboard"), sheet.copyCaption),
                Way(sheet.mail = Disc("Mail", "email"), Paragraph(Localization.Localize("email", "E-mail"), 36)),
                Way(sheet.save = Disc("Save", "picture"), sheet.saveCaption),
            });
        popup.Find("card")!.AtCorner(sheet.close);
        return new SceneObject { new Canvas { Order = Depth.System }, new Image { Color = Palette.Deep.Fade(0.72f) }, popup }.Fill();
    }

    static SceneObject Way(Button button, Label caption) => new(button.Name + " way") { new Column { Spacing = 16 }, button, caption };
}
