using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// Announces the levels that the player has reached, and gives all their rewards with one button. Where they are only coins and gems, a
/// note above does for the whole card: it gives them by itself, and nothing waits for it.
/// </summary>
public sealed class ProfileIncreasePopup : GUIPopup
{
    const float WideWidth = 1030, Star = 230;

    /// <summary>Seconds until a note pays.</summary>
    const float NoteDelay = 0.6f;

    /// <summary>From then until it goes.</summary>
    const float NoteSeconds = 1.8f;

    /// <summary>How far beneath the note its money begins: two amounts rise from there without covering it.</summary>
    const float MoneyDepth = 320;

    internal Label LevelText = null!;
    Label noteLevel = null!;
    SceneObject card = null!, note = null!, noteMoney = null!;
    SceneObject rewards = null!, rewardRoot = null!;

    /// <summary>The strongest robot among the rewards, which stands before all others and has a name.</summary>
    SceneObject robotCard = null!;

    Image robotPicture = null!;
    Label robotName = null!;
    RewardShelf shelf = null!;

    TranslatedText titleText = null!, aboutText = null!, robotTitle = null!;
    List<int> displayedSteps = [];

    internal bool IsNote => note.Active;
    internal IReadOnlyList<int> DisplayedSteps => displayedSteps;

    static TrophyManager Trophies => GetManager<TrophyManager>();

