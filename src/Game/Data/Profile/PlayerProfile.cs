namespace Game;

/// <summary>All that the player has. This part loads it and hands out its controllers.</summary>
public sealed partial class PlayerProfile : IAsyncInitializable
{
    const string SavedKey = "SavedModels";

    static PlayerProfile? instance;

    readonly IModelController[] controllers = CreateControllers();
    readonly Dictionary<Type, IModelController> byType;

    /// <summary>The models that have had a file, by their names. The preferences keep the list.</summary>
    readonly HashSet<string> saved = [];

    bool isInitialized;

    /// <summary>Loads nothing yet. The profile made last is the one that the game sees.</summary>
    public PlayerProfile()
    {
        byType = controllers.ToDictionary(controller => controller.GetType());
        instance?.autoSave?.Cancel();
        instance = this;
        BeforeSave.RemoveAll();
    }

    public static IReadOnlyList<IModelController> AllControllers => Loaded.controllers;
    public IReadOnlyList<IModelController> Controllers => controllers;

    internal static PlayerProfile Loaded => instance switch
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
        foreach (var controller in controllers) await controller.InitializeAsync();
        var incidents = controllers.Select(controller => controller.Incident).OfType<LoadIncident>().ToList();
        saved.UnionWith(CustomPlayerPrefs.GetString(SavedKey).Split(' ', StringSplitOptions.RemoveEmptyEntries));
        foreach (var controller in Vanished().Where(controller => controller.Incident is null))
        {
            Log.Warning($"[SaveRecovery] {controller.Name} has no file any more.");
            incidents.Add(new(controller.Name, LoadOutcome.Lost));
        }
        // Part of the progress is kept there, so its loss is told like that of a model.
        if (Preferences.Incident is { } incident) incidents.Add(incident);
        else if (!Preferences.HasFile && controllers.Any(controller => controller.HasFile))
            incidents.Add(new(nameof(Preferences), LoadOutcome.Lost));

        // Where other backups are behind their files, the one that was needed may have been so too.
        if (controllers.Any(controller => controller.IsDirty))
            for (int i = 0; i < incidents.Count; i++)
                if (incidents[i].Outcome == LoadOutcome.Restored) incidents[i] = incidents[i] with { Outcome = LoadOutcome.RolledBack };
        AddIncidents(incidents);
        savedUntil = Clock.RealNow;
        isInitialized = true;
        Preferences.RequestJointSave = SaveSoon;
        ScheduleAutoSave();
        await Task.WhenAll(controllers.OfType<IPostInitializable>().Select(controller => controller.PostInitializeAsync()));
    }

    /// <summary>What comes from an old version gets the same check as what comes from a model's own file.</summary>
    public void RepairChangedModels()
    {
        foreach (var controller in controllers.Where(controller => controller.IsDirty)) controller.Repair();
    }

    /// <summary>
    /// Before the game kept a date of its own, a clock that ran ahead left dates in the future, and whatever waits for them stayed shut.
    /// Such a profile goes on from the latest that it holds.
    /// </summary>
    public void BeginDate()
    {
        if (!Clock.IsDateNew) return;
        List<StoredDate> dates = [.. controllers.SelectMany(controller => controller.Dates), .. StoredDates.InPreferences()];
        Clock.RunOnFrom(dates.Exists(date => date.IsAhead) ? dates.Max(date => date.Utc) : Clock.Utc);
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
        foreach (var controller in controllers) Guard.Run(static c => c.Deinitialize(), controller);

        // What is noted while the objects are torn down stands for nothing in the models.
        if (!IsSavingFailing) Preferences.RequestJointSave = null;
    }

    /// <summary>Whoever deleted their files, as a virus scanner may, left no other trace.</summary>
    List<IModelController> Vanished() => [.. controllers.Where(controller => saved.Contains(controller.Name) && !controller.HasFile)];
}
