/*
 * Turns a RoomLook into templates for four kinds of room: corridor, entrance, fight and boss. Each
 * method makes its RoomShell outside the template's delegate, so the costly meshes, which the
 * shell builds on first use, are shared by the rooms that the delegate makes. Inside, the shell's
 * room goes through Lit first; fight and boss rooms then get Guarded's triggers, their spawn
 * points and a spawner that the room script also refers to.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>Makes room templates out of looks.</summary>
static class DungeonRoom
{
    public static Template Corridor(RoomLook look)
    {
        var shell = new RoomShell(look);
        return new(() => Lit(look, shell.Build(_ => DungeonDoor.Arch(look.Palette))));
    }

    public static Template Entrance(RoomLook look)
    {
        var shell = new RoomShell(look);
        return new(() =>
        {
            var room = Lit(look, shell.Build(_ => DungeonDoor.Arch(look.Palette)));
            // The root stands at the room's south-west corner, so Half is the middle of the floor.
            return room.With(new EntranceRoom())
                .Holding(Objects.New("Start").At(look.Half.X, 0, look.Half.Y).With(new Checkpoint()));
        });
    }

    public static Template Basic(RoomLook look, params RoomWave[] waves)
    {
        var shell = new RoomShell(look);
        return new(() =>
        {
            var room = Lit(look, shell.Build(_ => DungeonDoor.Build(look.Palette)));
            var points = Objects.New("SpawnPoints").At(look.Half.X, 0, look.Half.Y);
            // Wave also hangs its spawn points under the holder, which stands in the middle of the
            // room, so their places count from there. The waves are built at once, so the holder
            // is full before the room takes it.
            var spawner = new EnemySpawner { Waves = [.. waves.Select(wave => Wave(wave, points))] };
            return Guarded(room, look).Holding(points).With(spawner).With(new BasicRoom { EnemySpawner = spawner });
        });
    }

    /// <param name="strength">On the health and damage that the boss has in its own land, where the robot holds cards.</param>
    public static Template Boss(RoomLook look, EnemyKind kind, Spot place, Multipliers strength)
    {
        var shell = new RoomShell(look);
        return new(() =>
        {
            var room = Lit(look, shell.Build(_ => DungeonDoor.Build(look.Palette, leadsToBoss: true)));
            var point = place.Place(Objects.New("SpawnPoint"));
            // Only the first tier is used, and a table without tiers throws here.
            var tier = Assets.Load<BossStatsConfigProvider>(kind.Table).Config.TierStatsList[0];
            var spawner = new BossSpawner
            {
                EnemyType = kind.Type, SpawnPoint = point.Transform,
                BossItem = new()
                {
                    BossConfig = new() { Stats = Weakened(tier.StatsConfig.Stats, strength) },
                    NameKey = tier.BossNameKey, BossLevels = [new("Any", 1, int.MaxValue)],
                },
            };
            // This holder shares its name with the shell's own Middle. It is added after Lit has
            // done its search, so the lamps cannot get hold of the wrong one.
            return Guarded(room, look).Holding(Objects.New("Middle").At(look.Half.X, 0, look.Half.Y).Holding(point)).With(spawner)
                .With(new BossRoom
                {
                    BossSpawner = spawner,
                    SpawnTimer = new() { Consumption = BossBody.ArrivalSeconds }, DeathTimer = new() { Consumption = BossBody.DeathSeconds },
                });
        });
    }

    static BossStats Weakened(BossStats stats, Multipliers by)
    {
        // The stats come from a loaded config, so the changes go to a copy: health 1000 with a
        // multiplier of 0.5 gives 500, and the config still says 1000. The abilities become a new
        // list for the same reason.
        var copy = stats.Clone();
        (copy.Health, copy.Abilities) = (stats.Health * by.HealthMultiplier, stats.Abilities.ConvertAll(ability => ability.CloneWithMultipliers(by)));
        return copy;
    }

    /// <summary>
    /// Needs a room fresh from RoomShell.Build, which makes the child named Middle.
    /// </summary>
    static SceneObject Lit(RoomLook look, SceneObject room) => room.With(new RoomLamps { Light = look.Light, Lit = room.Find("Middle")! });

    /// <summary>Feels for the robot everywhere but in the doorways: whoever is felt stands clear of the gates.</summary>
    static SceneObject Guarded(SceneObject room, RoomLook look)
    {
        room.OnLayer(GameLayers.Room);
        // A doorway rules out its whole cell, and a cell with two doorways counts once.
        var doorways = look.Plan.Doorways.Select(doorway => doorway.Cell).ToHashSet();
        // One trigger box for each remaining cell, measured from the root's corner: cell (2, 1)
        // has its centre at 2.5 and 1.5 cells.
        foreach (var cell in look.Plan.Cells.Except(doorways))
            room.With(new BoxCollider
            {
                IsTrigger = true, Size = new(RoomPlan.CellSize), Centre = new Vector3(cell.X + 0.5f, 0.5f, cell.Y + 0.5f) * RoomPlan.CellSize,
            });
        return room;
    }

    /// <summary>
    /// One enemy for each spot, so a group with three spots gives three elements, each with its own
    /// spawn point. Their stats are those of Tier1.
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
                Initialzer = new() { Stats = config.GetStats(TierType.Tier1).Stats },
            };
        })],
    };
}
