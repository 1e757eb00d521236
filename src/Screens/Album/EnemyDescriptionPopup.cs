/*
 * Shows one enemy tier and lets the player claim its mastery stars. Build creates the script and
 * its object tree together, storing the parts that change in fields; the opener must then call
 * Initialize, which picks the enemy and fills in texts, picture, stats and stars. A claim goes
 * through OnClaimButtonClicked to BestiaryManager, and UpdateMasteryScreenElements then reads
 * level and kills back from there. The popup itself holds no progress, only the enemy and the
 * opener's callback.
 */
namespace Screens;

/// <summary>
/// One tier of one enemy: its portrait and story on one side; on the other its stats, and the kills that earn its stars.
/// </summary>
public sealed class EnemyDescriptionPopup : GUIPopup, IFilledByOpener
{
    const float WideWidth = 1760, PortraitHeight = 420, StarSize = 104, BarHeight = 56, FootHeight = 136;

    internal Label KillCountText = null!;
    internal SceneObject ClaimButton = null!;
    Label enemyNameText = null!, descriptionText = null!;
    Image enemyImage = null!;
    StatisticElement healthStat = null!, movementSpeedStat = null!, damagePerSecondStat = null!;
    SceneObject starRoot = null!, killEnemiesDescriptionRoot = null!;
    Slider killCountSlider = null!;
    TwoStateImage sliderFill = null!;

    /// <summary>
    /// Star n of the rank stands at index n - 1, so the current level, used as an index, points at
    /// the next star to win.
    /// </summary>
    readonly List<StarUIElement> stars = [];
    EnemyTierType enemy;
    /// <summary>
    /// Called after each successful claim, so that the opener can refresh what it shows of this
    /// enemy.
    /// </summary>
    Action? onEnemyMasterIncreased;

    static BestiaryManager Bestiary => ServiceLocator.GetManager<BestiaryManager>();
    /// <summary>
    /// Looked up through the current enemy on each use, so it is meaningful only once Initialize
    /// has set that field.
    /// </summary>
    IConfigStatsProvider Provider => ServiceLocator.GetManager<EnemyCollectionManager>().GetConfigProvider(enemy.EnemyType);

