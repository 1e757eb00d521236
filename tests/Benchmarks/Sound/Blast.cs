namespace Benchmarks;

/// <summary>An explosion, with whatever is left of those before it.</summary>
/// <param name="pitch">That in which a boss bursts is the deepest.</param>
sealed class Blast(Tape tape, float pitch)
{
    const string Address = "sounds/explosion";

    /// <summary>Frames of the game for which it is heard: the least that has a loudness.</summary>
    const int Length = 24;

    readonly Loudness loudness = new();
    int frames;

    public float Pitch => pitch;
    public double Energy => Math.Pow(10, loudness.Lufs / 10);

    public static bool Is(AudioClip clip) => clip.Address == Address;

    public void Hear()
    {
        if (frames++ < Length) loudness.Add(tape.Latest);
    }
}
