/*
 * Runs the opening as one coroutine: it drops the chest, bursts it, deals the cards one at a time
 * and ends with a summary and a claim button. On activation the debug mode picks between the
 * robot's page, the single reveal and this opening. Dealt cards wait in a list next to their
 * hidden summary views, and ShowEnding gives and reveals them together. One skip flag, set by the
 * buttons, shortens the waits, and claiming starts the transition out of the scene.
 */
using System.Collections;
using ActionKit;
using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// Plays the opening of the selected chest in the chest scene: the drop, the burst, its cards one by one, and a summary.
/// The rewards are given only at the end.
/// </summary>
public sealed class UILootBoxSystemDemo : Script
{
    /// <summary>Seconds after the drop, before the burst, after the burst, and after each card. A skip cuts each short.</summary>
    const float DropSeconds = 1, BreathSeconds = 0.2f, BurstSeconds = 1, CardSeconds = 0.5f;

    /// <summary>Seconds in which a thing grows or shrinks, between two cards of the summary, and before the way back.</summary>
    const float PopSeconds = 0.2f, SummaryStep = 0.1f, LeaveDelay = 0.3f;

    public LootBoxDemo LootBox = null!;
    public SceneObject SparkleLootBox = null!, FxParticleRoot = null!, Indicator = null!;
    public SceneObject ChestRoot = null!, ChestUIRoot = null!, RobotoRoot = null!, RobotoUIRoot = null!;
    public SceneObject TextWelcome = null!, TextYouGot = null!;
    public Label TextPressContinue = null!;
    public SceneObject ClickButton = null!, JumpButton = null!, ClaimButton = null!;
    public CardsRootUI CardsRootUI = null!;

    /// <summary>The large card, which this object's <see cref="CardThrow"/> throws.</summary>
    public CardUI CardUI = null!;

    /// <summary>Carries a <see cref="Screens.CardUI"/> and an <see cref="AnimateScale"/>.</summary>
    public Template CardTemplate = null!;

    public SceneObject AchievedCardsUI = null!;
    public DescriptionOfAbilityElement DescriptionOfAbility = null!;
    public ChestCardPictures CardsDB = new();
    public Curve IdleChestCurve = Curve.Linear((0, 0), (1, 1));
    public FeedbackPlayer? ShowCurrencyFeedback;
    public TransitionSettings Transition = null!;

    /// <summary>Keeps the roots as they are at the next activation.</summary>
    public bool IsRobotoRoot;

    /// <summary>
    /// In the order of dealing. The cards in it are not yet the player's until ShowEnding gives
    /// them.
    /// </summary>
    readonly List<(RewardCard Card, CardUI View)> dealt = [];
    /// <summary>
    /// Stays set until a card's animation is over. A press during the drop therefore passes over
    /// the rest of the drop, the breath and the burst, and still counts for the first card.
    /// </summary>
    bool skipAnimation;
    Sequence? pulse;

    /// <summary>
    /// Reads the list anew each time it is enumerated, so it follows the dealing and is emptied by
    /// the next opening.
    /// </summary>
    public IEnumerable<RewardCard> DealtCards => dealt.Select(entry => entry.Card);

    static ChestType Chest => ChestSceneRoot.Chest;

    public void OnSkipClick() => skipAnimation = true;

    /// <summary>
    /// Gives nothing itself, as the rewards were given before the button appeared. A transition
    /// that is already running is left alone, so a second press has no further effect on it.
    /// </summary>
    public void CloseScreen()
    {
        IsRobotoRoot = false;
        LootBox.ResetChestAmin();
        if (!TryGetManager(out TransitionManager? transitions)) Log.Error("TransitionManager.Instance() is null.");
        else if (!transitions.RunningTransition) transitions.Transition(Transition, LeaveDelay);
    }

