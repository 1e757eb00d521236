/*
 * Runs the treasure page: one offer, and a list of rows with the gems of each land. OnActivated
 * fills the rows, gives their total to the offer button, listens for its press and starts the
 * bounce. A purchase or a collected row ends in Refresh, which reads the treasure model again and
 * sets the rows, the offer and the focus from it. The public fields must be filled before the
 * popup is activated.
 */
namespace Screens;

/// <summary>The treasure: an offer that is taken once, and from then on pays gems for each land that is won.</summary>
public sealed class GemsTreasureOfferPopoup : GUIPopup
{
    const float BounceDelay = 0.5f, BounceSeconds = 0.2f, BounceRest = 1, BounceScale = 1.15f;

    static readonly StoreOffer Offer = StoreOffer.Once("treasure_gems");

    public SceneObject TasksContainer = null!;

    /// <summary>Carries a <see cref="TreasureUIElement"/>.</summary>
    public Template RowTemplate = null!;

    public GemsOfferGUIElement OfferGUIElement = null!;
    public Transform OfferButtonAnimationTarget = null!;

    /// <summary>Stands in place of the offer's button once that is taken.</summary>
    public SceneObject GrantedMark = null!;

    public AssetRef<AudioClip> GrantSound;

    List<TreasureUIElement> createdElements = [];

    internal static TreasureGemsModelController Treasure => PlayerProfile.GetModelController<TreasureGemsModelController>();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    public void OnBackButtonClicked() => Hide();

    public void OnOfferPressed()
    {
        // A press can still arrive while the popup leaves or after the offer is taken, and neither
        // may start a purchase.
        if (IsHidden || Treasure.IsOfferPurchased()) return;
        Till.Purchase(Offer, () =>
        {
            // The model is marked first because Refresh reads IsOfferPurchased to swap the button
            // for the mark.
            Treasure.SetOfferPurchased(true);
            Audio.Play(GrantSound);
            Refresh();
        }).Forget();
    }

    public void OnTreasureCollected(int gemsAmount)
    {
        // The rows are redrawn even when the amount is zero or less; just the reward popup is
        // skipped then.
        Refresh();
        if (gemsAmount <= 0) return;
        AutoModeCollectRewardPopup.Show([new() { rewardType = RewardType.Gems, count = gemsAmount }]);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // InitializeTreasures runs as an argument, so the rows exist before the offer is set up
        // and before Refresh walks over them.
        OfferGUIElement.Initialize(Offer, rewardCount: InitializeTreasures());
        Listen<Action<string>>(_ => OnOfferPressed(), it => OfferGUIElement.OnOfferPress += it, it => OfferGUIElement.OnOfferPress -= it);
        Refresh();
        this.CallAfter(BounceDelay, false, StartBounce);
    }

    /// <summary>Gives the gems of all rows together.</summary>
    int InitializeTreasures()
    {
        if (!ServiceLocator.TryGetManager(out OffersManager? offers))
        {
            Log.Error("[GemsTreasureOfferPopoup] OffersManager not found!");
            return 0;
        }
        var lands = offers.GetTreasureGemsData();
        createdElements = TasksContainer.KeepChildren<TreasureUIElement>(lands.Count, RowTemplate);
        foreach (var (row, land) in createdElements.Zip(lands)) row.Initialize(land, this);
        return lands.Sum(land => land.GemsCount);
    }

    void Refresh()
    {
        foreach (var row in createdElements) row.RefreshState();
        // False sorts before true and OrderBy is stable, so collected rows sink to the end and the
        // rest keep their order. With lands 1 and 3 collected out of four, the order becomes 2, 4,
        // 1, 3.
        foreach (var (place, row) in createdElements.OrderBy(row => row.IsCollected).Index()) row.Object.ChildIndex = place;

        bool isGranted = Treasure.IsOfferPurchased();
        OfferGUIElement.Object.Active = !isGranted;
        GrantedMark.Active = isGranted;
        // Once the offer is taken, focus starts at the first row that can be collected, or is null
        // when no row can.
        Object.Require<FocusScope>().First =
            isGranted ? createdElements.Find(row => row.IsCollectable)?.CollectButton : OfferGUIElement.Button.Button;
    }

    void StartBounce() => Tweens.Sequence().BindTo(this)
        .Append(OfferButtonAnimationTarget.TweenScale(BounceScale, BounceSeconds).Eased(Ease.OutQuad))
        .Append(OfferButtonAnimationTarget.TweenScale(1, BounceSeconds).Eased(Ease.InQuad))
        .Wait(BounceRest).Looped();
}
