namespace Game;

/// <summary>What a damaged or half-saved file cost the player, from nothing to all of it.</summary>
public enum LoadOutcome
{
    /// <summary>An interrupted save was finished.</summary>
    Completed,

    /// <summary>The model is as it was one save earlier.</summary>
    RolledBack,

    /// <summary>No version could be read; the model starts anew.</summary>
    Lost,
}

/// <summary>One model that did not load as usual, and where its damaged file lies now, if there was one.</summary>
public sealed record LoadIncident(string ModelName, LoadOutcome Outcome, string? KeptFile = null);
