namespace Game;

// The dirty models and the preferences are taken at one moment and saved as one: a mix of two saves could pay a battle twice, or never.
public sealed partial class PlayerProfile
{
    /// <summary>Real seconds between two automatic saves.</summary>
    public const int Frequency = 60;

    /// <summary>Real seconds for which the periodic save waits for a reward that is on its way.</summary>
    const float Grace = 5;

    readonly HashSet<string> filesToDelete = [];
    readonly HashSet<object> rewardsOnTheirWay = [];
    CancellationTokenSource? autoSave;
    JointSave? underWay;
    bool isSaveWanted;

    /// <summary>The disk has begun to refuse saves. Not raised again until one has succeeded.</summary>
    public event Action? OnSavingFailed;

    /// <summary>The last save did not reach the disk whole.</summary>
    public bool IsSavingFailing { get; private set; }

    /// <summary>A save has begun and is not finished.</summary>
    public bool IsSaving => underWay is not null;

    public static bool AwaitsRewards => RewardsOnTheirWay.Count > 0;

    /// <summary>Rewards that are paid for but not in the models yet. A save between the two would keep only the price.</summary>
    internal static HashSet<object> RewardsOnTheirWay => Loaded.rewardsOnTheirWay;

    /// <summary>
    /// Brings the automatic save forward, for what should not wait a minute. It begins after the caller's work, never in the middle
    /// of it, and holds up no frame.
    /// </summary>
    public static void SaveSoon() => instance?.isSaveWanted = true;

    /// <summary>Writes everything that is dirty before it returns. If one file fails, none changes and all stay dirty.</summary>
    public void Save()
    {
        if (!isInitialized) return;
        BeginSave();
        while (ContinueSave()) { }
    }

    internal static void SaveNow() => Loaded.Save();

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
            float due = Clock.RealNow + Frequency;
            await Tasks.NextFrame(token);
            await Tasks.Until(() => IsTimeToSave(due), token);
            foreach (var owner in Objects.All<IAutoSaved>()) Guard.Run(static o => o.BeforeAutoSave(), owner, context: owner);

            // A rename can take milliseconds and the medium many frames, so each step gets a frame of its own, when the disk is idle.
            BeginSave();
            while (ContinueSave())
            {
                do await Tasks.NextFrame(token);
                while (Files.IsBusy);
            }
            CustomDebug.Log($"Auto-saved at {Clock.Local:h:mm:ss tt}");
        }
    }

    bool IsTimeToSave(float due) =>
        rewardsOnTheirWay.Count == 0 ? isSaveWanted || Clock.RealNow >= due : Clock.RealNow >= due + Grace;

    void BeginSave()
    {
        isSaveWanted = false;

        // The save before must be over before this one touches the same temporary files.
        while (ContinueSave()) { }
        if (IsSaving) return;

        var save = new JointSave();
        if (Attempt(() => Collect(save)) && !save.IsEmpty) underWay = save;
    }

    void Collect(JointSave save)
    {
        foreach (var controller in controllers) controller.AddTo(save);
        if (!save.IsEmpty || Preferences.IsDirty) Clock.StoreDate();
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
            Log.Error($"[Save] Controller save failed: {error.Message}");
            bool isNews = !IsSavingFailing;
            IsSavingFailing = true;
            if (isNews) Guard.Run(static listeners => listeners?.Invoke(), OnSavingFailed);
            return false;
        }
    }
}
