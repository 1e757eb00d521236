namespace Game;

/// <summary>A component whose state is not in the profile yet, like a running battle. It is asked before each periodic save.</summary>
public interface IAutoSaved
{
    void BeforeAutoSave();
}
