/*
 * Builds the rating popup: a robot picture, a paragraph, a row of stars, and a row with the store
 * and rate buttons. The RateUsPopup script receives the two star sprites, the buttons and the star
 * lists here, and handles the presses itself.
 */
namespace Screens;

/// <summary>Five stars to choose from, and the two ways to the store.</summary>
static class RatingDialog
{
    const int StarCount = 5;
    const float StarSize = 144, ButtonWidth = 408, ButtonHeight = 132;

    public static SceneObject Build()
    {
        // The script is made first because the star loop fills its lists and the final row places
        // buttons that it already holds.
        var script = new RateUsPopup
        {
            EnabledStarTexture = Assets.Load<Sprite>("icons/star"),
            DisabledStarTexture = Assets.Load<Sprite>("icons/star-empty"),
            RateButton = Button("rating.rate", Theme.Green).Named("Rate").Calls<RateUsPopup>(popup => popup.OnRateButtonClick()),
            DiasableButton = Ui.Box("NoRating").Sized(ButtonWidth, ButtonHeight).Backed(Plates.Well(Theme.Radius))
                .Holding(Ui.Paragraph("rating.rate", Theme.LabelText).Stretched(Theme.Gap)),
        };
        var stars = Ui.Row(gap: Theme.Gap / 2).Padded(Theme.Gap).Backed(Plates.Panel(Theme.Steel)).Filling();
        // Names count from 1 but the lists from 0: Star1 is Stars[0]. Button and picture are added
        // in the same pass, so one index fits both lists.
        for (int star = 1; star <= StarCount; star++)
        {
            stars.Holding(Ui.Pressable(Ui.Icon("icons/star-empty", StarSize).As(out Image picture))
                .Named($"Star{star}").Sized(StarSize).As(out Button button));
            script.Stars.Add(button);
            script.StarsTextures.Add(picture);
        }
        var robot = Ui.Box().High(320).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(480),
            Ui.Icon("robots/rocky", 320),
            Ui.Icon("icons/heart", 104).Pinned(Alignment.Centre, 190, 90).With(new Beckon()));
        var store = Button("rating.store", Theme.Blue).Named("Store").Calls<RateUsPopup>(popup => popup.OpenStore());
        var content = Ui.Column(robot, Ui.Paragraph("rating.about").Filling(), stars,
            Ui.Row(store, script.RateButton, script.DiasableButton));
        return Ui.Popup(PopupType.RateUsPopup, "rating.title", content, script, Theme.Orange);
    }

    static SceneObject Button(string term, Swatch swatch) =>
        Ui.Button(term, swatch, textSize: Theme.LabelText).Sized(ButtonWidth, ButtonHeight);
}
