/*
 * Runs the popup that asks for a rating. Build makes the row of stars and the two ways to the
 * store; OnActivated listens to the stars and shows the present choice. Choosing a star only swaps
 * pictures and uncovers the rate button. Both ways end in Answer, which records the click,
 * restarts the advertisements' cooldown, runs the given action and hides the popup.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>Asks for one to five stars, and then sends the player to the store. Their number changes nothing.</summary>
[Dormant]
public sealed class RateUsPopup : GUIPopup
{
    const int StarCount = 5;
    const float LeaveSeconds = 0.1f, StarSize = 144, ButtonWidth = 408, ButtonHeight = 132;

    internal readonly List<Image> StarsTextures = [];
    internal readonly Sprite EnabledStarTexture = Assets.Load<Sprite>("icons/heart");
    readonly Sprite disabledStarTexture = Assets.Load<Sprite>("icons/heart-empty");
    readonly List<Button> stars = [];

    /// <summary>A dull plate stands in for it until a star is chosen.</summary>
    internal SceneObject RateButton = null!;

    SceneObject dullPlate = null!;

    /// <summary>-1 until a star is chosen.</summary>
    int SelectedStarIndex { get; set; } = -1;

    static ReviewController Reviews => GetManager<ApplicationManager>().ReviewController;

    public static SceneObject Build()
    {
        var popup = new RateUsPopup();
        var robot = Ui.Box().High(320).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(480),
            Ui.Icon("robots/rocky", 320),
            Ui.Icon("icons/heart", 104).Pinned(Alignment.Centre, 190, 90).With(new Beckon()));
        var store = Way("rating.store", Theme.Blue).Named("Store").Calls<RateUsPopup>(it => it.OpenStore());
        var rate = Way("rating.rate", Theme.Green).Named("Rate").Calls<RateUsPopup>(it => it.OnRateButtonClick()).As(out popup.RateButton);
        var dull = Ui.Box("NoRating").Sized(ButtonWidth, ButtonHeight).Backed(Plates.Well(Theme.Radius))
            .Holding(Ui.Paragraph("rating.rate", Theme.LabelText).Stretched(Theme.Gap)).As(out popup.dullPlate);
        var content = Ui.Column(robot, Ui.Paragraph("rating.about").Filling(), popup.Stars(), Ui.Row(store, rate, dull));
        return Ui.Popup(PopupType.RateUsPopup, "rating.title", content, popup, Theme.Orange);
    }

    /// <summary>
    /// Unlike the store button, this also records that the player has rated, and it asks
    /// ReviewController for the review.
    /// </summary>
    internal void OnRateButtonClick() => Answer(() =>
    {
        CustomPlayerPrefs.SetBool(GamePrefs.WAS_PLAYER_RATE_US, true);
        ReviewController.CameFromLink = true;
        Reviews.RequestReview();
    });

    protected override void OnActivated()
    {
        base.OnActivated();
        foreach (var (index, star) in stars.Index()) Listen(star.Clicked, () => Choose(index));
        // Draws the row before anything is pressed. At -1 that means empty pictures and the dull
        // plate; an earlier choice on this same popup is shown again.
        Choose(SelectedStarIndex);
    }

    void OpenStore() => Answer(() =>
    {
        // Without a store nothing opens, but the click is still recorded and the popup still
        // hides.
        if (Reviews.HasStore) App.OpenUrl(Reviews.StorePage);
    });

    void Choose(int star)
    {
        SelectedStarIndex = star;
        // Indices start at 0: choosing the third star passes 2, which fills pictures 0 to 2 and
        // empties 3 and 4. At -1 none is filled.
        foreach (var (index, picture) in StarsTextures.Index()) picture.Sprite = index <= star ? EnabledStarTexture : disabledStarTexture;
        // Just one of the two is active at a time, and both have the same size, so the row keeps
        // its width.
        RateButton.Active = star >= 0;
        dullPlate.Active = star < 0;
    }

    void Answer(Action goToStore)
    {
        // A press that comes when the popup is already hidden must not record or open anything
        // again.
        if (IsHidden) return;
        CustomPlayerPrefs.SetBool(GamePrefs.IS_RATE_US_WAS_CLICKED, true);

        // Whoever comes back from the store is not met by an advertisement.
        AdErrand.Ads.RestartCooldown();
        goToStore();
        Hide(LeaveSeconds);
    }

    SceneObject Stars()
    {
        var row = Ui.Row(gap: Theme.Gap / 2).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Steel)).Filling();
        // Names run from Star1 to Star5 but list indices from 0 to 4. Both lists grow together,
        // because Choose uses a button's index to find its picture.
        for (int star = 1; star <= StarCount; star++)
        {
            row.Holding(Ui.Pressable(Ui.Icon("icons/heart-empty", StarSize).As(out Image picture))
                .Named($"Star{star}").Sized(StarSize).As(out Button button));
            stars.Add(button);
            StarsTextures.Add(picture);
        }
        return row;
    }

    static SceneObject Way(string term, Swatch swatch) =>
        Ui.Button(term, swatch, textSize: Theme.LabelText).Sized(ButtonWidth, ButtonHeight);
}
