namespace Screens;

/// <summary>Introduces a boss with the curtain, and shows its bar for as long as it lives.</summary>
public sealed class BossGUIController : Component
{
    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager GameplayStatesManager = null!;
    public BossBar BossBar = null!;
    public BossCurtain Curtain = null!;
    /// <summary>Hidden during the curtain.</summary>
    public SceneObject[] GuiElements = [];

    (ConcreteEnemyType Type, TierType Tier)? shown;

    protected override void OnActivated()
    {
        LocalizationItemManager.OnLanguageChanged += Rename;
        SpawnContext.OnBossInitialized += OnBossInitialized;
        SpawnContext.OnBossSpawned += OnBossSpawned;
        SpawnContext.OnBossDead += OnBossDead;
        Curtain.OnShowCompleted += OnCurtainShowCompleted;
    }

    protected override void OnDeactivated()
    {
        LocalizationItemManager.OnLanguageChanged -= Rename;
        SpawnContext.OnBossInitialized -= OnBossInitialized;
        SpawnContext.OnBossSpawned -= OnBossSpawned;
        SpawnContext.OnBossDead -= OnBossDead;
        Curtain.OnShowCompleted -= OnCurtainShowCompleted;
    }

    void OnBossInitialized(ConcreteEnemyType type, TierType tier, SceneObject boss)
    {
        var healthBar = boss.GetOrAdd<CharacterHealthBar>();
        shown = (type, tier);
        BossBar.SetupBoss(NameOf(type, tier), healthBar);
        Curtain.HintText.Text = ConfigOf(type) is BossStatsConfigProvider config ? config.GetEnemyDescription(tier) : "";
        healthBar.Initialise();
    }

    static IConfigStatsProvider ConfigOf(ConcreteEnemyType type) => ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(type);

    static string NameOf(ConcreteEnemyType type, TierType tier) => ConfigOf(type).GetEnemyName(tier);

    void Rename()
    {
        if (shown is var (type, tier)) BossBar.BossName.Text = NameOf(type, tier);
    }

    void OnBossSpawned(SceneObject boss) =>
        GameplayStatesManager.RequestShowExistedPopup(ShowCurtain, Curtain.ExistingPopup, GameplayStatesType.BossFight);

    void ShowCurtain()
    {
        SetGuiElementsActive(false);
        Curtain.ShowCurtain();
    }

    void OnCurtainShowCompleted()
    {
        // The boss may have died behind its curtain.
        BossBar.SetBossBarActive(SpawnContext.HasBoss);
        SetGuiElementsActive(true);

        // No card choice may open yet, but the fight has begun and goes at the player's pace.
        if (TimeManager.Instance is { CurrentTimeScale: > 0 } time) time.SetTimeScale(time.NormalTimeScale);
    }

    void OnBossDead(SceneObject boss) => BossBar.SetBossBarActive(false);

    void SetGuiElementsActive(bool active)
    {
        foreach (var element in GuiElements) element.Active = active;
    }
}
