/*
 * Lays out the screen that follows a battle and hands its parts to a ResultScreen. Build creates
 * that screen first, and the helpers for the hero, the report, the buttons and the counters write
 * what they make into its fields and lists. Parts that depend on the outcome, such as banners,
 * stars and rewards, start inactive, so the layout itself decides nothing about victory or defeat.
 * Button presses go back to the screen's own methods.
 */
using static Game.EnemyUnitType;

namespace Screens;

/// <summary>After a battle: the banner over the land, the kills, the rewards, and the way on. Side by side in a wide window.</summary>
static class ResultPage
{
    const float ReportWidth = 920;

    /// <summary>The sky of a defeat, and that of a victory.</summary>
    static readonly Swatch Dusk = new(0x6A4C84, 0x2A2850), Daylight = new(0x48A8F8, 0x34409C);

    /// <summary>
    /// Sizes before scaling. In a wide window the hero becomes 1350 wide and ends at x = 85, while
    /// the report becomes 1058 wide and begins at x = 91, so a larger size or scale makes them
    /// overlap.
    /// </summary>
    static readonly Vector2 HeroSize = new(1080, 720), ReportSize = new(ReportWidth, 690), ButtonsSize = new(ReportWidth, 330);

    public static SceneObject Build()
    {
        // Has to exist before the page, since every helper below fills some of its fields.
        var screen = new ResultScreen { ClaimButtonEvent = "claim_reward" };
        // Order matters twice: later children lie over earlier ones, so the spotlight comes last,
        // and Counters must have filled the screen's list before the loot priority is read from
        // it.
        var page = Ui.Box("Page").Stretched().Backed(Plates.Wash(Dusk)).Holding(
            Ui.Image(Plates.Wash(Daylight)).Stretched().As(out var daylight).Inactive(),
            Hero(screen).Placed(new(new(0, 440), HeroSize), new(new(-590, -10), HeroSize, Scale: 1.25f)),
            Report(screen).Placed(new(new(0, -245), ReportSize), new(new(620, 130), ReportSize, Scale: 1.15f)),
            Buttons(screen).Placed(new(new(0, -770), ButtonsSize), new(new(620, -480), ButtonsSize, Scale: 1.15f)),
            Counters(screen),
            Ui.PlainSpotlight().As(out screen.TutorialBlocker));
        // The bright sky lies over the dusk and starts inactive; it shares the Celebration list
        // with the hero's rays.
        screen.Celebration.Add(daylight);

        // Each reward lies under its counter, so that their flights do not cross.
        screen.RewardsContainer.LootPriority = screen.Counters.ConvertAll(counter => counter.Type);
        screen.VictoryFeedback = page.Add(new FeedbackPlayer(new SoundFeedback("sounds/reward")));
        screen.LossFeedback = page.Add(new FeedbackPlayer(new SoundFeedback("sounds/defeat")));
        var built = Ui.Screen(ScreenType.Result, page, screen).Widescreen().With(new LoopingSound { Clip = "music/result" });

        screen.StarSound = "sounds/star";

        // It follows the loading screen at once: fading in, it would show the empty garage.
        screen.ShowScreenPlayers = [];
        return built;
    }

