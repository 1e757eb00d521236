/*
 * Builds the result page and plays it from the battle's payout. Build's helpers fill the fields on
 * which the later steps rely. OnStarted then takes the payout and sets off the buttons, the
 * banner, the land or the stars, and CountRewards. That sequence counts the numbers up, lights new
 * stars and ends in SendRewardsHome, where the counters catch up with the profile. The buttons
 * share the payout, to offer doubling and to decide whether the lobby is handed what the counters
 * still miss.
 */
namespace Screens;

/// <summary>
/// Shows how a battle ended and what it paid: the banner over the land, the kills, the rewards, and the way on.
/// The pay is the player's from the first frame; the rest is show.
/// </summary>
public sealed partial class ResultScreen : GUIScreen
{
    /// <summary>
    /// The banner comes to rest at 1.2, not at 1. The rewards start to count after BannerSeconds
    /// alone; BannerPause only holds back the buttons, which come after 0.7 seconds when no star is
    /// new.
    /// </summary>
    const float BannerScale = 1.2f, BannerSeconds = 0.5f, BannerPause = 0.2f;

    /// <summary>Seconds in which the rewards count up, and after which they leave for their counters.</summary>
    const float CountSeconds = 0.9f;

    const float ReportWidth = 920;

    internal const float RibbonText = 80;

    static readonly Vector2 HeroSize = new(1080, 720), ReportSize = new(ReportWidth, 690), ButtonsSize = new(ReportWidth, 330);

    /// <summary>The sky of a defeat, and that of a victory.</summary>
    static readonly Swatch Dusk = new(0x6A4C84, 0x2A2850), Daylight = new(0x48A8F8, 0x34409C);

    /// <summary>Where the garage's stage lies in the picture.</summary>
    static readonly Vector2 StageOnScreen = new(0.5f, 0.65f);

    public Transform WinMadnessImage = null!;
    internal Transform WinImage = null!, DefeatImage = null!;

    /// <summary>Shown only when the victory brought a robot.</summary>
    internal UnlockedRobotView NewRobot = null!;

    internal LootContainerView RewardsContainer = null!;
    internal readonly List<RewardCounter> Counters = [];

    /// <summary>Shown only for a victory.</summary>
    SceneObject[] celebration = [];

    /// <summary>The land's picture and name, which leave the middle to a new robot.</summary>
    SceneObject place = null!;

    Label landName = null!;
    Image landPicture = null!;
    EnemyGroupContainer kills = null!;

    /// <summary>Stands in for the rewards when there are none.</summary>
    SceneObject noRewards = null!;

    /// <summary>
    /// Null until OnStarted, and afterwards if Take had none to give. The buttons then still come,
    /// but without doubling, and the show is skipped.
    /// </summary>
    BattlePayout? payout;
    Tween? counting;

    public static SceneObject Build()
    {
        // The page has to be built before the lines below it: Report sets RewardsContainer and
        // BalanceRow fills Counters, and LootPriority needs both.
        var screen = new ResultScreen();
        var page = Ui.Box("Page").Stretched().Backed(Plates.Wash(Dusk)).Holding(
            Ui.Image(Plates.Wash(Daylight)).Stretched().As(out var daylight).Inactive(),
            screen.Hero(out var rays).Placed(new(new(0, 446), HeroSize), new(new(-590, -10), HeroSize, Scale: 1.25f)),
            screen.Report().Placed(new(new(0, -245), ReportSize), new(new(620, 130), ReportSize, Scale: 1.15f)),
            screen.Buttons().Placed(new(new(0, -770), ButtonsSize), new(new(620, -480), ButtonsSize, Scale: 1.15f)),
            screen.BalanceRow(),
            Ui.PlainSpotlight().As(out screen.tutorialBlocker));
        screen.celebration = [rays, daylight];

        // Each reward lies under its counter, so that their flights do not cross.
        screen.RewardsContainer.LootPriority = screen.Counters.ConvertAll(counter => counter.Type);
        var built = Ui.Screen(ScreenType.Result, page, screen).Widescreen();

        // It follows the loading screen at once: fading in, it would show the empty garage.
        screen.ShowScreenPlayers = [];
        return built;
    }

    /// <summary>How a battle ended.</summary>
    internal static SceneObject Ribbon(Swatch swatch, SceneObject text) => Ui.Image(Plates.Ribbon(swatch)).Named("Banner").Sized(780, 164)
        .Holding(text.Stretched(130, 130, Theme.Lift, Theme.Margin));

