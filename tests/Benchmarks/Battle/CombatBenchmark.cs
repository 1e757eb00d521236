/*
 * Times a step of a fight in which many sources of damage work on 200 enemies at once, and expects
 * no garbage from it. Run registers the services, spawns the crowd, prepares five kinds of damage
 * spot and three rings of blades, and puts three lasting effects on each enemy. The measured step
 * spawns a spot at a fixed rhythm and advances the engine. Afterwards Run counts what is really
 * there, so that the printed line shows the load that was timed.
 */
using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>Real chasers, all burning, poisoned and shocked, among damage spots that come and go and three rings of blades.</summary>
sealed class CombatBenchmark : IBenchmark
{
    /// <summary>
    /// Round must be a multiple of Spots for the rhythm to come out even, and Spots must not exceed
    /// Round, or the division in the measured step gives zero and the modulo fails.
    /// </summary>
    const int Enemies = 200, Spots = 50, Rings = 3, BladesPerRing = 10;
    /// <summary>Steps that a spot lives before another takes its place.</summary>
    const int Round = 200;
    /// <summary>
    /// The same span in game seconds, given to the spots as their duration.
    /// </summary>
    const float Seconds = Round * EngineTest.FrameTime;
    /// <summary>
    /// Serves both as health and as the duration of the effects, so that neither runs out during
    /// the 4200 steps and the load stays level.
    /// </summary>
    const float Undying = 1e7f;

    public string Name => "combat";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest(GameContent.Catalogue());
        ServiceLocator.Register(Objects.New("Updates").Add<UpdateService>());
        // Has to be registered before the enemies are spawned, because SpawnEnemy adds each of
        // them to this storage.
        ServiceLocator.Register(Objects.New("Entities").Add<EntityStorage>());
        var manager = Objects.Build(StatusEffects.Manager).Require<StatusEffectsManager>();
        var player = Cast.Spawn(() => Cast.Player());
        player.Health!.Immune = true;

        var enemies = Enumerable.Range(0, Enemies).Select(_ => SpawnEnemy()).ToArray();
        var effects = new[] { StatusEffectType.Fire, StatusEffectType.Poison, StatusEffectType.Shock }
            .Select(type => new StatusEffectData { EffectType = type, Damage = 1, Duration = Undying }).ToArray();
        (DamageSpotsSpawner Spawner, DamageVolley Data)[] volleys =
        [
            Volley("fire-pool", Area(new RegularDamageDealer())),
            Volley("fire-pool", Area(new SlowdownDamageDealer { SlowDownDuration = 1, SlowdownSpeedModifier = 0.5f })),
            Volley("vacuum", Area(new PullingDamageDealer { PullStrength = 5 })),
            Volley("vacuum", Area(new ShockDamageDealer { StunDuration = 0.2f })),
            Volley("chain-lightning", new RecursiveDamage
            {
                Duration = Seconds, LayerMask = GameLayers.Enemies, Radius = 4, TargetsCount = 6, DamageDealer = new RegularDamageDealer(),
            }),
        ];
        // The rings turn around the player at radii 3, 5 and 7, ten blades on each.
        for (int i = 0; i < Rings; i++)
            Objects.Create<SpinningWeapon>(Assets.Load<Template>("weapons/propellers"), player.Object)
                .SpawnSpinningObjects(new() { Count = BladesPerRing, Damage = 1, Radius = 3 + 2 * i, SpinningSpeed = 180 });

        foreach (var enemy in enemies)
            foreach (var effect in effects) manager.ApplyEffect(enemy, effect, player.Object);

        int step = 0;
        var timing = Timing.Of(() =>
        {
            // With 200 steps and 50 spots one is spawned every 4 steps. Step 0 uses volley 0, step
            // 4 volley 1, step 20 volley 0 again; at 200 steps of life about 50 stand at a time.
            if (step % (Round / Spots) == 0)
            {
                var (spawner, data) = volleys[step / (Round / Spots) % volleys.Length];
                spawner.Spawn(data, Vector3.Zero);
            }
            step++;
            EngineTest.Step();
        }, steps: 1200, warmUp: 3000);

        // Counted after the timing and before the services are cleared. An enemy that lacks even
        // one of the three effects is left out, which shows up in the printed line.
        int afflicted = enemies.Count(enemy => effects.All(effect => manager.HasEffect(enemy, effect.EffectType)));
        int spots = Objects.All<DamageSpot>().Count, blades = Objects.All<SpinningObject>().Count;
        budgets.AtMost($"{afflicted} enemies with three effects, {spots} spots, {blades} blades, mean step", timing.Mean, 2, "ms");
        budgets.AtMost("garbage a step", timing.BytesPerStep, 0, "bytes");
        ServiceLocator.Clear();
    }

    static Character SpawnEnemy()
    {
        // Starts within 3 to 12 units of the centre, about where the blades turn and the spots are
        // aimed.
        var place = Vector3.FromYaw(Rand.Range(0f, 360)) * Rand.Range(3f, 12);
        var enemy = Cast.Spawn(() => CommonSpider.Body().Chasing(), place.X, place.Z);
        enemy.Health!.SetFull(Undying);

        // What an enemy gets once and keeps through all its lives; in a crowd some would wait minutes for their first cut.
        enemy.Object.With(new StunAbility()).With(new SlowdownAbility());
        enemy.Health!.Damage(1, flickerSeconds: EngineTest.FrameTime);
        ServiceLocator.GetManager<EntityStorage>().AddEntity(enemy.Object);
        return enemy;
    }

    /// <summary>
    /// Each call makes a new behaviour around the given dealer; only the dealer tells the four area
    /// volleys apart.
    /// </summary>
    static AreaDamageBehaviour Area(IDamageDealer dealer) => new()
    {
        Duration = Seconds, Interval = 0.5f, DamageAtStart = true, Radius = 2, TargetLayerMask = GameLayers.Enemies, DamageDealer = dealer,
    };

    static (DamageSpotsSpawner, DamageVolley) Volley(string spot, IDamageSpotBehaviour behaviour)
    {
        var spawner = Objects.Create<DamageSpotsSpawner>(Assets.Load<Template>($"spots/{spot}"));
        var placement = new TargetSpawnerBehaviour { SpawnCount = 1, MaxSpawnDistance = 10, TargetLayerMask = GameLayers.Enemies };
        spawner.Initialize();
        return (spawner, new() { Damage = 1, Spawner = placement, DamageSpotBehaviour = behaviour });
    }
}
