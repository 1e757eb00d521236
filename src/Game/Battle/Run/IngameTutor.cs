namespace Game;

/// <summary>Opens the lessons of a newcomer's first battle, but none in what the player does already.</summary>
public sealed class IngameTutor : Script
{
    public List<TutorPopup> TeachingPopups = [];

    /// <summary>Neither seen to the end nor made needless yet. Only a first battle has any.</summary>
    readonly List<TutorPopup> untaught = [];

    GameplayStatesManager states = null!;
    ITutorialTimer? timer;

    /// <summary>The latest first.</summary>
    List<TutorPopup> popupsToSpawn = [];

    public void Initialize(GameplayStatesManager gameplayStatesManager, ITutorialTimer battleTimer)
    {
        (states, timer) = (gameplayStatesManager, battleTimer);
        popupsToSpawn = [.. TeachingPopups.OrderByDescending(popup => popup.Time)];
        untaught.AddRange(TeachingPopups);
        foreach (var lesson in TeachingPopups) ControlsManager.FindStick(lesson.Control)?.PointerDown.Add(() => untaught.Remove(lesson));
        timer.Initialize();
        timer.OnTimerTicked.Add(OnTimerTicked);
    }

    /// <summary>None when nothing is left to teach.</summary>
    internal List<PopupType>? GetUntaught() => untaught.Count > 0 ? untaught.ConvertAll(lesson => lesson.PopupType) : null;

    /// <summary>Before the battle goes on: it teaches only these.</summary>
    internal void Restore(List<PopupType>? lessons) =>
        TeachingPopups.RemoveAll(lesson => lessons?.Contains(lesson.PopupType) != true);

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
        if (!untaught.Contains(lesson) || GUIManager.IsPopupOpen(lesson.PopupType)) return;
        states.RequestShowGUIPopup(Open, GameplayStatesType.PopupPause);

        async Task<GUIPopup?> Open()
        {
            var popup = await GUIManager.ShowPopup(lesson.PopupType);
            popup?.Object.ChildIndex = 0;
            popup?.OnHide.Add(_ => untaught.Remove(lesson));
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
