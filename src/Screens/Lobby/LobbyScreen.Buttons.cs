using static Game.ServiceLocator;

namespace Screens;

// The small buttons: a column on each side of the robot in a tall window, a block of two rows in a wide one. Another is a line in
// EventButtons or OfferButtons, whose buttons then grow smaller to make room; as its press, "_ => GUIManager.ShowPopupOnce(PopupType.X)"
// will do, and Marked lights it while something waits there. And the presses that only lead somewhere.
public sealed partial class LobbyScreen
{
    /// <summary>Below the profile, which in a tall window stands below the counters.</summary>
    const float TallTop = LobbyBars.TopHeight + 210, WideTop = 220;

    /// <summary>How many buttons of full size fit on a side.</summary>
    const int EventsRoom = 7, OffersRoom = 6;

    /// <summary>A block has so many in a wide window.</summary>
    const int Rows = 2;

    /// <summary>How much larger the buttons are there.</summary>
    const float WideScale = 1.16f;

    const float SideButtonSize = 108, CaptionWidth = 184;

    /// <summary>Room for a second line, so that a long one is not written smaller than its neighbours.</summary>
    const float CaptionHeight = 76;

    /// <summary>By how much farther the buttons stand from the edge of the window, which the captions would touch.</summary>
    const float CaptionRoom = 1.3f;

    /// <summary>Between two buttons; their captions reach into it.</summary>
    static readonly Vector2 Spacing = new(86, 36);

    /// <summary>The two groups are both calm, so that the robot and the way into battle stay the brightest.</summary>
    static readonly Swatch ToDo = new(0x8AA6F2, 0x5470CC), Gifts = new(0xBA92F2, 0x7C54C6);

    /// <summary>How far the colour of a button where nothing waits is dimmed.</summary>
    const float Quiet = 0.45f;

    /// <summary>Lettering of a button where nothing waits.</summary>
    static readonly Colour Resting = Colour.Hex(0xB4C0E6);

    internal SceneObject SevenDaysButton = null!;

    /// <summary>Leads to something that the player may take for nothing.</summary>
    internal Button? Reward => AllInChildren<Button>().Find(static button => button.Gives);

