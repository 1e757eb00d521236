namespace Game;

/// <summary>Tells the scene whenever the cargo is ready for its next leg.</summary>
public sealed class CargoPlayerAwaitingObserver : Script
{
    List<CargoElement> points = [];

    public Signal OnPlayerAwaitingStarted { get; } = new();

    public void Initialize(IEnumerable<ISpawnElement> elements)
    {
        points = [.. elements.OfType<CargoElement>()];
        foreach (var point in points) point.OnPlayerAwaitingStarted.Add(Relay);
    }

    protected override void OnDestroyed()
    {
        foreach (var point in points) point.OnPlayerAwaitingStarted.Remove(Relay);
    }

    void Relay() => OnPlayerAwaitingStarted.Raise();
}
