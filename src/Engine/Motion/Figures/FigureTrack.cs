namespace Engine;

/// <summary>One animation after another, each running softly into the next.</summary>
sealed class FigureTrack(FigureData data)
{
    readonly record struct Entry(string Name, Animation Animation, bool Loops, float Start, float Speed);

    const float Blending = 0.12f;

    readonly Queue<Entry> queue = [];
    Entry current;
    int[] moved = [];
    Pose[] before = [], now = [];
    float time, blended;

    public string Name => current.Name ?? "";

    public bool IsOver => current.Animation == null || !current.Loops && time >= current.Animation.Length && queue.Count == 0 && blended >= Blending;

    /// <summary>Goes round and round, which half as many pictures show as well.</summary>
    public bool IsRepeating => current.Loops && queue.Count == 0 && blended >= Blending;

    public void Play(string name, bool loops, float start, float speed)
    {
        queue.Clear();
        Queue(name, loops, start, speed);
        if (queue.TryDequeue(out var next))
            Begin(next, 0);
    }

    public void Queue(string name, bool loops, float start, float speed)
    {
        if (data.Animations.TryGetValue(name, out var animation))
            queue.Enqueue(new(name, animation, loops, start, speed));
        else
            Log.Warning($"The figure has no animation '{name}'");
    }

    /// <summary>Back to the first moment of what it plays, without a transition.</summary>
    public void Rewind() => (time, blended) = (current.Start, Blending);

    public void Advance(float seconds)
    {
        if (current.Animation == null)
            return;
        blended += seconds;
        time += seconds * current.Speed;
        while (time >= current.Animation.Length)
        {
            var late = time - current.Animation.Length;
            if (queue.TryDequeue(out var next))
                Begin(next, late / current.Speed);
            else if (current.Loops && current.Animation.Length > current.Start)
                time = current.Start + late % (current.Animation.Length - current.Start);
            else
            {
                time = current.Animation.Length;
                return;
            }
        }
    }

    /// <summary>Adds what the track does to the poses of all parts.</summary>
    public void Apply(Pose[] poses)
    {
        if (current.Animation == null)
            return;
        Array.Fill(now, Pose.Rest);
        for (var i = 0; i < moved.Length; i++)
            if (moved[i] >= 0)
                now[moved[i]] = current.Animation.Parts[i].At(time);
        for (var i = 0; i < poses.Length; i++)
        {
            if (blended < Blending)
                now[i] = Pose.Mix(before[i], now[i], blended / Blending);
            poses[i] *= now[i];
        }
    }

    void Begin(Entry next, float late)
    {
        // The pose that it leaves, even if nobody has seen it.
        Apply(new Pose[data.Parts.Count]);
        // The first one starts without a transition.
        blended = current.Animation == null ? Blending : 0;
        (before, now) = (now, new Pose[data.Parts.Count]);
        (current, time) = (next, next.Start + late * next.Speed);
        moved = [.. next.Animation.Parts.Select(part => data.IndexOf(part.Name))];
    }
}
