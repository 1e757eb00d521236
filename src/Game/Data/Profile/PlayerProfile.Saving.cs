namespace Game;

// The dirty models and the preferences are taken at the end of a frame and saved as one: a mix of two saves could pay a battle twice, or
// never. Whatever is owed is given before, since a save must not hold a price without its reward.
public sealed partial class PlayerProfile
{
    /// <summary>Real seconds between two automatic saves.</summary>
    public const int Frequency = 60;

    /// <summary>Real seconds until a failed save is tried again.</summary>
    const int Retry = 10;

    /// <summary>Real seconds between two warnings while saves fail: one is soon forgotten, and all that follows would be lost.</summary>
    const int Reminder = 180;

    readonly HashSet<string> filesToDelete = [];
    readonly List<PendingGrant> owed = [];
    CancellationTokenSource? autoSave;
    JointSave? underWay;
    bool isSaveWanted;
    float nextReminder;

    /// <summary>In real seconds: all that was done until then is on the disk, and until when the save under way will reach.</summary>
    float savedUntil, savesUntil;

    /// <summary>Raised before each save, for what is not in the models yet, like a running battle.</summary>
    public static Signal BeforeSave { get; } = new();

    /// <summary>The disk refuses saves. Raised when that begins, and now and then until one has succeeded.</summary>
    public Signal OnSavingFailed { get; } = new();

    /// <summary>The last save did not reach the disk whole.</summary>
    public bool IsSavingFailing { get; private set; }

    /// <summary>That is because there is no more room on it.</summary>
    public bool IsDiskFull { get; private set; }

    /// <summary>How much play would be lost now, rounded up.</summary>
    public int UnsavedMinutes => (int)MathF.Ceiling((Clock.RealNow - savedUntil) / 60);

    /// <summary>A save has begun and is not finished.</summary>
    public bool IsSaving => underWay is not null;

    public static bool AwaitsRewards => Owed.Count > 0;

    /// <summary>Rewards that are paid for but not in the models yet.</summary>
    internal static List<PendingGrant> Owed => Loaded.owed;

    /// <summary>
    /// Brings the automatic save forward. It holds up no frame, and waits for a reward that is on its way: who gives that asks again.
    /// <see cref="Till"/> and <see cref="Prizes"/> ask for whatever is paid and given.
    /// </summary>
    public static void SaveSoon() => instance?.isSaveWanted = true;

    /// <summary>Writes everything that is dirty before it returns. If one file fails, none changes and all stay dirty.</summary>
    public void Save()
    {
        if (!isInitialized) return;
        BeginSave();
        while (ContinueSave()) { }
    }

    /// <summary>The file goes in the save that holds what was taken from it.</summary>
    internal static void DeleteWithNextSave(string path) => Loaded.filesToDelete.Add(path);

    internal static bool AwaitsDeletion(string path) => Loaded.filesToDelete.Contains(path);

    void ScheduleAutoSave()
    {
        autoSave?.Cancel();
        autoSave = new CancellationTokenSource();
        AutoSave(autoSave.Token).Forget();
    }

    async Task AutoSave(CancellationToken token)
    {
        while (true)
        {
            float start = Clock.RealNow;
            await Tasks.Until(() => IsDue(start) || (isSaveWanted && owed.Count == 0), token);

            // What a press begins may need one more frame, as a robot's revival does.
            await Tasks.NextFrame(token);
            await Tasks.EndOfFrame(token);

            // A rename can take milliseconds and the medium many frames, so each step gets a frame of its own, when the disk is idle.
            BeginSave();
            do
            {
                do await Tasks.NextFrame(token);
                while (Files.IsBusy);
            }
            while (ContinueSave());
            CustomDebug.Log($"Auto-saved at {Clock.Local:h:mm:ss tt}");
        }
    }

    /// <summary>A save may also fail during the wait, as when the player closes the game.</summary>
    bool IsDue(float start) => Clock.RealNow - start >= (IsSavingFailing ? Retry : Frequency);

    void BeginSave()
    {
        // One grant can begin another, as when a robot's cards go to the chest stage.
        while (owed is [var next, ..]) next.Give();
        BeforeSave.Raise();
        isSaveWanted = false;

        // The save before must be over before this one touches the same temporary files.
        while (ContinueSave()) { }
        if (IsSaving) return;

        var save = new JointSave();
        savesUntil = Clock.RealNow;
        if (!Attempt(() => Collect(save))) return;
        if (!save.IsEmpty) underWay = save;
        else savedUntil = savesUntil;
    }

    void Collect(JointSave save)
    {
        // Whoever has deleted files under the running game has not touched what it knows.
        foreach (var controller in Vanished())
        {
            controller.MarkAsDirty();
            Preferences.MarkAsDirty();
        }

        saved.UnionWith(controllers.Where(controller => controller.IsDirty || controller.HasFile).Select(controller => controller.Name));
        foreach (var controller in controllers) controller.AddTo(save);
        if (!save.IsEmpty || Preferences.IsDirty)
        {
            Clock.StoreDate();
            CustomPlayerPrefs.SetString(SavedKey, string.Join(' ', saved));
        }
        Preferences.AddTo(save);
        foreach (string path in filesToDelete.Where(Files.Exists)) save.Delete(path);
    }

    /// <summary>One step. False when the save is done, or has failed for now.</summary>
    bool ContinueSave()
    {
        if (underWay is not { } save) return false;
        if (!Attempt(save.Step))
        {
            if (!save.IsCommitted) underWay = null;
            return false;
        }
        if (!save.IsDone) return true;

        underWay = null;
        filesToDelete.RemoveWhere(path => !Files.Exists(path));
        IsSavingFailing = false;
        savedUntil = savesUntil;
        return false;
    }

    bool Attempt(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"[Save] Controller save failed: {error.Message}", error);
            bool isDue = !IsSavingFailing || Clock.RealNow >= nextReminder;
            (IsSavingFailing, IsDiskFull) = (true, Files.IsFull(error));
            if (!isDue) return false;
            nextReminder = Clock.RealNow + Reminder;
            OnSavingFailed.Raise();
            return false;
        }
    }
}
