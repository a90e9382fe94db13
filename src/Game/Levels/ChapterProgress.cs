using static Game.Look;

namespace Game;

/// <summary>How many levels of the chapter are done, and the gift that waits at its end.</summary>
public sealed class ChapterProgress : Component
{
    const float Width = 470, Height = 50, Mark = 40;

    Meter bar = null!;

    public static SceneObject View()
    {
        var bar = Meter.View("ChapterProgress", Width, Height);
        bar.Object.Add(new ChapterProgress { bar = bar });
        bar.Object.Add(Icon("gift", 112).Object.At(14, 8, Anchors.Right));
        return bar.Object;
    }

    protected override void OnStarted()
    {
        var (done, all) = PlayMode.Current.ChapterProgress;
        bar.Show(0, all);
        bar.Text = $"{done}/{all}";
        if (PlayMode.Current.LevelsPerReward is > 0 and var step)
            for (var level = step; level < all; level += step)
                Object.Add(Icon(level <= done ? "check-sign" : Currency.Coins.Icon, Mark).Object.At(Width * level / all, -Mark * 0.15f, Anchors.BottomLeft));
        Tweens.To(() => bar.Share, value => bar.Share = value, (float)done / all, 0.6f).Ease(Ease.OutCubic).After(0.5f).On(this);
    }
}
