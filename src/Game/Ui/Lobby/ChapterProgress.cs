/*
 * View assembles the bar, its fill, the count and the gift. OnStarted then reads the progress from
 * PlayMode.Current, writes the count, sets a mark at each reward before the end and lets the fill
 * grow from zero.
 */
using static Game.Look;

namespace Game;

/// <summary>How many levels of the chapter are done, and the gift that waits at its end.</summary>
public sealed class ChapterProgress : Component
{
    const float Width = 470, Height = 50, Mark = 40;

    public ExtraProgress bar = null!;
    public Label count = null!;

    public static SceneObject View()
    {
        var progress = new ChapterProgress { bar = new ExtraProgress(), count = Caption(size: 36, name: "count") };
        var view = Bar("ChapterProgress", Width, Height);
        view.Add(progress);
        view.Find("fill")!.Add(progress.bar);
        view.Add(progress.count);
        view.Add(Icon("gift", 112).Object.At(14, 8, Anchors.Right));
        return view;
    }

    protected override void OnStarted()
    {
        var (done, all) = PlayMode.Current.ChapterProgress;
        count.Text = $"{done} / {all}";
        // A null, zero or negative step gives no marks. With 20 levels and a step of 5, marks
        // stand at 117.5, 235 and 352.5 of 470; level 20 gets none, as the gift is there.
        if (PlayMode.Current.LevelsPerReward is > 0 and var step)
            for (var level = step; level < all; level += step)
                Object.Add(Icon(level <= done ? "check-sign" : Currency.Coins.Icon, Mark).Object.At(Width * level / all, -Mark * 0.15f, Anchors.BottomLeft));
        bar.target = all;
        bar.current = 0;
        bar.Object.Active = done > 0;
        Tweens.To(() => bar.current, value => bar.current = value, done, 0.6f).Ease(Ease.OutCubic).After(0.5f).On(this);
    }
}
