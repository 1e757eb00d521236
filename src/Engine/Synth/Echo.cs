namespace Engine;

/// <summary>
/// The room around a sound: four echoes that feed each other until they blur, duller on each turn. What enters them is smeared first, or
/// a drum would rattle.
/// </summary>
/// <param name="Seconds">Until it has died away.</param>
/// <param name="Level">Beside the dry sound's 1.</param>
public sealed record Echo(float Seconds, float Level)
{
    /// <summary>The share of the highs that a wall gives back.</summary>
    const float Brightness = 0.55f;

    /// <summary>What is left after <see cref="Seconds"/>: 60 dB less.</summary>
    const float Remainder = 0.001f;

    /// <summary>Keeps silence away from the tiniest numbers, with which processors are very slow.</summary>
    const float Floor = 1e-12f;

    /// <summary>Frames from wall to wall; primes, so that no pitch rings out.</summary>
    static readonly int[] distances = [1087, 1523, 1949, 2591];

    /// <summary>Frames of the smears for each ear, shorter than the ear can count.</summary>
    static readonly int[] leftSmears = [211, 337], rightSmears = [223, 353];

    internal void Apply(Span<float> left, Span<float> right)
    {
        Smear[] leftWay = [.. leftSmears.Select(frames => new Smear(frames))],
            rightWay = [.. rightSmears.Select(frames => new Smear(frames))];
        float[][] paths = [.. distances.Select(frames => new float[frames])];
        var kept = new Vector4([.. distances.Select(frames => MathF.Pow(Remainder, frames / (Seconds * Audio.SampleRate)))]);
        Span<int> places = stackalloc int[paths.Length];
        var heard = Vector4.Zero;
        for (int i = 0; i < left.Length; i++)
        {
            var arriving = new Vector4(paths[0][places[0]], paths[1][places[1]], paths[2][places[2]], paths[3][places[3]]);
            heard += Brightness * (arriving * kept - heard);
            float entersLeft = left[i], entersRight = right[i];
            foreach (var smear in leftWay) entersLeft = smear.Next(entersLeft);
            foreach (var smear in rightWay) entersRight = smear.Next(entersRight);
            var entering = new Vector4(entersLeft, entersRight, -entersRight, -entersLeft) / 2;
            var leaving = heard - new Vector4(Vector4.Sum(heard) / 2 - Floor) + entering;
            for (int path = 0; path < paths.Length; path++)
            {
                paths[path][places[path]] = leaving[path];
                if (++places[path] == paths[path].Length) places[path] = 0;
            }
            left[i] += Level * (heard.X + heard.Z);
            right[i] += Level * (heard.Y + heard.W);
        }
    }

    /// <summary>An all-pass: spreads a click over time, but leaves every pitch as loud as it was.</summary>
    sealed class Smear(int frames)
    {
        const float Share = 0.6f;

        readonly float[] line = new float[frames];
        int place;

        public float Next(float sample)
        {
            float late = line[place] - Share * sample;
            line[place] = sample + Share * late + Floor;
            if (++place == line.Length) place = 0;
            return late;
        }
    }
}
