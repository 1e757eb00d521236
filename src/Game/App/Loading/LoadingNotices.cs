namespace Game;

/// <summary>Tells the player what went wrong with loading or saving.</summary>
static class LoadingNotices
{
    /// <summary>Long enough to be read by someone who did not expect it.</summary>
    const float Seconds = 5;

    static readonly Colour Warning = Colour.Hex(0xFFDE60);

    public static void TellOfFailedSwitch() => Tell("ui.notice.switchFailed");

    public static void TellOfLostRun() => Tell("ui.notice.runLost");

    /// <summary>While the player reads of a loss, this waits: it would lie over the text.</summary>
    public static void TellOfFailingSaves(PlayerProfile profile)
    {
        if (!GUIManager.IsPopupOpen(PopupType.LostSavesPopup)) Tell(profile.IsDiskFull ? "ui.notice.diskFull" : "ui.notice.saveRefused");
    }

    /// <summary>Closes the game if the player says so, or cannot be asked.</summary>
    public static void AskBeforeClosing(PlayerProfile profile, Action onStay)
    {
        if (!GUIManager.IsPopupOpen(PopupType.ClosingPopup))
            GUIManager.ShowPopupOnce<IQuestion>(PopupType.ClosingPopup,
                popup => Ask(popup, profile, onStay).Forget(), otherwise: App.Quit);
    }

    /// <summary>Only the worst is told, and only once. A save that merely had to be finished cost the player nothing.</summary>
    public static void TellOfDamagedSaves(Action onRead)
    {
        var incidents = PlayerProfile.LoadIncidents;
        if (incidents.Count == 0 || GUIManager.InstanceIfExist is not { } gui) return;
        var worst = incidents.Exists(incident => incident.Outcome == LoadOutcome.Lost) ? LoadOutcome.Lost : LoadOutcome.Reduced;
        if (incidents.FindAll(incident => incident.Outcome == worst) is [_, ..] lost)
        {
            TellOfLostSaves(lost, worst, () =>
            {
                PlayerProfile.ForgetIncidents();
                onRead();
            });
            return;
        }
        if (incidents.Exists(incident => incident.Outcome == LoadOutcome.RolledBack)) Tell("ui.notice.saveRolledBack");
        else if (incidents.Exists(incident => incident.Outcome == LoadOutcome.Restored)) Tell("ui.notice.saveRestored");

        // Who leaves before it has been read finds it again.
        gui.CallAfter(Seconds, unscaled: true, PlayerProfile.ForgetIncidents);
    }

    /// <summary>The warning ends with its cause. The question stays: the player may have come back to play on.</summary>
    static async Task Ask(IQuestion question, PlayerProfile profile, Action onStay)
    {
        while (IsOpen())
        {
            bool isFailing = profile.IsSavingFailing;
            string term = profile.IsDiskFull ? "closing.diskFull" : "closing.refused";
            string? loss = isFailing ? Texts.Format(term, profile.UnsavedMinutes, InLines(Files.Folder)) : null;
            question.Initialize(isFailing ? "closing.unsaved" : "closing.saved", loss, App.Quit, onStay, isHarmless: !isFailing);
            await Tasks.Until(() => profile.IsSavingFailing != isFailing || !IsOpen());
        }

        static bool IsOpen() => GUIManager.IsPopupOpen(PopupType.ClosingPopup);
    }

    static void TellOfLostSaves(List<LoadIncident> lost, LoadOutcome outcome, Action onRead)
    {
        var (text, what, where) = outcome == LoadOutcome.Reduced
            ? ("lost.newer", "lost.unknown", "lost.copied")
            : ("lost.text", "lost.what", "lost.kept");
        string names = string.Join(", ", ProfileParts.NamesOf(lost.ConvertAll(incident => incident.ModelName)));
        var kept = lost.FindAll(incident => incident.KeptFile is not null);
        var folders = (kept.Count > 0 ? kept : lost).Select(FolderOf).Distinct().Select(InLines);
        string place = Texts.Format(kept.Count > 0 ? where : "lost.vanished", string.Join('\n', folders));
        GUIManager.ShowPopupOnce<IQuestion>(PopupType.LostSavesPopup,
            popup => popup.Initialize(text, $"{Texts.Format(what, names)}\n{place}", null, onRead, isHarmless: true));
    }

    static string FolderOf(LoadIncident lost) =>
        Path.GetDirectoryName(lost.KeptFile) ?? (lost.ModelName == nameof(Preferences) ? Files.Folder : PathHelper.ModelsFolder);

    /// <summary>A line may end after any folder of the path.</summary>
    static string InLines(string path) => path.Replace("/", "/\u200B").Replace(@"\", "\\\u200B");

    static void Tell(string term)
    {
        if (GUIManager.HasFoundInstance) GUIManager.ShowInfoMessage(Texts.Translate(term), Seconds, Warning);
    }
}
