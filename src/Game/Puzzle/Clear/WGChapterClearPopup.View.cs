/*
 * Builds the chapter's card with stars, title, gift, reward and buttons, and stores the parts that
 * the panel animates or changes later. Reward and buttons start invisible, and PlayStartAnims
 * fades them in.
 */
using static Game.Look;

namespace Game;

public partial class WGChapterClearPopup
{
    internal static WGChapterClearPopup View(LevelCompletePopup popup)
    {
        var panel = new WGChapterClearPopup
        {
            levelCompletePopup = popup,
            collectButtonCanvasGroup = new() { Alpha = 0, BlocksTouches = false },
            normalRewardCanvasGroup = new() { Alpha = 0 },
            coinsAnimControl = new() { anchorOverride = Anchor.topRight },
        };
        var reward = new SceneObject("reward")
        {
            panel.normalRewardCanvasGroup,
            Field(),
            new Row { Spacing = 20, Padding = new(60, 24), Align = Align.Center },
            (panel.normalRewardCoin = Icon("coin", 120)),
            (panel.coinRewardAmount = Heading(size: 84, color: Palette.DeepOrange)),
        };
        // Both buttons share one fade group, and Setup leaves just one of them active. Until the
        // fade is over, the group keeps touches off whichever it is.
        var buttons = new SceneObject("buttons") { panel.collectButtonCanvasGroup, new Column() };
        buttons.Add(panel.collectButton = Push("Continue", Localization.Localize("collect_upper", "COLLECT"), Tone.Action));
        buttons.Add(panel.continueButton = Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward));
        var card = ClearCard.View(panel, panel.stars = new ClearStars(), panel.text_chapter = Heading(size: 84));
        card.Add(Icon("gift", 210));
        card.Add(reward);
        card.Add(buttons);
        // Needs panel.Object, so it comes after ClearCard.View has been given the panel. The
        // flying coins belong to the panel and not to the card.
        panel.Object.Add(new SceneObject("coins") { panel.coinsAnimControl });
        return panel;
    }
}
