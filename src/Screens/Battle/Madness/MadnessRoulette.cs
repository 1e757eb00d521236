
/*
 * Builds the roulette's popup and leaves references to its movable parts in the popup script,
 * which fills and runs them later. Build stacks the wheel, the description, the earlier modifiers
 * and the button in one column. Window makes the wheel, while Card and EarlierCard serve as
 * templates from which items are created on demand.
 */
namespace Screens;

/// <summary>The popup that draws a modifier of madness: a strip of cards that runs past a pointer.</summary>
static class MadnessRoulette
{
    const float CardWidth = 300, CardHeight = 330, WindowHeight = 400, Width = 1000;
    /// <summary>Room is kept for what comes with the result, so that the frame does not jump.</summary>
    const float DescriptionHeight = 130, ButtonHeight = 140;
    /// <summary>Enough to hide the banner of the wave, which stands right behind the title.</summary>
    const float Dimming = 0.92f;

    public static SceneObject Build()
    {
        var popup = new MadnessRoulettePopup { ViewItemTemplate = new(EarlierCard) };
        // The button and the description start inactive. The popup activates both when the result
        // is announced, so the button cannot close it during the spin.
        var go = Ui.Button("madness.go", Theme.Yellow).Named("BringItOn").Wide(560).OnSpace().As(out popup.CloseButton).Inactive();
        var content = Ui.Column(
            Window(popup),
            Ui.Box().High(DescriptionHeight).Filling()
                .Holding(Ui.Paragraph(size: Theme.LabelText).Tinted(Colour.White).Stretched().As(out popup.DescriptionText).Inactive()),
            Ui.Column(gap: Theme.Lift,
                    Ui.Text("madness.earlier", Theme.SmallText).Tinted(Theme.Gold), Ui.Row().As(out popup.ExistingModifiersRoot))
                .As(out popup.ExistingModifiersPanel),
            Ui.Box().High(ButtonHeight).Filling().Holding(go));
        // Unscaled, so that a halted battle does not hold the sound back.
        popup.SpinFeedbacks = content.Add(new FeedbackPlayer(new SoundFeedback("sounds/roulette-spin")) { Unscaled = true });
        popup.ResultFeedbacks = content.Add(new FeedbackPlayer(new SoundFeedback("sounds/roulette-result")) { Unscaled = true });
        return Ui.Popup(PopupType.MadnessRoulettePopup, "madness.roulette", content, popup, Theme.Purple, closable: false, Width)
            .Dimming(Dimming).Focusing(go.Require<Button>());
    }

    static SceneObject Window(MadnessRoulettePopup popup)
    {
        // The strip's origin is where the left edge of its result comes to rest, less the overshoot.
        var strip = Ui.Box("Strip").Sized(0);
        // This gives -300 × 0.55 = -165. The strip stops with the result's left edge 0.05 × 300 =
        // 15 further right, at -150, which puts the middle of a card 300 wide exactly between the
        // pointers.
        var origin = Ui.Box("Origin").Sized(0).Pinned(Alignment.Centre, -CardWidth * (0.5f + MadnessRouletteRow.Overshoot)).Holding(strip);
        popup.RouletteRoot = strip.Add(new MadnessRouletteRow
        {
            GroupRectTransform = strip.UiRect, MadnessViewTemplate = new(Card), Gap = Theme.Gap,
        });
        // The mask is on the inner window alone: it cuts off the cards at the frame, while the
        // pointers, being its siblings, stay whole.
        return Ui.Box("Wheel").High(WindowHeight).Filling().Backed(Plates.Well()).Holding(
            Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(origin),
            Pointer().Pinned(Alignment.Top), Pointer().Pinned(Alignment.Bottom));
    }

    /// <summary>
    /// A square of 52 turned by 45 degrees becomes a diamond about 73.5 across.
    /// </summary>
    static SceneObject Pointer() => Ui.Image(Plates.Tile(Theme.Yellow, radius: 10)).Sized(52).Turned(0, 0, 45);

    /// <summary>
    /// The gold plate comes first, under the purple tile, and reaches 14 past the card, so when lit
    /// it shows as a frame.
    /// </summary>
    static SceneObject Card()
    {
        var view = new MadnessViewItem();
        return Ui.Box("Modifier").Sized(CardWidth, CardHeight).Holding(
                Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold).Stretched(-14).As(out view.FocusImage).Inactive(),
                Ui.Image(Plates.Tile(Theme.Purple)).Stretched(),
                Ui.Icon(size: 210).Pinned(Alignment.Centre, y: 36).As(out view.Icon),
                Ui.Label(size: Theme.BodyText + 2).Across(Alignment.Bottom, 64, y: Theme.Gap, margin: 14).As(out view.TitleText))
            .With(view);
    }

    /// <summary>
    /// It has no gold plate, so FocusImage stays unset.
    /// </summary>
    static SceneObject EarlierCard()
    {
        var view = new MadnessViewItem();
        var title = Ui.Label(size: Theme.SmallText).Wide(210).As(out view.TitleText);
        return Ui.Column(gap: 0, Ui.Icon(size: 96).As(out view.Icon), title).With(view);
    }
}
