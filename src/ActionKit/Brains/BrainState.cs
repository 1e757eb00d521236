namespace ActionKit;

/// <summary>Where a decision leads; an empty name stays.</summary>
public sealed record BrainTransition(BrainDecision Decision, string IfTrue = "", string IfFalse = "");

/// <summary>What a brain does for a while, and the ways out of it: <c>new BrainState("Chase", move).When(near, "Shoot")</c>.</summary>
public sealed class BrainState(string name, params BrainAction[] actions)
{
    public string Name = name;
    public List<BrainAction> Actions = [.. actions];
    /// <summary>Asked in order until one leads away. One that names this state enters it anew.</summary>
    public List<BrainTransition> Transitions = [];

    /// <summary>Its actions, then its decisions, each once.</summary>
    internal BrainPart[] ListParts()
    {
        List<BrainPart> parts = new(Actions.Count + Transitions.Count);
        foreach (var action in Actions)
            if (!parts.Contains(action)) parts.Add(action);
        foreach (var way in Transitions)
            if (!parts.Contains(way.Decision)) parts.Add(way.Decision);
        return [.. parts];
    }

    public BrainState When(BrainDecision decision, string then, string otherwise = "")
    {
        Transitions.Add(new(decision, then, otherwise));
        return this;
    }

    public BrainState Unless(BrainDecision decision, string then) => When(decision, "", then);
}
