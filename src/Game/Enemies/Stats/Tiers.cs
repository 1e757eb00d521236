namespace Game;

interface ITierEntry
{
    TierType Tier { get; }
}

/// <summary>What the tiers of enemies and of bosses have in common.</summary>
static class Tiers
{
    /// <summary>How much stronger all enemies are in madness.</summary>
    public const float MadnessFactor = 1.2f;

    public static bool IsMadnessOn => ServiceLocator.TryGetManager(out MadnessManager? madness) && madness.IsMadnessOn;

    public static T Find<T>(List<T> entries, TierType tier, string owner) where T : ITierEntry
    {
        foreach (var entry in entries)
            if (entry.Tier == tier) return entry;

        CustomDebug.Log($"Stats to {owner} with tier type {tier} not found");
        return entries is [var first, ..] ? first : throw new ContentException($"{owner}, TierStatsList: expected at least one tier.");
    }
}
