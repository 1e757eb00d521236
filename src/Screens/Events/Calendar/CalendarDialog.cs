/*
 * Builds the calendar's page and the popup that offers its bonus, each as a tree of scene objects
 * around a script. The script is created first, because the tree fills its fields through As(out
 * ...) while it is put together, and the buttons call its handlers later. The grid of days is left
 * empty: Day is only handed over as a template. The helpers below keep buttons, timer and leaves
 * alike in size and wiring.
 */
namespace Screens;

/// <summary>The calendar: Jackie on the poster, and a leaf for every day on the way to her.</summary>
static class CalendarDialog
{
    /// <summary>
    /// Two such buttons and the gap between them fill exactly one line of the poster: twice
    /// HalfButton plus half of Theme.Gap is LineWidth.
    /// </summary>
    const float HalfButton = (PosterPage.LineWidth - Theme.Gap / 2) / 2, ButtonHeight = 124;
    const string Jackie = "robots/jackie";

    static readonly Swatch Meadow = new(0x4CC060, 0x1C6A5C);

    public static SceneObject Build()
    {
        var script = new RewardMonthPopup { DayTemplate = new(Day) };
        // Element 0 is the picture, which goes into the art, and element 1 the sentence, which
        // goes into the lines. The order matters, as both are fetched by index below.
        script.JackieGoal = [PosterPage.Emblem(Jackie), PosterPage.Sentence("calendar.jackie", 64)];
        // Both parts start hidden, so that the page shows one goal and not two on top of each
        // other.
        script.ChestGoal = [PosterPage.Emblem("chests/legendary/closed").Inactive(), PosterPage.Sentence("calendar.chest", 64).Inactive()];
        var lines = Ui.Column(gap: Theme.Gap / 2,
            script.JackieGoal[1],
            script.ChestGoal[1],
            Ui.Row(gap: Theme.Gap / 2,
                Button(PriceButton.TakeTerm, Theme.Green, HalfButton, popup => popup.OnGetButtonPressed()).As(out script.GetButton),
                Button("calendar.double", Theme.Blue, HalfButton, popup => popup.OnAdsMultiplierButtonPressed(), Ui.Icon("icons/video"))
                    .As(out script.MultiplierAdsButton)),
            Button("calendar.bonus", Theme.Yellow, PosterPage.LineWidth, popup => popup.OnMultiplierButtonPressed())
                .As(out script.MultiplierButton),
            Button("calendar.takeDouble", Theme.Green, PosterPage.LineWidth, popup => popup.OnGetWithOfferPressed())
                .Inactive().As(out script.GetButtonWithAdsOffer),
            PosterPage.Sentence("calendar.taken").Tinted(Theme.Gold).Inactive().As(out script.TakenNote),
            Timer().As(out script.Timer));
        // Seven columns in both placements, so a row is a week; only the size of the cells
        // differs, 136 by 258 or 228 by 292.
        var days = Ui.Grid(7, default, Theme.Gap / 2).Named("Days").Aligned(Alignment.Centre).With(new StaggeredEntry()).As(out script.Days)
            .Placed(new(default, new(136, 258), Columns: 7), new(default, new(228, 292), Columns: 7));
        var art = Ui.Box().Holding(script.JackieGoal[0], script.ChestGoal[0]);
        var content = PosterPage.Build(Meadow, art, lines, Ui.Box().Holding(days));
        return Ui.Page(PopupType.RewardMonthPopup, "calendar.title", content, script, Theme.Green).Toned(Meadow);
    }

    public static SceneObject Offer()
    {
        var script = new DailyBonusForCalendarOfferPopup();
        // The two gifts stand 130 to the left and right of the centre, with the label between them
        // and 110 below it.
        var picture = Ui.Box().High(380).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(600),
            Ui.Icon("icons/gift", 300).Pinned(Alignment.Centre, -130),
            Ui.Icon("icons/gift", 300).Pinned(Alignment.Centre, 130),
            Ui.Label("×2", 170).Tinted(Theme.Gold).Pinned(Alignment.Centre, y: -110).With(new Beckon()));
        var content = Ui.Column(picture, Ui.Paragraph("calendar.bonus.about", 42).Filling(), Ui.OfferButton(420).As(out script.Offer));
        return Ui.Popup(PopupType.DailyBonusForCalendarOfferPopup, "calendar.bonus", content, script, Theme.Green);
    }

    /// <summary>
    /// The handler receives the popup when the button is pressed, so the helper needs no reference
    /// to the script.
    /// </summary>
    static SceneObject Button(string term, Swatch swatch, float width, Action<RewardMonthPopup> onPress, SceneObject? beside = null) =>
        Ui.Button(term, swatch, beside).Sized(width, ButtonHeight).Calls(onPress);

    /// <summary>
    /// The label is caught while the well is built and then given to the Countdown, which writes
    /// the time into it.
    /// </summary>
    static SceneObject Timer() => Ui.Image(Plates.Well()).Named("Timer").Sized(PosterPage.LineWidth, 72)
        .Holding(Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).Stretched(Theme.Gap, Theme.Gap, 0, 0).As(out Label label))
        .With(new Countdown { Label = label });

    static SceneObject Day()
    {
        const float TabHeight = 56, AmountHeight = 56;
        var view = new CollectableMonthRewardView
        {
            CanCollectBackgroundSprite = Plates.Tile(Theme.Yellow),
            CanCollectDayBackgroundSprite = Plates.Tile(Theme.Green, TabHeight / 2),
            DefaultObjects = [Picture(default)],
            OverridenObjects = [Picture(Jackie).Inactive()],
        };
        // The icon is the image of the default picture itself, so a sprite set on Icon changes
        // that picture, while Jackie's stays as it is.
        view.Icon = view.DefaultObjects[0].Require<Image>();
        var leaf = Ui.Image(Plates.Panel(Theme.Slate, Theme.SmallRadius)).Stretched().As(out view.Background).Holding(
            Ui.Image(Lights.Rays).Sized(300).With(new Beckon()).Inactive().As(out view.ReadyRoot),
            view.DefaultObjects[0],
            view.OverridenObjects[0],
            Ui.Label(size: 42).Across(Alignment.Bottom, AmountHeight, Theme.Gap / 2, Theme.Lift).As(out view.Text),
            Ui.Image(Plates.Tile(Theme.Night, TabHeight / 2)).Sized(80, TabHeight).Anchored(Alignment.TopLeft).As(out view.DayBackground)
                .Holding(Ui.Label(size: 38).Tinted(Theme.Pale).Stretched(0, 0, 0, Theme.Lift).As(out view.DayText)),
            Ui.TakenCover(Theme.SmallRadius, checkSize: 84).As(out view.CollectedRoot),
            Ui.Indicator().As(out view.NewIndicator));
        var day = Ui.Pressable(leaf).Named("Day").As(out view.Button).With(view).Calls<CollectableMonthRewardView>(cell => cell.Collect());
        // Days that can't be collected have their button off, and must not turn grey for it.
        day.Require<ButtonLook>().GreysWhenOff = false;
        return day;

        // One placement for both the gift and Jackie, so that either fills the same spot on the
        // leaf.
        static SceneObject Picture(AssetRef<Sprite> sprite) => Ui.Icon(sprite).Placed(new(new(0, 8), new(122)), new(new(0, 10), new(164)));
    }
}
