using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Opens the choice of events before the player has earned it.</summary>
public static class UnlockEventSelectionCheat
{
    internal static SceneObject Build() => Section("events", Line(Command("events", "unlock", Unlock)));

    static void Unlock() => ServiceLocator.GetManager<ProgressManager>().IsEventSelectionUnlocked = true;
}