    protected override void OnActivated()
    {
        // The opening has its own listener. OnDeactivated turns the garage's on again.
        GetManager<GarageManager>().DisableAudioListener();
        ClickButton.Active = JumpButton.Active = TextPressContinue.Object.Active = false;
        LootBox.Object.Active = SparkleLootBox.Active = true;
        CustomDebug.Log("[UILootBoxSystemDemo] The buttons are reset.");

        var mode = DebugManager.Current;
        if (mode.IsRobotInTrophyReceived) ShowRoots(robot: true);
        else if (mode.IsCardsReward) ShowRoots(cards: true);
        else BeginOpening();
    }

    protected override void OnDeactivated()
    {
        pulse?.Kill();
        // Asks for the manager with a test, because it may already be gone when this object is
        // switched off.
        if (TryGetManager(out GarageManager? garage)) garage.EnableAudioListener();
    }

    /// <summary>
    /// Whatever is not named is switched off: calling it with only robot set hides the chest and
    /// the cards.
    /// </summary>
    void ShowRoots(bool chest = false, bool robot = false, bool cards = false)
    {
        ChestRoot.Active = ChestUIRoot.Active = chest;
        RobotoRoot.Active = RobotoUIRoot.Active = Indicator.Active = FxParticleRoot.Active = robot;
        CardsRootUI.Object.Active = cards;
        TextWelcome.Active = TextYouGot.Active = false;
    }

    void BeginOpening()
    {
        ClaimButton.Active = false;
        // The button starts at no size, so that ShowEnding can grow it. The chest and its sparkle
        // need the opposite, because the last opening shrank them to nothing.
        ClaimButton.Transform.LocalScale = Vector3.Zero;
        LootBox.Transform.LocalScale = SparkleLootBox.Transform.LocalScale = Vector3.One;
        if (!IsRobotoRoot) ShowRoots(chest: true);
        // Stops before the progress is counted and before the old summary is cleared.
        if (CardsDB.GetCardsForChest(Chest) is null)
        {
            Log.Error("The chest has no cards.");
            return;
        }
        ProgressManager.Progression.OnOpenChest(Chest, 1);

        dealt.Clear();
        // The children are copied first, since destroying them while walking the live collection
        // could upset the walk.
        foreach (var card in AchievedCardsUI.Children.ToArray()) Objects.Destroy(card);
        Run(Open(CardsDB.GetCardAmountForChest(Chest)));
    }

    /// <summary>
    /// Count is the number of cards to deal; with 0 the loop is passed over and an empty summary
    /// follows. The order of the steps matters: the looks are set before the drop shows them, and
    /// the ending comes after the last card has been added.
    /// </summary>
    IEnumerator Open(int count)
    {
        // The chest resets itself as it wakes, which may be later in this frame.
        yield return Wait.EndOfFrame;
        LootBox.ChestChangeGraphics();
        LootBox.ChestDrop();
        ClickButton.Active = true;
        StartPulse();
        yield return Skippable(DropSeconds);
        yield return Skippable(BreathSeconds);

        LootBox.ChestEmpty();
        Audio.Play(LootBox.GetOpenClip());
        ClickButton.Active = false;
        JumpButton.Active = true;
        yield return Skippable(BurstSeconds);

        var animator = Require<CardThrow>();
        for (int i = 0; i < count; i++)
        {
            Deal();
            // Equipment has its own animation, unless a skip is pending; then it is dealt like any
            // other card.
            yield return CardUI.IsEquippedCard() && !skipAnimation ? animator.StartAnimationEquipment(0) : animator.StartAnimationNew(0);
            // Cleared here so that one press does not run through all the cards. The wait that
            // follows needs a new press to be cut short.
            skipAnimation = false;
            yield return Skippable(CardSeconds);
        }

        animator.ResetAnimation();
        pulse?.Kill();
        JumpButton.Active = TextPressContinue.Object.Active = DescriptionOfAbility.Object.Active = false;
        LootBox.Transform.TweenScale(0, PopSeconds).Eased(Ease.InSine);
        SparkleLootBox.Transform.TweenScale(0, PopSeconds).Eased(Ease.InSine);
        LootBox.ResetChestAmin();
        ShowEnding();
    }

