/*
 * Builds and runs the treasure page, where one purchase opens the gems of the lands that are won.
 * Build and Hoard make the tree and fill the fields; OnActivated then creates a row for each land,
 * sets up the offer and starts the bounce. Gems leave through a row's own button or through
 * TakeAllGems, and both paths use the row's Take. Purchases and collections end in Refresh, which
 * derives what is visible from the treasure model and the rows, so no state of its own has to be
 * kept in step.
 */
namespace Screens;

/// <summary>The treasure: an offer that is taken once, and from then on pays gems for each land that is won.</summary>
public sealed class TreasureGemsOfferPopup : GUIPopup
{
    const float RowHeight = 180, RowGap = 18;
    const float BounceDelay = 0.5f, BounceSeconds = 0.2f, BounceRest = 1, BounceScale = 1.15f;

    static readonly StoreOffer Offer = StoreOffer.Once("treasure_gems");
    static readonly AssetRef<AudioClip> GrantSound = "sounds/level-up";
    /// <summary>
    /// The rows come from a method, so every row gets its own element and fields.
    /// </summary>
    static readonly Template Row = new(TreasureUIElement.Build);
    static readonly Swatch Cave = new(0x1FA58E, 0x17405E);

    SceneObject landRows = null!;
    GemsOfferGUIElement offerButton = null!;
    Transform bounceTarget = null!;

    /// <summary>Stands in place of the offer's button once that is taken.</summary>
    SceneObject grantedMark = null!;

    /// <summary>Takes the gems of all lands that are won; its heap says how many.</summary>
    SceneObject takeAll = null!;

    /// <summary>Gone while there is nothing to take.</summary>
    SceneObject heap = null!;

    Label heapText = null!;
    TranslatedText about = null!;

    List<TreasureUIElement> createdElements = [];

    internal static TreasureGemsModelController Treasure => OffersManager.Treasure;

    /// <summary>The hoard with its offer, and beside or below it the share of each land.</summary>
    public static SceneObject Build()
    {
        var popup = new TreasureGemsOfferPopup();
        // The column widths belong to the scroll's sizes below: 1000 fits in 1032, and two of 810
        // make 1620 in 1670.
        var lands = Ui.Grid(1, default, RowGap).Padded(Theme.Gap / 2).As(out popup.landRows)
            .InColumns(tall: (1, new(1000, RowHeight)), wide: (2, new(810, RowHeight)));
        // With two columns and an odd number of lands, the last row holds a single land, which
        // then keeps its column and is not centred.
        lands.Require<Grid>().CentresLastRow = false;
        var content = Ui.Box().Holding(
            popup.Hoard().Placed(new(new(0, 560), new(1010, 500)), new(new(-850, 0), new(770, 1174))),
            Ui.Scroll(lands).Placed(new(new(0, -260), new(1032, 1100)), new(new(404, 0), new(1670, 1200))));
        return Ui.Page(PopupType.TreasureGemsOfferPopup, "treasure.title", content, popup, Theme.Cyan, [Currency.Gems]);
    }

    public void OnOfferPressed()
    {
        // The row buttons also lead here while the offer is open, so both conditions are tested
        // here for every caller.
        if (IsHidden || Treasure.IsOfferPurchased()) return;
        Till.Purchase(Offer, () =>
        {
            // This must come before Refresh, which reads the purchase back from the model to
            // choose what to show.
            Treasure.SetOfferPurchased(true);
            Audio.Play(GrantSound);
            Refresh();
        }).Forget();
    }

    /// <summary>
    /// The row has already given and recorded its gems, so a redraw is enough.
    /// </summary>
    public void OnTreasureCollected() => Refresh();

    protected override void OnActivated()
    {
        base.OnActivated();
        // The argument is worked out first, so the rows are in place before the offer shows their
        // total and before Refresh reads them.
        offerButton.Initialize(Offer, rewardCount: InitializeTreasures(), term: "treasure.take");
        Listen(offerButton.OnOfferPress, _ => OnOfferPressed());
        Refresh();
        this.CallAfter(BounceDelay, false, StartBounce);
    }