    public static SceneObject Build()
    {
        var popup = new EnemyDescriptionPopup();
        var portrait = Ui.Image(Plates.Tile(Theme.Cyan, Theme.Radius)).High(PortraitHeight).Filling().Holding(
            TurningRays.Build(Colour.White).Sized(400),
            Ui.Icon(size: 380).As(out popup.enemyImage));
        var story = Ui.Column(gap: Theme.Gap / 2,
            portrait,
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out popup.enemyNameText),
            Ui.Paragraph().Filling().As(out popup.descriptionText));
        var record = Ui.Column(
            Stat("album.health", "icons/heart", Theme.Red, out popup.healthStat),
            Stat("album.speed", "icons/speed", Theme.Blue, out popup.movementSpeedStat),
            Stat("album.damage", "icons/swords", Theme.Orange, out popup.damagePerSecondStat),
            popup.Mastery());
        var content = Ui.Halves(story, record);
        return Ui.Popup(PopupType.EnemyDescriptionPopup, "album.entry", content, popup, Theme.Green).Widening(WideWidth);
    }

    public void Initialize(EnemyTierType enemyTier, Action? onMasteryIncreased)
    {
        // Set first, because Provider and both update methods below read it.
        enemy = enemyTier;
        onEnemyMasterIncreased = onMasteryIncreased;
        enemyNameText.Text = Provider.GetEnemyName(enemy.TierType);
        descriptionText.Text = Provider.GetEnemyDescription(enemy.TierType);
        Provider.GetEnemySprite(enemy.TierType).SetLoadedSprite(enemyImage, LifeToken);
        UpdateStats();
        UpdateMasteryScreenElements();
    }

    internal void OnClaimButtonClicked()
    {
        // The manager reports only success, so the prize is worked out from the balance on either
        // side of the claim: 500 before and 650 after sends 150 coins flying.
        long before = Till.Balance(Currency.Coins);
        // The second condition performs the claim. A hidden popup stops at the first one, so
        // nothing is taken.
        if (IsHidden || !Bestiary.TryIncreaseMasteryLevel(enemy)) return;
        PrizeFlight.Play(new Prize.Coins((int)(Till.Balance(Currency.Coins) - before)), from: KillCountText);
        onEnemyMasterIncreased?.Invoke();
        UpdateMasteryScreenElements();
        // Runs after the refresh above, since PlayStarEffect does nothing visible on a star that
        // is still empty. The level has already risen: a new level of 3 plays the star at index 2.
        stars.ElementAtOrDefault(Bestiary.GetEnemyKillMasteryLevel(enemy) - 1)?.PlayStarEffect();
    }

    void UpdateStats()
    {
        var stats = Provider.GetBestiaryStats(enemy.TierType);
        healthStat.SetProgressBarValue01(stats.HealthPercentage);
        movementSpeedStat.SetProgressBarValue01(stats.MovementSpeedPercentage);
        damagePerSecondStat.SetProgressBarValue01(stats.DamagePerSecondPercentage);
    }

    void UpdateMasteryScreenElements()
    {
        int level = Bestiary.GetEnemyKillMasteryLevel(enemy), kills = Bestiary.GetEnemyKillCount(enemy);
        // The number of stars depends on the unit type, and the list is brought to that number
        // before the loop and stars[level] use it.
        UIExtensions.MaintainElementsCount(Bestiary.GetUnitMaxKillCountLevel(Provider.UnitType), stars, new(Star), starRoot);
        foreach (var (index, star) in stars.Index())
        {
            // Ends the blink of an earlier refresh and restores white, which matters because
            // PingEffect remembers the colour it finds and returns to it.
            star.StopBlinking();
            // At level 2 the stars at 0 and 1 are filled and the rest are empty.
            star.SetStarState(index < level);
        }

        // The level reached is also the index of the next threshold. False means there is no
        // further star to earn.
        bool hasNext = Bestiary.TryGetUnitMasteryKillCount(Provider.UnitType, level, out int required);
        bool claimable = hasNext && Bestiary.CanCollectKillElement(enemy);
        // The first empty star blinks while its reward waits to be claimed.
        if (claimable) stars[level].PingEffect();
        KillCountText.Text = hasNext ? $"{kills}/{required}" : $"{kills}";
        // With no next threshold there is nothing to measure against, so a maximum of 1 stands in
        // and the label shows the kills alone.
        killCountSlider.Max = hasNext ? required : 1;
        killCountSlider.Value = kills;
        sliderFill.SetState(kills >= required);
        ClaimButton.Active = claimable;
        // Hint and claim button share the foot of the panel, so at most one is active; past the
        // last star both are hidden.
        killEnemiesDescriptionRoot.Active = hasNext && !claimable;
    }

    static SceneObject Stat(string term, AssetRef<Sprite> icon, Swatch swatch, out StatisticElement stat)
    {
        var bar = Ui.Bar(swatch).Flexible().As(out Slider slider);
        return Ui.Row(Ui.Icon(icon, 64), Ui.Text(term, Theme.BodyText).Wide(220).Aligned(Alignment.Left), bar).Filling()
            .With(stat = new StatisticElement { Slider = slider });
    }

    SceneObject Mastery()
    {
        var kills = Ui.Bar(Theme.Blue, height: BarHeight).Filling().As(out killCountSlider)
            .Holding(Ui.Label(size: Theme.BodyText).Stretched().As(out KillCountText));
        // Readable only after the bar above is built. Its present sprite is kept as the look of an
        // unfinished bar, and the green one replaces it when the kills suffice.
        var fill = killCountSlider.FillImage!;
        sliderFill = new TwoStateSpriteImage
        {
            Image = fill,
            InactiveSprite = fill.Sprite,
            ActiveSprite = Plates.Liquid(Theme.Green, BarHeight / 2 - Theme.Border),
        };
        starRoot = Ui.Row(gap: Theme.Lift).High(StarSize);
        killEnemiesDescriptionRoot = Ui.Paragraph("album.hint").Stretched();
        ClaimButton = Ui.Button("album.claim", Theme.Green).Named("Claim").Sounding("sounds/reward")
            .Calls<EnemyDescriptionPopup>(it => it.OnClaimButtonClicked());
        var foot = Ui.Box().High(FootHeight).Filling().Holding(killEnemiesDescriptionRoot, ClaimButton);
        return Ui.Column(starRoot, kills.With(sliderFill), foot).Filling().Padded(Theme.Gap).Backed(Plates.Well());
    }

    static SceneObject Star()
    {
        var star = new StarUIElement
        {
            EmptySprite = Assets.Load<Sprite>("icons/medal-empty"),
            FilledSprite = Assets.Load<Sprite>("icons/medal"),
            SparkleStar = Ui.Image(Lights.Rays).Sized(2 * StarSize),
        };
        // Inactive until PlayStarEffect turns it on. It is twice the star's size, 208 against 104,
        // so that it shows around the star.
        star.SparkleRoot = Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(2 * StarSize).Holding(star.SparkleStar).Inactive();
        return Ui.Box("Star").Sized(StarSize).Holding(star.SparkleRoot, Ui.Icon(size: StarSize).As(out star.StarImage)).With(star);
    }
}
