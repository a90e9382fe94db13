using static Game.Look;

namespace Game;

public partial class LevelClearPopup
{
    const float OfferWidth = 620, OfferHeight = 116;

    internal static LevelClearPopup View(LevelCompletePopup popup)
    {
        var panel = new LevelClearPopup { levelCompletePopup = popup, tapToContinueCanvasGroup = new OpacityGroup() };
        var card = ClearCard.View(panel, panel.stars = new ClearStars(),
            panel.praise = Heading(size: 120),
            panel.text_progress = Paragraph(size: 48));
        card.Add(ChapterProgress.View());
        card.Add(Offers(panel));
        panel.buttonContinue = Push("Continue", Localization.Localize("next_level_upper", "NEXT LEVEL"), Tone.Forward);
        card.Add(new SceneObject("click_to_continue") { panel.tapToContinueCanvasGroup, new Column(), panel.buttonContinue });
        return panel;
    }

    /// <summary>One of them at most is shown.</summary>
    static SceneObject Offers(LevelClearPopup panel)
    {
        panel.postLevelRewardedButton = Offer("FreeHint", "free_hint_upper", "FREE HINT", "bulb");
        panel.postLevelAlphabetButton = Offer("FreeLetter", "free_letter_upper", "FREE LETTER", "letters");
        panel.postLevelAdControlButton = Offer("NoAds", "x_levels_no_ads_upper", "{0} LEVELS NO ADS", "video");
        panel.postLevelAdControlButtonText = LabelOf(panel.postLevelAdControlButton.Object);
        return new SceneObject("offers")
        {
            Active = false,
            Content = { (panel.postLevelButtonsCanvasGroup = new()), new Column(), panel.postLevelRewardedButton, panel.postLevelAlphabetButton, panel.postLevelAdControlButton },
        };
    }

    static NetworkedButton Offer(string name, string key, string text, string icon) =>
        Push<NetworkedButton>(name, Localization.Localize(key, text), Tone.Calm, OfferWidth, OfferHeight, icon);
}
