using System.Numerics;

namespace Engine;

/// <summary>Plays all tweens, and makes those of plain values.</summary>
public static class Tweens
{
    static List<Tween> running = [];

    /// <summary>How many are playing.</summary>
    public static int Playing => running.Count;

    /// <summary>Moves a value: float, double, decimal, int, <see cref="Vector2"/> or colour.</summary>
    public static Tween To<T>(Func<T> get, Action<T> set, T end, float seconds) where T : struct =>
        new ValueTween<Action<T>, T>(set, _ => get(), static (set, value) => set(value), end, seconds);

    /// <summary>Counts evenly and shows each new value once.</summary>
    public static Tween Count<T>(T from, T to, float seconds, Action<T> show) where T : struct
    {
        T? shown = null;
        return To(() => from, Show, to, seconds).Ease(Ease.Linear);

        void Show(T value)
        {
            if (EqualityComparer<T?>.Default.Equals(shown, value))
                return;
            shown = value;
            show(value);
        }
    }

    /// <summary>Counts by this much in a second, however far it is.</summary>
    public static Tween CountAtSpeed<T>(T from, T to, float perSecond, Action<T> show) where T : struct, INumber<T> =>
        Count(from, to, float.CreateSaturating(T.Abs(to - from)) / perSecond, show);

    extension(IMortal owner)
    {
        /// <summary>
        /// Ends all tweens of this component, or of this object and its components, where they are. A step belongs to its sequence, and that to
        /// whom <c>On</c> names.
        /// </summary>
        public void KillTweens()
        {
            foreach (var tween in Of(owner))
                tween.Kill();
        }

        /// <summary>Brings them to their end at once, callbacks included.</summary>
        public void CompleteTweens()
        {
            foreach (var tween in Of(owner))
                tween.Complete();
        }

        public bool HasTweens => running.Exists(tween => IsOf(tween, owner));
    }

    /// <summary>Brings all motions of this object and all below it to their end at once, but for the endless ones.</summary>
    public static void CompleteBelow(SceneObject root)
    {
        foreach (var tween in running.ToArray())
            if (!tween.IsStep && double.IsFinite(tween.Duration) && IsBelow(tween.Owner as SceneObject ?? (tween.Owner as Component)?.Object))
                tween.Complete();

        bool IsBelow(SceneObject? moved) => moved != null && (moved == root || IsBelow(moved.Parent));
    }

    static Tween[] Of(IMortal owner) => [.. running.Where(tween => IsOf(tween, owner))];

    static bool IsOf(Tween tween, IMortal owner) =>
        !tween.IsOver && !tween.IsStep && (tween.Owner == owner || tween.Owner is Component { HasObject: true } component && component.Object == owner);

    internal static void Add(Tween tween)
    {
        if (tween.IsListed)
            return;
        tween.IsListed = true;
        running.Add(tween);
    }

    /// <summary>Tweens made by callbacks of this phase start in the next one.</summary>
    internal static void Advance()
    {
        var (list, count, kept) = (running, running.Count, 0);
        for (var i = 0; i < count; i++)
        {
            var tween = list[i];
            if (Tick(tween))
                list[kept++] = tween;
            else
                tween.IsListed = false;
        }
        list.RemoveRange(kept, count - kept);
    }

    static bool Tick(Tween tween)
    {
        try
        {
            return tween.Tick();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, tween.Owner);
            tween.Kill();
            return false;
        }
    }

    internal static void Reset() => running = [];
}
