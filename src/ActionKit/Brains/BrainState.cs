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

    /// <summary>It attacks nobody here, and announces no attack.</summary>
    public bool IsLull;

    /// <summary>Its actions, then its decisions, each once.</summary>
    internal BrainPart[] ListParts()
    {
        var parts = new BrainPart[Actions.Count + Transitions.Count];
        int count = 0;
        foreach (var action in Actions) Add(action);
        foreach (var way in Transitions) Add(way.Decision);
        return count == parts.Length ? parts : parts[..count];

        void Add(BrainPart part)
        {
            if (Array.IndexOf(parts, part) < 0) parts[count++] = part;
        }
    }

    public BrainState When(BrainDecision decision, string then, string otherwise = "")
    {
        Transitions.Add(new(decision, then, otherwise));
        return this;
    }

    public BrainState Unless(BrainDecision decision, string then) => When(decision, "", then);
}
