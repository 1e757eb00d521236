/*
 * Judges the game's sound first in recorded play, then by rendering clips on their own. Run hands
 * the battles to Workers, prints all results before it judges them, and measures the training
 * ground against the garage of the first battle. Guns are judged from their clips together with
 * the battles' results. If a folder is named, effects, songs and drums are finally saved as wave
 * files with their pictures.
 */
using Game;

namespace Benchmarks;

/// <summary>Listens where nobody can: is the gun heard in a fight, does a note hammer, does each land have a sound of its own?</summary>
/// <remarks>
/// CORVALT_BATTLES="forest:Rocky city:Dred" names the battles, CORVALT_SECONDS how long each fight is judged at most,
/// and CORVALT_SOUNDS a folder for every recording and its spectrogram.
/// </remarks>
sealed class SoundBenchmark : IBenchmark
{
    static readonly string[] usualBattles =
    [
        "forest:Rocky", "desert:Jackie", "graveyard:Spectre", "arctic:Dred", "inferno:Alfa", "city:Spider",
        "forest-2:Miner", "desert-2:Jackie", "graveyard-2:Dred", "inferno-2:Rocky",
    ];

    static readonly string? folder = Environment.GetEnvironmentVariable("CORVALT_SOUNDS");

    public string Name => "sound";

    public void Run(Budgets budgets)
    {
        // A known battle is one land and one robot with a single colon between them. The lambda
        // below relies on that when it takes both words and parses the robot.
        string[] battles = Tool.Words("CORVALT_BATTLES").Choose(usualBattles, isKnown: battle => battle.Split(':') is [var land, var robot]
            && LandLevels.ByLocation.ContainsKey(land) && Enum.TryParse(robot, out RobotNameType _));
        float seconds = Tool.Numbers("CORVALT_SECONDS", 420f)[0];
        var heard = Workers.Do(this, [.. battles], battle =>
        {
            string[] words = battle.Split(':');
            string? recordings = folder is null ? null : Path.Combine(folder, "battles", words[0]);
            return RecordedBattle.Listen(words[0], Enum.Parse<RobotNameType>(words[1]), seconds, recordings);
        });

        foreach (var (_, battle) in heard) battle.Print();
        Console.WriteLine();
        foreach (var (_, battle) in heard) battle.Judge(budgets);
        // The garage is heard before a battle reaches its land, so the first result can speak for
        // it.
        JudgeTraining(budgets, heard[0].Result.GarageLufs);
        KitSound.JudgeAll(budgets);
        FraySound.JudgeAll(budgets);

        // Stays until Run ends, as the clips below are loaded and rendered while it exists.
        using var engine = new EngineTest(GameContent.Catalogue());
        GunSound.JudgeAll(budgets, ClipsUnder(GunSound.Any), [.. heard.Select(battle => battle.Result)]);
        EffectSound.JudgeAll(budgets, [.. ClipsUnder("sounds/")]);
        SongSound.JudgeAll(budgets, [.. ClipsUnder("music/")]);
        if (folder is null) return;
        foreach (var (name, samples) in KitSound.Alone()) Save(name, samples);
        foreach (var clip in ClipsUnder("sounds/").Concat(ClipsUnder("music/"))) Save(clip.Address, SongSound.Render(clip));
        Console.WriteLine($"All sounds, songs and drums lie in {folder}.");
    }

    static void JudgeTraining(Budgets budgets, double garage)
    {
        var (training, steps) = RecordedTraining.Listen(folder is null ? null : Path.Combine(folder, "battles", "training"));
        // Either place may be the louder: -20 and -19.2 differ by 0.8 dB and pass.
        budgets.AtMost($"between training ground ({training:0.0}) and garage ({garage:0.0})", Math.Abs(training - garage), 1, "dB");
        budgets.AtLeast("the robot's steps on the training ground, above the music", steps.Clearance, 6, "dB");
    }

    /// <summary>
    /// Lazy: a clip is loaded when the caller reaches it, and asked for again if the sequence is
    /// walked twice.
    /// </summary>
    static IEnumerable<AudioClip> ClipsUnder(string address) => GameContent.Catalogue().Entries
        .Where(entry => entry.Address.StartsWith(address, StringComparison.Ordinal)).Select(entry => Assets.Load<AudioClip>(entry.Address));

    /// <summary>
    /// Needs a folder, so Run returns before this if there is none. A name such as drums/forest
    /// leads into a subfolder.
    /// </summary>
    static void Save(string name, float[] samples)
    {
        using var file = new WaveFile(Path.Combine(folder!, $"{name}.wav"));
        file.Add(samples);
        using var picture = Spectrogram.Of(samples);
        picture.SavePng(folder!, name);
    }
}
