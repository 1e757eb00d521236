using ActionKit;

namespace Content;

/// <summary>Moves that break into a boss's pattern at a lull, whenever they are due. The pattern then begins again.</summary>
/// <param name="Due">The moves must make it false.</param>
/// <param name="Calm">Those above half health.</param>
/// <param name="Angry">Those below.</param>
public sealed record Outburst(BrainDecision Due, Move[] Calm, Move[] Angry)
{
    public static string StartOf(string pattern) => $"{pattern}Outburst0";

    public BrainState[] CalmStates() => States("Calm", Calm);

    public BrainState[] AngryStates() => States("Angry", Angry);

    static BrainState[] States(string pattern, Move[] moves)
    {
        var states = Moves.Cycle($"{pattern}Outburst", _ => { }, moves);
        var waysOut = states[^1].Transitions;
        waysOut[^1] = waysOut[^1] with { IfTrue = $"{pattern}0" };
        return states;
    }
}
