namespace Screens;

/// <summary>Opens the choice of events before the player has earned it.</summary>
public static class UnlockEventSelectionCheat
{
    public static void Unlock() => ServiceLocator.GetManager<ProgressManager>().IsEventSelectionUnlocked = true;
}