    internal void OnLandsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.LandsPopup);
    internal void OnLotteryButtonPressed() => GUIManager.ShowPopupOnce(PopupType.LotteryPopup);
    internal void OnCollectionButtonPressed() => GUIManager.ShowPopupOnce(PopupType.CollectionPopup);

    void OnRewardsButtonPressed() => GUIManager.ShowPopupOnce(PopupType.RewardMonthPopup);
    void OnQuestButtonPressed() => MissionsPopup.OpenAtGift();
    void OnSquadButtonPressed() => GUIManager.ShowPopupOnce(PopupType.TrophyPopup);
    void OnSevenDaysButtonPressed() => GUIManager.ShowPopupOnce(PopupType.SevenDaysMainPopup);
    void OnIslandPassButtonPressed() => GUIManager.ShowPopupOnce(PopupType.IslandPassPopup);
    void OnAutoModeButtonPressed() => GUIManager.ShowPopupOnce(PopupType.AutoModePopup);
    void OnPiggyBankButtonPressed() => GUIManager.ShowPopupOnce(PopupType.PiggyBankOfferPopup);
    void OnAdsChainClicked() => GUIManager.ShowPopupOnce(PopupType.ChestForAdsPopup);

    static bool HasSevenDaysGift => SevenDaysManager.Model.IsAvailable()
        && (SevenDaysManager.Model.GetSaveData().Exists(task => task is { IsCompleted: true, IsCollected: false })
            || GetManager<SevenDaysManager>().HasUncollectedProgressRewards());

    /// <summary>What there is to do. Here as among the offers, a button that comes and goes stands last, and no other moves.</summary>
    SceneObject EventButtons() => SideButtons(Alignment.TopLeft, Theme.Margin, EventsRoom,
        SideButton("missions", "flag", ToDo, it => it.OnQuestButtonPressed())
            .Marked(ShowMissions)
            .LockedUntil(FeatureTutorialType.Missions, new(0, 48), scale: 0.66f),
        SideButton("pass", "trophy", ToDo, it => it.OnIslandPassButtonPressed())
            .Marked(mark => mark.SetText(GetManager<IslandPassManager>().WaitingRewards > 0)),
        SideButton("patrol", "clock", ToDo, it => it.OnAutoModeButtonPressed())
            .Marked(ShowPatrol),
        SideButton("collection", "skull", ToDo, it => it.OnCollectionButtonPressed())
            .Marked(mark => mark.SetText(GetManager<BestiaryManager>().HasNewCollectItems() || AbilityCollectionContext.HasNewCards)),
        SideButton("lottery", "target", ToDo, it => it.OnLotteryButtonPressed()),
        UnlockableEventButton.Of(SideButton("events", "rocket", ToDo))
            .Marked(ShowEvents),
        SideButton("sevenDays", "rookie-points", ToDo, it => it.OnSevenDaysButtonPressed())
            .Marked(mark => mark.SetText(HasSevenDaysGift)).As(out SevenDaysButton));

    static void ShowEvents(NewItemsIndicator mark) =>
        Show(mark, UnlockableEventButton.IsUnlocked(LandsManager.Model.LandsCount) && EscortEventElement.HasNews, EscortPassPopup.HasGift);

    /// <param name="hasNews">Lights the button.</param>
    /// <param name="hasGift">Else the news is nothing to lead the keys to.</param>
    static void Show(NewItemsIndicator mark, bool hasNews, bool hasGift)
    {
        mark.SetText(hasNews);
        mark.Require<Lighting>().Gift?.Gives = mark.Object.Active && hasGift;
    }

    static void ShowMissions(NewItemsIndicator mark)
    {
        if (!FeatureTutorialType.Missions.IsOpen()) mark.SetText(false);
        else MissionTabView.ShowWaiting(
            mark, GetManager<MissionManager>().GetUnclaimedMissions(), UpdateMissionType.Day, UpdateMissionType.Week);
    }

    /// <summary>The first finds get a small dot. Only an hour's pay is worth the way, and lights the button.</summary>
    static void ShowPatrol(NewItemsIndicator mark)
    {
        const int FindsAnHour = 6;
        const float SmallDot = 0.5f;
        var finds = AutoModeManager.Patrol.Rewards;
        int hourlyPay = FindsAnHour * GetManager<OffersManager>().GetAutoModeGoldCount();
        bool isWorthIt = finds.Exists(find => find.rewardType == OfferedReward.Coins && find.count >= hourlyPay);
        mark.SetText(finds.Exists(find => find.count > 0));
        mark.Object.Scaled(isWorthIt ? 1 : SmallDot);
        mark.Require<Lighting>().Enabled = isWorthIt;
    }

    static SceneObject SideButtons(Alignment corner, float x, int room, params SceneObject[] buttons)
    {
        int count = buttons.Length;
        float fit = MathF.Min(1, (float)room / count);

        // A row that isn't full leaves its gap beside the robot.
        var start = corner == Alignment.TopRight ? GridCorner.TopRight : GridCorner.TopLeft;
        var size = new Vector2(SideButtonSize, SideButtonSize + Theme.Lift);
        var grid = new Grid { CellSize = size, Spacing = Spacing, Alignment = corner, StartCorner = start };
        return Ui.Box("SideButtons").Wide(count * (SideButtonSize + Spacing.X)).With(grid).Holding(buttons).ByShape((it, wide) =>
        {
            it.Require<Grid>().Columns = wide ? (count + Rows - 1) / Rows : 1;
            float scale = wide ? WideScale : 1;
            it.Scaled(fit * scale).Anchored(corner, CaptionRoom * scale * x, wide ? -WideTop : -TallTop);
        });
    }

    static SceneObject SideButton(string name, string icon, Swatch swatch, Action<LobbyScreen> press) =>
        SideButton(name, icon, swatch).Calls(press);

    /// <param name="swatch">Its group's colour, which it wears while something waits there.</param>
    static SceneObject SideButton(string name, string icon, Swatch swatch)
    {
        var button = Ui.IconButton($"icons/{icon}", Theme.Night, SideButtonSize, $"lobby.{name}").Having(out Image face, "Face");
        var caption = button.InChildren<Label>()!;
        caption.Object.Sized(CaptionWidth, CaptionHeight).Aligned(Alignment.Top).Pinned(Alignment.Bottom, y: 10 - CaptionHeight / 2)
            .Tinted(Resting);

        // Never as grey as what is locked.
        var quiet = new Swatch(Colour.Lerp(swatch.Top, Theme.Night.Top, Quiet), Colour.Lerp(swatch.Bottom, Theme.Night.Bottom, Quiet));
        float radius = Ui.IconButtonRadius(SideButtonSize);
        face.Sprite = Plates.Face(quiet, radius);
        return button.Holding(Ui.QuietIndicator().With(new Lighting
        {
            Face = face, Lit = Plates.Face(swatch, radius), Calm = face.Sprite, Caption = caption, Gift = button.Require<Button>(),
        }));
    }

    /// <summary>Colours a button for as long as its badge shows; the others keep in the background.</summary>
    sealed class Lighting : Script
    {
        public Image Face = null!;
        public Label Caption = null!;
        public Sprite? Lit, Calm;

        /// <summary>Where the keys have taken what waits, they go on to the next of these.</summary>
        public Button? Gift;

        protected override void OnActivated() => Show(isLit: true);
        protected override void OnDeactivated() => Show(isLit: false);

        void Show(bool isLit)
        {
            (Face.Sprite, Caption.Colour) = isLit ? (Lit, Colour.White) : (Calm, Resting);
            Gift?.Gives = isLit;
        }
    }
}
