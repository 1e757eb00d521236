/*
 * Shows one land of the treasure and hands out its gems. Build makes the row, Initialize ties it
 * to a land and a popup, and RefreshState redraws it from the two models, so the popup calls it
 * after every change. A land is waiting for its win, ready or collected, and the progress bar, the
 * button and the dark cover stand for these three. A press buys the treasure or takes the gems,
 * depending on whether the offer has been taken.
 */
using static Screens.TreasureGemsOfferPopup;

namespace Screens;

/// <summary>The gems that the treasure holds for one land.</summary>
public sealed class TreasureUIElement : Component
{
    internal const string WaitingTerm = "treasure.waiting";

    internal Label CountText = null!;
    internal Button CollectButton = null!;
    internal TranslatedText CollectCaption = null!;
    Label descriptionText = null!, progressText = null!;
    Image icon = null!;
    Slider progress = null!;
    /// <summary>
    /// The button's two images are held apart from its caption so that RefreshState can hide them
    /// and leave the words.
    /// </summary>
    Image collectFace = null!, collectSocket = null!;
    SceneObject readyMark = null!, collectedMark = null!;

    /// <summary>
    /// Null until Initialize runs, so Gems, IsCollected and IsCollectable must not be read before
    /// that.
    /// </summary>
    TreasureGemsData land = null!;
    TreasureGemsOfferPopup parentPopup = null!;

    public int Gems => land.GemsCount;
    public bool IsCollected => Treasure.IsLocationCollected(land.LocationNumber);

    /// <summary>Its land is won and its gems wait, whether or not the offer is taken yet.</summary>
    public bool IsCollectable => !IsCollected && CompletedLands >= land.LocationNumber;

    static int CompletedLands => LandsManager.Model.CompletedCount;

    public static SceneObject Build()
    {
        // The right side keeps 230 for the bar or button and a gap on either side of it; the texts
        // end before that column.
        const float ActionWidth = 230, TextLeft = 200, TextRight = ActionWidth + 2 * Theme.Gap;
        var row = new TreasureUIElement();
        // Order matters, as later children are drawn on top: the gold rim lies under the slate
        // plate, and the collected cover over everything. The bar and the button share one place,
        // and RefreshState shows at most one of them.
        return Ui.Box("Land").With(row).Holding(
            Ui.Image(Plates.Rounded(Theme.Radius + 8)).Tinted(Theme.Gold).Stretched(-7).As(out row.readyMark),
            Ui.Image(Plates.Panel(Theme.Slate)).Stretched(),
            Ui.Icon(size: 150).Anchored(Alignment.Left, Theme.Gap, Theme.Lift / 2).As(out row.icon),
            Ui.Label(size: Theme.BodyText).Aligned(Alignment.Left).Stretched(TextLeft, TextRight, 22, 106).As(out row.descriptionText),
            Ui.Label(size: 60).Tinted(Theme.Good).Aligned(Alignment.Left).Stretched(TextLeft, TextRight, 74, 28).As(out row.CountText),
            Ui.Bar(Theme.Cyan, value: 0, height: 56).Wide(ActionWidth).Anchored(Alignment.Right, -Theme.Gap, -28).As(out row.progress)
                .Holding(
                    Ui.Text("ui.lands.title", Theme.SmallText).Tinted(Theme.Pale).Pinned(Alignment.Top, y: 24),
                    Ui.Label(size: Theme.BodyText).Pinned(Alignment.Centre).As(out row.progressText)),
            Ui.Button(PriceButton.TakeTerm, Theme.Green, textSize: Theme.LabelText).Named("Collect").Sized(ActionWidth, 112)
                .Anchored(Alignment.Right, -Theme.Gap).Sounding("sounds/reward")
                .Calls<TreasureUIElement>(it => it.OnCollectButtonClicked()).As(out row.CollectButton).Having(out row.CollectCaption)
                .As(out row.collectSocket).Having(out row.collectFace, "Face"),
            Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.55f)).Stretched().As(out row.collectedMark)
                .Holding(Ui.Tile(Theme.Green, 96, "icons/check").Pinned(Alignment.Right, -Theme.Gap - ActionWidth / 2)));
    }

    public void Initialize(TreasureGemsData data, TreasureGemsOfferPopup popup)
    {
        land = data;
        parentPopup = popup;
        Object.Name = $"Land{land.LocationNumber}";
        CountText.SetConvertedValue(land.GemsCount, CountConverter.XPrefix);
        var lands = ServiceLocator.GetManager<LandsManager>().All;
        // Land numbers start at 1 and the list at 0, so land 1 reads index 0. A number outside the
        // list gives an empty name and no exception.
        descriptionText.Text = lands.ElementAtOrDefault(land.LocationNumber - 1)?.Name ?? "";
        // The load is tied to the life of the row's object, as the row may go before the picture
        // arrives.
        land.IconReference.SetLoadedSpriteWithReferenceCheck(icon, Object.LifeToken);
    }

    public void RefreshState()
    {
        // With 3 lands won, the row of land 5 shows 0.6 and "3/5". Max keeps a land number of 0
        // from dividing by zero, and the clamp holds the bar at full when more lands are won than
        // needed.
        progress.Value = Maths.Clamp01((float)CompletedLands / Math.Max(1, land.LocationNumber));
        progressText.Text = $"{CompletedLands}/{land.LocationNumber}";
        progress.Object.Active = !IsCollected && !IsCollectable;
        CollectButton.Object.Active = IsCollectable;

        // Until the treasure is taken a press only takes that, so the row says what waits and leaves the button to the treasure.
        bool isOpen = Treasure.IsOfferPurchased();
        CollectCaption.Term = isOpen ? PriceButton.TakeTerm : WaitingTerm;
        // With alpha 0 the images vanish, but the button stays active and its press still leads to
        // the offer.
        collectFace.Colour = collectSocket.Colour = Colour.White.WithAlpha(isOpen ? 1 : 0);
        readyMark.Active = IsCollectable && isOpen;
        collectedMark.Active = IsCollected;
    }

    internal void OnCollectButtonClicked()
    {
        // The state is tested again at the press, since the button may be hit while the popup
        // leaves.
        if (!IsCollectable || parentPopup.IsHidden) return;
        if (Treasure.IsOfferPurchased()) OnCollectButtonPressed();
        else parentPopup.OnOfferPressed();
    }

    /// <summary>Gives the gems. Showing them is the caller's business.</summary>
    internal void Take()
    {
        // Nothing is tested here: a second call would give the gems again, so callers must check
        // IsCollectable first.
        Prizes.Give(new Prize.Gems(Gems));
        Treasure.CollectLocationReward(land.LocationNumber);
    }

    void OnCollectButtonPressed()
    {
        // The gems are recorded before the popup is told, because its refresh asks the model which
        // rows are collected.
        Take();
        PrizeFlight.Play(new Prize.Gems(Gems), from: icon);
        parentPopup.OnTreasureCollected();
    }
}
