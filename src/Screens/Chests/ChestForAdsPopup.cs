/*
 * Runs the page of the mega chest, where advertisements unlock a ladder of gifts and fill a bar
 * towards keys. Build lays out both halves and collects the three countdowns. OnActivated ties the
 * countdowns and signals to the current chest, and OnStarted fills the ladder and draws it for the
 * first time. From then on changes arrive as signals and end in Refresh, which redraws everything
 * from the state of the steps and of OffersManager.MegaChest. The page itself keeps no count of
 * its own.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The mega chest: a ladder of rewards, one for each advertisement watched here, and a bar that every advertisement
/// of the game fills towards keys of the gold chest. Both begin anew every six hours.
/// </summary>
public sealed class ChestForAdsPopup : GUIPopup
{
    const float ChestSize = 560, BarWidth = 720;

    /// <summary>The two halves are laid out at these sizes, and enlarged in a wide window.</summary>
    static readonly Vector2 ChestHalf = new(900, 900), LadderHalf = new(1032, 700);

    /// <summary>Shown while a step is left: the ladder, and the timer under it.</summary>
    internal SceneObject ButtonsRoot = null!;

    /// <summary>Stands in place of the ladder once it is climbed.</summary>
    internal SceneObject TimerRoot = null!;

    /// <summary>Rises from a locked step that was pressed.</summary>
    internal SceneObject InfoMessage = null!;

    internal Label ChestProgressBarText = null!;
    internal Countdown[] Timers = [];

    SceneObject ladder = null!, buttonsTimerRoot = null!;
    SceneObject chestTimerRoot = null!, chestButtonRoot = null!, chestProgressBarObject = null!;
    Slider progressBar = null!, chestProgressBar = null!;
    Label keyCountText = null!;
    TranslatedText about = null!;
    UiParticles chestKey = null!;

    /// <summary>
    /// Empty until OnStarted. The position of a step is the index by which HandleReward finds it.
    /// </summary>
    readonly List<AdsButtonStatesUIElement> steps = [];

    internal IReadOnlyList<AdsButtonStatesUIElement> Steps => steps;

    /// <summary>
    /// Read anew from OffersManager at each use, so no copy here can go stale.
    /// </summary>
    static MegaChestModelController MegaChest => OffersManager.MegaChest;
    static int Keys => OffersManager.MegaChestKeys.Amount;

    /// <summary>The chest in its light, and beside or beneath it the ladder of advertisements.</summary>
    public static SceneObject Build()
    {
        var popup = new ChestForAdsPopup();
        // The halves only just fit. In a tall window the chest ends at 360 - 450 = -90 and the
        // ladder starts at -455 + 350 = -105. In a wide one the chest reaches -700 + 562.5 =
        // -137.5, and the ladder begins near -146. A change to a size, scale or offset affects the
        // other half.
        var content = Ui.Box("MegaChest").Holding(
            popup.BuildChest().ByShape(
                tall => tall.Pinned(Alignment.Centre, y: 360).Scaled(1),
                wide => wide.Pinned(Alignment.Centre, x: -700).Scaled(1.25f)),
            popup.BuildLadder().ByShape(
                tall => tall.Pinned(Alignment.Centre, y: -455).Scaled(1),
                wide => wide.Pinned(Alignment.Centre, x: 540).Scaled(1.33f)));
        // Has to follow BuildChest and BuildLadder, which fill in these three roots.
        popup.Timers = [.. new[] { popup.chestTimerRoot, popup.buttonsTimerRoot, popup.TimerRoot }
            .Select(root => root.InChildren<Countdown>()!)];
        return Ui.Page(PopupType.ChestForAdsPopup, "mega.title", content, popup, Theme.Purple,
                [Currency.Energy, Currency.Coins, Currency.Gems])
            .Having(out Button take, "OpenChest").Focusing(take);
    }

    internal void OnOpenChestButton()
    {
        // The keys are taken before anything is shown, so a refused or repeated press plays no
        // flight.
        if (IsHidden || !OffersManager.TryTakeMegaChestKeys()) return;
        // As many keys fly as the chest gives. Afterwards only the chest half is redrawn, since
        // taking keys leaves the ladder as it is.
        chestKey.BurstCount = Keys;
        chestKey.Play();
        SetChestProgressBarValues();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // Opening the page counts as having seen the alarm.
        OffersManager.MegaChestAlarm = false;
        var chest = MegaChest;

        // The ladder is redrawn too, since an advertisement may have begun a new window.
        Listen(chest.OnViewedAdCountChanged, Refresh);
        Listen(AdsButtonStatesUIElement.RewardReceived, HandleReward);
        Listen(AdsButtonStatesUIElement.Message, MessageToUnlock);
        // All three count to the same end, but which are visible depends on progress, so each is
        // listened to. Two can be visible together, so RenewWindow may be called more than once
        // for one end.
        foreach (var timer in Timers)
        {
            timer.Follow(() => chest.EndTime - Clock.Utc);
            Listen(timer.Ended, RenewWindow);
        }
    }

    protected override void OnStarted()
    {
        var rewards = GetManager<OffersManager>().GetAdsButtonOfferElementStruct();
        // The steps must exist before RenewWindow below, because Refresh counts them.
        steps.AddRange(ladder.KeepChildren<AdsButtonStatesUIElement>(rewards.Count, new(AdsButtonStatesUIElement.Build)));
        foreach (var (index, step) in steps.Index()) step.InitializeElement(rewards[index], index);
        keyCountText.SetConvertedValue(Keys, CountConverter.XPrefix);
        RenewWindow();
    }

    /// <summary>
    /// The outgoing chest is paid before RenewIfOver can begin a new window; only then is the
    /// result drawn.
    /// </summary>
    void RenewWindow()
    {
        OffersManager.PayMegaChestThatGoes();
        MegaChest.RenewIfOver();
        Refresh();
    }

    void HandleReward(int index)
    {
        // An index without a step is ignored, also while the ladder is still empty.
        if (steps.ElementAtOrDefault(index) is not { } step) return;
        Refresh();
        GiftPopup.Show([step.Gift], from: null);
    }

    void Refresh()
    {
        // Every step is updated first, because the count below reads its State.
        foreach (var step in steps) step.UpdateArrowAndLockState();
        int received = steps.Count(step => step.State == ClaimState.Taken);
        // Two of eight steps taken give 0.25. Math.Max keeps an empty ladder from dividing by
        // zero.
        progressBar.Fraction = (float)received / Math.Max(1, steps.Count);
        // The ladder with its timer and the climbed view exclude each other; the last gift taken
        // switches them.
        ButtonsRoot.Active = buttonsTimerRoot.Active = received < steps.Count;
        TimerRoot.Active = !ButtonsRoot.Active;
        SetChestProgressBarValues();
    }

    void SetChestProgressBarValues()
    {
        int watched = MegaChest.WatchedAdsCount;
        chestProgressBar.Max = MegaChestConfig.AdsForTheChest;
        chestProgressBar.Value = watched;
        ChestProgressBarText.Text = $"{watched}/{MegaChestConfig.AdsForTheChest}";
        about.Term = MegaChest.IsFull ? "mega.won" : "mega.about";
        // The button takes the place of the bar and its timer once the chest is full, and gives it
        // back when the chest is not.
        chestButtonRoot.Active = MegaChest.IsFull;
        chestProgressBarObject.Active = chestTimerRoot.Active = !MegaChest.IsFull;
    }

    void MessageToUnlock() => InfoMessage.Require<RisingHint>().Rise();

    SceneObject BuildChest()
    {
        const float ChestY = 150, FootY = -310;
        var keys = Ui.Row(gap: 0, Ui.Icon("keys/gold", 150), Ui.Label(size: Theme.TitleText).As(out keyCountText));
        var bar = Ui.Bar(Theme.Purple, value: 0, height: 76).Wide(BarWidth).As(out chestProgressBar).Holding(
            Ui.Label().Stretched().As(out ChestProgressBarText),
            Ui.Icon("icons/video", 116).Pinned(Alignment.Left));
        // Build looks this button up by the name OpenChest to focus it, so the two must match.
        var take = Ui.Button("mega.take", Theme.Green, Ui.Icon("keys/gold", 96)).Named("OpenChest").Sized(620, 144)
            .Sounding("sounds/turn-epic").With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f })
            .Calls<ChestForAdsPopup>(it => it.OnOpenChestButton());
        return Ui.Box("Chest").Sized(ChestHalf.X, ChestHalf.Y).Holding(
            TurningRays.Build(Theme.Gold).Sized(820).Pinned(Alignment.Centre, y: ChestY - 60),
            Ui.Icon("chests/gold/closed", ChestSize).Pinned(Alignment.Centre, y: ChestY),
            keys.Pinned(Alignment.Centre, 300, ChestY - 190),
            Ui.Paragraph("mega.about").Tinted(Colour.White).Sized(860, 100).Pinned(Alignment.Centre, y: FootY + 124).As(out about),
            bar.Pinned(Alignment.Centre, y: FootY).As(out chestProgressBarObject),
            Timer("mega.resets").Pinned(Alignment.Centre, y: FootY - 88).As(out chestTimerRoot),
            take.Pinned(Alignment.Centre, y: FootY - 24).Inactive().As(out chestButtonRoot),
            Ui.Flight("keys/gold").Pinned(Alignment.Centre, y: ChestY).As(out chestKey));
    }

    /// <summary>
    /// The local steps is the column on screen and hides the field of that name. Its grid stays
    /// empty until OnStarted fills it through ladder.
    /// </summary>
    SceneObject BuildLadder()
    {
        var stepSize = AdsButtonStatesUIElement.Size;
        var steps = Ui.Column(gap: Theme.Gap,
            Ui.Grid(columns: 4, stepSize, Theme.Gap / 2).As(out ladder),
            Ui.Bar(Theme.Green, value: 0, height: 36).Wide(4 * stepSize.X).As(out progressBar));
        var climbed = Ui.Column(
            Ui.Tile(Theme.Green, 200, "icons/check"), Ui.Text("mega.climbed", Theme.ButtonText), Timer("mega.next"));
        var message = Ui.Row(Ui.Icon("icons/lock"), Ui.Text("mega.locked")).Padded(Theme.Gap);
        // Without this the hint would catch presses meant for the steps beneath it.
        message.Backed(Plates.Panel(Theme.Orange, Theme.SmallRadius)).Require<Image>().TakesTouches = false;
        return Ui.Panel(Theme.Slate).Named("Ladder").Sized(LadderHalf.X, LadderHalf.Y).Holding(
            Ui.Title("mega.ladder", Theme.ButtonText).Across(Alignment.Top, 76, y: -Theme.Gap, margin: Theme.Margin),
            steps.Pinned(Alignment.Centre, y: 4).As(out ButtonsRoot),
            Timer("mega.next").Pinned(Alignment.Bottom, y: 66).As(out buttonsTimerRoot),
            climbed.Pinned(Alignment.Centre, y: -36).As(out TimerRoot),
            message.With(new RisingHint()).Inactive().As(out InfoMessage));
    }

    /// <summary>
    /// Build searches the children of such a row for its Countdown, so each one must contain it.
    /// </summary>
    static SceneObject Timer(string term) => Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph(term), Ui.Countdown());
}
