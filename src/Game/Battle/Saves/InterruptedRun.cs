namespace Game;

/// <summary>The battle that the player left in the middle, as the lobby sees it.</summary>
public static class InterruptedRun
{
    /// <summary>A newcomer's battles are not saved, so one that is left begins anew.</summary>
    const string UnsavedKey = "UnsavedBattleLeft";

    internal static void MarkUnsaved() => CustomPlayerPrefs.SetBool(UnsavedKey, true);

    /// <summary>Once for each that was left.</summary>
    internal static void TellOfUnsaved()
    {
        if (!CustomPlayerPrefs.GetBool(UnsavedKey)) return;
        CustomPlayerPrefs.DeleteKey(UnsavedKey);
        LoadingNotices.TellOfUnsavedRun();
    }

    /// <summary>Whether there is one to go on with. One that cannot be read is dropped, and the player is told.</summary>
    public static bool CanContinue()
    {
        if (!CurrentRun.Controller.HasLoadedLevelData) return false;
        if (SavedBattle.FindFault(CurrentRun.Record) is not { } fault) return true;

        Log.Warning($"The saved battle is dropped: {fault}");
        CurrentRun.Controller.ClearLevelData();
        LoadingNotices.TellOfLostRun();
        return false;
    }

    /// <summary>A battle that fails to come back is dropped: it would fail again at every start.</summary>
    public static async Task Continue()
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (!application.CanSwitchToLocation(CurrentRun.Record.LocationId)) return;

        var arrival = application.SwitchToLocation(CurrentRun.Record.LocationId, needResetLevelData: false);
        Navigation.State = GameState.Game;
        if (!await arrival) CurrentRun.Controller.ClearLevelData();
    }
}