    /// <summary>Some look different away from home.</summary>
    internal static AssetRef<Sprite> PortraitIn(string? location, AssetRef<Sprite> portrait)
    {
        // A portrait p in location l is looked up as p@l; where no such asset exists, the usual
        // portrait serves.
        AssetRef<Sprite> abroad = $"{portrait}@{location}";
        return Assets.Has(abroad) ? abroad : portrait;
    }

    protected override void OnStarted()
    {
        ServiceLocator.GetManager<GarageManager>().SetCameraScreen(StageOnScreen.X, StageOnScreen.Y, Vector3.Zero);
        // The counters read their balance before the payout is taken. Pay booked ahead of this
        // would already stand in the number, and the flights would have no gap left to close.
        foreach (var counter in Counters) counter.ShowBalance();
        Get<FocusScope>()?.Interrupt();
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
            kills.SetEnemiesKillsCount(
                payout.Kills.Select(fallen => KillsOf(fallen.EnemyTierType, fallen.Count, payout.LocationId)),
                NativesOf(payout.LocationId));
        }
        AskForRatingIfDue();
    }

    /// <summary>The new robot is the player's, but while the pay is still counted he may not have read of it.</summary>
    protected override void OnAppQuit()
    {
        // A count that has not begun is null and passes as unfinished too, so the robot is still
        // noted.
        if (payout is { NewRobot: not RobotNameType.None and var robot, IsDoubled: false } && counting is not { IsComplete: true })
            UnseenPrizes.Add([new Prize.Robot(robot, 0)]);
    }

    static List<EnemyGroupKillsPair> NativesOf(string? location)
    {
        var timeline = ServiceLocator.GetManager<LocationManager>().FindTimeline(location);
        return [.. (timeline?.GetEnemies() ?? []).Select(enemy => KillsOf(enemy, count: 0, location))];
    }

    /// <summary>
    /// An enemy without a config keeps its count, under the type None and without a portrait.
    /// </summary>
    static EnemyGroupKillsPair KillsOf(EnemyTierType enemy, int count, string? location) =>
        ServiceLocator.GetManager<EnemyCollectionManager>().TryGetConfigProvider(enemy.EnemyType, out var kind)
            ? new(kind.UnitType, count, enemy.EnemyType, PortraitIn(location, kind.GetEnemySprite(enemy.TierType)))
            : new(EnemyUnitType.None, count);

    void ShowBanner(BattlePayout paid)
    {
        Audio.Play(paid.IsWon ? "sounds/reward" : "sounds/defeat");
        foreach (var part in celebration) part.Active = paid.IsWon;
        // Defeat is tested first, so a lost madness battle gets the plain defeat banner.
        var banner = !paid.IsWon ? DefeatImage : paid.IsMadness ? WinMadnessImage : WinImage;
        (banner.Object.Active, banner.LocalScale) = (true, Vector3.Zero);
        banner.TweenScale(BannerScale, BannerSeconds).Eased(Ease.OutBounce);
    }

    void ShowLand(BattlePayout paid)
    {
        // Without a land no new robot is shown either, since its view is filled from the land.
        if (paid.Land is not { } land) return;
        landName.Text = land.Name;
        land.LandVisual.LandImageReference.SetLoadedSprite(landPicture, LifeToken);
        NewRobot.Object.Active = paid.NewRobot != RobotNameType.None;
        if (!NewRobot.Object.Active) return;
        NewRobot.UpdateRobot(land);
        place.Pinned(Alignment.Centre, -344, -60).Scaled(0.5f);
    }

    void ShowRewards(BattlePayout paid)
    {
        RewardsContainer.Object.Active = paid.Loot.Count > 0;
        noRewards.Active = paid.Loot.Count == 0;
        RewardsContainer.SetTitle(Texts.Translate("Reward"));
        // The rewards of new stars are held back here and come with LightUp. The visibility above
        // goes by the whole loot, so the container shows even if the stars brought all of it.
        var atFirst = paid.Stars?.Without(paid.Loot) ?? paid.Loot;
        RewardsContainer.SetLootList([.. atFirst]);
        CountRewards(atFirst, fromShare: 0, after: BannerSeconds, paid.Stars);
    }

    /// <summary>
    /// Counts each amount from fromShare of it up to the whole. Doubled loot is already twice as
    /// large when it gets here, so a share of 0.5 starts from the old amount: 100 coins become 200
    /// and count on from 100.
    /// </summary>
    void CountRewards(List<Loot> rewards, float fromShare, float after, EscortStars? stars = null)
    {
        // An older show has to stop first, or both would write to the same labels and both would
        // send the rewards off.
        counting?.Kill();
        // Written at once, so that the labels hold the starting amount during the wait.
        Write(fromShare);
        var show = Tweens.Sequence().BindTo(this).Wait(after)
            .Append(Tweens.Number(fromShare, 1, CountSeconds, Write).Eased(Ease.OutCubic));
        LightUp(stars, show);
        counting = show.Call(SendRewardsHome);

        void Write(float share)
        {
            // Multiplied as double, because float cannot hold every whole number above 16,777,216
            // and a large reward could end on a wrong amount.
            foreach (var loot in rewards)
                RewardsContainer.GetRewardViewOrNull(loot.LootType)?.SetText((long)Math.Round(loot.Count * (double)share));
        }
    }

    /// <summary>
    /// Runs at the end of each count, so again after doubling. The counters then close only the gap
    /// still left to the balance, and nothing is added twice.
    /// </summary>
    void SendRewardsHome()
    {
        foreach (var counter in Counters)
            if (RewardsContainer.GetRewardViewOrNull(counter.Type) is { IsRunning: true } view) counter.CollectFrom(view.UiRect);
    }

    SceneObject Hero(out SceneObject rays)
    {
        var newRobot = Ui.Tile(Theme.Purple, 320, Ui.Icon(size: 280).As(out Image portrait)).Named("NewRobot")
            .Holding(Ui.Text("ui.result.newRobot", Theme.TitleText).Tinted(Theme.Gold).Pinned(Alignment.Bottom, y: -44))
            .Holding(Ui.Label(size: Theme.ButtonText).Pinned(Alignment.Top, y: 34).As(out Label name))
            .With(new UnlockedRobotView { RobotImage = portrait, NameText = name }).With(new Arrival { FromScale = 0, Seconds = 0.5f });
        return Ui.Box("Hero").Holding(
            rays = Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(1240).Pinned(Alignment.Centre).Inactive(),
            Ui.Box("Place").Sized(HeroSize.X, HeroSize.Y).Pinned(Alignment.Centre).As(out place).Holding(
                Ui.Icon(size: 430).Pinned(Alignment.Centre, y: -18).With(new Arrival { Seconds = 0.4f }).As(out landPicture),
                Ui.Label(size: Theme.ButtonText + 6).Sized(ReportWidth, 80).Pinned(Alignment.Bottom, y: 88).As(out landName)),
            newRobot.Pinned(Alignment.Centre, y: -76).As(out NewRobot).Inactive(),
            Banner("ui.result.victory", Theme.Yellow).As(out WinImage),
            Banner("ui.result.madness", Theme.Purple).As(out WinMadnessImage),
            Banner("ui.result.defeat", Theme.Red).As(out DefeatImage));
    }

    static SceneObject Banner(string term, Swatch swatch) =>
        Ribbon(swatch, Ui.Text(term, RibbonText)).Pinned(Alignment.Top, y: -90).Inactive();

    /// <summary>
    /// Kills show as built, and ShowInitialStars swaps them for the star row. The rewards and the
    /// text for none both start hidden until ShowRewards picks one, so neither appears without a
    /// payout.
    /// </summary>
    SceneObject Report() => Ui.Panel(Theme.Night).Named("Report").Holding(
        Ui.Column(gap: Theme.Gap,
            Ui.Column(Ui.Text("ui.result.kills").Tinted(Theme.Sky), EnemyGroupContainer.Build().As(out kills)).As(out killsReport),
            Stars().As(out starRow).Inactive(),
            Ui.Rewards(size: 190).As(out RewardsContainer).Inactive(),
            Ui.Paragraph("ui.result.noRewards", Theme.LabelText).Sized(760, 240).As(out noRewards).Inactive()).Stretched(Theme.Gap));

    /// <summary>
    /// The order of these counters also orders the rewards, through LootPriority in Build. The
    /// flights lie on the stretched layer rather than in the row, as they cross the page.
    /// </summary>
    SceneObject BalanceRow()
    {
        var row = Ui.Row(gap: 56).Across(Alignment.Top, 112, y: -Theme.Gap);
        var layer = Ui.Box("Counters").Stretched().Holding(row);
        Counters.Add(RewardCounter.Add(row, layer, EarnedReward.Trophy, "icons/trophy", "sounds/tick"));
        Counters.Add(RewardCounter.Add(row, layer, EarnedReward.Coins, "icons/coin", "sounds/coin"));
        Counters.Add(RewardCounter.Add(row, layer, EarnedReward.Gems, "icons/gem", "sounds/gem"));
        return layer;
    }
}