    /// <summary>A card over the lobby's battle button. The robot stays in sight.</summary>
    public static SceneObject Build()
    {
        var popup = new ProfileIncreasePopup();
        var level = Ui.Box("Level").Sized(Star).Holding(
            TurningRays.Build(Theme.Gold).Sized(2.6f * Star), Ui.PilotLevel(0.72f * Star, out popup.LevelText));
        var claim = Ui.Button("levelUp.claim", Theme.Green, textSize: 60).Named("Claim").Sized(570, 160).Sounding("sounds/reward")
            .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f })
            .Calls<ProfileIncreasePopup>(it => it.CollectAllDisplayedRewards()).As(out popup.BackButton);
        var card = Ui.Column(gap: Theme.Lift,
                level.ByShape(
                    tall => tall.Pinned(Alignment.Top, y: 50).Scaled(1),
                    wide => wide.Pinned(Alignment.Top).Scaled(0.8f)),
                Ui.Title("levelUp.title", 76).Sized(940, 96).As(out popup.titleText),
                Ui.Paragraph("levelUp.about", Theme.BodyText + 2).Tinted(Colour.White).Filling().As(out popup.aboutText),
                Ui.Row(gap: 0, popup.Robot(), RewardShelf.Build(out popup.rewardRoot).As(out popup.shelf)).As(out popup.rewards),
                claim)
            .Named("Card").Backed(Plates.Panel(Theme.Slate)).ByShape(
                tall => tall.Wide(Theme.PhoneWidth).Anchored(Alignment.Bottom, y: -Theme.Radius).Padded(new Padding(40, 40, 96, 80)),
                wide => wide.Wide(WideWidth).Anchored(Alignment.BottomRight, -Theme.Gap, Theme.Gap).Padded(new Padding(32, 32, 96, 48)));
        popup.card = card;
        popup.note = Ui.Row(
                Ui.Box().Sized(160, 130).Holding(Ui.PilotLevel(72, out popup.noteLevel)),
                Ui.Title("levelUp.title", Theme.ButtonText),
                Ui.Box().Sized(0).Pinned(Alignment.Bottom, y: -MoneyDepth).As(out popup.noteMoney))
            .Named("Note").Padded(new Padding(Theme.Gap, Theme.Margin, 0, Theme.Lift)).Backed(Plates.Panel(Theme.Slate)).Inactive()
            .ByShape(tall => tall.Anchored(Alignment.Top, y: -LobbyBars.TopHeight - 350), wide => wide.Anchored(Alignment.Top, y: -364));
        return Ui.Overlay(PopupType.ProfileIncreasePopup, card, popup).Holding(popup.note)
            .With(new PopupZoom()).With(new DimmingOverPopups()).Focusing(popup.BackButton)
            .ClosedBy<ProfileIncreasePopup>(it => it.ClosePopup());
    }

    protected override void OnStarted()
    {
        RefreshRewards();
        if (displayedSteps is [> 0, ..] && displayedSteps.TrueForAll(IsMoney)) ShowNote();
    }

    void ShowNote()
    {
        noteLevel.Text = LevelText.Text;
        note.Active = true;
        card.Active = TouchBlocker!.Object.Active = false;
        Require<FocusScope>().Enabled = false;
        this.CallAfter(NoteDelay, unscaled: false, () =>
        {
            var prizes = Collect();
            Prizes.Give(prizes, nameof(ProfileIncreasePopup));
            GiftPopup.Fly(Prizes.Merge(prizes), from: noteMoney.UiRect);
            this.CallAfter(NoteSeconds, unscaled: false, () => Hide());
        });
    }

    static bool IsMoney(int step) => Trophies.GetSquadData()[step].RewardType is TypeRewardTrophy.Coins or TypeRewardTrophy.Gems;

    static bool IsKey(int step) => Prizes.Of(Trophies.GetSquadData()[step].RewardType, 1) is Prize.Chests;

    void RefreshRewards()
    {
        displayedSteps = Trophies.GetWaitingSteps();
        var road = Trophies.GetSquadData();

        int hero = displayedSteps.FindLastIndex(step => Prizes.Of(road[step].RewardType, 1) is Prize.Robot);
        robotCard.Active = hero >= 0;
        shelf.MostColumns = hero >= 0 ? 3 : 4;
        if (hero >= 0)
        {
            var won = road[displayedSteps[hero]];
            ShowRobot((Prize.Robot)Prizes.Of(won.RewardType, won.RewardCount)!);
        }

        // Several levels at once pay their coins in one heap, and so their gems and the keys of one kind.
        var heaps = displayedSteps.Where((_, place) => place != hero)
            .GroupBy(step => (road[step].RewardType, IsMoney(step) || IsKey(step) ? 0 : step)).ToList();
        var cells = rewardRoot.KeepChildren<UITrophyElementIncrease>(heaps.Count, new(Tile));
        foreach (var (heap, cell) in heaps.Zip(cells))
            cell.Initialize(road[heap.First()] with { RewardCount = heap.Sum(step => road[step].RewardCount) }, LifeToken, heap.Count());
        shelf.Object.Active = heaps.Count > 0;

        // The shelf has a margin at both its ends, the robot none.
        rewards.Padded(hero < 0 ? default : new Padding(heaps.Count > 0 ? Theme.Gap : 0, 0, 0, Theme.Gap));
        LevelText.Object.Active = displayedSteps.Count > 0;
        if (displayedSteps is [.., int highest]) LevelText.Text = $"{highest + 1}";
        if (displayedSteps.Exists(IsKey)) aboutText.Term = "reward.keys";

        // The first level takes no trophies: it greets the player rather than praising them.
        if (displayedSteps is [0]) (titleText.Term, aboutText.Term) = ("levelUp.welcome", "levelUp.welcome.about");
    }

    void ShowRobot(Prize.Robot robot)
    {
        PrizeTile.ShowPicture(robot, robotPicture, LifeToken);
        ServiceLocator.GetManager<SpriteManager>().SetEquipmentRaritySprite(
            ServiceLocator.GetManager<VehicleManager>().GetRarity(robot.Name), robotCard.Require<Image>(), LifeToken);
        robotName.Text = RobotChains.NameOf(robot.Name);
        if (!new RobotStanding(robot.Name).IsUnlocked) return;
        robotTitle.Term = "reward.cards";
        robotName.Text += $" +{robot.Amount}";
    }

    void CollectAllDisplayedRewards()
    {
        // While it enters it cannot hide, and would stay open with nothing to give.
        if (IsHidden) return;
        if (displayedSteps.Count == 0) Log.Warning("No rewards to collect.");

        var prizes = Collect();
        Hide();
        Give(prizes).Forget();
    }

    /// <summary>Marks the steps as taken. Giving is the caller's business.</summary>
    List<Prize?> Collect()
    {
        List<Prize?> prizes = [];
        foreach (int step in displayedSteps)
        {
            if (!Trophies.TryTake(step)) continue;
            var reward = Trophies.GetSquadData()[step];
            prizes.Add(Prizes.Of(reward.RewardType, reward.RewardCount));
            if (reward.RewardType == TypeRewardTrophy.DailyChallenges) GUIManager.ShowPopupOnce(PopupType.MissionsPopup);
        }
        return prizes;
    }

    /// <summary>The rewards wait for the next time.</summary>
    void ClosePopup() => Hide();

    static async Task Give(List<Prize?> prizes)
    {
        await ChestStage.GiveAndPresent(prizes, nameof(ProfileIncreasePopup));
        if (Trophies.GetWaitingSteps().Count > 0) GUIManager.ShowPopupOnce(PopupType.TrophyPopup);
    }

    SceneObject Robot()
    {
        const float Width = 252, Picture = 216;
        return Ui.Image(Plates.Tile(Theme.Yellow)).Named("NewRobot").Sized(Width, 2 * RewardShelf.TileSize + Theme.Gap)
            .Inactive().As(out robotCard).Holding(
                Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(Ui.Image(Lights.Rays).Sized(2 * Width)),
                Ui.Text(PrizeTile.NewRobotTerm, 38).Across(Alignment.Top, 88, y: -Theme.Gap / 2, margin: Theme.Gap / 2).As(out robotTitle),
                Ui.Icon(size: Picture).Pinned(Alignment.Centre, y: Theme.Lift).As(out robotPicture),
                Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 72, y: Theme.Gap, margin: Theme.Gap / 2).As(out robotName));
    }

    static SceneObject Tile() => Ui.RewardTile(Theme.Night, RewardShelf.TileSize, out var icon, out var amount)
        .With(new UITrophyElementIncrease { IconImage = icon, AmountCount = amount });

    /// <summary>Leaves the garage in sight, but hides other popups, whose cards and buttons would mingle with its own.</summary>
    sealed class DimmingOverPopups : Script
    {
        const float OverGarage = 0.25f, OverPopup = 0.88f;

        float share;

        protected override void OnLateFrame(float dt)
        {
            float wanted = CoversPopup() ? OverPopup : OverGarage;
            if (wanted != share) Object.Dimming(share = wanted);
        }

        bool CoversPopup()
        {
            var siblings = Object.Parent!.Children;
            for (int i = 0; siblings[i] != Object; i++)
                if (siblings[i].Get<GUIPopup>() is { IsRunning: true, IsDying: false }) return true;
            return false;
        }
    }
}
