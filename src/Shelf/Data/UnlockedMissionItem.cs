namespace Game;

/// <summary>A feature that a land can open.</summary>
public interface IUnlockedItem
{
    AssetRef<Sprite> Icon { get; }

    void Unlock();
}

/// <summary>Opens the missions.</summary>
public sealed record UnlockedMissionItem(AssetRef<Sprite> Icon) : IUnlockedItem
{
    public void Unlock()
    {
        var missions = MissionManager.Model;
        if (!missions.IsMissionsUnlocked) missions.IsMissionsUnlocked = true;
    }
}