    /// <summary>
    /// The end is fixed when the wait is made: called at 10 with 0.5 seconds, it is over at 10.5 or
    /// as soon as the flag is set. It does not clear the flag.
    /// </summary>
    Wait Skippable(float seconds)
    {
        float end = Clock.Now + seconds;
        return Wait.Until(() => skipAnimation || Clock.Now >= end);
    }

    void StartPulse()
    {
        pulse?.Kill();
        TextPressContinue.Object.Active = true;
        // One round takes 1.1 seconds: 0.2 to dim, 0.6 to brighten and 0.3 at rest. The earlier
        // pulse is killed first, so that two never work on the same text.
        pulse = Tweens.Sequence().BindTo(this).Looped()
            .Append(TextPressContinue.TweenAlpha(0.3f, 0.2f).Eased(Ease.InQuad))
            .Append(TextPressContinue.TweenAlpha(0.7f, 0.6f).Eased(IdleChestCurve))
            .Wait(0.3f);
    }

    /// <summary>
    /// Draws one reward and shows it twice: on the large card now, and on a summary card that stays
    /// inactive until the ending.
    /// </summary>
    void Deal()
    {
        var card = Draw(CardsDB.GetNextCardFromChest(Chest)!);
        var view = Objects.Create(CardTemplate, AchievedCardsUI).Require<CardUI>();
        view.SetCard(card);
        view.Object.Active = false;
        dealt.Add((card, view));

        CardUI.SetCard(card);
        // Only a card with an item has something to describe, so the panel is hidden for coins and
        // the like.
        DescriptionOfAbility.Object.Active = card.Equipment?.Id is not null;
        if (card.Equipment?.Id is { } id)
            DescriptionOfAbility.InitializeDescriptionOfAbilityElement(
                GetManager<EquipmentManager>().GetEquipmentById(id), onlyStats: false);
    }

    /// <summary>
    /// Turns a picture from the chest into an actual reward. Equipment becomes one random item with
    /// that item's icon, other kinds get a random amount that depends on the chest, and robot
    /// rewards also receive the robot and its portrait.
    /// </summary>
    static RewardCard Draw(CardPicture kind)
    {
        var chests = GetManager<ChestRewardManager>();
        var type = kind.GetTypeOfCard();
        if (ChestRewardManager.EquippedItem(type))
        {
            var item = chests.GetRandomEquipment(type);
            return new(type, 1) { Equipment = item, Picture = item.Icon };
        }
        var card = new RewardCard(type, chests.GetRandomRewardAmountForCard(type, Chest)) { Picture = kind.GetImageReference() };
        if (!ChestRewardManager.IsRobotRewardType(type)) return card;
        var (robot, portrait) = chests.GetRobotSpriteReference(type);
        return card with { Robot = robot, Picture = portrait };
    }

    void ShowEnding()
    {
        foreach (var (card, view) in dealt)
        {
            card.Give();
            // Putting each card first in turn reverses the row: A, B, C dealt in that order end as
            // C, B, A.
            view.Object.ChildIndex = 0;
        }
        // Walks in the same reversed order, so the cards pop up from the start of the row: C at
        // once, B after 0.1 seconds, A after 0.2.
        foreach (var (place, (card, view)) in Enumerable.Reverse(dealt).Index())
        {
            view.Object.Active = true;
            bool isCurrency = card.Type is OfferedReward.Coins or OfferedReward.Gems;
            view.Require<AnimateScale>().StartAnimation(place * SummaryStep, isCurrency ? ShowCurrencyFeedback : null);
        }
        // Forgets a press made after the last card, which would otherwise cut the start of the
        // next opening.
        skipAnimation = false;
        ClaimButton.Active = true;
        ClaimButton.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack);
    }
}
