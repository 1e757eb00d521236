using static Screens.RobotChains;

namespace Screens;

/// <summary>One step of a robot's chain. The first that is not taken can be taken; the later ones can be looked at.</summary>
public sealed partial class UISpecialOfferElement : Script
{
    const float PictureSize = 260;

    static readonly Colour CurrentArrow = Colour.Hex(0x8CF05A), TakenBackground = Colour.Hex(0xC1C1C1);

    internal Label AmountOfRewardUiElement = null!;

    /// <summary>All but the arrows; it shrinks when the step is taken.</summary>
    internal Transform ActiveScaleRoot = null!;

    Label nameText = null!;
    Image picture = null!, background = null!;
    EquipmentUIElementForOffer cell = null!;
    SceneObject currentFrame = null!, lockMark = null!, takenMark = null!;
    Button detailsButton = null!;

    /// <summary>One for all: what a store would sell is a gift here too.</summary>
    internal Button TakeButton = null!;

    SpecialOfferElementStruct step;
    RobotNameType robot;

    /// <summary>Fixed when it is shown, so that what is shown is what is given.</summary>
    int amount;

    /// <summary>With the index of the step that was taken.</summary>
    public static Signal<int> RewardReceived { get; } = new();

    /// <summary>Cards are being shown.</summary>
    public static Signal BlockScroll { get; } = new();

    /// <summary>They have been seen.</summary>
    public static Signal UnBlockScroll { get; } = new();

    /// <summary>With the amount: one of the flying coins has reached its counter.</summary>
    public static Signal<int> FirstCoinAction { get; } = new();

    /// <summary>The same of gems.</summary>
    public static Signal<int> FirstCoinActionGems { get; } = new();

    /// <summary>With the amount: the last coin has.</summary>
    public static Signal<int> RewardAction { get; } = new();

    /// <summary>The same of gems.</summary>
    public static Signal<int> RewardActionGems { get; } = new();

    public int Index { get; private set; }
    public bool IsTaken => Records.GetRobotOffer(robot).IsRewardCollected(Index);

    public static Vector2 Size(bool wide) => wide ? new(690, 350) : new(468, 352);

    public static SceneObject Build()
    {
        var step = new UISpecialOfferElement();
        var face = step.Face();
        step.ActiveScaleRoot = face.Transform;
        step.TakeButton.Gives = true;
        return Ui.Box("Step").With(step).Holding([face, .. step.BuildArrows()]);
    }

