namespace Engine;

/// <summary>The room around a sound: four echoes that feed each other until they blur, duller on each turn.</summary>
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

    internal void Apply(Span<float> left, Span<float> right)
    {
        float[][] paths = [.. distances.Select(frames => new float[frames])];
        var kept = new Vector4([.. distances.Select(frames => MathF.Pow(Remainder, frames / (Seconds * Audio.SampleRate)))]);
        Span<int> places = stackalloc int[paths.Length];
        var heard = Vector4.Zero;
        for (int i = 0; i < left.Length; i++)
        {
            var arriving = new Vector4(paths[0][places[0]], paths[1][places[1]], paths[2][places[2]], paths[3][places[3]]);
            heard += Brightness * (arriving * kept - heard);
            var leaving = heard - new Vector4(Vector4.Sum(heard) / 2 - Floor) + new Vector4(left[i], right[i], -right[i], -left[i]) / 2;
            for (int path = 0; path < paths.Length; path++)
            {
                paths[path][places[path]] = leaving[path];
                if (++places[path] == paths[path].Length) places[path] = 0;
            }
            left[i] += Level * (heard.X + heard.Z);
            right[i] += Level * (heard.Y + heard.W);
        }
    }
}
