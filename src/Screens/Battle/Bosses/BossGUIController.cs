using ActionKit;

namespace Screens;

/// <summary>Introduces a boss with the curtain, and shows its bar for as long as it lives.</summary>
/// <param name="display">Hidden during the curtain.</param>
public sealed class BossGUIController(BattleSetup setup, BossBar bar, BossCurtain curtain, SceneObject display)
    : Script, IBusListener<BossArrived>, IBusListener<BossFell>
{
    readonly EnemySpawnContext spawns = setup.Spawns;
    (ConcreteEnemyType Type, TierType Tier)? shown;

    public void OnBusEvent(BossArrived e) =>
        setup.States.RequestShowExistedPopup(ShowCurtain, curtain.ExistingPopup, GameplayStatesType.BossFight);

    /// <summary>The bar of the last boss stays, emptied, for his death.</summary>
    public void OnBusEvent(BossFell e) =>
        bar.SetBossBarActive(bar.ProgressBar.Object.Active && spawns.EndTime - spawns.ElapsedTime < LevelTimerController.WorthTiming);

    protected override void OnActivated()
    {
        Listen(LocalizationItemManager.OnLanguageChanged, Rename);
        Listen(spawns.OnBossInitialized, OnBossInitialized);
        this.ListenToBus();
        Listen(curtain.OnShowCompleted, OnCurtainShowCompleted);
    }

    void OnBossInitialized(ConcreteEnemyType type, TierType tier, SceneObject boss)
    {
        var healthBar = boss.GetOrAdd<CharacterHealthBar>();
        shown = (type, tier);
        bar.SetupBoss(NameOf(type, tier), healthBar);
        curtain.HintText.Text = ConfigOf(type) is BossStatsConfigProvider config ? config.GetEnemyDescription(tier) : "";
        healthBar.Initialise();
    }

    static IConfigStatsProvider ConfigOf(ConcreteEnemyType type) =>
        ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(type);

    static string NameOf(ConcreteEnemyType type, TierType tier) => ConfigOf(type).GetEnemyName(tier);

    void Rename()
    {
        if (shown is var (type, tier)) bar.BossName.Text = NameOf(type, tier);
    }

    void ShowCurtain()
    {
        display.Active = false;
        curtain.ShowCurtain();
    }

    void OnCurtainShowCompleted()
    {
        // The boss may have died behind its curtain.
        bar.SetBossBarActive(spawns.HasBoss);
        display.Active = true;

        // No card choice may open yet, but the fight has begun and goes at the player's pace.
        if (TimeManager.Instance is { CurrentTimeScale: > 0 } time) time.SetTimeScale(time.NormalTimeScale);
    }
}
