namespace Screens;

/// <summary>Shows how a battle ended and what it paid. The pay is the player's from the first frame; the rest is show.</summary>
public sealed partial class ResultScreen : GUIScreen
{
    const float BannerScale = 1.2f, BannerSeconds = 0.5f, BannerPause = 0.2f;

    /// <summary>Seconds in which the rewards count up, and after which they leave for their counters.</summary>
    const float CountSeconds = 0.9f;

    /// <summary>Where the garage's stage lies in the picture.</summary>
    public Vector2 StageOnScreen = new(0.5f, 0.65f);

    public Transform WinImage = null!, WinMadnessImage = null!, DefeatImage = null!;
    public FeedbackPlayer? VictoryFeedback, LossFeedback;

    /// <summary>Shown only for a victory.</summary>
    public List<SceneObject> Celebration = [];

    public Label LocationTitle = null!;
    public Image LandPicture = null!;

    /// <summary>Shown only when the victory brought a robot.</summary>
    public UnlockedRobotView NewRobot = null!;

    public EnemyGroupContainer KillsContainer = null!;
    public LootContainerView RewardsContainer = null!;

    /// <summary>Stands in for the rewards when there are none.</summary>
    public SceneObject NoRewards = null!;

    public List<RewardCounter> Counters = [];

    BattlePayout? payout;
    Tween? counting;

    protected override void OnStarted()
    {
        ServiceLocator.GetManager<GarageManager>().SetCameraScreen(StageOnScreen.X, StageOnScreen.Y, Vector3.Zero);
        foreach (var counter in Counters) counter.ShowBalance();
        payout = BattlePayout.Take();

        // The way on comes first: whatever goes wrong with the show, the player can leave.
        BringButtons(after: BannerSeconds + BannerPause + SecondsOf(payout?.Stars));
        if (payout is null) return;
        ShowBanner(payout);
        ShowRewards(payout);
        if (payout.Stars is { } stars) ShowInitialStars(stars);
        else
        {
            ShowLand(payout);
            KillsContainer.SetEnemiesKillsCount(KillsByUnit(payout));
        }
        AskForRating();
    }

    static IEnumerable<EnemyGroupKillsPair> KillsByUnit(BattlePayout paid) => paid.Kills.Select(kills =>
        ServiceLocator.GetManager<EnemyCollectionManager>().TryGetConfigProvider(kills.EnemyType, out var kind)
            ? new EnemyGroupKillsPair(kind.UnitType, kills.Count, kind.GetEnemySprite(kills.TierType))
            : new(EnemyUnitType.None, kills.Count));

    void ShowBanner(BattlePayout paid)
    {
        (paid.IsWon ? VictoryFeedback : LossFeedback)?.Play();
        foreach (var part in Celebration) part.Active = paid.IsWon;
        var banner = !paid.IsWon ? DefeatImage : paid.IsMadness ? WinMadnessImage : WinImage;
        (banner.Object.Active, banner.LocalScale) = (true, Vector3.Zero);
        banner.TweenScale(BannerScale, BannerSeconds).Eased(Ease.OutBounce);
    }

    void ShowLand(BattlePayout paid)
    {
        if (paid.Land is not { } land) return;
        LocationTitle.Text = Texts.Translate(land.LandVisual.NameOfLandText);
        land.LandVisual.LandImageReference.SetLoadedSprite(LandPicture, LifeToken);
        NewRobot.Object.Active = paid.NewRobot != RobotNameType.None;
        if (NewRobot.Object.Active) NewRobot.UpdateRobot(land, LifeToken);
    }

    void ShowRewards(BattlePayout paid)
    {
        RewardsContainer.Object.Active = paid.Loot.Count > 0;
        NoRewards.Active = paid.Loot.Count == 0;
        RewardsContainer.SetTitle(Texts.Translate("Reward"));
        var atFirst = paid.Stars?.Without(paid.Loot) ?? paid.Loot;
        RewardsContainer.SetLootList([.. atFirst]);
        CountRewards(atFirst, fromShare: 0, after: BannerSeconds, paid.Stars);
    }

    void CountRewards(List<Loot> rewards, float fromShare, float after, EscortStars? stars = null)
    {
        counting?.Kill();
        Write(fromShare);
        var show = Tweens.Sequence().BindTo(this).Wait(after)
            .Append(Tweens.Number(fromShare, 1, CountSeconds, Write).Eased(Ease.OutCubic));
        LightUp(stars, show);
        counting = show.Call(SendRewardsHome);

        void Write(float share)
        {
            foreach (var loot in rewards)
                RewardsContainer.GetRewardViewOrNull(loot.LootType)?.SetText((long)Math.Round(loot.Count * (double)share));
        }
    }

    void SendRewardsHome()
    {
        foreach (var counter in Counters)
            if (RewardsContainer.GetRewardViewOrNull(counter.Type) is { IsRunning: true } view) counter.CollectFrom(view.UiRect);
    }
}
