using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows an animated figure in the object's rectangle, standing on its lower edge. Tracks play at the same time and add up: a wink on track 1
/// goes with any walk on track 0. <see cref="Graphic.Color"/> tints it; black makes a silhouette.
/// </summary>
public sealed class Figure(FigureData? data = null) : Graphic
{
    readonly List<FigureTrack> tracks = [];
    readonly SKPaint tint = new();
    FigureData? data = data;
    Pose[] poses = [];
    bool isMirrored;
    float waited;

    /// <summary>Another set takes over at rest: play one of its animations.</summary>
    public FigureData? Data
    {
        get => data;
        set
        {
            tracks.Clear();
            Set(ref data, value);
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>Holds its pose.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Looks the other way.</summary>
    public bool IsMirrored { get => isMirrored; set => Set(ref isMirrored, value); }

    /// <summary>The name of what plays on a track, "" for nothing.</summary>
    public string Playing(int track = 0) => track < tracks.Count ? tracks[track].Name : "";

    /// <summary>True when nothing moves any more.</summary>
    public bool IsOver => tracks.TrueForAll(track => track.IsOver);

    /// <param name="start">Seconds into the animation at which it starts, and from which it repeats.</param>
    public Figure Play(string animation, bool loop = false, int track = 0, float start = 0, float speed = 1)
    {
        if (data != null)
            Track(track).Play(animation, loop, start, speed);
        Redraw();
        return this;
    }

    /// <summary>Plays when the one before has ended, a looping one after its current round.</summary>
    /// <inheritdoc cref="Play"/>
    public Figure Queue(string animation, bool loop = false, int track = 0, float start = 0, float speed = 1)
    {
        if (data == null)
            return this;
        if (Track(track).Name == "")
            return Play(animation, loop, track, start, speed);
        Track(track).Queue(animation, loop, start, speed);
        return this;
    }

    /// <summary>Ends all animations: the figure stands at rest.</summary>
    public void Stop()
    {
        tracks.Clear();
        Redraw();
    }

    /// <summary>The first pose of what it plays, at once.</summary>
    public void Rewind()
    {
        foreach (var track in tracks)
            track.Rewind();
        Redraw();
    }

    protected internal override void OnFrame()
    {
        if (IsFrozen || data == null || IsOver)
            return;
        waited += Clock.Delta * Speed;
        if (!Clock.IsSlowTurn && tracks.TrueForAll(track => track.IsRepeating))
            return;
        foreach (var track in tracks)
            track.Advance(waited);
        waited = 0;
        Redraw();
    }

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (data == null || Color.Alpha == 0)
            return;
        Array.Resize(ref poses, data.Parts.Count);
        Array.Fill(poses, Pose.Rest);
        foreach (var track in tracks)
            track.Apply(poses);

        var saved = canvas.Save();
        if (Color != SKColors.White)
            canvas.SaveLayer(Reach(bounds)!.Value, TintPaint());
        var scale = MathF.Min(bounds.Width / data.Size.X, bounds.Height / data.Size.Y);
        canvas.Translate(bounds.MidX, bounds.Bottom);
        canvas.Scale(IsMirrored ? -scale : scale, scale);
        Draw(canvas, data.Root);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Animations may lead it beyond its rectangle, by half its size on each side.</summary>
    protected internal override SKRect? Reach(SKRect bounds) => SKRect.Inflate(bounds, bounds.Width / 2, bounds.Height / 2);

    void Draw(SKCanvas canvas, FigurePart part)
    {
        ref readonly var pose = ref poses[part.Index];
        if (!(pose.Active ?? !part.IsHidden) || pose.Alpha <= 0)
            return;
        var saved = canvas.Save();
        canvas.Translate(part.At.X + pose.Offset.X, -part.At.Y - pose.Offset.Y);
        canvas.RotateDegrees(-part.Turn - pose.Turn);
        canvas.Scale(pose.Scale.X, pose.Scale.Y);
        if (pose.Alpha < 1)
            canvas.SaveLayer(Ink.Fill(SKColors.White.WithAlpha((byte)(pose.Alpha * 255))));
        foreach (var child in part.Parts)
            if (child.IsBehind)
                Draw(canvas, child);
        part.Draw(canvas);
        foreach (var child in part.Parts)
            if (!child.IsBehind)
                Draw(canvas, child);
        canvas.RestoreToCount(saved);
    }

    SKPaint TintPaint()
    {
        tint.Color = SKColors.White.WithAlpha(Color.Alpha);
        tint.ColorFilter?.Dispose();
        tint.ColorFilter = SKColorFilter.CreateBlendMode(Color.WithAlpha(255), SKBlendMode.Modulate);
        return tint;
    }

    FigureTrack Track(int index)
    {
        while (tracks.Count <= index)
            tracks.Add(new(data!));
        return tracks[index];
    }
}
