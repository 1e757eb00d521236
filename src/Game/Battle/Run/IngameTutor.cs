namespace Game;

/// <summary>Opens the lessons of a newcomer's first battle, but none in what the player does already.</summary>
public sealed class IngameTutor : Script
{
    public List<TutorPopup> TeachingPopups = [];

    readonly HashSet<PlayerControlsType> usedControls = [];
    GameplayStatesManager states = null!;
    ITutorialTimer? timer;

    /// <summary>The latest first.</summary>
    List<TutorPopup> popupsToSpawn = [];

    public void Initialize(GameplayStatesManager gameplayStatesManager, ITutorialTimer battleTimer)
    {
        (states, timer) = (gameplayStatesManager, battleTimer);
        popupsToSpawn = [.. TeachingPopups.OrderByDescending(popup => popup.Time)];
        foreach (var control in TeachingPopups.Select(popup => popup.Control).Distinct())
            ControlsManager.FindStick(control)?.PointerDown.Add(() => usedControls.Add(control));
        timer.Initialize();
        timer.OnTimerTicked.Add(OnTimerTicked);
    }

    protected override void OnDestroyed() => ReleaseTimer();

    void OnTimerTicked(float elapsed, float end)
    {
        while (popupsToSpawn is [.., var next] && next.Time <= elapsed)
        {
            ShowPopup(next);
            popupsToSpawn.RemoveAt(popupsToSpawn.Count - 1);
        }
        if (popupsToSpawn.Count == 0) ReleaseTimer();
    }

    void ShowPopup(TutorPopup lesson)
    {
        if (usedControls.Contains(lesson.Control) || GUIManager.IsPopupOpen(lesson.PopupType)) return;
        states.RequestShowGUIPopup(Open, GameplayStatesType.PopupPause);

        async Task<GUIPopup?> Open()
        {
            var popup = await GUIManager.ShowPopup(lesson.PopupType);
            popup?.Object.ChildIndex = 0;
            return popup;
        }
    }

    void ReleaseTimer()
    {
        timer?.OnTimerTicked.Remove(OnTimerTicked);
        timer?.Dispose();
        timer = null;
    }
}

/// <summary>When which lesson opens.</summary>
/// <param name="Control">Whoever has used it in this battle needs no lesson.</param>
/// <param name="Time">In seconds of the battle's clock.</param>
public sealed record TutorPopup(PopupType PopupType, PlayerControlsType Control, float Time = 0);
