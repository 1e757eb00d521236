/*
 * Fills a popup for one land and starts the battle there. InitializeScreen has to run first: it
 * keeps the land, the lock and the madness flag, then draws texts, rewards, enemies, waves and
 * modifiers from the land and its location. Rewards, waves and modifiers hide their own block when
 * they are empty. OnPlayButtonClicked later hands the kept values to Departure.Try, which settles
 * robot, location and payment.
 */
using System.Collections;

namespace Game;

/// <summary>What a land pays and who waits there, and the way into its battle.</summary>
public sealed class LandInformationPopup : GUIPopup
{
    public Label NameText = null!, DescriptionText = null!;
    public Image LandPicture = null!;
    public LootContainerView CompleteRewards = null!, RunRewards = null!;
    public WaveTrackerView WaveTracker = null!;
    public SceneObject EnemiesContainer = null!, MadnessContainer = null!;

    /// <summary>For an enemy or a modifier; carries an <see cref="ImageElement"/>.</summary>
    public Template PictureTemplate = null!;

    public AssetRef<Sprite> RandomEnemySprite;
    public MadnessConfig MadnessConfig = new();
    public SceneObject ActiveButton = null!, InactiveButton = null!, EnergyCost = null!;

    /// <summary>Keeps a newcomer at the button that starts the battle.</summary>
    public SingleSpotTouchBlocker TutorialBlocker = null!;

    LandsData? land;
    bool isLocked, isMadnessOn;

    /// <summary>A newcomer tries the first land for free.</summary>
    static int Cost => PlayerProfile.GetModelController<LandsModelController>().LandsCount > 1 ? Departure.EnergyCost : 0;

    public void InitializeScreen(LandsData landsData, bool locked, bool madness)
    {
        land = landsData;
        isLocked = locked;
        isMadnessOn = madness;
        NameText.Text = Texts.Translate(land.LandVisual.NameOfLandText);
        DescriptionText.Text = Texts.Translate(land.LandVisual.DescriptionOfLandText);
        land.LandVisual.LandImageReference.SetLoadedSprite(LandPicture, LifeToken);
        // Already set when the popup opens; Departure.Try sets it again from the same land type
        // once the battle is paid for.
        CurrentRun.Controller.IsRandomLocation = land.LandVisual.LandType == LandType.Random;

        bool isCompleted = ServiceLocator.GetManager<LandsManager>().IsLandCompleted(land, madness);
        var locations = ServiceLocator.GetManager<LocationManager>();
        var location = locations.GetLocation(land.LocationId, madness);

        // The waves of the endless map pay the same in madness.
        bool doWavesPayMore = madness && location?.GameModeType != GameModeType.InfinityMap;
        // A completed land passes an empty list, which makes ShowRewards hide this view.
        ShowRewards(CompleteRewards, "ui.popup.complete_location_rewards", isCompleted ? [] : land.CompleteRewards, madness);
        // Rewards of all waves go into one flat list without merging: two waves of two rewards
        // give four entries. When no location was found, its null mode differs from InfinityMap,
        // so madness still multiplies.
        ShowRewards(RunRewards, "ui.popup.run_rewards", land.WaveRewards.SelectMany(wave => wave.Rewards), doWavesPayMore);

        // Without a location there is no timeline either, so the random enemy picture is shown,
        // and waves and modifiers stay hidden.
        var timeline = location is null ? null : locations.GetTimeline(location.Id);
        EnemiesContainer.ShowPictures(EnemiesOf(timeline), PictureTemplate, LifeToken);
        ShowWaves(timeline?.GetWaveData() ?? []);
        ShowModifiers(location?.AvailableMadness ?? []);

        ActiveButton.Active = !locked;
        InactiveButton.Active = locked;
        EnergyCost.Active = Cost > 0;
        if (CurrentRun.IsTutorial) Run(PointAtPlay());
    }

    public void OnPlayButtonClicked()
    {
        if (land is null || isLocked) return;
        // Cost is worked out anew at the click, by the same rule that showed or hid the energy
        // sign: 0 with at most one land, else 5.
        Departure.Try(land, ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot(), isMadnessOn, Cost).Forget();
    }

    public void OnBackButtonClicked() => HideWithClick();

    IEnumerator PointAtPlay()
    {
        yield return Wait.Seconds(DefaultDelay);
        TutorialBlocker.Object.Active = true;
        TutorialBlocker.StartFollowing();
    }

    static void ShowRewards(LootContainerView view, string titleTerm, IEnumerable<LandsRewardData> rewards, bool isMultiplied)
    {
        // The multiplier works on the land's reward data, so it has to come before the change to
        // Loot.
        if (isMultiplied) rewards = rewards.MultiplyMadnessRewards();
        List<Loot> loot = [.. rewards.Select(reward => new Loot(reward.TypeReward, reward.Count))];
        view.Object.Active = loot.Count > 0;
        view.SetTitle(Texts.Translate(titleTerm));
        view.SetLootList(loot);
    }

    List<AssetRef<Sprite>> EnemiesOf(TimelineConfig? timeline)
    {
        if (timeline is null) return [RandomEnemySprite];
        var kinds = ServiceLocator.GetManager<EnemyCollectionManager>();
        return [.. timeline.GetEnemies().Select(enemy => kinds.GetConfigProvider(enemy.EnemyType).GetEnemySprite(enemy.TierType))];
    }

    void ShowWaves(List<WaveData> waves)
    {
        WaveTracker.Object.Active = waves.Count > 0;
        if (waves.Count == 0) return;
        // Sorted by EndTime: waves ending at 60, 20 and 40 are handed over as 20, 40, 60.
        WaveTracker.SetWaves(currentWave: -1, [.. waves.OrderBy(wave => wave.EndTime)]);
    }

    void ShowModifiers(List<MadnessModifier> available)
    {
        MadnessContainer.Active = available.Count > 0;
        // Pictures follow the order of AllModifiers, not that of the location's list.
        var modifiers = MadnessConfig.AllModifiers.Where(modifier => available.Contains(modifier.Type));
        MadnessContainer.ShowPictures([.. modifiers.Select(modifier => modifier.SpriteReference)], PictureTemplate, LifeToken);
    }
}
