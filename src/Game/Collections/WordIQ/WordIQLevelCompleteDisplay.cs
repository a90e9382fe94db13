/*
 * Shows the gain of the last level on a plate that fades in, slides up and then counts from the
 * old score to the new. The static View reads the manager's figures and builds the labels and the
 * plate; OnStarted then sets the animation going, and CountUp runs as a routine at its end. The
 * score has to be paid before View is called, because the end value is the player's current one.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>At a level's end: the word IQ climbs from where it was, and says what for.</summary>
public sealed class WordIQLevelCompleteDisplay : Component
{
    const float Width = 620, Height = 176, Delay = 0.5f, ArriveSeconds = 0.35f, Rise = 70, Pause = 1, CountSeconds = 1;

    /// <summary>Less isn't seen in the score.</summary>
    const float Least = 0.01f;

    readonly OpacityGroup group = new() { Alpha = 0 };
    Label iqStat = null!;
    SceneObject icon = null!, plate = null!;
    float from, to;

    public static SceneObject View(WordIQManager manager)
    {
        // The caller must have checked that a level's gains exist, as AddTo does.
        var gains = manager.IQPointsGainedLastLevel!;
        var display = new WordIQLevelCompleteDisplay { from = manager.IQPointsAtStartOfLevel, to = WordIQManager.PlayerIQ };
        display.iqStat = Caption(WordIQManager.FormatPoints(display.from), 60, "iq");
        display.icon = Icon("graduation", 104).Object;
        var texts = InColumn(0, display.iqStat.Object, Line("level_clear_iq_upper", "LEVEL CLEAR + IQ", gains.levelClearPoints),
            gains.newWordsFoundPoints >= Least ? Line("new_words_found_iq_upper", "NEW WORDS FOUND + IQ", gains.newWordsFoundPoints) : null);
        display.plate = new SceneObject("plate") { new Shape { Fill = Palette.Night.Fade(0.72f), Radius = 50, Shadow = Shade(6) }, display.group, display.icon.At(78, 0, Anchors.Left), texts.At(62, 0) };
        display.plate.Size = new(Width, Height);
        // The button sits on the outer object, which stays put while the plate inside it slides.
        var place = new SceneObject("WordIQGain") { display, new PushButton { Clicked = () => WordIQManager.Open(isInFront: true) }, new ButtonSound(), display.plate };
        place.Size = new(Width, Height);
        return place;
    }

    static SceneObject Line(string key, string text, float points)
    {
        var line = Caption($"{Localization.Localize(key, text)} {WordIQManager.FormatPoints(points)}", 32, key);
        line.FitLine(32, 16);
        line.Color = Palette.Gold;
        line.Object.Size = new(Width - 170, 42);
        return line.Object;
    }

    protected override void OnStarted()
    {
        plate.Position = new(0, -Rise);
        group.FadeTo(1, ArriveSeconds).After(Delay);
        plate.MoveTo(default, ArriveSeconds).Ease(Ease.OutBack).After(Delay);
        // Counting starts 0.5 + 0.35 + 1 = 1.85 seconds in, a second after the plate has arrived.
        After(Delay + ArriveSeconds + Pause, () => StartRoutine(CountUp()));
    }

    IEnumerator CountUp()
    {
        for (var seconds = 0f; seconds < CountSeconds; seconds += (float)Clock.Delta)
        {
            // Halfway through, a climb from 100 to 104 reads 102.00.
            iqStat.Text = WordIQManager.FormatPoints(float.Lerp(from, to, seconds / CountSeconds));
            yield return null;
        }
        // The loop ends before it shows the full value, so the exact score is written here.
        iqStat.Text = WordIQManager.FormatPoints(to);
        icon.PunchScale(0.25f, 0.4f);
    }
}
