/*
 * Finds what status effects add to a step by timing the same crowd with and without them. Run asks
 * Best for both cases, and Best keeps the fastest of three runs of Measure. Each run starts its
 * own engine host, builds manager and crowd anew, and disposes of the host at the end.
 */
using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>What it adds to a step when a whole crowd burns, is poisoned and shocked, and catches it all again whenever it ends.</summary>
sealed class StatusEffectsBenchmark : IBenchmark
{
    /// <summary>
    /// The warm-up of 900 steps is 15 seconds at 60 steps a second, three times the longest effect.
    /// </summary>
    const int Enemies = 200, Columns = 20, WarmUpSteps = 900, MeasuredSteps = 1200, Rounds = 3;

    static readonly StatusEffectData[] Effects =
    [
        new() { EffectType = StatusEffectType.Fire, Damage = 1, Duration = 3 },
        new() { EffectType = StatusEffectType.Poison, Damage = 1, Duration = 5 },
        new() { EffectType = StatusEffectType.Shock, Damage = 1, Duration = 2 },
    ];

    public string Name => "status-effects";

    public void Run(Budgets budgets)
    {
        // The empty list leaves the inner loop of Step with nothing to apply, so that run costs
        // only the crowd itself.
        var (afflicted, well) = (Best(Effects), Best([]));
        budgets.AtMost($"three effects on each of {Enemies} enemies, a step", afflicted.Mean - well.Mean, 1, "ms");
        // Garbage is judged for the afflicted run as a whole, not as a difference.
        budgets.AtMost("garbage a step", afflicted.BytesPerStep, 1, "bytes");
    }

    static Timing Best(StatusEffectData[] effects) =>
        Enumerable.Range(0, Rounds).Select(_ => Measure(effects)).MinBy(timing => timing.Mean)!;

    static Timing Measure(StatusEffectData[] effects)
    {
        using var host = EngineHost.Start(new EngineOptions { DataFolder = Path.GetTempPath(), Catalogue = GameContent.Catalogue() });
        ServiceLocator.Register(Objects.New("Updates").Add<UpdateService>());
        var manager = Objects.Build(StatusEffects.Manager).Require<StatusEffectsManager>();
        Character[] crowd = [.. Enumerable.Range(0, Enemies).Select(Spawn)];
        return Timing.Of(Step, MeasuredSteps, WarmUpSteps);

        void Step()
        {
            foreach (var enemy in crowd)
                foreach (var effect in effects) manager.ApplyEffect(enemy, effect, source: null);
            Loop.Step(1f / 60);
        }
    }

    static Character Spawn(int index)
    {
        // A grid of 20 columns, 2 units apart: index 45 stands at x 10, z 4.
        var enemy = Objects.Build(EnemyBody.Spider, position: new(2 * (index % Columns), 0, 2 * (index / Columns))).Require<Character>();
        enemy.Health!.SetFull(1e6f);
        return enemy;
    }
}
