/*
 * Shows one land of the treasure in one of three states: still to be won, with a progress bar;
 * won, with a button; or collected, with a mark. The states are not stored but worked out from the
 * completed lands and the treasure's records. Initialize must come first, as the rest reads its
 * land, and RefreshState must be called to show a change. A press either collects the gems or,
 * while the offer is not taken, is passed on to the popup.
 */
using static Game.GemsTreasureOfferPopoup;

namespace Game;

/// <summary>The gems that the treasure holds for one land.</summary>
public sealed class TreasureUIElement : Component
{
    public const string GoalTerm = "ui.tresuareGemsOffer.goToChapter.text", UnlockTerm = "ui.unlock";

    public Label CountText = null!, DescriptionText = null!, SliderText = null!;
    public Image IconImage = null!;
    public Slider Slider = null!;
    public Button CollectButton = null!;
    public TranslatedText CollectCaption = null!;
    public SceneObject ReadyMark = null!, CollectedMark = null!;

    TreasureGemsData land = null!;
    GemsTreasureOfferPopoup parentPopup = null!;

    public bool IsCollected => Treasure.IsLocationCollected(land.LocationNumber);

    /// <summary>Its land is won and its gems wait, whether or not the offer is taken yet.</summary>
    public bool IsCollectable => !IsCollected && CompletedLands >= land.LocationNumber;

    static int CompletedLands => PlayerProfile.GetModelController<LandsModelController>().CompletedCount;

    public void Initialize(TreasureGemsData data, GemsTreasureOfferPopoup popup)
    {
        land = data;
        parentPopup = popup;
        Object.Name = $"Land{land.LocationNumber}";
        CountText.SetConvertedValue(land.GemsCount, CountConverter.XPrefix);
        DescriptionText.Text = Texts.Format(GoalTerm, land.LocationNumber);
        land.IconReference.SetLoadedSpriteWithReferenceCheck(IconImage, Object.LifeToken);
    }

    public void RefreshState()
    {
        // With one land completed of the four needed, this gives 0.25 and the text "1/4". The
        // lower bound of 1 keeps a land number of 0 from dividing by zero.
        Slider.Value = Maths.Clamp01((float)CompletedLands / Math.Max(1, land.LocationNumber));
        SliderText.Text = $"{CompletedLands}/{land.LocationNumber}";
        Slider.Object.Active = !IsCollected && !IsCollectable;
        CollectButton.Object.Active = IsCollectable;

        // Until the treasure is taken the button only takes that, and must not promise gems.
        CollectCaption.Term = Treasure.IsOfferPurchased() ? PriceButton.TakeTerm : UnlockTerm;
        ReadyMark.Active = IsCollectable && Treasure.IsOfferPurchased();
        CollectedMark.Active = IsCollected;
    }

    public void OnCollectButtonClicked()
    {
        // Tested anew at each press, so that a land already recorded as collected does not pay
        // again.
        if (!IsCollectable || parentPopup.IsHidden) return;
        if (Treasure.IsOfferPurchased()) OnCollectButtonPressed();
        else parentPopup.OnOfferPressed();
    }

    void OnCollectButtonPressed()
    {
        var gems = new Prize.Gems(land.GemsCount);
        Prizes.Give(gems);
        // Recorded right after the gems are given and before the save is asked for, so that the
        // save is requested with both done. The flight afterwards is only for show.
        Treasure.CollectLocationReward(land.LocationNumber);
        PlayerProfile.SaveSoon();
        PrizeFlight.Play(gems, from: IconImage);
        parentPopup.OnTreasureCollected(land.GemsCount);
    }
}
