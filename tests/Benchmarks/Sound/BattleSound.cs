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

    /// <summary>Plays that judge a warning in one battle; fewer may all have met the same chance noise.</summary>
    const int Several = 3;

    const string Gun = "sounds/shot", Hit = "sounds/hit";

    public required double GarageLufs { get; init; }
    public required double ResultLufs { get; init; }

    /// <summary>The first to fire: helpers with guns come later.</summary>
    SoundFigures PlayersGun => Sounds.First(sound => sound.Address.StartsWith(Gun, StringComparison.Ordinal));

    SoundFigures Hits => Sounds.Single(sound => sound.Address == Hit);

    /// <summary>What a warning has to stand out as well as.</summary>
    double ClearestOfCommon => Math.Round(Math.Max(PlayersGun.Clearance, Hits.Clearance), 1);

    public void Print()
    {
        Console.WriteLine($"\n{Land}: {Lufs:0.0} LUFS, {Calm:0.0} in a calm and {Storm:0.0} in a storm");
        Console.WriteLine($"{Sounds.Sum(sound => sound.Plays) / Seconds:0.0} sounds a second for {Seconds:0} s");
        Console.WriteLine($"{"",-26}plays  above all else    in the band  longest run of a note");
        foreach (var sound in Sounds.Where(sound => sound.Plays >= Often || sound.IsWarning).OrderByDescending(sound => sound.Plays))
            Console.WriteLine($"{sound.Address,-26}{sound.Plays,5}{sound.Clearance,12:0.0} dB{sound.Hertz,12:0} Hz{sound.LongestRun,12}"
                + (sound.IsWarning ? "  warning" : ""));
    }

    public void Judge(Budgets budgets)
    {
        const double Clear = 6;
        StandsOut(PlayersGun, Clear);
        StandsOut(Hits, Clear);
        foreach (var warning in Sounds.Where(sound => sound is { IsWarning: true, Plays: >= Several })) StandsOut(warning, ClearestOfCommon);
        budgets.AtMost($"{Land}: the same note in a row", Sounds.Max(sound => sound.LongestRun), 6, "times");
        budgets.Between($"{Land}: loudness", Lufs, -23.5, -22, "LUFS");
        budgets.AtLeast($"{Land}: from calm ({Calm:0.0}) to storm ({Storm:0.0})", Storm - Calm, 6, "LU");
        budgets.AtMost($"{Land}: loudest sample", Peak, 0.97, "of full scale");
        double[] places = [Lufs, GarageLufs, ResultLufs];
        budgets.AtMost($"{Land}: between garage ({GarageLufs:0.0}), battle and result ({ResultLufs:0.0})", places.Max() - places.Min(), 3, "dB");

        void StandsOut(SoundFigures sound, double least) =>
            budgets.AtLeast($"{Land}: above all else, {sound.Address}", sound.Clearance, least, "dB");
    }

    /// <summary>What a battle has once or twice, as its boss's arrival, is judged by all battles together.</summary>
    public static void JudgeRareWarnings(Budgets budgets, List<BattleSound> battles)
    {
        double least = battles.Max(battle => battle.ClearestOfCommon);
        foreach (var warning in battles.SelectMany(battle => battle.Sounds).Where(sound => sound is { IsWarning: true, Plays: < Several })
            .GroupBy(sound => sound.Address))
            budgets.AtLeast($"above all else, {warning.Key}, where it is rare",
                LandReport.Median(warning.Select(sound => (float)sound.Clearance)), least, "dB");
    }
}
