/*
 * Lays out a bundle's full page and passes on a press of its cross as a signal. Build makes the
 * title, the rewards and the button first, because SpecialOffer.Create needs them, and then
 * attaches both scripts to the page's one object. The page does not close itself: whoever opens it
 * has to listen to the signal.
 */
namespace Screens;

/// <summary>A bundle's page of its own: its face, and a cross.</summary>
public sealed class ClosableSpecialOffer : Script
{
    internal SpecialOffer Offer = null!;
    internal Button CloseButton = null!;

    public Signal OnCloseButtonClicked { get; } = new();

    internal static SceneObject Build(SpecialOffer.Look look)
    {
        const float TileSize = 260, ArtScale = 2.2f, CloseSize = 104;
        var title = Ui.Label(size: Theme.HeadlineText).Tinted(Theme.Gold).Filling().High(132);
        var rewards = Ui.Row().Padded(Theme.Gap).Backed(Plates.Well());
        var button = Ui.PriceButton(560, 168).Named("Take").Sounding("sounds/reward")
            .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f });
        // The offer's script gets the very objects that go into the column below, so filling them
        // in SpecialOffer.Initialize changes what the page shows.
        var page = new ClosableSpecialOffer { Offer = SpecialOffer.Create(TileSize, title, rewards, button) };
        var art = Ui.Box("Art").Holding(
            Ui.Image(Lights.Rays).Tinted(look.Swatch.Light.WithAlpha(0.8f)).Sized(1500), look.StillLife(ArtScale));
        var words = Ui.Column(gap: Theme.Margin,
            title, Ui.Text($"offer.{look.Name}.about", Theme.LabelText).Filling().High(64), rewards, button);
        return Ui.Box("Bundle").Stretched().Backed(Plates.Wash(look.Swatch)).Holding(
                art.ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? -580 : 0, wide ? 0 : 400)),
                words.Wide(1000).ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? 560 : 0, wide ? 0 : -470)),
                Ui.IconButton("icons/close", Theme.Red, CloseSize).Named(Ui.Close).As(out page.CloseButton)
                    .Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap))
            .With(page.Offer).With(page).With(new Stocking());
    }

    protected override void OnActivated() => Listen(CloseButton.Clicked, () => OnCloseButtonClicked.Raise());
}
