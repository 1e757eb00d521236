namespace Game;

/// <summary>Tells the lobby whether the player has just come to the game, and which of its one-time popups have been seen.</summary>
public sealed class ApplicationStateManager : Script, IAsyncInitializable
{
    public const string LAST_SESSION_TIME_KEY = "LastSessionTimeKey", IS_CLEAN_LAUNCH_KEY = "IsCleanLaunchKey";
    public const string TreasureGemsAlarmShownKey = "TreasureGemsAlarmShown";

    /// <summary>Seconds since the last session after which a return counts as a fresh launch.</summary>
    const float RELAUNCH_THRESHOLD = 1;

    /// <summary>The stored time is a count of UTC ticks under two bits that mark it as local.</summary>
    const long LocalMark = long.MinValue, TicksMask = (1L << 62) - 1;

    /// <summary>The number of the day on which the lobby was entered last.</summary>
    public const string VisitDayKey = "LobbyVisitDay";

    bool? isFirstStartToday;
    bool hasShownOffers, hasShownTreasureGems;

    /// <summary>In UTC ticks; none when it is missing or unreadable.</summary>
    static long? LastSession =>
        long.TryParse(CustomPlayerPrefs.GetString(LAST_SESSION_TIME_KEY), out long stored) ? stored & TicksMask : null;

    /// <summary>The offers greet once per fresh launch.</summary>
    public bool AreOffersDue => !hasShownOffers && CustomPlayerPrefs.GetBool(IS_CLEAN_LAUNCH_KEY, true);

    /// <summary>As the first visit to the lobby found it, for as long as the game runs.</summary>
    public bool IsFirstStartToday => isFirstStartToday is true;

    /// <summary>The page of gifts that greeted the player last; none before the first since the game started.</summary>
    public PopupType LastGreeting { get; private set; }

    /// <summary>One page of gifts greets a return to the garage, and this one had it.</summary>
    public bool IsGreeted { get; private set; }

    public Task InitializeAsync()
    {
        if (LastSession is null)
        {
            SetCleanLaunch(true);
            StoreSessionTime();
        }
        CheckIfCleanLaunch();
        return Task.CompletedTask;
    }

    /// <summary>From a battle, or at the start of the game. A look at the robots is no return.</summary>
    public void NoteReturn() => IsGreeted = false;

    public void NoteGreeting(PopupType page) => (LastGreeting, IsGreeted) = (page, true);

    public void NoteLobbyVisit()
    {
        int today = DateOnly.FromDateTime(Clock.Utc).DayNumber;
        isFirstStartToday ??= CustomPlayerPrefs.GetInt(VisitDayKey) != today;
        CustomPlayerPrefs.SetInt(VisitDayKey, today);
    }

    public void CheckIfCleanLaunch()
    {
        if (LastSession is not { } ticks) SetCleanLaunch(true);
        else if (TimeSpan.FromTicks(Clock.Utc.Ticks - ticks).TotalSeconds > RELAUNCH_THRESHOLD) MarkRelaunch();
    }

    /// <summary>The offers light up the mega chest's mark.</summary>
    public void MarkOffersShown()
    {
        hasShownOffers = true;
        SetCleanLaunch(false);
        OffersManager.MegaChestAlarm = true;
    }

    public void MarkTreasureGemsPopupShown() => hasShownTreasureGems = true;
    public bool HasShownTreasureGemsPopupThisSession() => hasShownTreasureGems;

    protected override void OnAppFocus(bool focused)
    {
        if (focused) CheckIfCleanLaunch();
    }

    protected override void OnAppQuit()
    {
        CustomPlayerPrefs.SetBool(TreasureGemsAlarmShownKey, false);
        StoreSessionTime();
        MarkRelaunch();
    }

    /// <summary>Only the greeting on the shelf asks for this mark: today's garage has its own way to greet once.</summary>
    internal static void SetGameRestarted() => CustomPlayerPrefs.SetBool(GamePrefs.IS_GAME_RESTARTED_KEY, true, isSaveImmediately: true);

    static void SetCleanLaunch(bool clean) => CustomPlayerPrefs.SetBool(IS_CLEAN_LAUNCH_KEY, clean);

    static void StoreSessionTime() =>
        CustomPlayerPrefs.SetString(LAST_SESSION_TIME_KEY, $"{Clock.Utc.Ticks | LocalMark}", isSaveImmediately: true);

    static void MarkRelaunch()
    {
        SetCleanLaunch(true);
        SetGameRestarted();
    }
}
