/*
 * Shows chapter progress in one of two forms. View asks the skin for a first step: without one it
 * makes a Meter and keeps it in bar, otherwise it lays out an empty path. Once started, OnStarted
 * adds the reward marks and goes by bar to choose between Fill and ShowSteps.
 */
using static Game.Look;

namespace Game;

/// <summary>How many levels of the chapter are done, and the gift that waits at its end: a bar, or steps of the title's own.</summary>
public sealed class ChapterProgress : Component
{
    const float Width = 470, Height = 50, Mark = 40, Delay = 0.5f, Seconds = 0.6f;
    const float StepsWidth = 505, StepHeight = 70, StepsEnd = 34, Crowd = 1.25f;
    const int MostSteps = 10;

    Meter? bar;

    public static SceneObject View()
    {
        var progress = new ChapterProgress();
        var view = Skin.Current.Step(0, isDone: false) == null ? (progress.bar = Meter.View("ChapterProgress", Width, Height)).Object : Path();
        view.Add(progress);
        view.Add(Icon("gift", 112).Object.At(14, 8, Anchors.Right));
        return view;
    }

    static SceneObject Path()
    {
        var path = new SceneObject("ChapterProgress");
        if (Skin.Current.StepGround() is { } ground)
            path.Add(ground);
        path.Size = new(StepsWidth, StepHeight);
        return path;
    }

    protected override void OnStarted()
    {
        var (done, all) = PlayMode.Current.ChapterProgress;
        // With a reward every 5 levels of 20, marks stand at 5, 10 and 15; the end is left to the
        // gift.
        if (PlayMode.Current.LevelsPerReward is > 0 and var each)
            for (var level = each; level < all; level += each)
                Object.Add(Icon(level <= done ? "check-sign" : Currency.Coins.Icon, Mark).Object.At(Object.Width * level / all, -Mark * 0.15f, Anchors.BottomLeft));
        if (bar == null)
            ShowSteps(done, all);
        else
            Fill(bar, done, all);
    }

    void Fill(Meter bar, int done, int all)
    {
        bar.Show(0, all);
        bar.Text = $"{done}/{all}";
        // The cast keeps the fraction, which integer division would drop.
        Tweens.To(() => bar.Share, value => bar.Share = value, (float)done / all, Seconds).Ease(Ease.OutCubic).After(Delay).On(this);
    }

    /// <summary>Long chapters have several levels to a step.</summary>
    void ShowSteps(int done, int all)
    {
        var (count, skin) = (Math.Min(all, MostSteps), Skin.Current);
        // For 7 of 20 levels there are 10 steps and lit is 3: steps 0 and 1 are drawn done at
        // once, step 2 lights up after the delay. The minimum of 1 prevents a division by zero.
        var (lit, room) = (done * count / Math.Max(1, all), (StepsWidth - StepsEnd) / count);
        for (var i = 0; i < count; i++)
        {
            var step = skin.Step(i, isDone: i < lit - 1)!;
            var place = new SceneObject("step") { step }.At(room * (i + 0.5f), 0, Anchors.Left);
            // Only ever shrinks: a step may be up to 1.25 times as wide as its room, so neighbours
            // can overlap.
            place.Scale = new(MathF.Min(1, room * Crowd / step.Width));
            Object.Add(place);
            // Puts the steps in order before the gift and marks, which were added earlier.
            place.SiblingIndex = i;
            if (i == lit - 1)
                After(Delay, () => Light(place, skin.Step(lit - 1, isDone: true)!));
        }
        Object.Add(Pill($"{done}/{all}", 30, 0.9f).Object.At(14, -46, Anchors.Right));
    }

    static void Light(SceneObject place, SceneObject step)
    {
        place.DestroyChildren();
        place.Add(step);
        step.PunchScale(0.6f, Seconds, vibrato: 3);
        Skin.Current.CheerStep(place);
    }
}
