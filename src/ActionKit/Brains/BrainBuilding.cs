namespace ActionKit;

/// <summary>Lets a template give its object a brain in one call.</summary>
public static class BrainBuilding
{
    /// <summary>Adds a brain that starts in the first state, and beside it the actions and decisions that have no object yet.</summary>
    public static SceneObject WithBrain(this SceneObject target, params BrainState[] states)
    {
        Brain.Check(states, target);
        foreach (var part in states.SelectMany(state => state.ListParts()))
            if (part.Object is null) target.Add(part);
        return target.With(new Brain { States = [.. states] });
    }
}
