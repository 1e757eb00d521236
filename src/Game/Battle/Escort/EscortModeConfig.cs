namespace Game;

/// <summary>The table of the escort event.</summary>
[Shared]
public sealed class EscortModeConfig
{
    /// <summary>How many attempts a player can have in store.</summary>
    public int MaxAttemptsCount = 2;
}
