namespace Game;

/// <summary>A card that the robot holds, in the run save.</summary>
public struct AbilitySaveData
{
    public string Id;
    public int Level;
}

/// <summary>Holds the robot's cards. The <see cref="RobotStateRestorer"/> on the same object saves and restores them through it.</summary>
public interface ISavedAbilities
{
    List<AbilitySaveData> GetSaveData();
    void Restore(List<AbilitySaveData> abilities);
}
