/*
 * Fills the page of one enemy tier and lets the player claim its mastery levels. Initialize must
 * come first: it sets the tier on which the provider, the statistics and the mastery queries
 * depend. UpdateMasteryScreenElements redraws the stars, kill bar and claim button from the
 * manager's current level and kill count, both at the start and after a successful claim.
 */
using ActionKit;

namespace Game;

/// <summary>One tier of one enemy: what it is like, and the kills that earn its stars.</summary>
public sealed class EnemyDescriptionPopup : GUIPopup
{
    public Label EnemyNameText = null!, DescriptionText = null!, KillCountText = null!;
    public Image EnemyImage = null!;
    public StatisticElement HealthStat = null!, MovementSpeedStat = null!, DamagePerSecondStat = null!;
    public Template StarTemplate = null!;
    public SceneObject StarRoot = null!, KillEnemiesDescriptionRoot = null!, ClaimButton = null!;
    public Slider KillCountSlider = null!;
    public TwoStateImage SliderFill = null!;
    public FeedbackPlayer ClaimButtonFeedback = null!;

    readonly List<StarUIElement> stars = [];
    EnemyTierType enemy;
    Action? onEnemyMasterIncreased;

    static BestiaryManager Bestiary => ServiceLocator.GetManager<BestiaryManager>();
    IConfigStatsProvider Provider => ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(enemy.EnemyType);

    public void Initialize(EnemyTierType enemyTier, Action? onMasteryIncreased)
    {
        enemy = enemyTier;
        onEnemyMasterIncreased = onMasteryIncreased;
        EnemyNameText.Text = Provider.GetEnemyName(enemy.TierType);
        DescriptionText.Text = Provider.GetEnemyDescription(enemy.TierType);
        Provider.GetEnemySprite(enemy.TierType).SetLoadedSprite(EnemyImage, LifeToken);
        UpdateStats();
        UpdateMasteryScreenElements();
    }

    public void OnClaimButtonClicked()
    {
        // Read before the claim, because the coins that fly are the difference it makes: 100
        // before and 150 after send 50.
        long before = Till.Balance(Currency.Coins);
        if (IsHidden || !Bestiary.TryIncreaseMasteryLevel(enemy)) return;
        ClaimButtonFeedback.Play();
        PrizeFlight.Play(new Prize.Coins((int)(Till.Balance(Currency.Coins) - before)), from: KillCountText);
        onEnemyMasterIncreased?.Invoke();
        UpdateMasteryScreenElements();
        // Comes after the redraw, which resets each star. The level is already raised, so the star
        // just earned has the index level - 1: index 2 at level 3.
        stars.ElementAtOrDefault(Bestiary.GetEnemyKillMasteryLevel(enemy) - 1)?.PlayStarEffect();
    }

    void UpdateStats()
    {
        var stats = Provider.GetBestiaryStats(enemy.TierType);
        HealthStat.SetProgressBarValue01(stats.HealthPercentage);
        MovementSpeedStat.SetProgressBarValue01(stats.MovementSpeedPercentage);
        DamagePerSecondStat.SetProgressBarValue01(stats.DamagePerSecondPercentage);
    }

    void UpdateMasteryScreenElements()
    {
        int level = Bestiary.GetEnemyKillMasteryLevel(enemy), kills = Bestiary.GetEnemyKillCount(enemy);
        UIExtensions.MaintainElementsCount(Bestiary.GetUnitMaxKillCountLevel(Provider.UnitType), stars, StarTemplate, StarRoot);
        foreach (var (index, star) in stars.Index())
        {
            star.StopBlinking();
            star.SetStarState(index < level);
        }

        // The level counts the stars earned and is also the index of the next one: at level 2,
        // stars 0 and 1 are lit, and star 2 pings if it can be claimed.
        bool hasNext = Bestiary.TryGetUnitMasteryKillCount(Provider.UnitType, level, out int required);
        bool claimable = hasNext && Bestiary.CanCollectKillElement(enemy);
        if (claimable) stars[level].PingEffect();
        KillCountText.Text = hasNext ? $"{kills}/{required}" : $"{kills}";
        // With no next level there is no requirement to measure against, so the range falls back
        // to 1.
        KillCountSlider.Max = hasNext ? required : 1;
        KillCountSlider.Value = kills;
        SliderFill.SetState(kills >= required);
        ClaimButton.Active = claimable;
        KillEnemiesDescriptionRoot.Active = hasNext && !claimable;
    }
}
