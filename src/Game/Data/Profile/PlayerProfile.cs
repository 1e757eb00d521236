namespace Game;

/// <summary>All that the player has. It writes the dirty models each minute and when the player leaves.</summary>
public sealed partial class PlayerProfile : IAsyncInitializable
{
    /// <summary>Real seconds between two automatic saves.</summary>
    public const int Frequency = 60;

    /// <summary>Real seconds that the disk gets to take in an automatic save, before a frame has to wait for it.</summary>
    public const float HeadStart = 0.5f;

    static PlayerProfile? instance;

    readonly IModelController[] controllers = CreateControllers();
    readonly Dictionary<Type, IModelController> byType;
    readonly List<LoadIncident> incidents = [];
    CancellationTokenSource? autoSave;
    bool isInitialized;

    /// <summary>Loads nothing yet. The profile made last is the one that the game sees.</summary>
    public PlayerProfile()
    {
        byType = controllers.ToDictionary(controller => controller.GetType());
        instance?.autoSave?.Cancel();
        instance = this;
    }

    /// <summary>The disk has begun to refuse saves. Not raised again until one has succeeded.</summary>
    public event Action? OnSavingFailed;

    /// <summary>The last save did not reach the disk whole.</summary>
    public bool IsSavingFailing { get; private set; }

    /// <summary>What was recovered or lost while loading. Whoever has told the player clears it.</summary>
    public static List<LoadIncident> LoadIncidents => Loaded.incidents;

    public IReadOnlyList<IModelController> Controllers => controllers;

    static PlayerProfile Loaded => instance switch
    {
        null => throw new InvalidOperationException("PlayerProfile not created"),
        { isInitialized: false } => throw new InvalidOperationException("PlayerProfile not initialized"),
        _ => instance,
    };

    public static T GetModelController<T>() where T : class =>
        Loaded.byType.GetValueOrDefault(typeof(T)) as T
        ?? throw new InvalidOperationException($"Not found ModelController by type:{typeof(T).Name})");

    public async Task InitializeAsync()
    {
        if (isInitialized) return;
        SaveMarker.SettleInterruptedSave();
        foreach (var controller in controllers) await controller.InitializeAsync();
        incidents.AddRange(controllers.Select(controller => controller.Incident).OfType<LoadIncident>());
        // Part of the progress is kept there, so its loss is told like that of a model.
        if (Preferences.KeptFile is { } kept)
            incidents.Add(new(nameof(Preferences), Preferences.CameFromBackup ? LoadOutcome.RolledBack : LoadOutcome.Lost, kept));
        isInitialized = true;
        ScheduleAutoSave();
        await Task.WhenAll(controllers.OfType<IPostInitializable>().Select(controller => controller.PostInitializeAsync()));
    }

    /// <summary>Writes every dirty model before it returns. One that fails stays dirty and stops no other.</summary>
    public void Save()
    {
        if (!isInitialized) return;
        TakeSnapshots();
        SaveMarker.Commit();
        WriteSnapshots();
        ConcludeSave();
    }

    /// <summary>Losing the focus saves; gaining it starts the minute anew.</summary>
    public void ApplicationFocus(bool focus)
    {
        if (!focus) Save();
        else if (isInitialized) ScheduleAutoSave();
    }

    /// <summary>Does not save: the focus is lost first.</summary>
    public void ApplicationQuit()
    {
        if (!isInitialized) return;
        foreach (var controller in controllers) controller.Deinitialize();
    }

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
            await Tasks.RealDelay(Frequency, token);
            foreach (var owner in Objects.All<IAutoSaved>()) Guard.Run(static o => o.BeforeAutoSave(), owner, context: owner);

            TakeSnapshots();
            await Tasks.RealDelay(HeadStart, token);

            // A rename can take milliseconds, so each gets a frame; the next start finishes what a kill leaves undone.
            SaveMarker.Commit();
            foreach (var controller in controllers.Where(controller => controller.HasSnapshot))
            {
                await Tasks.NextFrame(token);
                Attempt(controller.WriteSnapshot);
            }

            await Tasks.NextFrame(token);
            SaveMarker.End();
            ConcludeSave();
            CustomDebug.Log($"Auto-saved at {Clock.Local:h:mm:ss tt}");
        }
    }

    // All models are taken at one moment, so that a price and what it bought reach the disk together.
    void TakeSnapshots()
    {
        // A save that counts already must be whole before the next one touches its temporary files.
        if (SaveMarker.IsCommitted) WriteSnapshots();
        if (!controllers.Any(controller => controller.IsDirty)) return;
        SaveMarker.Begin();
        foreach (var controller in controllers) Attempt(controller.TakeSnapshot);
    }

    void WriteSnapshots()
    {
        foreach (var controller in controllers) Attempt(controller.WriteSnapshot);
        SaveMarker.End();
    }

    void ConcludeSave()
    {
        Preferences.Save();
        bool wasFailing = IsSavingFailing;
        IsSavingFailing = Preferences.IsDirty || controllers.Any(controller => controller.HasSnapshot);
        if (IsSavingFailing && !wasFailing) OnSavingFailed?.Invoke();
    }

    static void Attempt(Action save)
    {
        try
        {
            save();
        }
        catch (Exception error)
        {
            Log.Error($"[Save] Controller save failed: {error.Message}");
        }
    }
}
