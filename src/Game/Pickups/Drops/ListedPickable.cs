namespace Game;

/// <summary>Keeps a pickup in the entity storage while it lies on the field: picked ones would fill the magnet's buffer.</summary>
public sealed class ListedPickable : Script
{
    EntityStorage? storage;

    public void List()
    {
        // A battle that is being left has no storage any more, while its last shots still fly.
        if (storage is null && ServiceLocator.TryGetManager(out storage)) storage.AddEntity(Object);
    }

    protected override void OnDeactivated()
    {
        storage.Live()?.RemoveEntity(Object);
        storage = null;
    }
}
