namespace Game;

/// <summary>A component with state that the profile does not hold yet, as a running battle has. It is asked before each periodic save.</summary>
public interface IAutoSaved
{
    void BeforeAutoSave();
}
