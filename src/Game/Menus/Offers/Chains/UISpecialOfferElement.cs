using static Game.RobotChains;

namespace Game;

/// <summary>One step of a robot's chain. The first that is not taken can be taken; the later ones can be looked at.</summary>
public sealed class UISpecialOfferElement : Script
{
    static readonly Colour CurrentArrow = Colour.Hex(0x8CF05A), TakenBackground = Colour.Hex(0xC1C1C1);

    public Label NameOfUiElement = null!, AmoutOfRewardUiElement = null!;
    public Image ImageOfElement = null!, BackgroundImage = null!;
    public EquipmentUIElementForOffer EquipmentUIElementForOffer = null!;
    public SceneObject LockImage = null!, FreeLableObj = null!, MoneyLableObj = null!, DoneRoot = null!, YellowBack = null!;
    public Button GetButton = null!, ForRealMoneyButton = null!, DescriptionOfUiElement = null!;
    public Transform ActiveScaleRoot = null!;
    public Image ArrowRight = null!, ArrowDown = null!, ArrowLeft = null!, ArrowDownLeft = null!;

    SpecialOfferElementStruct step;
    RobotNameType robot;

    /// <summary>Fixed when it is shown, so that what is shown is what is given.</summary>
    int amount;

    /// <summary>With the index of the step that was taken.</summary>
    public static event Action<int>? RewarReceived;

    /// <summary>A reward is on its way, and has arrived.</summary>
    public static event Action? BlockScroll, UnBlockScroll;

    /// <summary>With the amount: one of the flying coins or gems has reached its counter.</summary>
    public static event Action<int>? FirstCoinAction, FirstCoinActionGems;

    /// <summary>With the amount: the last of them has.</summary>
    public static event Action<int>? RewardAction, RewardActionGems;

    public int Index { get; private set; }
    public bool IsTaken => Records.GetRobotOffer(robot).IsRewardCollected(Index);
    public Button TakeButton => IsFree ? GetButton : ForRealMoneyButton;

    bool IsFree => step.TypeOfPurchase == TypeOfPurchace.free;
    Image[] Arrows => [ArrowRight, ArrowDown, ArrowLeft, ArrowDownLeft];

    public void InitializeUIElement(SpecialOfferElementStruct shown, int id, RobotNameType robotNameType)
    {
        step = shown;
        Index = id;
        robot = robotNameType;
        amount = AmountOf(step.RewardType, step.RewardCount);
        Object.Name = $"Step{id}";

        step.ImageReference.SetLoadedSpriteWithReferenceCheck(ImageOfElement, LifeToken);
        step.BackgroundReference.SetLoadedSpriteWithReferenceCheck(BackgroundImage, LifeToken);
        ImageOfElement.Object.Active = !EquipmentUIElementForOffer.TryShow(step.RewardType, robot);
        NameOfUiElement.Text = EquipmentUIElementForOffer.NameOf(step.RewardType, robot, step.NameOfReward);
        AmoutOfRewardUiElement.Object.Active = step.RewardType != RewardType.None;
        AmoutOfRewardUiElement.SetConvertedValue(amount, CountConverter.XPrefix);
    }

    /// <summary>Gives it the look of a taken, the current or a locked step.</summary>
    public void UpdateArrowAndLockState(List<UISpecialOfferElement> allElements)
    {
        if (!allElements.Contains(this))
        {
            CustomDebug.LogWarning($"[UISpecialOfferElement] UpdateArrowAndLockState: Element with index {Index} not found in allElements");
            return;
        }
        ShowState(isCurrent: allElements.Find(other => !other.IsTaken) == this);
        if (allElements[^1] == this) HideArrow();
    }

    public void SetArrowDirection(bool isLeftColumn, int row)
    {
        if (row % 2 == 0) ShowOnly(isLeftColumn ? ArrowRight : ArrowDown);
        else if (isLeftColumn) ShowOnly(ArrowDown);
        else SetArrowLeft();
    }

    public void SetArrowLeft() => ShowOnly(ArrowLeft);
    public void SetArrowDownLeft() => ShowOnly(ArrowDownLeft);
    public void HideArrow() => ShowOnly(null);

    public void SetArrowColor(Colour colour)
    {
        foreach (var arrow in Arrows) arrow.Colour = colour;
    }

    // Buttons stay live while the page leaves and while a step collapses, so the turn is tested here.
    public void OnButtonPressed()
    {
        if (Index != TakenCount(robot) || Object.InParents<GUIPopup>() is { IsHidden: true }) return;
        if (!ServiceLocator.TryGetManager(out ProgressManager? _)) return;

        CollectRewardInternal();
        if (step.RewardType is RewardType.Coins or RewardType.Gems) GiveCurrency();
        else if (EquipmentUIElementForOffer.HasCell(step.RewardType))
        {
            BlockScroll?.Invoke();
            SingleCardsPopup.Show(step.RewardType, amount, robot, onClosed: () => UnBlockScroll?.Invoke());
        }
        PlayerProfile.SaveSoon();
    }

    public void OnDescriptionButtonClicked()
    {
        var picture = ImageOfElement.Sprite;
        GUIManager.ShowPopupOnce<UIElementDescriptionPopup>(PopupType.UIElementDescriptionPopup,
            popup => popup.InitializeScreen(picture, step.NameOfReward, step.RewardCount, step.RewardType, robot));
    }

    public void OnGemsParticleFinished()
    {
        FirstCoinActionGems?.Invoke(amount);
        BlockScroll?.Invoke();
    }

    // The step was taken with the press, so that closing the game under the flight cannot pay it twice.
    public void OnAllGemsParticleFinished()
    {
        RewardActionGems?.Invoke(amount);
        UnBlockScroll?.Invoke();
    }

    void GiveCurrency()
    {
        var prize = Prizes.Of(step.RewardType, amount);
        Prizes.Give(prize, reportedAs: nameof(UISpecialOfferElement));
        if (prize is Prize.Gems) PrizeFlight.Play(prize, ImageOfElement, OnAllGemsParticleFinished, OnGemsParticleFinished);
        else PrizeFlight.Play(prize, ImageOfElement, () => RewardAction?.Invoke(amount), () => FirstCoinAction?.Invoke(amount));
        AutoModeCollectRewardPopup.Show(step.RewardType, amount);
    }

    void CollectRewardInternal()
    {
        Records.GetRobotOffer(robot).CollectReward();
        Records.MarkAsDirty();
        ShowState(isCurrent: false);
        RewarReceived?.Invoke(Index);
    }

    void ShowState(bool isCurrent)
    {
        bool isTaken = IsTaken, isLocked = !isTaken && !isCurrent;
        GetButton.Object.Active = isCurrent && IsFree;
        ForRealMoneyButton.Object.Active = isCurrent && !IsFree;
        YellowBack.Active = isCurrent;
        DescriptionOfUiElement.Object.Active = LockImage.Active = isLocked;
        FreeLableObj.Active = !isTaken && IsFree;
        MoneyLableObj.Active = !isTaken && !IsFree;
        DoneRoot.Active = isTaken;
        BackgroundImage.Colour = isTaken ? TakenBackground : Colour.White;
        SetArrowColor(isCurrent ? CurrentArrow : Colour.White);
        if (!isTaken) ActiveScaleRoot.LocalScale = Vector3.One;
    }

    void ShowOnly(Image? shown)
    {
        foreach (var arrow in Arrows) arrow.Object.Active = arrow == shown;
    }
}
