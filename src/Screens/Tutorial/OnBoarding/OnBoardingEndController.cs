using System.Collections;

namespace Screens;

/// <summary>Celebrates the last lesson, and then lets the tutorial go on.</summary>
public sealed class OnBoardingEndController : Script
{
    /// <summary>Raised for whatever celebrates.</summary>
    public string WinEventName = "";

    /// <summary>Real seconds for that.</summary>
    public float TimeBeforeWinTrigger = 1;

    OnBoardingContext? context;

    public void Initialize(OnBoardingContext lessons)
    {
        context = lessons;
        lessons.LastStateEnded += StartEnding;
    }

    protected override void OnDestroyed() => context?.LastStateEnded -= StartEnding;

    void StartEnding() => Run(End());

    IEnumerator End()
    {
        LevelBus.Raise(new NamedEvent(WinEventName));
        yield return Wait.RealSeconds(TimeBeforeWinTrigger);
        ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = GameState.Game;
    }
}
