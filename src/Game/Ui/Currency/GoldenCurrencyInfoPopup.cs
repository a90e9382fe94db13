using static Game.Look;

namespace Game;

/// <summary>How the golden currency is earned.</summary>
public sealed class GoldenCurrencyInfoPopup : Component
{
    const float Width = 820, IconSize = 250;

    [Template("ui/GoldenCurrencyInfoPopup")]
    static SceneObject View(GoldenCurrencyInfoPopup popup)
    {
        var ok = Push("ok", Localization.Localize("ok_upper", "OK"), Tone.Forward, 420, 136);
        ok.Clicked = () => Window.CloseWindow(popup.Object);
        return Popup(popup, Width,
            Icon(GoldenCurrencyName.Icon, IconSize).Object,
            Heading(App.Meta.GetGoldenCurrencyNameUpper(), 74).Object,
            Paragraph(Localization.Localize("golden_apples_explanation",
                "Find words in a row without a mistake to earn Golden Apples.\n\nThe longer your streak, the more each word earns!")).Object,
            ok.Object);
    }
}
