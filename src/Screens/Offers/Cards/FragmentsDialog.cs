/*
 * Builds the layout of the popup with the free packs: a strip of robots, a heading with a
 * countdown, and a scrolling list of three pages. The scripts are created first, as the layout's
 * Having and As calls fill their remaining fields. Packs are not built here: the popup's script
 * gets Pack as a template, and the pages start empty and inactive.
 */
namespace Screens;

/// <summary>The free packs of cards: the robots above, and the chosen one's three packs beside or below each other.</summary>
static class FragmentsDialog
{
    const int Pages = 3;
    const float SwitcherHeight = 280, TimerHeight = 72;

    static readonly Vector2 WidePack = new(760, 770), TallPack = new(1016, 376);

    public static SceneObject Build()
    {
        // The popup's script and the heading below share this one timer, so it needs a name of its
        // own.
        var timer = new FragmentsOfHeroesTimer();
        var script = new FragmentsOfHeroesOfferPopup
        {
            ContentParents = [.. Enumerable.Range(0, Pages).Select(_ => Page())],
            FragmentsOfHeroesUlementPrefab = new(Pack),
            FragmentsTimer = timer,
        };
        // The strip is centred 140 below the top, half of its 280. The heading starts at 280 and
        // the list at 352 plus half a gap, so a change to either height moves what lies below it.
        var content = Ui.Box().Holding(
            RobotStrip.Build().Having(out script.RobotNavigationController).Pinned(Alignment.Top, y: -SwitcherHeight / 2),
            ShopSection.Heading("fragments.renewal", Ui.Countdown(Theme.LabelText).Having(out timer.Countdown)).With(timer)
                .Across(Alignment.Top, TimerHeight, y: -SwitcherHeight),
            Ui.List(0, script.ContentParents).Stretched(0, 0, SwitcherHeight + TimerHeight + Theme.Gap / 2, 0).As(out script.ScrollRect));
        return Ui.Page(PopupType.FragmentsOfHeroesOfferPopup, "fragments.title", content, script, Theme.Orange,
            [Currency.Energy, Currency.Coins, Currency.Gems]);
    }

    static SceneObject Page() =>
        Ui.Grid(1, default, Theme.Gap).Named("Packs").Inactive().InColumns(tall: (1, TallPack), wide: (3, WidePack));

    static SceneObject Pack()
    {
        var swatch = RobotCardOffers.ForFree;
        var pack = new FragmentsOfHeroesUlement();
        var picture = Ui.Box("Picture").Holding(
            Ui.Image(Lights.Rays).Tinted(swatch.Light).Sized(560), RobotCardOffers.Hand(252).As(out pack.Hand));
        var taken = Ui.Row(gap: Theme.Gap / 2, Ui.Icon("icons/check", 76), Ui.Text(PriceButton.TakenTerm))
            .Sized(400, 140).Backed(Plates.Well()).With(new Arrival());
        pack.CollectedObjects = [taken];
        pack.BenefitObj = Ui.Column(gap: 0, Ui.Label().As(out pack.BenefitText), Ui.Text("fragments.value", Theme.SmallText))
            .Sized(184, 124).Backed(Plates.Tile(Theme.Red)).Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap);
        // The button and the taken mark have the same size and lie in the same box, so that either
        // can stand in the other's place.
        var action = Ui.Box("Action").Holding(
            Ui.OfferButton(400, 140).Named("Take").Sounding("sounds/reward").As(out pack.OfferGUIElements), taken);
        // In a tall window a pack is a low strip of 1016 by 376, with the picture on the left and
        // the rest on the right. In a wide one it is 760 by 770, and the parts stand below each
        // other.
        return Ui.Panel(swatch).Named("Pack").With(new Arrival { FromScale = 0.9f }).Holding(
            picture.Placed(tall: new(new(-235, 8), default, Scale: 0.72f), wide: new(new(0, 90), default, Scale: 1)),
            Ui.Label(size: Theme.HeadlineText - 12).As(out pack.CountText)
                .Placed(tall: new(new(170, 96), new(220, 110)), wide: new(new(0, -146), new(400, 110))),
            action.Placed(tall: new(new(270, -76), default), wide: new(new(0, -276), default)),
            pack.BenefitObj).With(pack);
    }
}
