using ActionKit;

namespace Game;

/// <summary>
/// The root of the running game, alive for the whole process. This part holds the game's state and passes on what happens to the window;
/// the others start the game and switch its scenes.
/// </summary>
public sealed partial class ApplicationManager : Script
{
    public const float DEFAULT_TIMESCALE = 1;

    /// <summary>The lobby.</summary>
    public AssetRef<SceneDefinition> GuiSceneReference;

    /// <summary>An empty scene, active while the persistent managers are rebuilt.</summary>
    public AssetRef<SceneDefinition> UnloadSceneReference;

    /// <summary>The persistent managers of a player who has passed the tutorial.</summary>
    public ManagersContainer ManagersContainer = new();

    /// <summary>Carries the <see cref="MinimalisticTutorialManager"/>.</summary>
    public AssetRef<Template> TutorialManagerReference;

    public AssetRef<NotificationsConfig> NotificationsConfig;
    public ScenesContainer ScenesContainer = new();
    public LoadingScreen LoadScreen = null!;

    PlayerProfile profile = null!;
    NotificationService notificationService = null!;

    /// <summary>The player wants to close the game, and has not taken that back.</summary>
    bool isClosing;

    /// <summary>When the present stretch of play began; none while the game starts.</summary>
    DateTime? startSessionTime;

    /// <summary>Raised once, when the first loading screen has gone.</summary>
    public static Signal OnGameLoaded { get; } = new();

    /// <summary>With the old state and the new. They are equal when a fresh lobby has to show the state that held before.</summary>
    public static Signal<GameState, GameState> OnGameStateChanged { get; } = new();

    /// <summary>Raised before the profile is saved.</summary>
    [Dormant] public Signal<bool> OnPauseStatusChanged { get; } = new();

    /// <summary>Raised before the profile is saved for the last time.</summary>
    [Dormant] public Signal OnBeforeApplicationQuit { get; } = new();

    public GameState CurrentGameState
    {
        get;
        set
        {
            if (field == value) return;
            var old = field;
            field = value;
            CustomDebug.Log($"=== GameState Changed. New State : {value} Old State : {old} ===");
            OnGameStateChanged.Raise(old, value);
        }
    }

    public ReviewController ReviewController => Require<ReviewController>();

    /// <summary>Last, so that whatever the others note on a pause or a quit is saved.</summary>
    protected override int Order => 10_000;

    TimeManager Time => Require<TimeManager>();

    /// <summary>Tells the open screens to write their texts anew.</summary>
    public void OnLanguageChanged() => LocalizationItemManager.RaiseLanguageChanged();

    protected override void OnCreated()
    {
        Haptics.Start();
        profile = new PlayerProfile();
        profile.OnSavingFailed.Add(TellOfFailingSaves);
        App.Closing = MayClose;
        Object.SurviveLoads();
        LoadScreen.Object.SurviveLoads();
        ServiceLocator.Clear();
        ServiceLocator.AddManager(Object);
        Boot().Forget();
    }

    protected override void OnAppPause(bool paused)
    {
        OnPauseStatusChanged.Raise(paused);
        if (paused)
        {
            BookPlaytime();
            if (!IsLoading) PlanReminders();
        }
        else if (startSessionTime is not null) startSessionTime = Clock.Utc;
        profile.ApplicationFocus(!paused);
    }

    protected override void OnAppQuit()
    {
        OnBeforeApplicationQuit.Raise();

        // A window that is closed while it is out of focus has had its play booked already.
        if (!App.IsPaused) BookPlaytime();
        profile.ApplicationFocus(false);
        profile.ApplicationQuit();
    }

    protected override void OnDestroyed()
    {
        OnGameLoaded.RemoveAll();
        OnGameStateChanged.RemoveAll();
    }

    /// <summary>While the disk refuses, only the player can decide that, once no loading screen hides the question.</summary>
    bool MayClose()
    {
        isClosing = true;
        profile.Save();
        isClosing = profile.IsSavingFailing && LoadScreen.Error is null;
        if (isClosing) TellOfFailingSaves();
        return !isClosing;
    }

    void TellOfFailingSaves()
    {
        if (!profile.IsSavingFailing || IsLoading) return;
        if (isClosing) LoadingNotices.AskBeforeClosing(profile, onStay: () => isClosing = false);
        else LoadingNotices.TellOfFailingSaves(profile);
    }

    void PlanReminders() => Guard.Run(static reminders => reminders.UpdateCurrentNotifications(), notificationService);

    // The save that follows matters more than the statistics.
    void BookPlaytime() => Guard.Run(static application => application.UpdateSessionData(), this, context: this);

    void UpdateSessionData()
    {
        if (startSessionTime is not { } start) return;
        var progression = ProgressManager.Progression;
        var totals = progression.GetProgressionData();
        startSessionTime = totals.LastExitTime = Clock.Utc;
        if (totals.LastExitTime > start) totals.Playtime += totals.LastExitTime - start;
        progression.MarkAsDirty();
    }
}