    static SceneObject Hero(ResultScreen screen)
    {
        // The tile grows from nothing on arrival, and the portrait inside is handed to the view
        // that belongs to the unlocked robot.
        var newRobot = Ui.Tile(Theme.Purple, 200, Ui.Icon(size: 164).As(out Image portrait)).Named("NewRobot")
            .Holding(Ui.Text("ui.result.newRobot", Theme.BodyText).Tinted(Theme.Gold).Pinned(Alignment.Bottom, y: -20))
            .With(new UnlockedRobotView { RobotImage = portrait }).With(new Arrival { FromScale = 0, Seconds = 0.5f });
        // Held first, so that they shine from behind the land's picture. At 1240 they reach beyond
        // the hero's box of 1080 by 720.
        var rays = Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(1240).Pinned(Alignment.Centre).Inactive();
        screen.Celebration.Add(rays);
        return Ui.Box("Hero").Holding(
            rays,
            Ui.Icon(size: 440).Pinned(Alignment.Centre, y: -30).With(new Arrival { Seconds = 0.4f }).As(out screen.LandPicture),
            Ui.Label(size: Theme.ButtonText + 6).Sized(ReportWidth, 80).Pinned(Alignment.Bottom, y: 70).As(out screen.LocationTitle),
            newRobot.Pinned(Alignment.Centre, 350, -50).As(out screen.NewRobot).Inactive(),
            Stars(screen).Pinned(Alignment.Centre, y: -60).As(out screen.StarsRoot).Inactive(),
            Banner("ui.result.victory", Theme.Yellow).As(out screen.WinImage),
            Banner("ui.result.madness", Theme.Purple).As(out screen.WinMadnessImage),
            Banner("ui.result.defeat", Theme.Red).As(out screen.DefeatImage));
    }

    /// <summary>The goals of an escort, each star over its reward.</summary>
    static SceneObject Stars(ResultScreen screen)
    {
        const int Count = 3;
        // Three columns of 320 take 960 of the hero's 1080. In each, the star's 200 and the
        // reward's 140 leave 90 of the 430 free between them.
        const float Width = 320, Height = 430, Star = 200, Reward = 140;
        // The goals are made and added while the row goes through this sequence, so GoalElements
        // runs in the order of the columns.
        return Ui.Row(gap: 0, Enumerable.Range(0, Count).Select(_ =>
        {
            // One object per column: the star's builder and the reward below both fill it, and its
            // later updates touch just this column.
            var goal = new EscortMissionGoalElement();
            screen.GoalElements.Add(goal);
            return Ui.Box().Sized(Width, Height).Holding(
                EscortDialog.GoalStar(goal, Star, textSize: 60).Sized(Width, Star).Anchored(Alignment.Top),
                Ui.Reward(Reward).Anchored(Alignment.Bottom).Having(out goal.RewardView)
                    .Holding(Ui.TakenCover(Theme.SmallRadius, checkSize: Reward / 2).As(out goal.CollectedRoot)));
        }));
    }

    /// <summary>
    /// The banners of victory, madness and defeat share this one place and start inactive, so no
    /// more than one should be shown at a time.
    /// </summary>
    static SceneObject Banner(string term, Swatch swatch) => Ui.Image(Plates.Ribbon(swatch)).Named("Banner").Sized(780, 164)
        .Pinned(Alignment.Top, y: -90).Holding(Ui.Text(term, 80).Stretched(110, 110, Theme.Lift, Theme.Margin)).Inactive();

    /// <summary>
    /// Only the kills are active from the start. The cargo picture, the rewards and the line about
    /// no rewards share the column with them and wait for the screen to activate them.
    /// </summary>
    static SceneObject Report(ResultScreen screen) => Ui.Panel(Theme.Night).Named("Report").Holding(
        Ui.Column(gap: Theme.Gap,
            Ui.Column(Ui.Text("ui.result.kills").Tinted(Theme.Sky), Kills().As(out screen.KillsContainer)).As(out screen.KillsRoot),
            PosterPage.Emblem("icons/cargo", 300).As(out screen.CargoPicture).Inactive(),
            Ui.Rewards(size: 190).As(out screen.RewardsContainer).Inactive(),
            Ui.Paragraph("ui.result.noRewards", Theme.LabelText).Sized(760, 240).As(out screen.NoRewards).Inactive()).Stretched(Theme.Gap));

    static SceneObject Kills()
    {
        // The row is kept in a variable because it both carries the container and is given to it
        // as the root for the kill cards.
        var row = Ui.Row(gap: 16).High(220).With(new StaggeredEntry());
        return row.With(new EnemyGroupContainer
        {
            KillCountRoot = row,
            ViewTemplate = new(KillCount),
            Groups =
            [
                Group("spider", Minion), Group("fire-mage", Shooter),
                Group("golem", Champion, Miniboss), Group("spider-lord", Boss),
            ],
        });

        // Several unit types may share one picture and one number: champions and minibosses are
        // counted together under the golem.
        static EnemyGroupSpritePair Group(string portrait, params EnemyUnitType[] units) =>
            new(units, Assets.Load<Sprite>($"portraits/{portrait}"));
    }

