namespace Game;

/// <summary>
/// The chest scene, which stands beside the garage's until the lobby is back. It gives without a price,
/// so nothing in the game leads here: only samples and tests do.
/// </summary>
public sealed class ChestSceneRoot : Script
{
    public const string Address = "scenes/chest";

    const string Key = "chest_index";

    /// <summary>The one that is opened.</summary>
    public static ChestType Chest
    {
        get => (ChestType)CustomPlayerPrefs.GetInt(Key);
        private set => CustomPlayerPrefs.SetInt(Key, (int)value);
    }

    /// <summary>Its two uses; both wait switched off.</summary>
    public SceneObject Opening = null!, ByHand = null!;

    public static async Task<ChestSceneRoot> Open(ChestType chest, bool byHand = false)
    {
        Chest = chest;
        ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = GameState.None;
        GUIScreenManager.Instance?.HideActiveScreen(ignorePreviousScreenHide: true);
        if (Assets.Catalogue.Find(Address) is null) Assets.Catalogue.AddScene(Address, Content.ChestScene.Build);
        await Scenes.LoadAsync(Address, mode: LoadSceneMode.Additive);

        var root = Objects.First<ChestSceneRoot>()!;
        (byHand ? root.ByHand : root.Opening).Active = true;
        return root;
    }

    protected override void OnActivated() => ApplicationManager.OnGameStateChanged.Add(Leave);
    protected override void OnDeactivated() => ApplicationManager.OnGameStateChanged.Remove(Leave);

    void Leave(GameState previous, GameState state)
    {
        Object.Active = false;
        Scenes.UnloadAsync(Object.Scene!).Forget();
    }
}
