namespace Game;

/// <summary>Answers for the escort event's table.</summary>
public sealed class EscortModeManager : Script
{
    public EscortModeConfig Config = new();

    public int MaxAttemptsCount => Config.MaxAttemptsCount;
}
