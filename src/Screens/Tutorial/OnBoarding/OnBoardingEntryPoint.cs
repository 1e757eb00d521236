/*
 * Starts the training scene in two stages: OnCreated sets up the health bars, buttons, state
 * manager and level, and OnStarted wires the lessons. The context, built from the config and the
 * location's elements, is shared by the elements, the translater and the end controller.
 */
namespace Screens;

/// <summary>Brings the robot into the training ground and begins the first lesson. It wakes when the scene's managers stand.</summary>
public sealed class OnBoardingEntryPoint : Script
{
    public LevelManager LevelManager = null!;
    public GameplayStatesManager StateManager = null!;
    public PopupChainsContainer PopupChainContainer = null!;
    public EnemySpawnContext SpawnContext = null!;
    public OnBoardingStatesConfig StatesConfig = new();
    public OnBoardingContext Context = null!;
    public OnBoardingTutorialTranslater Translater = null!;
    public OnBoardingEndController EndController = null!;
    public OnBoardingLocationFacade Location = null!;

    protected override void OnCreated()
    {
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        Objects.First<ButtonManager>()?.Initialize(CurrentRun.Record);
        StateManager.Initialize(PopupChainContainer, SpawnContext);
        // Not awaited, so later steps cannot count on the level being ready.
        EntryPointExtensions.InitializeLevelManger(LevelManager, CurrentRun.Record).Forget();
    }

    protected override void OnStarted()
    {
        var elements = Location.Location.ElementsContainer.Elements;
        Context.Initialize(StatesConfig, elements);
        foreach (var element in elements) element.Initialize(Context);
        Translater.Initialize(Context);
        EndController.Initialize(Context);
        // Comes last, as a lesson may call on its elements at once and the end controller must
        // already listen for LastStateEnded.
        Context.StartOnBoarding();
    }
}
