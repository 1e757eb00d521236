/*
 * Turns a RoomLook into a Template whose lambda assembles the room's object. Corridors and the
 * entrance are only lit and have open arches. Basic and boss rooms go through Watched, which adds
 * trigger boxes before it calls Lit, and they get gates, spawn points, a spawner and the script
 * that runs the room. Shell and door are made once per template, outside the lambda, so the rooms
 * built from it share them.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>Makes room templates out of looks.</summary>
static class DungeonRoom
{
    public static Template Corridor(RoomLook look)
    {
        var (shell, door) = (new RoomShell(look), new DungeonDoor(look.Palette));
        return new(() => Lit(look, shell.Build(door.BuildOpen)));
    }

    public static Template Entrance(RoomLook look)
    {
        var (shell, door) = (new RoomShell(look), new DungeonDoor(look.Palette));
        return new(() => Lit(look, shell.Build(door.BuildOpen)).With(new EntranceRoom())
            .Holding(Objects.New("Start").At(look.Half.X, 0, look.Half.Y).With(new Checkpoint())));
    }

    /// <summary>
    /// The waves keep the order in which they are passed. Their spots are measured from the middle
    /// of the room.
    /// </summary>
    public static Template Basic(RoomLook look, params RoomWave[] waves)
    {
        var (shell, door) = (new RoomShell(look), new DungeonDoor(look.Palette));
        return new(() =>
        {
            // The room's origin is a corner of its plan, so Half moves this holder to the middle.
            var points = Objects.New("SpawnPoints").At(look.Half.X, 0, look.Half.Y);
            // The spread runs Wave for all waves at once, which also fills the holder with spawn
            // points before it joins the room.
            var spawner = new EnemySpawner { Waves = [.. waves.Select(wave => Wave(wave, points))] };
            return Watched(look, shell.Build(door.Build)).Holding(points).With(spawner).With(new BasicRoom { EnemySpawner = spawner });
        });
    }

    /// <param name="strength">On what the boss has in its own land, where the robot comes with a hand full of cards.</param>
    public static Template Boss(RoomLook look, EnemyKind kind, Multipliers strength)
    {
        var (shell, door) = (new RoomShell(look), new DungeonDoor(look.Palette));
        return new(() =>
        {
            // Two units behind the middle, towards +z.
            var point = Objects.New("SpawnPoint").At(look.Half.X, 0, look.Half.Y + 2);
            var spawner = new BossSpawner { BossItem = Item(kind, strength), EnemyType = kind.Type, SpawnPoint = point.Transform };
            return Watched(look, shell.Build(door.BuildHorned)).Holding(point).With(spawner).With(new BossRoom
            {
                BossSpawner = spawner,
                SpawnTimer = new() { Consumption = BossBody.ArrivalSeconds },
                DeathTimer = new() { Consumption = BossBody.DeathSeconds },
            });
        });
    }

    /// <summary>
    /// Needs a finished shell, because the lamps tint what hangs under its child "Middle".
    /// </summary>
    static SceneObject Lit(RoomLook look, SceneObject room) => room.With(new RoomLamps { Light = look.Light, Lit = room.Find("Middle")! });

    /// <summary>Feels for the robot everywhere but in the doorways: whoever is felt stands clear of the gates.</summary>
    static SceneObject Watched(RoomLook look, SceneObject room)
    {
        // One box for each cell that has no doorway. A plan of 31 cells with doorways in four of
        // them gets 27.
        foreach (var cell in look.Plan.Cells.Except(look.Plan.Doorways.Select(doorway => doorway.Cell)))
            room.With(new BoxCollider
            {
                IsTrigger = true, Size = new(RoomPlan.CellSize),
                Centre = new Vector3(cell.X + 0.5f, 0.5f, cell.Y + 0.5f) * RoomPlan.CellSize,
            });
        return Lit(look, room.OnLayer(GameLayers.Room));
    }

    /// <summary>
    /// Flattens groups into one element per spot: two mages and ten imps make twelve elements, each
    /// with a spawn point of its own.
    /// </summary>
    static EnemyWave Wave(RoomWave wave, SceneObject points) => new()
    {
        WaveElements = [.. wave.Groups.SelectMany(group => group.Spots, (group, spot) =>
        {
            var point = spot.Place(Objects.New("SpawnPoint"));
            points.Holding(point);
            var config = Assets.Load<EnemyStatsConfigProvider>(group.Kind.Table).Config;
            return new EnemyWaveElement
            {
                SpawnPoint = point.Transform, EnemyType = group.Kind.Type, Config = config,
                Initializer = new() { Stats = config.GetStats(TierType.Tier1).Stats },
            };
        })],
    };

    static BossItem Item(EnemyKind kind, Multipliers strength)
    {
        var tier = Assets.Load<BossStatsConfigProvider>(kind.Table).Config.GetBossTierStats(TierType.Tier1);
        // Scaling works on a clone, and the abilities are copied too. Done on the loaded stats, a
        // multiplier of 0.5 could compound to 0.25 when the room is built again.
        var stats = tier.StatsConfig.Stats.Clone();
        stats.Health *= strength.HealthMultiplier;
        stats.Abilities = stats.Abilities.ConvertAll(ability => ability.CloneWithMultipliers(strength));
        // The single level range runs from 1 to the largest int, so it covers all positive levels.
        return new() { BossConfig = new() { Stats = stats }, NameKey = tier.BossNameKey, BossLevels = [new("Any", 1, int.MaxValue)] };
    }
}
