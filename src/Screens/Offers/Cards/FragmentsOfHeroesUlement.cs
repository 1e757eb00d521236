/*
 * Shows one pack of a robot's cards and lets it be taken once. Initialize derives the stored mark
 * from the robot and the purchase key, and the look of the pack follows from that mark. A press
 * sets the mark, redraws the pack, opens the prize popup and last tells the listeners, so
 * Initialize has to run before the first press.
 */
namespace Screens;

/// <summary>One pack of a robot's cards, which can be taken once until its mark is cleared.</summary>
public sealed class FragmentsOfHeroesUlement : Script
{
    public RobotCardHand Hand = null!;
    public Label CountText = null!, BenefitText = null!;
    public SceneObject[] CollectedObjects = [];
    public GemsOfferGUIElement OfferGUIElements = null!;
    public SceneObject BenefitObj = null!;

    RobotNameType robot;
    int cardsCount;
    string mark = "";

    public event Action? OnPurchaseCompleted;

    bool IsTaken => CustomPlayerPrefs.GetBool(mark);
    RarityType Rarity => ServiceLocator.GetManager<VehicleManager>().GetRarity(robot);

    public void Initialize(RobotNameType robotType, int cardsCount, string purchaseKey, int elementIndex)
    {
        robot = robotType;
        mark = FragmentsRobots.MarkOf(robot, purchaseKey);
        this.cardsCount = cardsCount;
        Hand.Show(robot, cardsCount);
        CountText.SetConvertedValue(cardsCount, CountConverter.XPrefix);
        OfferGUIElements.Initialize(StoreOffer.Once(purchaseKey), cardsCount);
        ShowTakenState();
        // The first pack, at index 0, has no benefit badge. At index 1 an Epic robot's pack reads
        // "x1.25", and from index 2 on "x1.50".
        BenefitObj.Active = elementIndex > 0;
        BenefitText.Text = FormattableString.Invariant($"x{BenefitOf(Rarity, isLargest: elementIndex > 1):F2}");
    }

    protected override void OnActivated() =>
        Listen<Action<string>>(_ => Take(), it => OfferGUIElements.OnOfferPress += it, it => OfferGUIElements.OnOfferPress -= it);

    static float BenefitOf(RarityType rarity, bool isLargest) => rarity switch
    {
        RarityType.Common => isLargest ? 1.25f : 1.13f,
        RarityType.Rare or RarityType.Epic => isLargest ? 1.5f : 1.25f,
        RarityType.Legendary => isLargest ? 2.5f : 1.5f,
        _ => 1,
    };

    void ShowTakenState()
    {
        foreach (var sign in CollectedObjects) sign.Active = IsTaken;
        OfferGUIElements.Object.Active = !IsTaken;
    }

    void Take()
    {
        if (IsTaken) return;
        // The mark is set before the redraw, which reads it, and before the event, so that a
        // repeated press stops at the check above.
        CustomPlayerPrefs.SetBool(mark, true, isSaveImmediately: true);
        ShowTakenState();
        SingleCardsPopup.ShowVisual(Prizes.CardsOf(Rarity), cardsCount, "", robot, Hand.Portraits[0].Sprite);
        OnPurchaseCompleted?.Invoke();
    }
}
