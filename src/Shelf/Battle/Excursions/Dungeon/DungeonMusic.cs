namespace Game;

/// <summary>A dungeon's track keeps its voice down between the fights.</summary>
public sealed class DungeonMusic : BattleMusic
{
    /// <summary>The share of the upper layers that is heard in a quiet room, and in a fight.</summary>
    const float Quiet = 0.15f, Fighting = 0.85f;

    List<EnemyRoom> rooms = [];

    protected override bool HasBoss => rooms.Exists(room => room is BossRoom { IsActiveRoom: true });
    protected override float Intensity => rooms.Exists(room => room.IsActiveRoom) ? Fighting : Quiet;

    protected override void OnFrame(float dt)
    {
        if (rooms.Count == 0) rooms = Objects.All<EnemyRoom>();
        base.OnFrame(dt);
    }
}
