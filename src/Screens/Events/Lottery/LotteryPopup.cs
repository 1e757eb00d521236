/*
 * Shows the lottery's board, its countdown and the button that draws, and starts a new round when
 * seven days have passed since the last reset. Build makes the views; OnStarted resets an overdue
 * round, then ShowBoard loads slotData and fills the views from it. LotterySlots and slotData are
 * matched by index, with the robot last in both, and the draw relies on that. OnFrame repeats the
 * reset while the popup stays open, but waits for a running draw to finish. After a draw SetSlots
 * and SetDrawState run again without ShowBoard.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The weekly lottery. A draw pays and gives at once; the light that then runs over the board only tells the result.</summary>
public sealed partial class LotteryPopup : GUIPopup
{
    /// <summary>
    /// Three slots of 290, two gaps of 20 and a margin of 120 make a cabinet 1030 wide.
    /// </summary>
    const float CellGap = 20, Cabinet = 3 * LotterySlot.Size + 2 * CellGap + 120;

    static readonly TimeSpan Round = TimeSpan.FromDays(7);
    static readonly Swatch Curtain = new(0xE8446E, 0x8C1E56);

    /// <summary>In the order of the table's slots.</summary>
    internal LotterySlot[] LotterySlots = [];

    internal PriceButton DrawButton = null!;

    /// <summary>Stands in the button's place once all is won.</summary>
    SceneObject allWonMark = null!;

    SceneObject pricier = null!;
    Countdown resetTimer = null!;
    List<(LotterySlotData Slot, bool IsCollected)> slotData = [];

    static LotteryManager Lottery => GetManager<LotteryManager>();
    /// <summary>
    /// Negative once the round is overdue; exactly zero still counts as running, both in OnStarted
    /// and in OnFrame.
    /// </summary>
    static TimeSpan TimeToReset => Lottery.LastReset + Round - Clock.Utc;

    public static SceneObject Build()
    {
        var popup = new LotteryPopup();
        var slots = Assets.Load<LotteryConfig>(GameTables.Lottery).Slots;
        // The table's last slot is left out of the grid, as the showcase stands for it. Appending
        // the showcase afterwards restores the table's order; a table whose last slot is not the
        // robot would show a wrong prize there.
        List<SceneObject> cells = [.. slots.SkipLast(1).Select(slot => LotterySlot.Build(slot.Type))];
        var robot = LotterySlot.BuildShowcase();
        popup.LotterySlots = [.. cells.Append(robot).Select(view => view.Require<LotterySlot>())];

        var cabinet = Ui.Panel(Curtain, 2 * Theme.SmallRadius).Named("Cabinet").Holding(Bulbs())
            .Holding(Ui.Grid(3, new(LotterySlot.Size), CellGap, cells).Pinned(Alignment.Centre, y: Theme.Lift / 2))
            .Placed(new(new(0, -40), new(Cabinet), Scale: 0.96f), new(new(40, 0), new(Cabinet), Scale: 1.14f));
        var stand = Ui.Image(Plates.Well(Theme.Radius)).Named("Stand")
            .Holding(
                Ui.Icon("robots/spectre").Placed(new(new(-290, 0), new(270)), new(new(0, 130), new(460))),
                Ui.Title("lottery.robotWon", 52).Placed(new(new(170, 0), new(580, 260)), new(new(0, -290), new(560, 280))),
                robot.Stretched())
            .Placed(new(new(0, 640), new(990, 330)), new(new(-910, 0), new(650, 1174)));
        // Controls assigns DrawButton, pricier, allWonMark and resetTimer, so it must run before
        // the page below asks for the button to focus.
        var content = Ui.Box().Holding(stand, cabinet, popup.Controls());
        popup.selectRewardFeedback = content.Playing(new SoundFeedback("sounds/notch"));
        popup.finalSelectRewardFeedback = content.Playing(new SoundFeedback("sounds/level-up"));
        return Ui.Page(PopupType.LotteryPopup, "lobby.lottery", content, popup, Theme.Red).Toned(Curtain)
            .Holding(EquipSplash.Build().As(out popup.EquipSplash)).Focusing(popup.DrawButton.Button, isOpenChoice: true);
    }

    protected override void OnStarted()
    {
        // Reset before ShowBoard, or the board would be filled from the round that is over.
        if (TimeToReset < TimeSpan.Zero) Lottery.ResetLottery();
        Lottery.KeepRound();
        ShowBoard();
        resetTimer.Follow(() => TimeToReset);
    }

    protected override void OnFrame(float dt)
    {
        // A reset in the middle of a draw would change the slots under the index that the
        // coroutine holds, so it is put off until canDraw is true again.
        if (!canDraw || TimeToReset >= TimeSpan.Zero) return;
        Lottery.ResetLottery();
        ShowBoard();
    }

    public override void GoBack()
    {
        // Back closes the splash first while it is open, and the popup on the next press.
        if (EquipSplash.ContentRoot.ActiveInScene) EquipSplash.Hide();
        else base.GoBack();
    }

    void ShowBoard()
    {
        SetSlots();
        SetDrawState();
        // Switching the robot's slot off uncovers the picture and the "lottery.robotWon" title
        // beneath it in the stand. A draw does not come through here, so a robot won just now
        // keeps its slot, with the check over it, until ShowBoard runs again.
        if (slotData[^1].IsCollected) LotterySlots[^1].Disable();
    }

    void SetSlots()
    {
        // Read anew from the manager, which holds what is collected. Initialize then sets every
        // overlay and puts out the highlights.
        slotData = Lottery.GetSlots();
        foreach (var (view, (slot, isCollected)) in LotterySlots.Zip(slotData))
            view.Initialize(slot.Type, LotteryManager.GetAmount(slot), isCollected, LifeToken);
    }

    void SetDrawState()
    {
        allWonMark.Active = slotData.TrueForAll(pair => pair.IsCollected);
        // Button and mark share one place, so exactly one of them is active.
        DrawButton.Object.Active = pricier.Active = !allWonMark.Active;
        // The same getter that the press pays by, so the price shown is the price taken as long as
        // this runs after every draw and reset.
        DrawButton.ShowPrice(Price.Gems(Lottery.GetCurrentDrawPrice()));
    }

    // The board may close beneath the chances: once the light finds the robot, he is shown.
    void OnInfoButtonClicked() => GUIManager.ShowPopupOnce<LotteryInfoPopup>(PopupType.LotteryInfoPopup,
        chances => OnBeforeDelayedHide.Add(_ => Objects.Destroy(chances.Object)));

    /// <summary>
    /// Some texts show in one screen shape only. They are hidden by the alpha of a UiGroup and not
    /// by Active, because SetDrawState sets Active on pricier and the two conditions must not
    /// overwrite each other.
    /// </summary>
    SceneObject Controls() => Ui.Panel(Theme.Night).Named("Controls")
        .Holding(
            Ui.Text("lottery.reset", 40).Tinted(Theme.Pale).Placed(new(new(-270, 96), new(400, 48)), new(new(0, 476), new(500, 60))),
            Ui.Countdown(48).As(out resetTimer).Placed(new(new(-270, 38), new(420, 56)), new(new(0, 406), new(500, 80))),
            Ui.Paragraph("lottery.about", 44).Tinted(Colour.White).Sized(480, 400).Pinned(Alignment.Centre, y: 130)
                .With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0),
            Ui.Button("lottery.chances", Theme.Blue, textSize: Theme.LabelText).Named("Chances")
                .Calls<LotteryPopup>(it => it.OnInfoButtonClicked())
                .Placed(new(new(-270, -56), new(380, 96)), new(new(0, -470), new(400, 112))),
            Ui.PriceButton(480, 160).Named("Draw").With(new UiGroup()).As(out DrawButton)
                .Holding(Ui.Title("lottery.draw", 54).Sized(480, 64).Pinned(Alignment.Top, y: 44))
                .Calls<LotteryPopup>(it => it.OnDrawButtonClicked())
                .Placed(new(new(220, -16), new(480, 124)), new(new(0, -280), new(480, 190))),
            Ui.Text("lottery.pricier", Theme.SmallText).ThinlyInked().Tinted(Theme.Pale).Sized(480, 40).Pinned(Alignment.Centre, 220, -102)
                .With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 0 : 1).As(out pricier),
            Ui.Title("lottery.allWon", 54).Inactive().As(out allWonMark)
                .Placed(new(new(220, 0), new(480, 160)), new(new(0, -260), new(480, 190))))
        .Placed(new(new(0, -686), new(990, 284)), new(new(950, 0), new(570, 1174)));

    static IEnumerable<SceneObject> Bulbs()
    {
        const int EachSide = 10;
        const float Reach = Cabinet / 2 - 34, Size = 28;
        for (int i = 0; i < 4 * EachSide; i++)
        {
            // Runs from -Reach up to 0.8 of Reach in ten steps. With a Reach of 481 that is -481,
            // -384.8 and on to 384.8; the corner at +481 is left to the next side, so no bulb is
            // doubled.
            float along = Reach * (2f * (i % EachSide) / EachSide - 1);
            // Sides follow clockwise from the top left: bulb 0 sits at (-481, 481), 10 at (481,
            // 481), 20 at (481, -481) and 30 at (-481, -481).
            Vector2 at = (i / EachSide) switch
            {
                0 => new(along, Reach),
                1 => new(Reach, -along),
                2 => new(-along, -Reach),
                _ => new(-Reach, along),
            };
            yield return Ui.Image(Plates.Rounded(Size / 2)).Tinted(i % 2 == 0 ? Theme.Gold : Colour.White).Sized(Size)
                .Pinned(Alignment.Centre, at.X, at.Y + Theme.Lift / 2);
        }
    }
}
