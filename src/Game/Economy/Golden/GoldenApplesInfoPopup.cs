using static Game.Look;

namespace Game;

/// <summary>How the golden currency is earned.</summary>
public sealed class GoldenApplesInfoPopup : Popup
{
    /// <summary>In the middle of a level it stands above the wheel, and the next touch takes it away and goes on to the game.</summary>
    public bool GivesWay;

    public override WindowBackgroundType Backdrop => GivesWay ? WindowBackgroundType.UNBLOCKED : base.Backdrop;

    protected override SceneObject View()
    {
        var card = Card(820,
            Icon(GoldenCurrencyName.Icon, GivesWay ? 170 : 250),
            Heading(App.Meta.GetGoldenCurrencyNameUpper(), 74),
            Paragraph(Localization.Localize("golden_apples_explanation",
                "Find words in a row without a mistake to earn Golden Apples.\n\nThe longer your streak, the more each word earns!")),
            GivesWay ? null : Ok(Close));
        return GivesWay ? GameArea.AboveWheel(new SceneObject("AboveWheel") { card }) : card;
    }

    protected override void OnFrame()
    {
        if (GivesWay && Pointer.WasPressed)
            Close();
    }
}
