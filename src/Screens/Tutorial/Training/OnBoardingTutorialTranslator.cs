/*
 * Listens to the lessons from Initialize until it is destroyed, and passes each entered lesson's
 * action to the TutorialManager as completed.
 */
namespace Screens;

/// <summary>Reports the lessons that are reached as steps of the tutorial.</summary>
public sealed class OnBoardingTutorialTranslator : Script
{
    OnBoardingContext? context;

    public void Initialize(OnBoardingContext lessons)
    {
        context = lessons;
        lessons.OnBoardingStateChanged.Add(Report);
    }

    protected override void OnDestroyed() => context?.OnBoardingStateChanged.Remove(Report);

    static void Report(OnBoardingState state)
    {
        // A lesson without an action is no step of the tutorial and goes unreported.
        if (!string.IsNullOrEmpty(state.TutorialAction))
            ServiceLocator.GetManager<TutorialManager>().TriggerActionCompleted(state.TutorialAction);
    }
}
