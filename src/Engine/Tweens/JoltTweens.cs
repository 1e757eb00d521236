namespace Engine;

/// <summary>Punches and shakes: they end exactly on the value that they started from.</summary>
public static class JoltTweens
{
    extension(Transform t)
    {
        /// <summary>Swings out by the amount and rings down. Elasticity, 0 to 1, is how far it swings to the other side.</summary>
        public Tween PunchScale(Vector3 amount, float seconds, int vibrations = 4, float elasticity = 0.5f) =>
            Jolt(t, seconds, () => t.LocalScale, v => t.LocalScale = v, share => amount * Swing(share, vibrations, elasticity));

        public Tween PunchScale(float amount, float seconds, int vibrations = 4, float elasticity = 0.5f) =>
            t.PunchScale(new Vector3(amount), seconds, vibrations, elasticity);

        /// <summary>Jerks to and fro in x and y, that many times a second, straying by the randomness in degrees.</summary>
        public Tween ShakePosition(float strength, float seconds, int vibrations = 20, float randomness = 90, bool fadeOut = true)
        {
            var offsets = new Vector3[Math.Max(2, Maths.RoundToInt(vibrations * seconds)) + 1];
            float angle = Rand.Range(0, 360f);
            for (int i = 1; i < offsets.Length - 1; i++)
            {
                angle += 180 + Rand.Range(-randomness, randomness);
                float reach = fadeOut ? strength * (offsets.Length - i) / (offsets.Length - 1) : strength;
                offsets[i] = Quaternion.Around(Vector3.Forward, angle) * Vector3.Right * reach;
            }
            return Jolt(t, seconds, () => t.LocalPosition, v => t.LocalPosition = v, share => Sample(offsets, share));
        }
    }

    static ValueTween<Vector3> Jolt(Transform t, float seconds, Func<Vector3> read, Action<Vector3> write, Func<float, Vector3> offset) =>
        new(seconds, read, write, (from, share) => share is > 0 and < 1 ? from + offset(share) : from) { Target = t, Ease = Ease.Linear };

    static float Swing(float share, int vibrations, float elasticity)
    {
        vibrations = Math.Max(1, vibrations);
        float wave = MathF.Sin(share * vibrations * MathF.PI), left = 1 - MathF.Floor(share * vibrations) / vibrations;
        return wave * left * left * (wave < 0 ? elasticity : 1);
    }

    static Vector3 Sample(Vector3[] offsets, float share)
    {
        float place = share * (offsets.Length - 1);
        int before = Math.Min((int)place, offsets.Length - 2);
        return Vector3.Lerp(offsets[before], offsets[before + 1], place - before);
    }
}