    public void InitializeUIElement(SpecialOfferElementStruct shown, int id, RobotNameType robotNameType)
    {
        step = shown;
        Index = id;
        robot = robotNameType;
        amount = AmountOf(step.RewardType, step.RewardCount);
        Object.Name = $"Step{id}";

        step.ImageReference.SetLoadedSpriteWithReferenceCheck(picture, LifeToken);
        step.BackgroundReference.SetLoadedSpriteWithReferenceCheck(background, LifeToken);
        picture.Object.Active = !cell.TryShow(step.RewardType, robot);
        nameText.Text = EquipmentUIElementForOffer.NameOf(step.RewardType, robot, step.NameOfReward);
        AmountOfRewardUiElement.Object.Active = step.RewardType != OfferedReward.None;
        AmountOfRewardUiElement.SetConvertedValue(amount, CountConverter.XPrefix);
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

    // Buttons stay live while the page leaves and while a step collapses, so the turn is tested here.
    internal void OnButtonPressed()
    {
        if (Index != TakenCount(robot) || Object.InParents<GUIPopup>() is { IsHidden: true }) return;

        CollectRewardInternal();
        if (step.RewardType is OfferedReward.Coins or OfferedReward.Gems) GiveCurrency();
        else if (EquipmentUIElementForOffer.HasCell(step.RewardType))
        {
            BlockScroll.Raise();
            SingleCardsPopup.Show(Prizes.Of(step.RewardType, amount, robot), onClosed: () => UnBlockScroll.Raise());
        }
    }

    void OnDescriptionButtonClicked()
    {
        var sprite = picture.Sprite;
        GUIManager.ShowPopupOnce<UIElementDescriptionPopup>(PopupType.UIElementDescriptionPopup,
            popup => popup.InitializeScreen(sprite, step.NameOfReward, step.RewardCount, step.RewardType, robot));
    }

    void OnGemsParticleFinished() => FirstCoinActionGems.Raise(amount);

    void OnAllGemsParticleFinished() => RewardActionGems.Raise(amount);

    // The step was taken with the press, so nothing holds the player up while they fly.
    void GiveCurrency()
    {
        var prize = Prizes.Of(step.RewardType, amount);
        Prizes.Give(prize, reportedAs: nameof(UISpecialOfferElement));
        if (prize is Prize.Gems) PrizeFlight.Play(prize, picture, OnAllGemsParticleFinished, OnGemsParticleFinished);
        else PrizeFlight.Play(prize, picture, () => RewardAction.Raise(amount), () => FirstCoinAction.Raise(amount));
    }

    void CollectRewardInternal()
    {
        Records.CollectReward(robot);
        ShowState(isCurrent: false);
        RewardReceived.Raise(Index);
    }

    void ShowState(bool isCurrent)
    {
        bool isTaken = IsTaken, isLocked = !isTaken && !isCurrent;
        TakeButton.Object.Active = isCurrent;
        currentFrame.Active = isCurrent;
        detailsButton.Object.Active = lockMark.Active = isLocked;
        takenMark.Active = isTaken;
        background.Colour = isTaken ? TakenBackground : Colour.White;
        SetArrowColor(isCurrent ? CurrentArrow : Colour.White);
        if (!isTaken) ActiveScaleRoot.LocalScale = Vector3.One;
    }

    SceneObject Face()
    {
        var press = Ui.Pressable(
                Ui.Image().Stretched().As(out background),
                Ui.Icon(size: PictureSize * 0.84f).As(out picture),
                EquipmentUIElementForOffer.Build(PictureSize).As(out cell),
                Ui.Icon("icons/lock", 100).Pinned(Alignment.BottomRight, -20, 24).As(out lockMark))
            .Named("Picture").Calls<UISpecialOfferElement>(it => it.OnDescriptionButtonClicked())
            .Placed(new(new(-120, 62), new(PictureSize), Scale: 0.68f), new(new(-178, 4), new(PictureSize), Scale: 1));
        press.Require<Button>().Focusable = false;
        return Ui.Box("Plate").Stretched().Holding(
            Ui.Image(Plates.Rounded(Theme.Radius + 12)).Tinted(Theme.Gold).Stretched(-12).As(out currentFrame),
            Ui.Image(Plates.Panel(Theme.Slate)).Stretched(),
            press,
            Ui.Label(size: 44).As(out nameText)
                .Placed(new(new(96, 100), new(236, 56)), new(new(146, 96), new(340, 56))),
            Ui.Label(size: 66).Tinted(Theme.Gold).As(out AmountOfRewardUiElement)
                .Placed(new(new(96, 26), new(236, 78)), new(new(146, 24), new(340, 80))),
            AtFoot(Ui.Button(PriceButton.TakeTerm, Theme.Green)).Named("Take").Sounding("sounds/reward")
                .With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f })
                .Calls<UISpecialOfferElement>(it => it.OnButtonPressed()).As(out TakeButton),
            AtFoot(Ui.Button("chain.details", Theme.Slate, textSize: Theme.BodyText))
                .Calls<UISpecialOfferElement>(it => it.OnDescriptionButtonClicked()).As(out detailsButton),
            Ui.Tile(Theme.Green, 160, "icons/check").Inactive().As(out takenMark));
    }

    static SceneObject AtFoot(SceneObject button) => button.Placed(new(new(0, -96), new(412, 104)), new(new(146, -94), new(330, 104)));
}
