/*
 * Puts the tiers of the game's enemies through a duel with the robot and checks the rules they
 * share: arriving, staying in a triangle budget, hurting the robot, warning in time, dying without
 * remains and coming back as new. Further tests cover saved runs, obstacles and the fairness of
 * bosses. The theory data comes from GameEnemies, and the private helpers are steps that expect a
 * certain state: Arrives spawns the enemy, Acts and MarksLeaveTime need it present, and Goes ends
 * its life, after which Arrives may follow again.
 */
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

    /// <summary>
    /// Names may be parted by spaces or commas. Without the variable an empty list of names is
    /// passed.
    /// </summary>
    public static TheoryData<string, TierType> Tiers => [.. GameEnemies
        .Named(Environment.GetEnvironmentVariable("CORVALT_ENEMIES")?.Split(' ', ',') ?? [])
        .Select(enemy => (enemy.Kind.Name, enemy.Tier))];

    /// <summary>
    /// Stays within the chosen tiers. If they include no boss, the first tier of the spider lord
    /// stands in, because xUnit fails a theory that has no data.
    /// </summary>
    public static TheoryData<string, TierType> Bosses =>
        [.. Tiers.Where(row => KindOf(row.Data.Item1).IsBoss).DefaultIfEmpty(new("spider-lord", TierType.Tier1))];

    /// <summary>Tiers walk alike, and an arena has no obstacles.</summary>
    public static TheoryData<string> Walkers =>
    [
        .. Tiers.Select(row => row.Data.Item1).Distinct()
            .Where(name => KindOf(name) is { IsBoss: false, IsHarmless: false }).DefaultIfEmpty("spider"),
    ];

    [Theory, MemberData(nameof(Tiers))]
    public void It_fights_fairly_goes_and_comes_back_as_new(string name, TierType tier)
    {
        var kind = KindOf(name);
        using var duel = new EnemyDuel(kind, tier);
        IsNamedAndPictured(kind);

        string[] asNew = Arrives(duel, kind);
        var first = duel.Enemy;
        StaysInItsBudget(duel, kind);
        Acts(duel, kind);
        MarksLeaveTime(duel, kind);
        Goes(duel);

        // The second life must begin with the same lines as the first and on the same object,
        // which shows that the pool reused it and that nothing of the first life stuck to it.
        Assert.Equal(asNew, Arrives(duel, kind));
        Assert.Same(first, duel.Enemy);
        Acts(duel, kind);
        Goes(duel);
        Assert.Equal(0, duel.Anonymous);
    }

    [Fact]
    public void A_spider_looks_different_in_each_land_at_no_cost()
    {
        string[] lands = ["forest", "desert", "forest-2"];
        Assert.Distinct(lands.Select(BodyIn));

        static Mesh BodyIn(string land)
        {
            var kind = KindOf("spider");
            using var duel = new EnemyDuel(kind, TierType.Tier1, land);
            duel.Spawn();
            StaysInItsBudget(duel, kind);
            return EnemyDuel.MeshesOf(duel.Enemy).Single(view => view.Object.Name == "Body").Mesh!;
        }
    }

    [Theory, InlineData("spider"), InlineData("cactus"), InlineData("ghost"), InlineData("zombie")]
    public void The_second_tier_of_a_crowd_is_taller_by_what_it_wears(string name)
    {
        // Compares the tops of the body meshes themselves, so scaling the object would not count.
        // Tops of 1 and 1.2 pass with a ratio of 1.2, while 1 and 1.1 fail.
        Assert.InRange(HeightOf(TierType.Tier2) / HeightOf(TierType.Tier1), 1.15f, 4);

        float HeightOf(TierType tier)
        {
            using var duel = new EnemyDuel(KindOf(name), tier);
            duel.Spawn();
            return EnemyDuel.MeshesOf(duel.Enemy).Single(view => view.Object.Name == "Body").Mesh!.Bounds.Max.Y;
        }
    }

    [Theory, MemberData(nameof(Tiers))]
    public void A_run_closed_in_its_presence_goes_on(string name, TierType tier)
    {
        var kind = KindOf(name);
        using var duel = new EnemyDuel(kind, tier);
        Arrives(duel, kind);
        // An enemy saved at full health would not show whether its wounds are restored. A hazard
        // is left as it is.
        if (!duel.IsHazard) duel.WearDown(0.4f, mostSeconds: kind.IsBoss ? 40 : 2);
        // Position and time left are cut out of the JSON, since both may shift slightly:
        // "TimeLeft":3.5, loses everything from the T up to the comma. Tier, health and all other
        // data must match exactly.
        var saved = Saved();
        var place = duel.Enemy.Transform.Position;

        duel.Resume();
        Assert.Equal(saved, Saved());
        // A kind that is not saved does not come back, so there is nothing left to look at or to
        // kill.
        if (saved.Count == 0) return;
        if (duel.Enemy.Get<MultiBoss>() is null)
            Assert.InRange((duel.Enemy.Transform.Position - place).Flat.Length(), 0, FirstSteps);
        Goes(duel);

        // What the enemy has let loose comes back only if the timeline brings its kind too. Who stays for a while has a moment less.
        List<string> Saved() => [.. EnemySaveData.Collect(GameLayers.Enemies)
            .Where(enemy => enemy.Type == kind.Type)
            .Select(enemy => $"{enemy.Tier} {Regex.Replace(enemy.DataJson, "Position[^}]*}|TimeLeft[^,}]*", "")}")];
    }

    [Theory, MemberData(nameof(Walkers))]
    public void No_obstacle_of_its_field_keeps_it_from_the_robot(string name)
    {
        const float Patience = 20, RunUp = 4;
        using var duel = new EnemyDuel(KindOf(name), TierType.Tier1);
        var robot = BattleTest.Robot.Transform;
        var obstacles = Objects.All<Obstacle>().Select(obstacle => (obstacle.Transform, Half: HalfOf(obstacle.Body))).ToList();

        // The largest of each shape, square to its long side and with the robot close behind: the way on which nothing slides off.
        foreach (var (obstacle, half) in obstacles.OrderByDescending(one => one.Transform.LocalScale.X).DistinctBy(one => one.Half))
        {
            // For a box 2 deep at a scale of 1.5, half.Y is 1 and depth 1.5. The robot then stands
            // 2.5 behind the middle, and the enemy starts about 5.5 in front of it.
            var (middle, across, depth) = (obstacle.Position, obstacle.Forward, half.Y * obstacle.LocalScale.X);
            var shelter = robot.Position = middle + across * (depth + 1);
            duel.Spawn();
            if (duel.IsHazard) return;

            var enemy = duel.Enemy.Transform;
            enemy.Position = Terrain.NearestOpen(middle - across * (depth + RunUp), radius: 1.2f);
            duel.Watch = () => robot.Position = shelter;
            // Hits add up over all the obstacles, so arrival is judged by those taken since this
            // point.
            int before = duel.Hits;
            Assert.True(duel.RunUntil(HasArrived, Patience),
                $"Never reached or hit the robot: at {enemy.Position}, by the obstacle at {middle}.");

            duel.Watch = null;
            // Clears the enemy and its marks away before the next obstacle, or they would count as
            // an arrival there.
            duel.Enemy.Active = false;
            duel.RunUntil(() => EnemyDuel.Marks.Count == 0, Aftermath);
            duel.Run(1);

            // A shot need not hit a robot that stands: the treant's ring never does, nor the ice golem's breath in a bend.
            bool HasArrived() => duel.Hits > before || Vector3.Dot(enemy.Position - middle, across) > depth
                || duel.Enemy.Get<WeaponHandler>() is not null && EnemyDuel.Marks.Exists(IsAimedAtRobot);

            // A mark that belongs to the enemy's own body counts once nothing stands between it
            // and the robot. A loose one counts if it lies within 4 units of the robot.
            bool IsAimedAtRobot(GroundMark mark) => mark.Object.IsWithin(duel.Enemy)
                ? Terrain.IsClear(enemy.Position, shelter)
                : Vector3.Distance(mark.Transform.Position, shelter) < RunUp;
        }
    }

    /// <summary>
    /// Gives half the footprint on the ground, with the depth along Z in the Y of the result.
    /// Bodies must be boxes or capsules; another collider fails the cast.
    /// </summary>
    static Vector2 HalfOf(Collider body) =>
        body is BoxCollider box ? new Vector2(box.Size.X, box.Size.Z) / 2 : new(((CapsuleCollider)body).Radius);

    [Theory, MemberData(nameof(Bosses))]
    public void A_boss_never_shuts_the_robot_into_a_corner(string name, TierType tier)
    {
        const float Free = 5, SecondsEachWay = 2;
        using var duel = EnemyDuel.With(name, tier);
        duel.Run(BossBody.ArrivalSeconds);
        var robot = BattleTest.Robot.Transform;
        foreach (float health in (float[])[1, 0.45f, 0.2f])
        {
            Assert.True(duel.WearDown(health));
            // This is the corner with the largest X and Z, so a stick of (1, 1) presses the robot
            // into it and the negative axes lead out along the walls.
            var corner = Terrain.NearestOpen(Terrain.Instance!.Area!.Value.Max.Flat);

            // Waits of different lengths end in different moves of its pattern.
            for (int seconds = 4; seconds < 10; seconds++)
            {
                robot.Position = corner;
                duel.Hands.State.LeftStick = Vector2.One;
                duel.Run(seconds);
                Assert.All(EnemyDuel.Targets, body => Assert.InRange(OffArena(body.Transform.Position), 0, 1));
                // A robot knocked out of the corner is put back, as Leaves would otherwise succeed
                // without a step.
                if (Vector3.Distance(robot.Position, corner) > Free) robot.Position = corner;
                // The second wall is tried only if the first way was shut, and from wherever that
                // attempt ended.
                Assert.True(Leaves(-Vector2.UnitX) || Leaves(-Vector2.UnitY), $"Shut in at {health} of its health, in \"{duel.State}\".");
            }

            static float OffArena(Vector3 place) => Vector3.Distance(place, Terrain.NearestOpen(place));

            bool Leaves(Vector2 alongWall)
            {
                duel.Hands.State.LeftStick = alongWall;
                return duel.RunUntil(() => Vector3.Distance(robot.Position, corner) > Free, SecondsEachWay);
            }
        }
    }

    [Theory, MemberData(nameof(Bosses))]
    public void A_boss_hurts_a_robot_that_runs_in_circles_clearly_more_than_a_pilot_who_heeds_it(string name, TierType tier)
    {
        const float Ring = 7;
        // The first boss of all forgives a newcomer who only runs.
        if (KindOf(name).Land == BattleTest.FirstLand) return;

        // Who misses the gap in a volley is hit by all of it, so luck may decide a short fight.
        string hits = "";
        // The long fight is run only if the short one does not settle it. The text gathers the
        // counts of both for the failure message.
        Assert.True(PaysToDodge(rounds: 1) || PaysToDodge(rounds: 5), hits);

        bool PaysToDodge(int rounds)
        {
            int circling = HitsTaken(rounds, duel => duel.Hands.State.LeftStick = RoundTheArena().XZ);
            int dodging = HitsTaken(rounds, duel => duel.Pilot.PrepareFrame());
            hits += $"{circling} hits in circles, {dodging} when dodging. ";
            // One round asks for at least 4 hits in circles and half as many again as when
            // dodging: 6 against 4 passes, 6 against 5 does not. Five rounds ask for at least 20.
            return circling >= 4 * rounds && 1.5f * dodging <= circling;
        }

        int HitsTaken(int rounds, Action<EnemyDuel> steer)
        {
            using var duel = EnemyDuel.With(name, tier);
            duel.Run(BossBody.ArrivalSeconds);
            duel.Watch = () => steer(duel);
            // Each round lasts 24 seconds in either half of the boss's health, so one round makes
            // 48 seconds of fighting and five make 240.
            duel.Run(rounds * BossRound);
            duel.WearDown(0.45f);
            duel.Run(rounds * BossRound);
            return duel.Hits;
        }

        static Vector3 RoundTheArena()
        {
            var outwards = (BattleTest.Robot.Transform.Position - Terrain.Instance!.Area!.Value.Centre).Flat;
            // Adds a pull towards the ring to the direction along it. At 7 units from the centre
            // the pull is zero, at 9 it is 1 inwards and at 5 it is 1 outwards, so the robot
            // settles on the circle after being knocked off.
            return (Vector3.FromYaw(outwards.Yaw + 90) + outwards.Normalized * (Ring - outwards.Length()) / 2).Normalized;
        }
    }

    /// <summary>
    /// Single throws on an unknown name and on one that two kinds share, so names must be unique.
    /// </summary>
    static EnemyKind KindOf(string name) => GameEnemies.All.Single(kind => kind.Name == name);

    static void IsNamedAndPictured(EnemyKind kind)
    {
        var table = Assets.Load<IConfigStatsProvider>(kind.Table);
        List<TierType> listed = table is BossStatsConfigProvider boss
            ? boss.Config.TierStatsList.ConvertAll(entry => entry.Tier)
            : ((EnemyStatsConfigProvider)table).Config.TierStatsList.ConvertAll(entry => entry.Tier);

        // Those that a boss has only in the Rift fight as the last of the others.
        Assert.Equal(kind.Tiers, kind.IsBoss ? listed.Take(kind.Portraits.Length) : listed);
        foreach (var tier in listed)
        {
            Assert.Equal(kind.PortraitOf(tier), table.GetEnemySprite(tier).Address);
            foreach (var (language, letters) in new[] { ("Russian", "^[«А-ЯЁ]"), ("English", "^[A-Z][^.]") })
            {
                Texts.SetLanguage(language);
                // Both names and descriptions must begin in the script of their language. English
                // comes last and so remains set for the steps that follow.
                Assert.All([table.GetEnemyName(tier), table.GetEnemyDescription(tier)], text => Assert.Matches(letters, text));
            }
        }
    }

    /// <summary>Gives what a life begins with, in lines that can be compared.</summary>
    static string[] Arrives(EnemyDuel duel, EnemyKind kind)
    {
        // The values are read before any time passes, since a fight would change them. Parts that
        // an enemy lacks give empty values, which compare equal in both lives.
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
        // A boss is looked at just before its arrival ends. Names of meshes are made distinct and
        // sorted, so the order of the parts makes no difference.
        duel.Run(kind.IsBoss ? BossBody.ArrivalSeconds - 0.1f : 0.1f);
        return [.. start, .. EnemyDuel.MeshesOf(enemy).Select(view => $"shows {view.Object.Name}").Distinct().Order()];
    }

    static void StaysInItsBudget(EnemyDuel duel, EnemyKind kind)
    {
        // The first match wins: a champion gets 500 even if it is fodder, and hazards share the
        // 3000 of bosses. The heaviest single body is measured, not the sum of all.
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
        // ConvertAll copies the layers at once. A lazy query would read them after the next line
        // had emptied them, and there would be nothing to restore.
        var prey = bites.ConvertAll(bite => bite.TargetLayers);
        foreach (var bite in bites) bite.TargetLayers = LayerSet.None;

        var watch = new MarkWatch(duel, SlowestRobot());
        duel.Watch = watch.Look;
        duel.RunUntil(() => duel.IsGone, kind.IsBoss ? BossRound : CommonRound);
        Assert.True(watch.Unfair.Count == 0, string.Join(" ", watch.Unfair.Distinct()));
        duel.Watch = null;
        if (kind.IsBoss)
        {
            Assert.True(duel.WearDown(0.45f), "It cannot be hurt.");
            duel.RunUntil(() => EnemyDuel.Marks.Count == 0, CommonRound);
            // A fresh watch judges the second half of the fight, with the attacks that come at
            // lower health.
            duel.Watch = (watch = new MarkWatch(duel, SlowestRobot())).Look;
            duel.Run(BossRound);
            Assert.True(watch.Unfair.Count == 0, string.Join(" ", watch.Unfair.Distinct()));
            duel.Watch = null;
        }

        // The enemy is reused for its second life, in which its bite must hurt again. Both lists
        // have the same order, so each bite gets its own layers back.
        foreach (var (bite, layers) in bites.Zip(prey)) bite.TargetLayers = layers;
    }

    static void Goes(EnemyDuel duel)
    {
        var spawns = BattleTest.Spawns;
        if (duel.IsHazard) duel.Enemy.Active = false;
        Assert.True(duel.WearDown(0), "It neither dies nor leaves.");
        bool waveEnds = duel.RunUntil(() =>
        {
            // Kills what the enemy left behind, at each check, because a death may bring out more.
            // The list is copied first, as a death can change the collection being walked.
            foreach (var left in spawns.EntityCounter.AliveEntities.Where(health => health.Object.Active).ToList()) left.Damage(left.Maximum);
            return !spawns.HasEnemies && !spawns.HasBoss;
        }, Aftermath);
        Assert.True(waveEnds, "Something that cannot be shot is still counted as an enemy.");
        Assert.True(duel.RunUntil(IsClear, Aftermath), $"Left behind: {string.Join(", ", Leftovers())}.");
        duel.Run(0.5f);

        bool IsClear() => !duel.Enemy.Active && !Leftovers().Any();

        // The query is lazy and looks at the scene anew each time, so IsClear sees the current
        // state and the message names what is left at the end.
        static IEnumerable<SceneObject> Leftovers() =>
            EnemyDuel.Targets.Select(health => health.Object).Concat(EnemyDuel.Marks.Select(mark => mark.Object));
    }

    /// <summary>
    /// Takes the first level of each robot, before any upgrade, so marks are timed for the pilot
    /// who needs longest to get out.
    /// </summary>
    static float SlowestRobot() => ContentFiles.In("Data/robots/levels")
        .Select(file => Assets.Load<RobotStats>($"robots/levels/{Path.GetFileNameWithoutExtension(file)}"))
        .Min(robot => robot.Levels[0].CommonStats.MovementSpeed);
}
