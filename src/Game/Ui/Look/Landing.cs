namespace Game;

/// <summary>Lets its object land with a spring each time it appears: a popup's card, while the popup fades in around it.</summary>
/// <param name="grows">On tablets and in wide windows it becomes larger, as far as it fits.</param>
public sealed class Landing(bool grows = false) : Component
{
    const float SmallScale = 0.84f, Drop = 70, Seconds = 0.42f, Largest = 1.25f, LargestInWide = 16 / 9f, GrowSeconds = 0.2f;

    /// <summary>Beside a wide card, both sides together.</summary>
    const float Margin = 120;

    /// <summary>Above and below a large card together: counters that come for a gain mustn't lie on its cross.</summary>
    const float Room = 2 * LevelScene.TopBarHeight;

    Vector2 place;

    /// <summary>0 until its size is known.</summary>
    float scale;

    Tween? growth;

    float FullScale => Screen.Points.X <= Screen.DesignWidth || !grows ? 1
        : Object.Height == 0 ? 0
        : Math.Clamp(MathF.Min(Screen.Room.X / MathF.Max(Screen.DesignWidth, Object.Width + Margin), (Screen.Points.Y - Room) / Object.Height), 1, Screen.IsWide ? LargestInWide : Largest) / StageScale;

    /// <summary>A stage is enlarged already.</summary>
    float StageScale => Object.GetAbove<Stage>()?.Object.Scale.X ?? 1;

    protected override void OnCreated() => place = Object.Position;

    protected override void OnEnabled()
    {
        Object.KillTweens();
        Object.Scale = new(SmallScale);
        Object.Position = place - new Vector2(0, Drop);
        Object.MoveTo(place, Seconds).Ease(Ease.OutBack);
        scale = 0;
        Grow();
    }

    protected override void OnFrame() => Grow();

    /// <summary>Also when the window or what the card shows changes.</summary>
    void Grow()
    {
        var full = FullScale;
        if (full == scale)
            return;
        growth?.Kill();
        growth = scale == 0 ? Object.ScaleTo(full, Seconds).Ease(Ease.OutBack) : Object.ScaleTo(full, GrowSeconds);
        scale = full;
    }
}
