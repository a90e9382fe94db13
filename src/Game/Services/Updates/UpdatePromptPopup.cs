using varnholt.plugins;
using static Game.Look;

namespace Game;

/// <summary>Leads to the store page of a newer version.</summary>
public sealed class UpdatePromptPopup : Popup
{
    public required string Url;

    /// <summary>The game can't be played on with this version.</summary>
    public bool MustUpdate;

    public override bool HearsBackKey => !MustUpdate;

    public static UpdatePromptPopup Example() => new() { Url = "" };

    protected override SceneObject View() => Card(880,
        Icon("gift", 200),
        Heading(Localization.Localize("update_upper", "NEW VERSION")),
        Paragraph(Localization.Localize("update_explanation", "There is a newer version of the game, with fresh levels and surprises.")),
        Push("Update", Localization.Localize("update_now_upper", "UPDATE NOW"), Tone.Forward, () => SharePlugin.OpenURL(Url)),
        MustUpdate ? null : Closer(Close));
}
