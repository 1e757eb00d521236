namespace Game;

/// <summary>Writes the ability data of its name into one part of an enemy.</summary>
public class AbilityApplier : Script
{
    public string Name = "";

    /// <summary>Ignores data of another kind.</summary>
    public virtual void Apply(AbilityData data) { }
}
