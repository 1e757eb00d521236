namespace Game;

/// <summary>Shows the one screen that the game's state names. Of requests that overlap, the newest decides.</summary>
public sealed class GUIScreenManager : SceneSingleton<GUIScreenManager>
{
    public ScreensContainer ScreensContainer = new();

    /// <summary>These do not wait for the screen before them to hide.</summary>
    [Dormant] public List<ScreenType>? ScreensWithoutTransitionAnimation;

    Request? newest;

    /// <summary>What the newest request wants, which may have come while the screen was hiding already.</summary>
    Action? afterLeaving;

    /// <summary>None between the old screen's end and the new one's creation.</summary>
    public GUIScreen? ActiveScreen { get => field.Live(); private set; }

    /// <param name="callback">Runs when the screen is shown; never if a newer request overtakes this one.</param>
    public void ShowNextScreen(ScreenType type, Action? callback = null) =>
        Leave(new Request(type, callback), () => ShowNewest().Forget(), atOnce: ScreensWithoutTransitionAnimation?.Contains(type) == true);

    public void DestroyScreenAndInvokeCallback(Action? continuation)
    {
        if (ActiveScreen is { } screen) Objects.Destroy(screen.Object);
        ActiveScreen = null;
        continuation?.Invoke();
    }

    protected override void OnActivated() =>
        Listen(ApplicationManager.OnGameStateChanged, OnGameStateChanged);

    /// <param name="next">None to open no other screen.</param>
    internal void Leave(Request? next, Action? continuation, bool atOnce)
    {
        newest = next;
        afterLeaving = continuation;
        var leaving = ActiveScreen;
        if (leaving is { IsOpen: true })
        {
            leaving.CloseAnimationStart();
            leaving.CloseAnimationEnd();
        }
        if (leaving is null || atOnce) Finish();
        else leaving.Hide(Finish);

        void Finish()
        {
            if (leaving == ActiveScreen) DestroyScreenAndInvokeCallback(afterLeaving);
        }
    }

    static ScreenType ScreenOf(GameState state) => state switch
    {
        GameState.Lobby => ScreenType.Lobby,
        GameState.Versus => ScreenType.Versus,
        GameState.Result => ScreenType.Result,
        GameState.Room => ScreenType.Room,
        GameState.SelectVehicle => ScreenType.SelectVehicle,
        GameState.Chest => ScreenType.Chest,
        GameState.Equipment => ScreenType.EquipmentSelectScreen,
        _ => ScreenType.None,
    };

    void OnGameStateChanged(GameState previous, GameState state)
    {
        if (ScreenOf(state) is not ScreenType.None and var type) ShowNextScreen(type);
    }

    async Task ShowNewest()
    {
        if (newest is not { } request) return;
        if (ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) analytics.TrackScreenOpen(request.Type.ToString());
        try
        {
            await Load(request);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            if (!IsDestroyed && request == newest && ActiveScreen is null && ServiceLocator.TryGetManager(out ApplicationManager? game))
                game.RetreatFrom(request.Type, error);
        }
    }

    async Task Load(Request request)
    {
        if (!ScreensContainer.TryGetReference(request.Type, out var reference))
            throw new ContentException($"Screen {request.Type} not found");
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(reference);
        if (IsDestroyed || request != newest) return;
        var screen = Objects.Create<GUIScreen>(template, Object);
        // A screen may send the player on while it wakes.
        if (request != newest) Objects.Destroy(screen.Object);
        else Open(screen, request);
    }

    void Open(GUIScreen screen, Request request)
    {
        ActiveScreen = screen;
        Guard.Run(static opening => opening.OpenAnimationStart(), screen, context: screen);
        screen.Show(screen.OpenAnimationEnd);
        if (request == newest) request.Callback?.Invoke();
        else if (screen.IsOpen && newest is { } next) ShowNextScreen(next.Type, next.Callback);
    }

    internal sealed class Request(ScreenType type, Action? callback)
    {
        public ScreenType Type => type;
        public Action? Callback => callback;
    }
}
