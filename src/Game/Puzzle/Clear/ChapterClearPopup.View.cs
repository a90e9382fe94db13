using static Game.Look;

namespace Game;

public partial class ChapterClearPopup
{
    internal static ChapterClearPopup View(LevelCompletePopup popup)
    {
        var panel = new ChapterClearPopup
        {
            levelCompletePopup = popup,
            collectButtonCanvasGroup = new() { Alpha = 0, BlocksTouches = false },
            normalRewardCanvasGroup = new() { Alpha = 0 },
            bonusGroup = new(),
        };
        var reward = new SceneObject("reward")
        {
            panel.normalRewardCanvasGroup,
            Field(),
            new Row { Spacing = 20, Padding = new(60, 24), Align = Align.Center },
            (panel.normalRewardCoin = Icon("coin", 120)),
            (panel.coinRewardAmount = Heading(size: 84, color: Palette.DeepOrange)),
        };
        var buttons = new SceneObject("buttons") { panel.collectButtonCanvasGroup, new Column() };
        panel.collectButton = Push("Continue", Localization.Localize("collect_upper", "COLLECT"), Tone.Action);
        panel.continueButton = Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward);
        buttons.Add(new SceneObject("ChapterClear_collect_button") { new Column(), panel.collectButton });
        buttons.Add(new SceneObject("TDL_Button_Green_Continue") { new Column(), panel.continueButton });
        var card = ClearCard.View(panel, panel.stars = new ClearStars(), panel.text_chapter = Heading(size: 76));
        card.Add(Shining(panel.prize = Icon("gift", 230)));
        card.Add(reward);
        card.Add(ChapterBonusGroup.View(panel.bonusGroup));
        card.Add(buttons);
        return panel;
    }

    static SceneObject Shining(Image prize)
    {
        var shining = new SceneObject("prize") { Rays(490, Palette.Gold.Fade(0.6f), 14), prize };
        shining.Size = prize.Object.Size;
        return shining;
    }
}
