using ActionKit;

namespace Game;

/// <summary>A room that shuts its doors behind the player until all of its enemies are dead.</summary>
public abstract class EnemyRoom : Room, IBusListener<LifeEvent>
{
    List<Door> doors = [];
    bool isCleared;
    int remainingEnemiesCount;

    public sealed override bool IsCleared => isCleared;

    /// <summary>The player is shut in.</summary>
    public bool IsActiveRoom { get; private set; }

    public abstract Spawner Spawner { get; }

    public sealed override bool TryEnterRoom()
    {
        if (isCleared || IsActiveRoom) return false;

        IsActiveRoom = true;
        ShutDoors();
        remainingEnemiesCount = Spawner.GetEnemiesCount();
        Spawner.StartSpawn();
        return true;
    }

    public void OnBusEvent(LifeEvent e)
    {
        if (!IsActiveRoom || e.Kind != LifeEventKind.Death || e.Health.Get<EnemyTypeMarker>() is null) return;
        if (--remainingEnemiesCount > 0) return;

        (isCleared, IsActiveRoom) = (true, false);
        OpenDoors();
        NotifyCleared();
    }

    protected override void OnStarted()
    {
        doors = Object.AllInChildren<Door>();
        OpenDoors();
    }

    protected override void OnActivated() => this.ListenToBus();

    protected void OpenDoors() => doors.ForEach(door => door.Open());
    protected void ShutDoors() => doors.ForEach(door => door.Shut());
}

/// <summary>A room of common enemies, which come in waves.</summary>
public sealed class BasicRoom : EnemyRoom
{
    public EnemySpawner EnemySpawner = null!;

    public override Spawner Spawner => EnemySpawner;
}
