/*
 * Builds one card of the trophy road and keeps it up to date. Step and Front lay out the objects
 * and fill the fields that the other methods write to. Initialize then binds the card to its step,
 * and must run before a press, since it sets Popup and prize. ShowReward fills in the picture and
 * texts, InitializeProgressValues derives the state and the bar, and Show turns a state into marks
 * and a plate. OnCardPressed chooses between turning back, taking and explaining by the side that
 * is up and by State.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>One step of the trophy road: its stretch of the rail, and a card that gives the reward or turns over to explain it.</summary>
public partial class PathToFameUIElement : Script
{
    /// <summary>
    /// Also sets the length of the rail's stretch: 270 less the stop's 124 leaves 146, plus
    /// Theme.Lift.
    /// </summary>
    public const float Height = 270;

    const float FlipSeconds = 0.2f;
    const float PictureSize = 210;

    static readonly Sprite LockedPlate = Plates.Panel(Theme.Slate), RobotPlate = Plates.Panel(Theme.Purple),
        TakenPlate = Plates.Panel(Theme.Night);

    internal Button Button = null!;
    internal Transform CellRoot = null!, FrontRoot = null!, BackRoot = null!;
    internal Label AmountCount = null!, ProgressText = null!;
    TrophyRail rail = null!;
    Image plate = null!, iconImage = null!;
    Label thresholdText = null!, nameText = null!, descriptionText = null!;
    Slider slider = null!;
    SceneObject lockedMark = null!, readyMark = null!, readyFrame = null!, takenMark = null!, robotLight = null!, cardMark = null!;
    SceneObject threshold = null!;

    TrophyElement element;
    /// <summary>
    /// May be null: ShowReward then skips the picture and leaves the name empty.
    /// </summary>
    Prize? prize;
    /// <summary>
    /// The last flip begun. While it is active, presses on the card are ignored.
    /// </summary>
    Tween? flip;

    /// <summary>Its step on the road, from 0.</summary>
    public int Index { get; private set; }

    public ClaimState State { get; private set; }

    protected TrophyRoadPopup Popup { get; private set; } = null!;

    static PathToFameModelController Road => TrophyManager.Road;
    static LocalizationItemManager Names => GetManager<LocalizationItemManager>();

    public static SceneObject Build() => new PathToFameUIElement().Step();

    /// <summary>
    /// Fills the fields as it builds, so it has to run before Initialize. leadsDown goes to the
    /// rail, where it decides from which end the stretch fills.
    /// </summary>
    protected SceneObject Step([Dormant] bool leadsDown = false)
    {
        // Left inset that keeps the card clear of the rail. The stop ends at 130 + 62 = 192; the
        // card begins at 260 in the wide shape and at 216.8 in the tall one.
        const float ReadingRoom = 2 * TrophyRail.At, TightRoom = TrophyRail.At + TrophyRail.StopSize * 0.7f;
        // Starts inactive, so the front is up; OnCardPressed tells the sides apart by whether this
        // one is active.
        var back = Ui.Panel(Theme.Blue).Named("Back").Stretched().Inactive()
            .Holding(Ui.Label().Stretched(Theme.Margin, Theme.Margin, Theme.Gap, Theme.Gap).As(out descriptionText));
        var front = Front();
        var card = Ui.Pressable(front, back).Named("Card").Stretched().As(out Button)
            .Calls<PathToFameUIElement>(it => it.OnCardPressed());
        card.Require<ButtonLook>().GreysWhenOff = false;
        var cell = Ui.Box("Cell").Holding(card)
            .ByShape((it, wide) => it.Stretched(wide ? ReadingRoom : TightRoom, wide ? 2 * Theme.Margin : Theme.Gap, 16, 16));
        CellRoot = cell.Transform;
        FrontRoot = front.Transform;
        BackRoot = back.Transform;
        return Ui.Box("Step").Holding(TrophyRail.Build(Height, leadsDown).As(out rail), cell).With(this);
    }

    /// <param name="minValue">The trophies of the step before.</param>
    public void Initialize(TrophyElement step, int minValue, int id, TrophyRoadPopup popup)
    {
        element = step;
        Index = id;
        Popup = popup;
        prize = Prizes.Of(step.RewardType, step.RewardCount);
        // A chest step gives one chest, whatever number RewardCount holds.
        if (prize is Prize.Chests chests) prize = chests with { Amount = 1 };

        Object.Name = $"Step{id + 1}";
        thresholdText.Text = $"{step.TrophyCount}";
        rail.Initialize(id, isLast: id == GetManager<TrophyManager>().GetSquadData().Count - 1);
        // Both calls need prize to be set: the first for picture and texts, the second because
        // Show picks the plate by it.
        ShowReward();
        InitializeProgressValues(minValue);
    }

    /// <summary>
    /// Texts follow the kind of prize. A robot's name line also depends on whether he is unlocked
    /// at this moment, so the same step can read differently at another time.
    /// </summary>
    void ShowReward()
    {
        robotLight.Active = cardMark.Active = prize is Prize.Robot;
        if (prize is not null) PrizeTile.ShowPicture(prize, iconImage, LifeToken);
        AmountCount.SetConvertedValue(element.RewardCount, CountConverter.XPrefix);
        (nameText.Text, descriptionText.Text) = prize switch
        {
            Prize.Robot robot => (Texts.Translate(new RobotStanding(robot.Name).IsUnlocked ? "reward.cards" : PrizeTile.NewRobotTerm),
                Names.VehicleRobotNameDesc(robot.Name)),
            Prize.Chests => (Names.LocalizeDescriptionOfTrophy(element.RewardType), Texts.Translate("trophyRoad.chest.about")),
            Prize.Coins => (Texts.Translate("trophyRoad.coins.name"), Names.LocalizeDescriptionOfTrophy(element.RewardType)),
            Prize.Gems => (Texts.Translate("trophyRoad.gems.name"), Names.LocalizeDescriptionOfTrophy(element.RewardType)),
            _ => ("", Names.LocalizeDescriptionOfTrophy(element.RewardType)),
        };
        // Replaces the count written above with the robot's title and amount; the next line does
        // the same for daily missions.
        if (prize is Prize.Robot won) AmountCount.Text = $"{Names.VehicleRobotNameTitle(won.Name)} +{won.Amount}";
        if (element.RewardType == TypeRewardTrophy.DailyChallenges) AmountCount.Text = Texts.Translate("daily_missions");
    }

    void InitializeProgressValues(int min)
    {
        int held = Road.TrophyCount, max = element.TrophyCount;
        // Comes first because the share and the bar below depend on State.
        Show(ClaimView.StateOf(isReached: held >= max, Road.IsPathToFameElementCollected(Index)));
        // With min 100, max 300 and 150 trophies held, the share is 50 / 200 = 0.25. The clamp
        // gives 0 when the player is still below min, and Math.Max avoids a division by zero when
        // two steps ask for the same number.
        float share = State == ClaimState.Locked ? Maths.Clamp01((float)(held - min) / Math.Max(1, max - min)) : 1;
        rail.ShowProgress(share);

        // The bar belongs to a locked step whose predecessor's number is reached. With 150 held, a
        // step from 300 to 500 shows its threshold instead.
        slider.Object.Active = State == ClaimState.Locked && held >= min;
        slider.Fraction = share;
        ProgressText.Text = $"{held - min}/{max - min}";

        // The bar counts from the step before; two numbers for one goal would only puzzle.
        threshold.Active = !slider.Object.Active;
    }

    /// <summary>
    /// State is set nowhere else, so marks, rail and plate agree with it as long as changes go
    /// through here.
    /// </summary>
    void Show(ClaimState state)
    {
        State = state;
        lockedMark.Active = state == ClaimState.Locked;
        rail.ShowReached(state != ClaimState.Locked);
        readyMark.Active = readyFrame.Active = state == ClaimState.Ready;
        takenMark.Active = state == ClaimState.Taken;

        // Whether it brought the robot or only his cards is not kept.
        nameText.Object.Active = state != ClaimState.Taken || prize is not Prize.Robot;
        // Ready and locked cards share a plate; the frame and the mark set above tell them apart.
        plate.Sprite = state switch
        {
            ClaimState.Taken => TakenPlate,
            _ => prize is Prize.Robot ? RobotPlate : LockedPlate,
        };
    }

    /// <summary>
    /// A raised back turns over again in any state. With the front up, a taken card does not react.
    /// </summary>
    void OnCardPressed()
    {
        // The sides swap halfway through a flip, so until it ends the test below could read the
        // wrong one.
        if (flip is { IsActive: true }) return;
        if (BackRoot.Object.Active) AnimateBackSide();
        else if (State == ClaimState.Ready) CoinsButtonPressed();
        else if (State == ClaimState.Locked) OnMessageButtonPressed();
    }

    void OnMessageButtonPressed()
    {
        Popup.MessageToUnlock(Index + 1);
        AnimateCard();
    }

    void AnimateCard() => Flip(FrontRoot, BackRoot);
    void AnimateBackSide() => Flip(BackRoot, FrontRoot);

    /// <summary>
    /// Takes 0.4 seconds: one side narrows to nothing in 0.2, the two swap while neither has width,
    /// and the other widens in 0.2. The side turned away keeps zero width until a later flip widens
    /// it again.
    /// </summary>
    void Flip(Transform from, Transform to)
    {
        // Ends a flip that still runs, so that two sequences do not scale the same sides.
        flip?.Complete();
        to.LocalScale = new(0, 1, 1);
        flip = Tweens.Sequence().BindTo(this)
            .Append(from.TweenScaleX(0, FlipSeconds).Eased(Ease.InSine))
            .Call(() => (from.Object.Active, to.Object.Active) = (false, true))
            .Append(Tweens.Number(0, 1, FlipSeconds, width => to.LocalScale = new(width, 1, 1)).Eased(Ease.InSine));
    }

    SceneObject Front()
    {
        const float TallPicture = 0.8f, MarkWidth = 210;
        // The picture is centred in the room that PictureRoom reserves, and the words start where
        // that room ends.
        var picture = Ui.Box().Sized(PictureSize).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(1.4f * PictureSize).As(out robotLight),
                Ui.Icon(size: PictureSize).As(out iconImage))
            .ByShape((it, wide) => it.Pinned(Alignment.Left, PictureRoom(wide) / 2, Theme.Lift / 2).Scaled(wide ? 1 : TallPicture));
        var words = Ui.Column(gap: Theme.Lift,
                Ui.Row(gap: Theme.Lift,
                        Ui.Label(size: 64).Aligned(Alignment.Left).Filling().Flexible(1e-6f).As(out AmountCount),
                        Ui.Icon("icons/card", 66).As(out cardMark), Ui.Spacer())
                    .High(78).Filling(),
                Ui.Label().Aligned(Alignment.Left).Filling().As(out nameText)
                    .ByShape((it, wide) => it.High(wide ? 64 : 50).Require<Label>().Size = wide ? 50 : 38),
                Ui.Bar(Theme.Yellow, value: 0, height: 44).Filling().As(out slider)
                    .Holding(Ui.Label(size: Theme.BodyText).Stretched().As(out ProgressText)))
            .ByShape((it, wide) => it.Stretched(PictureRoom(wide), wide ? 2 * MarkWidth : MarkWidth, 0, Theme.Lift));
        // The row has a fixed height of 78, so the amount must keep to one line.
        AmountCount.Wraps = false;
        // The three marks share one box, and Show leaves one active. In the wide shape they grow
        // to 210 * 1.35 = 283.5, within the 420 that the words leave free.
        var marks = Ui.Box("Marks").Sized(MarkWidth, 150).Holding(
                Ui.Column(gap: 0, Ui.Icon("icons/lock", 72),
                        Ui.Amount("icons/trophy", size: Theme.BodyText).Having(out thresholdText).As(out threshold))
                    .As(out lockedMark),
                Ui.Image(Plates.Tile(Theme.Green)).Sized(MarkWidth - Theme.Gap, 104).As(out readyMark)
                    .With(new Beckon { FirstBeat = 0.08f, SecondBeat = 0.05f })
                    .Holding(Ui.Text(PriceButton.TakeTerm, 40).Stretched(2 * Theme.Lift, 2 * Theme.Lift, 0, Theme.Lift)),
                Ui.Tile(Theme.Green, 96, "icons/check").With(new Arrival { FromScale = 2 }).As(out takenMark))
            .ByShape((it, wide) => it.Pinned(Alignment.Right, wide ? -MarkWidth : -MarkWidth / 2 - Theme.Lift).Scaled(wide ? 1.35f : 1));
        return Ui.Panel(Theme.Slate).Named("Front").Stretched().As(out plate)
            .Holding(Ui.ReadyFrame().Stretched(0, 0, 0, Theme.Lift).As(out readyFrame), picture, words, marks);

        // Counts the picture at its scaled width: 210 when wide, 0.8 * 210 = 168 when tall, plus a
        // gap on both sides.
        static float PictureRoom(bool wide) => (wide ? PictureSize : TallPicture * PictureSize) + 2 * Theme.Gap;
    }
}
