/*
 * Starts the training scene in two steps: OnCreated sets up the managers and the level, OnStarted
 * gathers the elements and joins them to the lessons.
 */
namespace Screens;

/// <summary>Brings the robot into the training ground and begins the first lesson. It wakes when the scene's managers stand.</summary>
public sealed class OnBoardingEntryPoint(
        LevelManager level, GameplayStatesManager states, PopupChainsContainer popups, OnBoardingLocation ground)
    : Script
{
    protected override void OnCreated()
    {
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        Objects.First<ButtonManager>()?.Initialize(CurrentRun.Record);
        states.Initialize(popups);
        // Not awaited, so OnStarted may run before the level is ready.
        EntryPointExtensions.InitializeLevelManager(level, CurrentRun.Record).Forget();
    }

    protected override void OnStarted()
    {
        // Read once, since each read searches anew; the lessons and the loop below must share one
        // list.
        var (lessons, elements) = (Require<OnBoardingContext>(), ground.ElementsContainer.Elements);
        lessons.Initialize(Assets.Load<OnBoardingStatesConfig>(GameTables.OnBoarding), elements);
        foreach (var element in elements) element.Initialize(lessons);
        Require<OnBoardingTutorialTranslator>().Initialize(lessons);
        Require<OnBoardingEndController>().Initialize(lessons);
        // Last, because it enters the first lesson at once: elements need their context by then,
        // and the translator would miss that lesson's signal.
        lessons.StartOnBoarding();
    }
}
