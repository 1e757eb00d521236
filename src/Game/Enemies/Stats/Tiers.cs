namespace Game;

interface ITierEntry
{
    TierType Tier { get; }
}

/// <summary>What the tiers of enemies and of bosses have in common.</summary>
static class Tiers
{
    public static T Find<T>(List<T> entries, TierType tier, string owner) where T : ITierEntry
    {
        foreach (var entry in entries)
            if (entry.Tier == tier) return entry;

        CustomDebug.Log($"Stats to {owner} with tier type {tier} not found");
        return entries is [var first, ..] ? first : throw new ContentException($"{owner}, TierStatsList: expected at least one tier.");
    }
}
