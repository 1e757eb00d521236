namespace Screens;

/// <summary>A card of the list of events: a poster. While its event is locked, it says why.</summary>
public abstract class EventElement : Script
{
    const float PictureSize = 380;

    internal static readonly Vector2 Size = new(600, 1190);

    SceneObject lockRoot = null!;
    Label lockText = null!;

    public virtual void SetData(EventData data)
    {
        lockRoot.Active = !data.UnlockCondition.IsAvailable;
        if (lockRoot.Active) lockText.Text = data.UnlockCondition.LockDescription;
    }

    /// <param name="name">That of its terms.</param>
    protected SceneObject Card(string name, string icon, Swatch colours, params SceneObject[] content) =>
        Ui.Panel(colours).Named(name).Holding(
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.45f)).Sized(580).Pinned(Alignment.Centre, y: 300),
                PosterPage.Emblem($"icons/{icon}", PictureSize).Pinned(Alignment.Centre, y: 300),
                Ui.Title($"event.{name}", 64).Sized(540, 84).Pinned(Alignment.Centre, y: 50),
                Ui.Paragraph($"event.{name}.about", 42).Tinted(Colour.White).Sized(540, 150).Pinned(Alignment.Centre, y: -66))
            .Holding(content)
            .Holding(Locked())
            .With(this);

    SceneObject Locked() => Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f))
        .Stretched(0, 0, 0, Theme.Lift).As(out lockRoot)
        .Holding(
            Ui.Icon("icons/lock", 120).Pinned(Alignment.Centre, y: -350),
            Ui.Image(Plates.Well()).Sized(540, 96).Pinned(Alignment.Centre, y: -460)
                .Holding(Ui.Label(size: Theme.BodyText + 4).Stretched(Theme.Gap).As(out lockText)));
}
