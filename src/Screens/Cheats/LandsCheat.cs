using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Moves the player along the map without a battle, and without its rewards.</summary>
public static class LandsCheat
{
    static LandsModelController SavedLands => LandsManager.Model;
    static List<LandProgress> OpenLands => SavedLands.Progress;
    static int LandsOnMap => ServiceLocator.GetManager<LandsManager>().All.Count;

    internal static SceneObject Build() => Section("lands", Line(
        Command("lands", "openAll", UnlockAllLands),
        Command("lands", "winNext", CompleteLast),
        Command("lands", "reset", ResetLandsData)));

    static void UnlockAllLands()
    {
        while (OpenLands.Count < LandsOnMap) OpenLands.Add(new LandProgress());
        SavedLands.MarkAsDirty();
    }

    /// <summary>Wins the first land that is not won yet. It counts as a victory even when there is none.</summary>
    static void CompleteLast()
    {
        if (OpenLands.Find(land => !land.Completed) is { } next)
        {
            next.Completed = true;
            if (next == OpenLands[^1] && OpenLands.Count < LandsOnMap) SavedLands.OpenNewLand();
        }
        SavedLands.MarkAsDirty();
        CurrentRun.Controller.OnVictoryInvoke();
    }

    static void ResetLandsData() => SavedLands.Progress = [new()];
}
