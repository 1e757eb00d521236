namespace Engine;

/// <summary>Shapes a tween or sequence right after it is made: <c>.Eased(Ease.OutBack).Unscaled()</c>.</summary>
public static class TweenOptions
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>Unless told, a tween is out-quad and a sequence linear. Amplitude and period (seconds) are for elastic eases.</summary>
        public T Eased(Ease ease, float amplitude = 1, float period = 0)
        {
            tween.Ease = ease;
            tween.Curve = null;
            tween.Amplitude = amplitude;
            tween.Period = period;
            return tween;
        }

        /// <summary>The curve is stretched from its first key to its last over one loop.</summary>
        public T Eased(Curve curve)
        {
            tween.Curve = curve;
            return tween;
        }

        /// <summary>Waits once, before the first loop.</summary>
        public T Delayed(float seconds)
        {
            tween.Delay = MathF.Max(0, seconds);
            return tween;
        }

        /// <summary>Plays that many times in all, each from the start.</summary>
        public T Looped(int times = Tween.Endless)
        {
            tween.Loops = times < 0 ? Tween.Endless : Math.Max(1, times);
            return tween;
        }

        /// <summary>Every second loop goes backwards: there and back again are two times.</summary>
        public T BackAndForth(int times = Tween.Endless)
        {
            tween.GoesBackAndForth = true;
            return tween.Looped(times);
        }

        /// <summary>Runs in real time, also while the game stands still.</summary>
        public T Unscaled(bool unscaled = true)
        {
            tween.IsUnscaled = unscaled;
            return tween;
        }

        /// <summary>Is killed when that object or component is destroyed, and counts as one of its tweens.</summary>
        public T BindTo(ILive owner)
        {
            tween.Owner = owner;
            return tween;
        }

        /// <summary>The token kills it and cancels whoever awaits it.</summary>
        public T CancelledBy(CancellationToken token)
        {
            tween.Token = token;
            return tween;
        }

        /// <summary>Each time it has set its values.</summary>
        public T OnStep(Action callback)
        {
            tween.Stepped += callback;
            return tween;
        }

        /// <summary>At the end of each loop.</summary>
        public T OnCycle(Action callback)
        {
            tween.Cycled += callback;
            return tween;
        }

        public T OnComplete(Action callback)
        {
            tween.Completed += callback;
            return tween;
        }

        /// <summary>However it ends, also after completing.</summary>
        public T OnKill(Action callback)
        {
            tween.Killed += callback;
            return tween;
        }
    }
}
