namespace Game;

/// <summary>Closes a doorway of a room.</summary>
public sealed class Door : Component
{
    DoorConnector Connector => field ??= Object.InChildren<DoorConnector>(inactiveToo: true)
        ?? throw new ContentException($"{this}: expected a {nameof(DoorConnector)} below it.");

    public bool IsShut => Connector.DoorBlocker.Active;

    public void Open() => Connector.DoorBlocker.Active = false;
    public void Shut() => Connector.DoorBlocker.Active = true;
}

/// <summary>Names what stands in the way while a door is shut.</summary>
public sealed class DoorConnector : Component
{
    public SceneObject DoorBlocker = null!;
}
