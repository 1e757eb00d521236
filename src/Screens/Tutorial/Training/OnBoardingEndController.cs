using System.Collections;

namespace Screens;

/// <summary>Celebrates the last lesson, and then lets the tutorial go on.</summary>
public sealed class OnBoardingEndController : Script
{
    /// <summary>Real seconds for the robot's flight from the springboard.</summary>
    const float TimeBeforeWinTrigger = 1.3f;

    OnBoardingContext? context;

    public void Initialize(OnBoardingContext lessons)
    {
        context = lessons;
        lessons.LastStateEnded.Add(StartEnding);
    }

    protected override void OnDestroyed() => context?.LastStateEnded.Remove(StartEnding);

    void StartEnding() => Run(End());

    IEnumerator End()
    {
        LevelBus.Raise(new NamedEvent(TrainingPlace.WonEvent));
        yield return Wait.RealSeconds(TimeBeforeWinTrigger);
        Navigation.State = GameState.Game;
    }
}
