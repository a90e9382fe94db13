/*
 * Builds the panel for a chapter's end and hands each object to the field through which the rest
 * of the class changes it. View only lays things out: texts, amounts and the choice of button come
 * later from Setup, which also uses Line for its rows of results.
 */
using static Game.Look;

namespace Game;

public partial class ChapterClearPopup
{
    internal static ChapterClearPopup View(LevelCompletePopup popup)
    {
        var panel = new ChapterClearPopup { levelCompletePopup = popup, bonusGroup = new() };
        panel.normalReward = new SceneObject("reward")
        {
            Field(),
            new Row { Spacing = 20, Padding = new(60, 24), Align = Align.Center },
            Icon("coin", 120),
            (panel.coinRewardAmount = Heading(size: 84, color: Palette.DeepAccent)),
        };
        var buttons = new SceneObject("buttons") { new Column() };
        panel.collectButton = Push("Continue", Localization.Localize("collect_upper", "COLLECT"), Tone.Action);
        panel.continueButton = Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward);
        // Each button has a wrapper of its own, because Setup switches the button's parent on or
        // off and OnCollectClicked fades it. The text that replaces the button goes into
        // "buttons", outside the faded wrapper.
        buttons.Add(new SceneObject("ChapterClear_collect_button") { new Column(), panel.collectButton });
        buttons.Add(new SceneObject("TDL_Button_Green_Continue") { new Column(), panel.continueButton });
        panel.text_chapter = Heading(size: 76);
        panel.text_chapter.FitLine(76, 44);
        panel.text_chapter.Object.Size = new(700, 100);
        var card = ClearCard.View(panel, panel.crest = new Crest(), panel.text_chapter);
        // Empty until Setup adds rows of up to four results, and switched off if there are none.
        card.Add(panel.earned = new SceneObject("earned") { new Column { Spacing = 14, Align = Align.Center } });
        card.Add(panel.normalReward);
        card.Add(ChapterBonusGroup.View(panel.bonusGroup));
        card.Add(buttons);
        return panel;
    }

    static SceneObject Line(LevelResult result)
    {
        var text = Heading(result.Text, 40, Palette.SoftInk);
        text.Wraps = false;
        return new(result.Icon) { new Row { Spacing = 10, Align = Align.Center }, Icon(result.Icon, 62), text };
    }
}
