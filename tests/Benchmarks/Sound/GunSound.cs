namespace Benchmarks;

/// <summary>One robot's shot by itself, as it is heard in a battle.</summary>
/// <param name="Bands">Decibels in each band of a <see cref="Spectrum"/>; half of its takes have more.</param>
sealed record GunSound(string Address, double[] Bands)
{
    /// <summary>All robots' shots begin so.</summary>
    public const string Any = "sounds/shot";

    /// <summary>The volume of the effects with which a player begins.</summary>
    const float Volume = 0.5f;

    /// <summary>Frames of its beginning, by which it is judged as a <see cref="Strike"/> is.</summary>
    const int Beginning = Tape.Stretch / Studio.FrameLength * Studio.FrameLength;

    /// <summary>Decibels in each band, beside the loudest.</summary>
    double[] Colour => [.. Bands.Select(band => Math.Max(band - Bands.Max(), -KitSound.Range))];

    /// <param name="battles">Whoever fought there: any robot may fight in any land.</param>
    public static void JudgeAll(Budgets budgets, IEnumerable<AudioClip> shots, List<BattleSound> battles)
    {
        List<GunSound> guns = [.. shots.Select(Of)];
        foreach (var gun in guns)
        {
            var (least, land) = battles.Select(battle => (gun.ClearanceOver(battle.Din), battle.Land)).Min();
            budgets.AtLeast($"{gun.Address} above all else, wherever it is fired, least in {land}", least, BattleSound.Clear, "dB");
        }
        var (difference, pair) = guns.SelectMany((gun, i) => guns.Skip(i + 1)
            .Select(other => (KitSound.Difference(gun.Colour, other.Colour), $"{gun.Address} and {other.Address}"))).Min();
        budgets.AtLeast($"shots of two robots differ least between {pair} ({guns.Count} robots)", difference, 5, "dB");
    }

    double ClearanceOver(double[] din) => Enumerable.Range(0, Spectrum.Bands)
        .Where(band => Bands[band] >= Bands.Max() + 10 * Math.Log10(SoundFigures.Voice)).Max(band => Bands[band] - din[band]);

    static GunSound Of(AudioClip clip)
    {
        List<double[]> takes = [.. clip.Takes.Select(take => Spectrum.Of(BeginningOf(take.Layers[0].Render())))];
        return new(clip.Address, Spectrum.Median(takes));
    }

    static float[] BeginningOf(float[] samples)
    {
        float[] heard = new float[Tape.Stretch];
        for (int i = 0; i < Math.Min(Beginning, samples.Length / 2); i++)
            heard[^(Beginning - i)] = Volume * (samples[2 * i] + samples[2 * i + 1]) / 2;
        return heard;
    }
}
