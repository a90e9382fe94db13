namespace Engine;

/// <summary>What can be said about any tween or sequence while it is built: <c>tile.MoveTo(point, 0.3f).Ease(Ease.OutBack).Then(Land)</c>.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>The default is <see cref="Engine.Ease.OutQuad"/>, and none for sequences, shakes, punches, jumps and counts.</summary>
        public T Ease(Ease ease)
        {
            tween.Easing = ease;
            return tween;
        }

        /// <summary>Waits before the first round.</summary>
        public T After(float seconds)
        {
            tween.Delay = seconds;
            return tween;
        }

        /// <summary>Plays several rounds, each from the start; without a number, endlessly.</summary>
        public T Loop(int rounds = Tween.Endless)
        {
            (tween.Rounds, tween.TurnsBack) = (Math.Max(rounds, 1), false);
            return tween;
        }

        /// <summary>Every second round runs backwards. There and back again are two rounds; without a number, endlessly.</summary>
        public T Yoyo(int rounds = Tween.Endless)
        {
            (tween.Rounds, tween.TurnsBack) = (Math.Max(rounds, 1), true);
            return tween;
        }

        /// <summary>Ignores <see cref="Clock.Scale"/>.</summary>
        public T RealTime()
        {
            tween.UsesRealTime = true;
            return tween;
        }

        /// <summary>Ends silently with this object or component, and is found by its <c>KillTweens</c>.</summary>
        public T On(IMortal owner)
        {
            tween.Owner = owner;
            return tween;
        }

        /// <summary>Built now, started later with <see cref="Tween.Play"/>.</summary>
        public T Paused()
        {
            tween.Pause();
            return tween;
        }

        /// <summary>Called when it starts to move, after its delay.</summary>
        public T AtStart(Action action)
        {
            tween.Started += action;
            return tween;
        }

        public T EachRound(Action action)
        {
            tween.RoundEnded += action;
            return tween;
        }

        /// <summary>Called at the end of the last round; not when it is killed.</summary>
        public T Then(Action action)
        {
            tween.Ended += action;
            return tween;
        }
    }
}