    /// <summary>
    /// Given to the template as a method, so each card gets its own view, icon and label. On a card
    /// 220 high the icon fills 72 to 208 from the bottom, just above the label, which fills 8 to
    /// 72.
    /// </summary>
    static SceneObject KillCount() => Ui.Image(Plates.Well()).Named("Kills").Sized(200, 220).Holding(
            Ui.Icon(size: 136).Pinned(Alignment.Centre, y: 30).As(out Image icon),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64, y: 8, margin: 12).As(out Label count))
        .With(new KillCountView { Icon = icon, KillCountText = count });

    /// <summary>
    /// The big continue button and the doubling button overlap, so they are meant as alternatives;
    /// the small continue button goes below the doubling one. Both continue buttons end in
    /// BackButtonClicked, and both answer to the space key.
    /// </summary>
    static SceneObject Buttons(ResultScreen screen) => Ui.Box("Buttons").Holding(
        Primary(Ui.Button("ui.result.continue", Theme.Yellow, textSize: 68), y: -130).Named("Continue").OnSpace()
            .Sounding(default).Calls<ResultScreen>(result => result.BackButtonClicked()).As(out screen.BigContinueButton),
        Primary(Ui.Button("ui.result.double", Theme.Green, Ui.Icon("icons/video", 96).As(out screen.AdsIcon), 64), y: -95).Named("Double")
            .Calls<ResultScreen>(result => result.OnGetAdRewardClicked()).As(out screen.MultiplyRewardButton),
        Ui.Button("ui.result.continue", Theme.Slate, textSize: Theme.LabelText).Named("Skip").Sized(440, 116).OnSpace()
            .Pinned(Alignment.Bottom, y: 72).Sounding(default)
            .Calls<ResultScreen>(result => result.BackButtonClicked()).As(out screen.SmallContinueButton),
        Ui.IconButton("icons/no-ads", Theme.Purple, size: 140, captionTerm: "ui.result.noAds").Pinned(Alignment.BottomRight, -80, 76)
            .Calls<ResultScreen>(result => result.OnNoAdsButtonPressed()).As(out screen.SpecialOfferButton));

    static SceneObject Primary(SceneObject button, float y) => button.Sized(660, 176).Pinned(Alignment.Top, y: y).With(new Beckon());

    /// <summary>
    /// The order of the Add calls is also the order of the screen's counters, and from there the
    /// order in which loot is laid out: trophies, coins, gems. Moving a line here moves the rewards
    /// too.
    /// </summary>
    static SceneObject Counters(ResultScreen screen)
    {
        var row = Ui.Row(gap: 56).Across(Alignment.Top, 112, y: -Theme.Gap);
        // The flights go into this stretched layer and not into the row, which would otherwise
        // line them up between the counters.
        var layer = Ui.Box("Counters").Stretched().Holding(row);
        Add(TypeReward.Trophy, "icons/trophy", "sounds/tick");
        Add(TypeReward.Coins, "icons/coin", "sounds/coin");
        Add(TypeReward.Gems, "icons/gem", "sounds/gem");
        return layer;

        void Add(TypeReward type, AssetRef<Sprite> icon, AssetRef<AudioClip> sound)
        {
            row.Holding(Ui.Counter(icon).As(out RollingNumber number));
            // The flight's target is the icon inside the counter, so the counter has to be built
            // first.
            layer.Holding(Ui.Flight(icon, to: number.Object.Find("Icon")).As(out UiParticles flight));
            var counter = new RewardCounter { Type = type, Number = number, Flight = flight, ArrivalSound = sound };
            // The component sits on the number's own object, and the same instance goes into the
            // screen's list.
            screen.Counters.Add(number.Object.Add(counter));
        }
    }
}
