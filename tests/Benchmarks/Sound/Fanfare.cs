namespace Benchmarks;

/// <summary>The call that announces a boss: its challenge, and the chord that answers.</summary>
sealed class Fanfare(Tape tape)
{
    const string Address = "sounds/boss-curtain";

    /// <summary>Frames of the game that the first bar lasts, and those after which only its echo is left.</summary>
    const int Bar = 109, Length = 2 * Bar;

    readonly Loudness first = new(), rest = new();
    int frames;

    /// <summary>Decibels by which the first bar is softer than the rest.</summary>
    public double Rise => rest.Lufs - first.Lufs;

    public static bool Is(AudioClip clip) => clip.Address == Address;

    public void Hear()
    {
        if (frames < Length) (frames++ < Bar ? first : rest).Add(tape.Latest);
    }
}
