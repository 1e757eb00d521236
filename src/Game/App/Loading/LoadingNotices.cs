namespace Game;

/// <summary>Tells the player what went wrong with loading or saving.</summary>
static class LoadingNotices
{
    /// <summary>Long enough to be read by someone who did not expect it.</summary>
    const float Seconds = 5;

    static readonly Colour Warning = Colour.Hex(0xFFDE60);

    public static void TellOfFailedSwitch() => Tell("ui.notice.switchFailed");

    public static void TellOfLostRun() => Tell("ui.notice.runLost");
    public static void TellOfUnsavedRun() => Tell("ui.notice.runUnsaved");
    public static void TellOfFailingSaves() => Tell("ui.notice.saveFailed");

    /// <summary>Only the worst is told, and only once. A save that merely had to be finished cost the player nothing.</summary>
    public static void TellOfDamagedSaves()
    {
        if (!GUIManager.HasFoundInstance) return;
        var outcomes = PlayerProfile.LoadIncidents.ConvertAll(incident => incident.Outcome);
        PlayerProfile.LoadIncidents.Clear();
        if (outcomes.Contains(LoadOutcome.Lost)) Tell("ui.notice.saveLost");
        else if (outcomes.Contains(LoadOutcome.RolledBack)) Tell("ui.notice.saveRestored");
    }

    static void Tell(string term)
    {
        if (GUIManager.HasFoundInstance) GUIManager.ShowInfoMessage(Texts.Translate(term), Seconds, Warning);
    }
}
