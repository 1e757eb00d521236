namespace Benchmarks;

/// <summary>What one recorded battle sounded like, and the garage before and the result after it.</summary>
/// <param name="Lufs">Of the battle alone, as are the others.</param>
/// <param name="Calm">See <see cref="Loudness.Range"/>.</param>
/// <param name="Storm">See <see cref="Loudness.Range"/>.</param>
/// <param name="Peak">Before the limiter.</param>
sealed record BattleSound(string Land, double Lufs, double Calm, double Storm, float Peak, float Seconds, List<SoundFigures> Sounds)
{
    /// <summary>Plays that make a sound worth a line.</summary>
    const int Often = 10;
    const string Hit = "sounds/hit";

    /// <summary>Decibels above all else with which the ear picks a sound out.</summary>
    public const double Clear = 6;

    public required double GarageLufs { get; init; }

    /// <summary>The softest stretch of the song, from the battle's first second to its last.</summary>
    public required double SoftestSong { get; init; }

    /// <summary>What else is heard while the robot fires, in decibels of each band of a <see cref="Spectrum"/>.</summary>
    public required double[] Din { get; init; }

    /// <summary>Decibels by which the explosion in which the boss bursts is louder than those before it.</summary>
    public required double LastBlast { get; init; }

    /// <summary>How far the victory's stands above all else, in decibels, or 0 if none came.</summary>
    public required double Jingle { get; init; }
    public required double ResultLufs { get; init; }

    /// <inheritdoc cref="Fanfare.Rise"/>
    public required double? FanfareRise { get; init; }

    /// <summary>The first to fire: helpers with guns come later.</summary>
    SoundFigures PlayersGun => Sounds.First(sound => sound.Address.StartsWith(GunSound.Any, StringComparison.Ordinal));

    public void Print()
    {
        Console.WriteLine($"\n{Land}: {Lufs:0.0} LUFS, {Calm:0.0} in a calm and {Storm:0.0} in a storm");
        Console.WriteLine($"{Sounds.Sum(sound => sound.Plays) / Seconds:0.0} sounds a second for {Seconds:0} s");
        Console.WriteLine($"{"",-26}plays  above all else    in the band  more in a crowd  longest run of a note");
        foreach (var sound in Sounds.Where(sound => sound.Plays >= Often || sound.IsWarning).OrderByDescending(sound => sound.Plays))
            Console.WriteLine($"{sound.Address,-26}{sound.Plays,5}{sound.Clearance,12:0.0} dB{sound.Hertz,12:0} Hz{sound.Growth,14:0.0} dB{sound.LongestRun,12}"
                + (sound.IsWarning ? "  warning" : ""));
    }

    public void Judge(Budgets budgets)
    {
        var (gun, hit) = (PlayersGun, Sounds.Single(sound => sound.Address == Hit));
        double loudest = Math.Round(Math.Max(gun.Clearance, hit.Clearance), 1);
        StandsOut(gun, Clear);
        StandsOut(hit, Clear);
        StaysAsLoud(gun);
        StaysAsLoud(hit);
        if (FanfareRise is { } rise) budgets.AtMost($"{Land}: from the fanfare's first bar to the rest", rise, 8, "dB");
        budgets.AtLeast($"{Land}: the boss's last blast beside the explosions before it", LastBlast, -1, "dB");
        budgets.AtLeast($"{Land}: above all else, the victory's jingle", Jingle, Clear, "dB");
        foreach (var warning in Sounds.Where(sound => sound.IsWarning)) StandsOut(warning, loudest);
        budgets.AtMost($"{Land}: the same note in a row", Sounds.Max(sound => sound.LongestRun), 6, "times");
        budgets.Between($"{Land}: loudness", Lufs, -23.5, -22, "LUFS");
        budgets.AtLeast($"{Land}: from calm ({Calm:0.0}) to storm ({Storm:0.0})", Storm - Calm, 5, "LU");
        budgets.AtMost($"{Land}: from the garage's song down to the softest of the battle's ({SoftestSong:0.0})", GarageLufs - SoftestSong, 10, "dB");
        budgets.AtMost($"{Land}: loudest sample", Peak, 0.97, "of full scale");
        double[] places = [Lufs, GarageLufs, ResultLufs];
        budgets.AtMost($"{Land}: between garage ({GarageLufs:0.0}), battle and result ({ResultLufs:0.0})", places.Max() - places.Min(), 3, "dB");

        void StandsOut(SoundFigures sound, double least) =>
            budgets.AtLeast($"{Land}: above all else, {sound.Address}", sound.Clearance, least, "dB");

        void StaysAsLoud(SoundFigures sound) =>
            budgets.Between($"{Land}: louder in a crowd than beside few enemies, {sound.Address}", sound.Growth, -3, 3, "dB");
    }
}
