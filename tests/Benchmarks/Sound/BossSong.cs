namespace Benchmarks;

/// <summary>A boss's song in one kind of land, by one of its full sections.</summary>
/// <param name="Rise">Decibels by which it grows louder as he turns, without what the song makes of its own volume.</param>
/// <param name="Turned">The same section once he has.</param>
sealed record BossSong(string Address, double Rise, SongForm Turned)
{
    const string Bosses = "music/boss-";

    public static bool Is(AudioClip clip) => clip.Address.StartsWith(Bosses, StringComparison.Ordinal);

    public static void JudgeAll(Budgets budgets, IEnumerable<AudioClip> songs)
    {
        List<BossSong> heard = [.. songs.Select(Of)];
        budgets.AtLeast("a boss's song rises as he turns", heard.Min(song => song.Rise), 2, "dB");
        var (least, pair) = SongForm.LeastDifference([.. heard.Select(song => song.Turned)]);
        budgets.AtLeast($"songs of two bosses differ least between {pair}", least, 4, "%");
    }

    static BossSong Of(AudioClip clip)
    {
        var section = clip.Takes[0].Beginning.Next!;
        float[][] layers = [.. section.Layers.Select(layer => layer.Render())];
        float[] held = Together(layers[..^1]), turned = Together(layers);
        return new(clip.Address, Loudness.Of(turned) - Loudness.Of(held), SongForm.Of(clip.Address, turned));
    }

    static float[] Together(float[][] layers) => layers.Aggregate((sum, layer) => [.. sum.Zip(layer, (a, b) => a + b)]);
}
