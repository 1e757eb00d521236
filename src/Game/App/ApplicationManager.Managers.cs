/*
 * Creates, registers, starts and replaces the persistent managers. ChooseManagers picks the
 * tutorial's set or the full one, and ManagersInitialization instantiates it and runs the start
 * phases over loadedManagers. A scene switch calls ReinitializeManagers when
 * ManagersNeedRebuilding says so. That destroys the replaceable managers and runs the same
 * initialization again, while those marked INonReinitializable stay.
 */
namespace Game;

// The managers that outlive scenes: children of this object.
public sealed partial class ApplicationManager
{
    readonly List<SceneObject> loadedManagers = [];
    bool toldOfPassedTutorial;

    /// <summary>False from the start of a rebuild until it has succeeded.</summary>
    bool managersAreWhole;

    /// <summary>The tutorial's set is only registered until the first switch after the tutorial, so it is replaced once.</summary>
    bool ManagersNeedRebuilding =>
        !managersAreWhole || (ServiceLocator.TryGetManager(out MinimalisticTutorialManager? tutorial) && tutorial.IsTutorialPassed());

    public void InitializeManagersOnTutorialPassed()
    {
        // Boot reads this flag to avoid telling the managers a second time. It is set before the
        // loop, so it holds even if one of them throws.
        toldOfPassedTutorial = true;
        foreach (var manager in loadedManagers) manager.Live()?.Get<IAfterTutorialInitializable>()?.Initialize();
    }

    async Task ManagersInitialization()
    {
        var set = await ChooseManagers();
        // A template whose manager already lives is skipped, which keeps survivors of a rebuild
        // from being doubled.
        foreach (var template in await set.LoadTemplates())
            if (template.Peek<INonReinitializable>()?.HasInstance() != true) Adopt(Objects.Create(template, Object));
        CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD, true);

        loadedManagers.RemoveAll(manager => !manager.IsLive());
        await StartPhases.Run(loadedManagers, afterMigration: SettleOldValues, beforeLastPhase: profile.Save);
        if (LandsManager.Model.LandsCount > 1)
            CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, true);
        notificationService.Initialize();
        ReviewController.Initialize();
        managersAreWhole = true;
    }

    void SettleOldValues()
    {
        profile.RepairChangedModels();
        profile.BeginDate();
    }

    async Task<ManagersContainer> ChooseManagers()
    {
        TutorialManager.MigrateLegacyKeys();
        var template = await AssetLoaderService.GetSceneObjectAssetAsync(TutorialManagerReference);
        // The tutorial manager has to exist before it can be asked. If the tutorial is passed it
        // is destroyed without being adopted; otherwise it joins the list ahead of the set that it
        // names.
        var tutorial = Objects.Create<MinimalisticTutorialManager>(template, Object);
        if (tutorial.IsTutorialPassed())
        {
            Objects.Destroy(tutorial.Object);
            return ManagersContainer;
        }
        Adopt(tutorial.Object);
        return tutorial.RequiredManagersContainer;
    }

    async Task ReinitializeManagers()
    {
        // Cleared before the first await, so a failure anywhere below makes the next switch
        // rebuild again.
        managersAreWhole = false;

        // Nothing of the old scene may outlive the managers that it uses.
        await Scenes.LoadAsync(UnloadSceneReference);
        // FindAll returns a new list, which lets the loop remove entries from loadedManagers.
        foreach (var manager in loadedManagers.FindAll(manager => manager.Live()?.Get<INonReinitializable>() is null))
        {
            loadedManagers.Remove(manager);
            Objects.Destroy(manager);
        }
        await ManagersInitialization();
    }

    void Adopt(SceneObject manager)
    {
        loadedManagers.Add(manager);
        ServiceLocator.AddManager(manager, overwrite: true);
    }
}
