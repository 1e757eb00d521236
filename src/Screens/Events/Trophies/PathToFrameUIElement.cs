/*
 * Shows one step of the trophy road and pays its reward when pressed. It builds no objects itself:
 * the public fields have to be filled before Initialize, which stores the step, the prize and the
 * popup and then refreshes the card. OnCardPressed sends a press on to a flip, to the message
 * about a locked step or to CoinsButtonPressed. The last records the step in the road's
 * controller, gives the prize, asks for a save and informs the popup. Show keeps State and the
 * visible marks together.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>One step of the trophy road: its stretch of the rail, and a card that gives the reward or turns over to explain it.</summary>
public class PathToFrameUIElement : Script
{
    const float FlipSeconds = 0.2f;

    public Button Button = null!;
    public Transform CellRoot = null!, FrontRoot = null!, BackRoot = null!;
    public Image Plate = null!, IconImage = null!;
    public Sprite LockedPlate = null!, RobotPlate = null!, ReadyPlate = null!, TakenPlate = null!;
    public Label NumberOfTrophy = null!, ThresholdText = null!, AmountCount = null!, NameText = null!, DescriptionText = null!;

    /// <summary>The stretch from the step before, and what fills it.</summary>
    public UiRect Rail = null!, RailFill = null!;

    /// <summary>The step before lies above this one.</summary>
    public bool LeadsDown;

    public Slider Slider = null!;
    public Label ProgressText = null!;
    public SceneObject ReachedMark = null!, LockedMark = null!, ReadyMark = null!, TakenMark = null!, RobotLight = null!, LastMark = null!;
    public AssetRef<AudioClip> TakeSound;

    TrophyElement element;
    /// <summary>
    /// May be null; the card then gets no picture and an empty name, and taking the step pays
    /// nothing.
    /// </summary>
    Prize? prize;
    Tween? flip;

    /// <summary>Its step on the road, from 0.</summary>
    public int Index { get; private set; }

    public ClaimState State { get; private set; }

    protected TrophyRoadPopup Popup { get; private set; } = null!;

    static PathToFameModelController Road => PlayerProfile.GetModelController<PathToFameModelController>();
    static LocalizationItemManager Names => GetManager<LocalizationItemManager>();

    /// <param name="minValue">The trophies of the step before.</param>
    public void Initialize(TrophyElement step, int minValue, int id, TrophyRoadPopup popup)
    {
        element = step;
        Index = id;
        Popup = popup;
        prize = Prizes.Of(step.RewardType, step.RewardCount);
        // Whatever RewardCount says, a chest step gives a single chest.
        if (prize is Prize.Chests chests) prize = chests with { Amount = 1 };

        Object.Name = $"Step{id + 1}";
        NumberOfTrophy.Text = $"{id + 1}";
        ThresholdText.Text = $"{step.TrophyCount}";
        LastMark.Active = id == GetManager<TrophyManger>().GetSquadData().Count - 1;
        // Needs prize from above, as does Show, which the next call reaches.
        ShowReward();
        InitializeProgressValues(minValue);
    }

    public void OnCardPressed()
    {
        // Which side is active changes in the middle of a flip, so a press has to wait for its
        // end.
        if (flip is { IsActive: true }) return;
        if (BackRoot.Object.Active) AnimateBackSide();
        else if (State == ClaimState.Ready) CoinsButtonPressed();
        else if (State == ClaimState.Locked) OnMessageButtonPressed();
    }

    /// <summary>
    /// The order matters: the card changes first, the step is recorded next, the prize follows, and
    /// the save is asked for once all of this is done.
    /// </summary>
    public void CoinsButtonPressed()
    {
        if (Popup.IsHidden || State != ClaimState.Ready) return;
        Show(ClaimState.Taken);
        // A step that is already recorded ends here, looking taken but paying nothing again.
        if (Road.IsPathToFameElementCollected(Index)) return;

        var trophies = GetManager<TrophyManger>();
        trophies.CollectReward();
        // Recorded before the prize is given, so a repeated call would stop at the check above.
        Road.CollectPathToFameElement(Index);
        trophies.UpdateReceivedRewardCount();
        Audio.Play(TakeSound);
        switch (prize)
        {
            case Prize.Coins: GiveCurrency(prize, Currency.Coins); break;
            case Prize.Gems: GiveCurrency(prize, Currency.Gems); break;
            case Prize.Chests chest: HandleChestReward(chest); break;
            case Prize.Robot robot: HandleRobotUnlock(robot); break;
            // Any other token matches no case, yet the step still counts as collected and is
            // saved.
            case Prize.Token when element.RewardType == TypeRewardTrophy.DailyChallenges: OpenMissions(); break;
        }
        PlayerProfile.SaveSoon();
        Popup.OnRewardReceived();
    }

    public void OnMessageButtonPressed()
    {
        Popup.MessageToUnlock(Index + 1);
        AnimateCard();
    }

    public void AnimateCard() => Flip(FrontRoot, BackRoot);
    public void AnimateBackSide() => Flip(BackRoot, FrontRoot);

    /// <summary>
    /// Virtual, so that a derived row can treat chests differently. The chest is given at once; the
    /// flight of keys from the icon follows it.
    /// </summary>
    protected virtual void HandleChestReward(Prize.Chests chest)
    {
        GetManager<ProgressManager>().ChestIndexSelected = (int)chest.Chest;
        Prizes.Give(chest);
        PrizeFlight.Play(new Prize.Keys(chest.Chest), IconImage);
    }

    /// <summary>The way back leads to the road.</summary>
    protected static async Task ShowOnStage(Task visit)
    {
        // If the visit fails, the exception leaves here and the popup is not shown.
        await visit;
        GUIManager.ShowPopupOnce(PopupType.SquadPopup);
    }

    void OpenMissions()
    {
        Popup.ClosePopup();
        GUIManager.ShowPopupOnce(PopupType.QuestPopup);
    }

    void HandleRobotUnlock(Prize.Robot robot)
    {
        Popup.ClosePopup();
        // Not awaited: CoinsButtonPressed goes on to the save and the popup's notice while the
        // stage may still be showing.
        ShowOnStage(ChestStage.Present(robot)).Forget();
    }

    /// <summary>
    /// The currency is given before the flight starts, so the wallet's real amount does not depend
    /// on the flight ending. The callbacks merely keep the popup's display in step with the pieces
    /// that arrive.
    /// </summary>
    void GiveCurrency(Prize gain, Currency currency)
    {
        Prizes.Give(gain, nameof(PathToFrameUIElement));
        // Told before the flight, so the popup knows the sum before the first CountUp or
        // HandleReward.
        Popup.ExpectReward(currency, gain.Amount);
        PrizeFlight.Play(gain, IconImage,
            onArrived: () => Tell(popup => popup.HandleReward(currency)),
            onEachArrived: () => Tell(popup => popup.CountUp(currency, gain.Amount)));

        // The flight outlasts a popup that is closed under it.
        void Tell(Action<TrophyRoadPopup> news)
        {
            if (Popup.IsLive()) news(Popup);
        }
    }

    void ShowReward()
    {
        RobotLight.Active = prize is Prize.Robot;
        if (prize is not null) PrizeTile.ShowPicture(prize, IconImage, LifeToken);
        AmountCount.SetConvertedValue(element.RewardCount);
        (NameText.Text, DescriptionText.Text) = prize switch
        {
            Prize.Robot robot => (Names.LocolizeDescriptionOfTrophy(element.RewardType), Names.VehicleRobotNameDesc(robot.Name)),
            Prize.Chests => (Names.LocolizeDescriptionOfTrophy(element.RewardType), Texts.Translate("trophyRoad.chest.about")),
            Prize.Coins => (Texts.Translate("trophyRoad.coins.name"), Names.LocolizeDescriptionOfTrophy(element.RewardType)),
            Prize.Gems => (Texts.Translate("trophyRoad.gems.name"), Names.LocolizeDescriptionOfTrophy(element.RewardType)),
            _ => ("", Names.LocolizeDescriptionOfTrophy(element.RewardType)),
        };
        // Overwrites the plain count from above, as the next line does for daily missions.
        if (prize is Prize.Robot won) AmountCount.Text = $"{Names.VehicleRobotNameTitle(won.Name)} +{won.Amount}";
        if (element.RewardType == TypeRewardTrophy.DailyChallenges) AmountCount.Text = Texts.Translate("daily_missions");
    }

    void InitializeProgressValues(int min)
    {
        int held = Road.TrophyCount, max = element.TrophyCount;
        // Sets State, which the share and the slider below read.
        Show(ClaimView.StateOf(isReached: held >= max, Road.IsPathToFameElementCollected(Index)));
        // For a step from 200 to 600 with 300 held this is 100 / 400 = 0.25. Being below min gives
        // 0, a reached step gives 1, and a span of zero is divided by 1.
        float share = State == ClaimState.Locked ? Maths.Clamp01((float)(held - min) / Math.Max(1, max - min)) : 1;
        Rail.Object.Active = Index > 0;
        RailFill.Object.Active = share > 0;
        // The fill grows from the side of the step before. A share of 0.25 covers 0.75 to 1, the
        // top quarter, when LeadsDown is set, and otherwise 0 to 0.25 at the bottom.
        RailFill.SetAnchors(new(0, LeadsDown ? 1 - share : 0), new(1, LeadsDown ? 1 : share));

        // Hidden while the step before is still out of reach, where held - min would be negative.
        Slider.Object.Active = State == ClaimState.Locked && held >= min;
        Slider.Fraction = share;
        ProgressText.Text = $"{held - min}/{max - min}";
    }

    void Show(ClaimState state)
    {
        State = state;
        // Switches a taken card off, so it can no longer be turned over.
        Button.Interactable = state != ClaimState.Taken;
        LockedMark.Active = state == ClaimState.Locked;
        ReachedMark.Active = state != ClaimState.Locked;
        ReadyMark.Active = state == ClaimState.Ready;
        TakenMark.Active = state == ClaimState.Taken;
        // Ready and Taken come before the kind of prize, so a robot's own plate shows while his
        // step is locked.
        Plate.Sprite = state switch
        {
            ClaimState.Ready => ReadyPlate,
            ClaimState.Taken => TakenPlate,
            _ => prize is Prize.Robot ? RobotPlate : LockedPlate,
        };
    }

    void Flip(Transform from, Transform to)
    {
        flip?.Complete();
        // The new side starts without width, or it would appear at full size at the swap.
        to.LocalScale = new(0, 1, 1);
        flip = Tweens.Sequence().BindTo(this)
            .Append(from.TweenScaleX(0, FlipSeconds).Eased(Ease.InSine))
            .Call(() => (from.Object.Active, to.Object.Active) = (false, true))
            .Append(Tweens.Number(0, 1, FlipSeconds, width => to.LocalScale = new(width, 1, 1)).Eased(Ease.InSine));
    }
}
