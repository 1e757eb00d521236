using Content;

namespace Benchmarks;

/// <summary>What one hears of a land's song in the thick of a fight: players of its own, and above all its tune.</summary>
/// <param name="Lead">Decibels in each band of a <see cref="Spectrum"/>, for the same notes in each land.</param>
/// <param name="Stabs">As <paramref name="Lead"/>.</param>
/// <param name="Tune">Decibels above all else together, while the band drives; half of the time it has more.</param>
sealed record FraySound(string Song, double[] Lead, double[] Stabs, double Tune)
{
    /// <summary>Energy below which the tune rests.</summary>
    const double Rest = 1e-7;

    const float Mute = -250;

    static readonly Pace pace = new(120);

    public static void JudgeAll(Budgets budgets)
    {
        List<FraySound> frays = [.. KitSound.Songs.Select(song => Of(song.Name, song.Song))];
        var covered = frays.MinBy(fray => fray.Tune)!;
        budgets.AtLeast($"the tune in the thick of a fight, least of {covered.Song}", covered.Tune, 2, "dB above all else");
        JudgeDifference("hard leads", fray => fray.Lead);
        JudgeDifference("stabs", fray => fray.Stabs);

        void JudgeDifference(string players, Func<FraySound, double[]> colour)
        {
            var (least, pair) = frays.SelectMany((fray, i) => frays.Skip(i + 1)
                .Select(other => (KitSound.Difference(colour(fray), colour(other)), $"{fray.Song} and {other.Song}"))).Min();
            budgets.AtLeast($"{players} of two lands differ least between {pair}", least, 3, "dB");
        }
    }

    static FraySound Of(string name, BattleSong song)
    {
        var (lead, stabs) = (song.Fray.Lead, song.Fray.Stabs);
        return new(name, KitSound.ColourOf(pace, lead.Plays("E5 - A5 - | C6 - E6 -")),
            KitSound.ColourOf(pace, stabs.Follows(song.Chorus[..2], "c . c .")), ClearanceOfTune(song));
    }

    static double ClearanceOfTune(BattleSong song)
    {
        var silent = song with { Fray = song.Fray with { Lead = song.Fray.Lead with { Loudness = Mute } } };
        float[] all = Hear(song, song.Lead), others = Hear(silent, song.Lead with { Loudness = Mute });
        float[] tune = [.. all.Zip(others, (both, other) => both - other)];
        return LandReport.Median(
            from moment in tune.Chunk(Tape.Stretch).Zip(others.Chunk(Tape.Stretch))
            where moment.First.Length == Tape.Stretch
            let own = Spectrum.Of(moment.First).Sum()
            where own > Rest
            select (float)(10 * Math.Log10(own / Spectrum.Of(moment.Second).Sum())));
    }

    /// <summary>The chorus with all layers, in the middle of the head.</summary>
    static float[] Hear(BattleSong song, Musician lead)
    {
        float[][] layers = [.. song.Play(song.Chorus, song.Driving, lead).Layers.Select(layer => layer.Render())];
        return [.. Enumerable.Range(0, layers[0].Length / 2).Select(frame => layers.Sum(layer => layer[2 * frame] + layer[2 * frame + 1]) / 2)];
    }
}
