using System.Diagnostics;

namespace Benchmarks;

/// <summary>A whole song with all its layers, as it sounds in the thick of a fight.</summary>
/// <param name="Lull">How far its quietest stretch lies below the whole, in LU.</param>
/// <param name="Width">Decibels of what differs between the ears, beside what they share.</param>
/// <param name="RenderSeconds">Of one core.</param>
sealed record SongSound(string Address, double Lufs, double Lull, double Width, double RenderSeconds, SongForm Form)
{
    /// <summary>Seconds without the band that one would notice.</summary>
    const int Stretch = 3;

    /// <summary>Seconds for the last notes to ring out.</summary>
    const float RingOut = 3;

    public static void JudgeAll(Budgets budgets, List<AudioClip> songs)
    {
        Console.WriteLine("\nsong                 loudness   differs between the ears   rendered in");
        List<SongSound> heard = [.. songs.Select(Of)];
        foreach (var song in heard)
            Console.WriteLine($"{song.Address,-18}{song.Lufs,6:0.0} LUFS{song.Width,24:0.0} dB{song.RenderSeconds,12:0.0} s");
        budgets.AtLeast("the narrowest song", heard.Min(song => song.Width), -16, "dB");
        var ofBattles = heard.Zip(songs).Where(pair => pair.Second.Takes[0].Layers.Count > 1).ToList();
        var thinnest = ofBattles.MaxBy(pair => pair.First.Lull).First;
        budgets.AtMost($"the band leaves most in {thinnest.Address}, in the thick of a fight", thinnest.Lull, 5, "LU below the whole");

        // The bosses share one form.
        var firstOfBosses = songs.Find(BossSong.Is);
        SongForm.JudgeAll(budgets,
            [.. ofBattles.Where(pair => pair.Second == firstOfBosses || !BossSong.Is(pair.Second)).Select(pair => pair.First.Form)]);
        BossSong.JudgeAll(budgets, songs.Where(BossSong.Is));
    }

    /// <summary>As it plays from its first section, or an effect's first take.</summary>
    public static float[] Render(AudioClip clip)
    {
        float[] whole = new float[2 * (int)((clip.Length + RingOut) * Audio.SampleRate)];
        int start = 0;
        for (var section = clip.Takes[0].Beginning; section is not null; section = section.Next)
        {
            foreach (var layer in section.Layers)
            {
                float[] samples = layer.Render();
                for (int i = 0; i < samples.Length; i++) whole[start + i] += samples[i];
            }
            start += 2 * section.Frames;
        }
        return whole;
    }

    static SongSound Of(AudioClip clip)
    {
        var watch = Stopwatch.StartNew();
        float[] samples = Render(clip);
        double seconds = watch.Elapsed.TotalSeconds, middle = 0, side = 0;
        for (int i = 0; i < samples.Length; i += 2)
        {
            middle += Math.Pow(samples[i] + samples[i + 1], 2);
            side += Math.Pow(samples[i] - samples[i + 1], 2);
        }
        double lufs = Loudness.Of(samples);
        double lull = Enumerable.Range(0, (int)clip.Length - Stretch)
            .Max(second => lufs - Loudness.Of(samples.AsSpan(2 * Audio.SampleRate * second, 2 * Audio.SampleRate * Stretch)));
        return new(clip.Address, lufs, lull, 10 * Math.Log10(side / middle), seconds, SongForm.Of(clip.Address, samples));
    }
}
