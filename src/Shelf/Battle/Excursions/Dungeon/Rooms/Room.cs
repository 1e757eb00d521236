namespace Game;

/// <summary>A room of a dungeon. The colliders beside it tell the player's <see cref="RoomVisitor"/> that it is inside.</summary>
public abstract class Room : Script
{
    public Signal OnRoomCleared { get; } = new();

    public virtual bool IsCleared => false;

    /// <summary>False when there is nothing to do there.</summary>
    public virtual bool TryEnterRoom() => false;

    protected void NotifyCleared() => OnRoomCleared.Raise();
}

/// <summary>Where the player arrives: nobody waits here.</summary>
public sealed class EntranceRoom : Room
{
    public override bool IsCleared => true;

    public override bool TryEnterRoom() => true;
}

/// <summary>Put on the player: tells each room that it has entered it.</summary>
public sealed class RoomVisitor : Script
{
    protected override void OnTouchBegin(Collider other) => other.Get<Room>()?.TryEnterRoom();
}
