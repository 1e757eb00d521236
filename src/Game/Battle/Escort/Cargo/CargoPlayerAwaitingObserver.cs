namespace Game;

/// <summary>Tells the scene whenever the cargo is ready for its next leg.</summary>
public sealed class CargoPlayerAwaitingObserver : Script
{
    List<CargoElement> points = [];

    public event Action? OnPlayerAwaitingStarted;

    public void Initialize(IEnumerable<ISpawnElement> elements)
    {
        points = [.. elements.OfType<CargoElement>()];
        foreach (var point in points) point.OnPlayerAwaitingStarted += Relay;
    }

    protected override void OnDestroyed()
    {
        foreach (var point in points) point.OnPlayerAwaitingStarted -= Relay;
    }

    void Relay() => OnPlayerAwaitingStarted?.Invoke();
}
