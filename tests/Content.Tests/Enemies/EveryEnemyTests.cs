using System.Text.RegularExpressions;
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>Every tier of every kind in a real battle. CORVALT_ENEMIES="desert imp spider-2" runs only those.</summary>
public class EveryEnemyTests
{
    const int FodderTriangles = 150, CommonTriangles = 300, ChampionTriangles = 500, BossTriangles = 3000;

    /// <summary>Seconds in which a common enemy, and a boss in either half of its health, shows all its attacks.</summary>
    const float CommonRound = 10, BossRound = 24;

    /// <summary>Seconds after the last death in which all that it left must be gone or harmless.</summary>
    const float Aftermath = 12;

    /// <summary>How far a restored enemy may have come before it is looked at.</summary>
    const float FirstSteps = 1;

    public static TheoryData<string, TierType> Tiers => [.. GameEnemies
        .Named(Environment.GetEnvironmentVariable("CORVALT_ENEMIES")?.Split(' ', ',') ?? [])
        .Select(enemy => (enemy.Kind.Name, enemy.Tier))];

    [Theory, MemberData(nameof(Tiers))]
    public void It_fights_fairly_goes_and_comes_back_as_new(string name, TierType tier)
    {
        var kind = GameEnemies.All.Single(kind => kind.Name == name);
        using var duel = new EnemyDuel(kind, tier);
        IsNamedAndPictured(kind, tier);

        string[] asNew = Arrives(duel, kind);
        var first = duel.Enemy;
        StaysInItsBudget(duel, kind);
        Acts(duel, kind);
        MarksLeaveTime(duel, kind);
        Goes(duel);

        Assert.Equal(asNew, Arrives(duel, kind));
        Assert.Same(first, duel.Enemy);
        Acts(duel, kind);
        Goes(duel);
    }

