using ActionKit;

namespace Game;

/// <summary>Brings enemies that the robot has outrun back into its way. Bosses stay where they are.</summary>
public sealed class EnemyRespawn : Script, IBusListener<LifeEvent>
{
    /// <summary>How far from the wanted place an enemy may come out.</summary>
    const float Scatter = 5;

    /// <summary>Seconds.</summary>
    const float TimeBetweenCheck = 2;

    /// <summary>One farther off than the first distance is put that second distance beyond the robot.</summary>
    public float MaxDistanceToPlayer = 25, RespawnDistance = 20;

    readonly HashSet<Health> enemies = new(capacity: 100);
    IBattleGround? ground;
    float untilCheck;

    public void Initialize(IBattleGround ground) => this.ground = ground;

    public void OnBusEvent(LifeEvent e)
    {
        if (e.Kind == LifeEventKind.Death) enemies.Remove(e.Health);
        else if (e.Health.Get<EnemyTypeMarker>() is not null && e.Health.Get<BossType>() is null) enemies.Add(e.Health);
    }

    protected override void OnCreated() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);

    protected override void OnFrame(float dt)
    {
        if ((untilCheck -= dt) > 0) return;
        untilCheck += TimeBetweenCheck;
        if (ground is null || LevelManager.Player is not { } player) return;

        enemies.RemoveWhere(static enemy => enemy.IsDestroyed);
        foreach (var enemy in enemies) BringBack(enemy.Transform, player.Transform.Position, ground);
    }

    void BringBack(Transform enemy, Vector3 robot, IBattleGround ground)
    {
        var way = robot - enemy.Position;
        if (way.Flat.LengthSquared() <= MaxDistanceToPlayer * MaxDistanceToPlayer) return;

        var wanted = robot + way.Normalized * RespawnDistance;
        var point = ground.EnemyPointSelector.GetSpawnPoint(wanted, 0, Scatter);

        // With the robot at the edge of the field there is no place ahead, and the answer may be one far behind, again and again.
        bool isAhead = Vector3.Distance(point.Flat, wanted.Flat) <= Scatter + Cell.Anchor.Length();
        if (!isAhead || !ground.IsInsideLocation(Cell.At(point))) return;
        enemy.Position = Terrain.NearestOpen(point);
        enemy.Get<Emergence>()?.ShowIfSeen();
    }
}
