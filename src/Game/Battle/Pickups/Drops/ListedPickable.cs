namespace Game;

/// <summary>Keeps a pickup in the entity storage while it lies on the field: picked ones would fill the magnet's buffer.</summary>
public sealed class ListedPickable : Script
{
    EntityStorage? storage;

    public void List()
    {
        if (storage is null) (storage = ServiceLocator.GetManager<EntityStorage>()).AddEntity(Object);
    }

    protected override void OnDeactivated()
    {
        storage.Live()?.RemoveEntity(Object);
        storage = null;
    }
}
