using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Opens the events' page before the player has earned it. The events themselves stay as they are.</summary>
public static class UnlockEventSelectionCheat
{
    internal static SceneObject Build() => Section("events", Line(Command("events", "unlock", Unlock)));

    static void Unlock() => UnlockableEventButton.IsEventSelectionUnlocked = true;
}
