namespace Game;

/// <summary>What the first, the second and the later revives of one battle cost in gems.</summary>
[Shared]
public sealed class ReviveCostConfig
{
    public IReadOnlyList<int> ReviveGemCosts = [];
}