    [Theory, MemberData(nameof(Tiers))]
    public void A_run_closed_in_its_presence_goes_on(string name, TierType tier)
    {
        var kind = GameEnemies.All.Single(kind => kind.Name == name);
        using var duel = new EnemyDuel(kind, tier);
        Arrives(duel, kind);
        if (!duel.IsHazard) duel.WearDown(0.4f, mostSeconds: kind.IsBoss ? 40 : 2);
        var saved = Saved();
        var place = duel.Enemy.Transform.Position;

        duel.Resume();
        Assert.Equal(saved, Saved());
        if (saved.Count == 0) return;
        if (duel.Enemy.Get<MultiBoss>() is null)
            Assert.InRange((duel.Enemy.Transform.Position - place).Flat.Length(), 0, FirstSteps);
        Goes(duel);

        // What the enemy has let loose comes back only if the timeline brings its kind too.
        List<string> Saved() => [.. LevelSaverExtensions.GetEnemiesSaveData(GameLayers.Enemies)
            .Where(enemy => enemy.Type == kind.Type)
            .Select(enemy => $"{enemy.Tier} {Regex.Replace(enemy.DataJson, "Position[^}]*}", "")}")];
    }

    static void IsNamedAndPictured(EnemyKind kind, TierType tier)
    {
        var table = Assets.Load<IConfigStatsProvider>(kind.Table);
        var listed = table is BossStatsConfigProvider boss
            ? boss.Config.TierStatsList.Select(entry => entry.Tier)
            : ((EnemyStatsConfigProvider)table).Config.TierStatsList.Select(entry => entry.Tier);
        Assert.Equal(kind.Tiers, listed);
        Assert.Equal(kind.PortraitOf(tier), table.GetEnemySprite(tier).Address);
        foreach (var (language, letters) in new[] { ("Russian", "^[«А-ЯЁ]"), ("English", "^[A-Z][^.]") })
        {
            Texts.SetLanguage(language);
            Assert.All([table.GetEnemyName(tier), table.GetEnemyDescription(tier)], text => Assert.Matches(letters, text));
        }
    }

    /// <summary>Gives what a life begins with, in lines that can be compared.</summary>
    static string[] Arrives(EnemyDuel duel, EnemyKind kind)
    {
        duel.Spawn();
        var enemy = duel.Enemy;
        var health = enemy.Get<Health>();
        string[] start =
        [
            $"health {health?.Current} of {health?.Maximum}, taking {health?.DamageMultiplier} of a hit",
            $"speed {enemy.Get<MovementAbility>()?.WalkSpeed}",
            $"size {enemy.Transform.LocalScale}, of its model {enemy.Get<Character>()?.Model?.Transform.LocalScale}",
            $"state {enemy.Get<Brain>()?.State?.Name}",
        ];
        duel.Run(kind.IsBoss ? BossBody.ArrivalSeconds - 0.1f : 0.1f);
        return [.. start, .. EnemyDuel.MeshesOf(enemy).Select(view => $"shows {view.Object.Name}").Distinct().Order()];
    }

    static void StaysInItsBudget(EnemyDuel duel, EnemyKind kind)
    {
        int budget = kind.IsBoss || duel.IsHazard ? BossTriangles
            : Assets.Load<IConfigStatsProvider>(kind.Table).UnitType == EnemyUnitType.Champion ? ChampionTriangles
            : kind.IsFodder ? FodderTriangles
            : CommonTriangles;
        int triangles = duel.Bodies.Max(body => EnemyDuel.MeshesOf(body).Sum(view => view.Mesh!.TriangleCount));
        Assert.True(triangles <= budget, $"It has {triangles} triangles; expected at most {budget}.");
    }

    static void Acts(EnemyDuel duel, EnemyKind kind)
    {
        var start = duel.Enemy.Transform.Position;
        if (kind.IsHarmless) Assert.True(duel.RunUntil(() => Vector3.Distance(duel.Enemy.Transform.Position, start) > 1, CommonRound));
        else Assert.True(duel.Provoke(), "It never hurt the robot, whether that stood or walked through it.");
    }

    static void MarksLeaveTime(EnemyDuel duel, EnemyKind kind)
    {
        // Marks that are half over would be timed too short, and a bite would pass for the blow.
        duel.RunUntil(() => EnemyDuel.Marks.Count == 0, CommonRound);
        var bites = Objects.All<TouchDamage>(inactiveToo: true).FindAll(touch => touch.Object.Name == "Bite");
        var prey = bites.ConvertAll(bite => bite.TargetLayers);
        foreach (var bite in bites) bite.TargetLayers = LayerSet.None;

        var watch = new MarkWatch(duel, SlowestRobot());
        duel.Watch = watch.Look;
        duel.RunUntil(() => duel.IsGone, kind.IsBoss ? BossRound : CommonRound);
        Assert.Empty(watch.Unfair.Distinct());
        duel.Watch = null;
        if (kind.IsBoss)
        {
            Assert.True(duel.WearDown(0.45f), "It cannot be hurt.");
            duel.RunUntil(() => EnemyDuel.Marks.Count == 0, CommonRound);
            duel.Watch = (watch = new MarkWatch(duel, SlowestRobot())).Look;
            duel.Run(BossRound);
            Assert.Empty(watch.Unfair.Distinct());
            duel.Watch = null;
        }

        foreach (var (bite, layers) in bites.Zip(prey)) bite.TargetLayers = layers;
    }

    static void Goes(EnemyDuel duel)
    {
        var spawns = BattleTest.Spawns;
        if (duel.IsHazard) duel.Enemy.Active = false;
        Assert.True(duel.WearDown(0), "It neither dies nor leaves.");
        bool waveEnds = duel.RunUntil(() =>
        {
            foreach (var left in spawns.EntityCounter.AliveEntities.Where(health => health.Object.Active).ToList()) left.Damage(left.Maximum);
            return !spawns.HasEnemies && !spawns.HasBoss;
        }, Aftermath);
        Assert.True(waveEnds, "Something that cannot be shot is still counted as an enemy.");
        Assert.True(duel.RunUntil(IsClear, Aftermath), $"Left behind: {string.Join(", ", Leftovers())}.");
        duel.Run(0.5f);

        bool IsClear() => !duel.Enemy.Active && !Leftovers().Any();

        static IEnumerable<SceneObject> Leftovers() =>
            EnemyDuel.Targets.Select(health => health.Object).Concat(EnemyDuel.Marks.Select(mark => mark.Object));
    }

    static float SlowestRobot() => ContentFiles.In("Data/robots/levels")
        .Select(file => Assets.Load<RobotStatsConfig.RobotData>($"robots/levels/{Path.GetFileNameWithoutExtension(file)}"))
        .Min(robot => robot.Levels[0].CommonStats.MovementSpeed);
}
