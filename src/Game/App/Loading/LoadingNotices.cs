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

    public static void TellOfFailingSaves(PlayerProfile profile) =>
        Tell(profile.IsDiskFull ? "ui.notice.diskFull" : "ui.notice.saveRefused");

    /// <summary>Closes the game if the player says so, or cannot be asked.</summary>
    public static void AskBeforeClosing(PlayerProfile profile, Action onStay)
    {
        string term = profile.IsDiskFull ? "closing.diskFull" : "closing.refused";
        string loss = Texts.Format(term, profile.UnsavedMinutes, InLines(Files.Folder));
        if (!GUIManager.IsPopupOpen(PopupType.ClosingPopup))
            GUIManager.ShowPopupOnce<IQuestion>(PopupType.ClosingPopup,
                popup => popup.Initialize("closing.unsaved", loss, App.Quit, onStay), otherwise: App.Quit);
    }

    /// <summary>Only the worst is told, and only once. A save that merely had to be finished cost the player nothing.</summary>
    public static void TellOfDamagedSaves()
    {
        if (!GUIManager.HasFoundInstance) return;
        var incidents = PlayerProfile.LoadIncidents;
        var lost = incidents.FindAll(incident => incident.Outcome == LoadOutcome.Lost);
        if (lost.Count > 0)
        {
            TellOfLostSaves(lost, onRead: incidents.Clear);
            return;
        }
        if (incidents.Exists(incident => incident.Outcome == LoadOutcome.RolledBack)) Tell("ui.notice.saveRolledBack");
        else if (incidents.Exists(incident => incident.Outcome == LoadOutcome.Restored)) Tell("ui.notice.saveRestored");
        incidents.Clear();
    }

    static void TellOfLostSaves(List<LoadIncident> lost, Action onRead)
    {
        string what = Texts.Format("lost.what", string.Join(", ", ProfileParts.NamesOf(lost.ConvertAll(incident => incident.ModelName))));
        string where = lost.Find(incident => incident.KeptFile is not null) is { KeptFile: { } kept }
            ? Texts.Format("lost.kept", InLines(Path.GetDirectoryName(kept)!))
            : Texts.Format("lost.vanished", InLines(PathHelper.ModelsFolder));
        GUIManager.ShowPopupOnce<IQuestion>(PopupType.LostSavesPopup,
            popup => popup.Initialize("lost.text", $"{what}\n{where}", null, onRead, isHarmless: true));
    }

    /// <summary>A line may end after any folder of the path.</summary>
    static string InLines(string path) => path.Replace("/", "/\u200B").Replace(@"\", "\\\u200B");

    static void Tell(string term)
    {
        if (GUIManager.HasFoundInstance) GUIManager.ShowInfoMessage(Texts.Translate(term), Seconds, Warning);
    }
}
