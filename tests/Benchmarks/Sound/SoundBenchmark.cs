using Content;
using Game;

namespace Benchmarks;

/// <summary>Listens to battles, songs and effects where nobody can: is the gun heard, does a note hammer, does each land have a sound of its own?</summary>
/// <remarks>
/// CORVALT_BATTLES="forest:Rocky city:Dred" names the battles, CORVALT_SECONDS their length,
/// and CORVALT_SOUNDS a folder for all recordings and their spectrograms.
/// </remarks>
sealed class SoundBenchmark : IBenchmark
{
    static readonly string? folder = Environment.GetEnvironmentVariable("CORVALT_SOUNDS");

    public string Name => "sound";

    public void Run(Budgets budgets)
    {
        string battles = Environment.GetEnvironmentVariable("CORVALT_BATTLES") ?? "forest:Rocky desert:Jackie arctic:Rocky inferno:Rocky";
        float seconds = float.Parse(Environment.GetEnvironmentVariable("CORVALT_SECONDS") ?? "240");
        var heard = Workers.Do(this, [.. battles.Split(' ')], battle => battle.Split(':') is [var land, var robot]
            ? RecordedBattle.Listen(land, Enum.Parse<RobotNameType>(robot), seconds, folder is null ? null : Path.Combine(folder, "battles", land))
            : throw new ArgumentException($"Battle \"{battle}\": expected a land and a robot, as in \"forest:Rocky\"."));

        foreach (var (_, battle) in heard) battle.Print();
        Console.WriteLine();
        foreach (var (_, battle) in heard) battle.Judge(budgets);
        if (Environment.GetEnvironmentVariable("SONGS") is null) return;
        using var engine = new EngineTest(GameContent.Catalogue());
        foreach (var e in GameContent.Catalogue().Entries.Where(e => e.Address.StartsWith("sounds/", StringComparison.Ordinal)).Select(e => EffectSound.Of(Assets.Load<AudioClip>(e.Address))).Where(e => e.Lost > 5).OrderByDescending(e => e.Lost))
            Console.WriteLine($"{e.Address,-26}{e.Loudest:0.0} {e.LeftOnLaptop:0.0} lost {e.Lost:0.0}");
        foreach (var entry in GameContent.Catalogue().Entries.Where(e => e.Address.StartsWith("music/", StringComparison.Ordinal)))
        {
            var s = SongSound.Of(entry.Address);
            Console.WriteLine($"{s.Address,-20} {s.Lufs:0.0} LUFS, side {s.Width:0.0} dB, rendered in {s.RenderSeconds:0.0} s");
        }
    }
}