    /// <summary>Gives the gems of all rows together.</summary>
    int InitializeTreasures()
    {
        if (!ServiceLocator.TryGetManager(out OffersManager? offers))
        {
            // Without the manager the page still opens: the total is 0 and createdElements stays
            // as it was, an empty list at first.
            Log.Error("[TreasureGemsOfferPopup] OffersManager not found!");
            return 0;
        }
        var lands = offers.GetTreasureGemsData();
        createdElements = landRows.KeepChildren<TreasureUIElement>(lands.Count, Row);
        // Rows and lands are paired by position, and a row must have its land before RefreshState
        // can read it.
        foreach (var (row, land) in createdElements.Zip(lands)) row.Initialize(land, this);
        return lands.Sum(land => land.GemsCount);
    }

    void Refresh()
    {
        foreach (var row in createdElements) row.RefreshState();
        // Collected rows go to the end and the others keep their order, since false sorts before
        // true and the sort is stable. OrderBy reads all rows before the first one moves.
        foreach (var (place, row) in createdElements.OrderBy(row => row.IsCollected).Index()) row.Object.ChildIndex = place;

        bool isGranted = Treasure.IsOfferPurchased();
        offerButton.Object.Active = !isGranted;
        about.Term = isGranted ? "treasure.shares" : "treasure.about";
        var ready = createdElements.FindAll(row => row.IsCollectable);
        // Just one of the three in this place is active: the offer before the purchase, the
        // take-all button while gems wait, and the mark when none do.
        takeAll.Active = isGranted && ready.Count > 0;
        grantedMark.Active = isGranted && ready.Count == 0;
        heap.Active = !grantedMark.Active;
        // The offer button was given this same label for its total, so it is rewritten only after
        // the purchase. Two ready rows of 50 and 70 gems show 120.
        if (takeAll.Active) heapText.SetConvertedValue(ready.Sum(row => row.Gems));
        Object.Require<FocusScope>().First =
            isGranted ? takeAll.Require<Button>() : offerButton.Button.Button;
    }

    void TakeAllGems()
    {
        if (IsHidden) return;
        // The list is made before any gems are taken, because a collected row is no longer
        // collectable and would drop out of the sum below.
        var ready = createdElements.FindAll(row => row.IsCollectable);
        foreach (var row in ready) row.Take();
        PrizeFlight.Play(new Prize.Gems(ready.Sum(row => row.Gems)), from: heapText);
        Refresh();
    }

    /// <summary>
    /// A round lasts 0.2 + 0.2 + 1 = 1.4 seconds, and the first starts half a second after the
    /// popup opens.
    /// </summary>
    void StartBounce() => Tweens.Sequence().BindTo(this)
        .Append(bounceTarget.TweenScale(BounceScale, BounceSeconds).Eased(Ease.OutQuad))
        .Append(bounceTarget.TweenScale(1, BounceSeconds).Eased(Ease.InQuad))
        .Wait(BounceRest).Looped();

    SceneObject Hoard()
    {
        var cart = Ui.Box().Holding(Ui.Image(Lights.Rays).Tinted(Theme.Good).Sized(740), Ui.Icon("heaps/gems-5", 540))
            .Placed(new(new(-280, 0), new(540), Scale: 0.66f), new(new(0, 240), new(540), Scale: 1));
        // This must be built before the offer button, which takes the count label as an argument.
        heap = Ui.Amount("icons/gem", size: 96).Having(out Label count)
            .Placed(new(new(210, 166), new(500, 130)), new(new(0, -110), new(600, 130)));
        // The box around the button is what bounces. The take-all button and the mark are its
        // siblings, so they keep still.
        var offer = Ui.Box().Holding(Ui.OfferButton(530, 156, count).As(out offerButton));
        bounceTarget = offer.Transform;
        var granted = Ui.Row(Ui.Icon("icons/check", 80), Ui.Title("treasure.open", Theme.ButtonText))
            .With(new Arrival { FromScale = 1.6f });
        heapText = count;
        Ui.Button("reward.all", Theme.Green).Named("TakeAll").Stretched().Sounding("sounds/reward")
            .Calls<TreasureGemsOfferPopup>(it => it.TakeAllGems()).As(out takeAll);
        return Ui.Panel(Cave).Named("Hoard").Holding(cart, heap,
            Ui.Paragraph("treasure.about", 40).Tinted(Colour.White).As(out about)
                .Placed(new(new(210, 24), new(530, 150)), new(new(0, -266), new(660, 160))),
            Ui.Box().Holding(offer, takeAll, granted.As(out grantedMark))
                .Placed(new(new(210, -144), new(500, 156)), new(new(0, -456), new(600, 156))));
    }
}
