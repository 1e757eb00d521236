/*
 * Shows what the patrol has found and lets the player take it, or buy a quick patrol with energy.
 * Build lays out the page and hands its labels, bar, grid and buttons to the popup through out
 * parameters, so the other methods rely on a page made there. From then on UpdateUI redraws finds
 * and yields when the manager reports a change or a find falls due, and UpdateTimer redraws the
 * timer when its whole second changes. Both collect methods change the patrol's state first and
 * then pass their list of finds to ShowCollected.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The patrol: what it has found since it was sent out, and the quick patrol for energy.</summary>
public sealed class AutoModePopup : GUIPopup
{
    /// <summary>
    /// Both the label on the button and the charge in CollectRewardFor2Hours read this, so they
    /// change together.
    /// </summary>
    internal const int QuickPatrolEnergy = 5;

    /// <summary>
    /// The two heights also set the insets of the hold, which lies between the timer and the
    /// buttons.
    /// </summary>
    const float TileSize = 300, TimerHeight = 96, ButtonsHeight = 148;

    static readonly Swatch Radar = new(0x22A8A0, 0x143E5C);

    internal SceneObject EnergyRootButton = null!, CollectButton = null!;
    Label countRewardOfGold = null!, countRewardOfCards = null!, timerText = null!;
    Slider timerBar = null!;
    SceneObject gridRoot = null!, emptyNote = null!;
    /// <summary>
    /// The second that UpdateTimer last drew. It starts at -1 so that even a fresh timer, at second
    /// 0, counts as a change and is drawn.
    /// </summary>
    int shownSecond = -1;

    static AutoModeManager Patrol => GetManager<AutoModeManager>();
    /// <summary>
    /// The saved state with the list of finds, as against the manager of the same name that the
    /// property above returns.
    /// </summary>
    static AutoModeModelController SavedPatrol => AutoModeManager.Patrol;

    /// <summary>Its buttons stay live while it leaves, and while the finds are on their way to being shown.</summary>
    bool TakesPresses => !IsHidden && !GUIManager.IsPopupOpen(PopupType.GiftPopup);

    /// <summary>A robot on a radar screen, and the hold that fills with its finds.</summary>
    public static SceneObject Build()
    {
        var popup = new AutoModePopup();
        var lines = Ui.Column(
            PosterPage.Sentence("patrol.about", 160),
            Yield("icons/coins", out popup.countRewardOfGold),
            Yield("icons/card", out popup.countRewardOfCards));
        var timer = Ui.Bar(Theme.Cyan, value: 0, TimerHeight).Across(Alignment.Top, TimerHeight).As(out popup.timerBar)
            .Holding(Ui.Label().Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out popup.timerText));
        // The insets leave 96 units for the timer above and 148 for the buttons below, plus a gap
        // each. The grid and the empty note share what remains, and UpdateUI shows the note only
        // when there is no find to draw.
        var hold = Ui.Image(Plates.Well(Theme.Radius)).Stretched(0, 0, TimerHeight + Theme.Gap, ButtonsHeight + Theme.Gap).Holding(
            Ui.Grid(4, default, Theme.Gap).As(out popup.gridRoot)
                .Placed(new(default, new(TileSize), Columns: 4, Scale: 0.76f), new(default, new(TileSize), Columns: 4, Scale: 1.2f)),
            EmptyHold().As(out popup.emptyNote));
        var buttons = Ui.Row(
            Ui.Button("patrol.quick", Theme.Blue, Ui.Amount("icons/energy", $"{QuickPatrolEnergy}"))
                .Sized(630, ButtonsHeight).Priced(out _, Price.Energy(QuickPatrolEnergy))
                .Calls<AutoModePopup>(it => it.CollectRewardFor2Hours()).As(out popup.EnergyRootButton),
            Ui.Button(PriceButton.TakeTerm, Theme.Green).Sized(370, ButtonsHeight).Sounding("sounds/reward")
                .Calls<AutoModePopup>(it => it.CollectReward()).As(out popup.CollectButton));
        var finds = Ui.Box().Holding(timer, hold, buttons.Across(Alignment.Bottom, ButtonsHeight));
        var content = PosterPage.Build(Radar, Screen(), lines, finds);
        return Ui.Page(PopupType.AutoModePopup, "lobby.patrol", content, popup, Theme.Cyan, [Currency.Energy, Currency.Coins])
            .Toned(Radar).Focusing(popup.CollectButton.Require<Button>());
    }

    /// <summary>
    /// Fills the view at once: UpdateUI draws the finds, and OnFrame(0) sets the timer and the
    /// quick patrol button without waiting for the next frame.
    /// </summary>
    protected override void OnActivated()
    {
        base.OnActivated();
        var patrol = Patrol;
        Listen(patrol.OnRewardAdded, UpdateUI);
        Listen(patrol.OnTimersRestarted, UpdateUI);
        UpdateUI();
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        // The manager looks at the clock once a minute; whoever watches the timer sees each find come on the second.
        if (Patrol.AddPendingRewardsUpTo(Clock.Utc) > 0) UpdateUI();
        // Must come after the due finds are added: a full timer then starts anew only if it has
        // brought nothing, and is left full while finds wait in the hold.
        if (Patrol.IsTimerAtMaximum() && SavedPatrol.Rewards.Count == 0) Patrol.RestartTimers();
        EnergyRootButton.Active = !Patrol.IsTimerAtMaximum();
        UpdateTimer();
    }

    internal void CollectReward()
    {
        if (!TakesPresses || SavedPatrol.Rewards.Count == 0) return;

        // A find that fell due in the last minute is granted too, so it must be among those shown.
        Patrol.AddPendingRewardsUpTo(Clock.Utc);
        // Copied before CollectRewards, so that what is shown does not depend on what that call
        // does to the saved list.
        List<AutoModeRewardData> finds = [.. SavedPatrol.Rewards];
        Patrol.CollectRewards();
        ShowCollected(finds);
    }

    /// <summary>
    /// Generates the finds before it asks for payment, so an empty result costs no energy and a
    /// failed payment grants nothing. Once paid, the finds are granted and the timers restarted
    /// before anything is shown.
    /// </summary>
    internal void CollectRewardFor2Hours()
    {
        if (!TakesPresses) return;
        var finds = Patrol.GenerateRewardsFor2Hours();
        if (finds.Count == 0) Log.Warning("AutoMode: No rewards generated for 2 hours");
        else if (Till.TryPay(Price.Energy(QuickPatrolEnergy)))
        {
            Patrol.CollectRewardsFromList(finds);
            Patrol.RestartTimers();
            ShowCollected(finds);
            SavedPatrol.InvokeQuickPatrol();
        }
    }

    void UpdateUI()
    {
        // Entries with a count of zero or less get no tile. The collect button below goes by the
        // whole saved list, the empty note by this filtered one.
        var finds = SavedPatrol.Rewards.FindAll(find => find.count > 0);
        foreach (var (tile, find) in gridRoot.KeepChildren<PrizeTile>(finds.Count, new(Find)).Zip(finds)) tile.Show(Prizes.Of(find));
        CollectButton.Active = SavedPatrol.Rewards.Count > 0;
        emptyNote.Active = finds.Count == 0;

        var (offers, period) = (GetManager<OffersManager>(), Texts.Translate("/hours"));
        countRewardOfGold.Text = $"{offers.GetAutoModeGoldCount()}{period}";
        countRewardOfCards.Text = $"{offers.GetAutoModeRobotCardsCount(Patrol.GetCurrentLocationIndex())}{period}";
    }

    /// <summary>
    /// Draws only when the whole second changes, and caps it at the timer's duration so that the
    /// bar ends at full. With a duration of 7200 seconds and 1800.9 elapsed, second is 1800 and the
    /// bar stands at 0.25.
    /// </summary>
    void UpdateTimer()
    {
        var elapsed = Patrol.GetMaxElapsedTime();
        int second = (int)Math.Min(elapsed.TotalSeconds, Patrol.GetTimerDurationSeconds());
        if (second == shownSecond) return;
        shownSecond = second;
        timerBar.Value = (float)second / Patrol.GetTimerDurationSeconds();
        timerText.Text = Patrol.IsTimerAtMaximum() ? Texts.Translate("ui.autoMode.timerText.name.text")
            : Texts.Translate("ui.autoMode.timerTextGoing.name.text") + elapsed.ToHHMMSS();
    }

    /// <summary>
    /// Grants nothing itself: both callers have collected the finds by the time they call it.
    /// </summary>
    void ShowCollected(List<AutoModeRewardData> finds) =>
        GiftPopup.Show(finds.Select(Prizes.Of), gridRoot.UiRect, light: Theme.Sky);

    static SceneObject Find() => Ui.PrizeTile(TileSize);

    /// <summary>The shadows of what the patrol will bring.</summary>
    static SceneObject EmptyHold()
    {
        return Ui.Column(gap: Theme.Margin,
                Ui.Row(Shadow("icons/coins"), Shadow("icons/card"), Shadow("robots/rocky")),
                Ui.Paragraph("patrol.empty", Theme.ButtonText).Tinted(Colour.White).Wide(900));

        static SceneObject Shadow(string picture) => Ui.Image(Plates.Well()).Sized(TileSize * 0.9f)
            .Holding(Ui.Icon(picture, TileSize * 0.65f).Tinted(Theme.Sky.WithAlpha(0.45f)));
    }

    static SceneObject Screen()
    {
        // Half of Size as corner radius makes the plate round. The rings have radii of about 258
        // and 190, and the three blips lie 228 to 242 units from the centre, so their middles fall
        // between the rings.
        const float Size = 560;
        return Ui.Image(Plates.Well(Size / 2)).Sized(Size).Holding(
            Ring(Size * 0.92f), Ring(Size * 0.68f), Ui.Image(Lights.Glow).Tinted(Theme.Good).Sized(Size),
            Blip("icons/coin", -190, 140), Blip("icons/card", 200, 110), Blip("icons/coin", 150, -190),
            PosterPage.Emblem("robots/rocky", 340));

        static SceneObject Ring(float size) => Ui.Image(Plates.Outline(size / 2)).Tinted(Theme.Good.WithAlpha(0.5f)).Sized(size);
        static SceneObject Blip(string icon, float x, float y) => Ui.Icon(icon, 84).Pinned(Alignment.Centre, x, y).With(new Beckon());
    }

    static SceneObject Yield(string icon, out Label text) => Ui.Image(Plates.Well()).Sized(600, 104).Holding(
        Ui.Icon(icon, 116).Pinned(Alignment.Left, Theme.Margin),
        Ui.Label(size: Theme.LabelText + 4).Stretched(100, Theme.Gap, 0, 0).As(out text));
}
