namespace Game;

/// <summary>Reports each use of a skill, for missions and lessons that count them.</summary>
public sealed class AbilityUsageTracker : Script
{
    public Signal Used { get; } = new();

    public void Follow(BaseDraggableButton button)
    {
        button.OnClick.Add(Used.Raise);
        button.OnEnd.Add(Used.Raise);
    }
}
