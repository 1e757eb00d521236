/*
 * Serves as the base of the cards in the list of events, with the common poster and the lock over
 * it. A subclass calls Card while it is being built, which also fills the two lock fields. SetData
 * reads those fields, so it may run only after Card.
 */
namespace Screens;

/// <summary>A card in the list of events: a poster, on its side in a wide window. While its event is locked, it says why.</summary>
public abstract class EventElement : Script
{
    const float PictureSize = 380;

    /// <summary>
    /// Named for the shape of the window. EventsPopup takes them as the cell sizes of its grid.
    /// </summary>
    internal static readonly Vector2 TallSize = new(600, 1190), WideSize = new(1600, 840);

    SceneObject lockRoot = null!;
    Label lockText = null!;

    /// <summary>
    /// An override has to call this one, or the lock keeps its former state.
    /// </summary>
    public virtual void SetData(EventData data)
    {
        lockRoot.Active = !data.UnlockCondition.IsAvailable;
        // Written only while locked; otherwise the old text stays, hidden with its parent.
        if (lockRoot.Active) lockText.Text = data.UnlockCondition.LockDescription;
    }

    /// <param name="name">That of its terms.</param>
    protected SceneObject Card(string name, string icon, Swatch colours, params SceneObject[] content) =>
        Ui.Panel(colours).Named(name).Holding(
                Ui.Box("Picture").Placed(tall: new(new(0, 300), default, Scale: 1), wide: new(new(-390, 0), default, Scale: 1.4f)).Holding(
                    Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.45f)).Sized(580).Pinned(Alignment.Centre),
                    PosterPage.Emblem($"icons/{icon}", PictureSize).Pinned(Alignment.Centre)),
                Words().Holding(
                    Ui.Title($"event.{name}", 64).Sized(540, 84).Pinned(Alignment.Centre, y: 50),
                    Ui.Paragraph($"event.{name}.about", 42).Tinted(Colour.White).Sized(540, 150).Pinned(Alignment.Centre, y: -66))
                    .Holding(content),
                Locked())
            .With(this);

    /// <summary>Below the picture or right of it.</summary>
    static SceneObject Words() =>
        Ui.Box("Words").Placed(tall: new(default, default, Scale: 1), wide: new(new(370, 250), default, Scale: 1.2f));

    /// <summary>
    /// Has a Words box of its own, so the lock moves and grows just as the title and content do. In
    /// a wide window its y of -350 becomes 250 - 350 * 1.2 = -170.
    /// </summary>
    SceneObject Locked() => Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f))
        .Stretched(0, 0, 0, Theme.Lift).As(out lockRoot)
        .Holding(Words().Holding(
            Ui.Icon("icons/lock", 120).Pinned(Alignment.Centre, y: -350),
            Ui.Image(Plates.Well()).Sized(540, 96).Pinned(Alignment.Centre, y: -460)
                .Holding(Ui.Label(size: Theme.BodyText + 4).Stretched(Theme.Gap).As(out lockText))));
}
