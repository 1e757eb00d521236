/*
 * Builds the scenes for covering and uncovering the window during a transition. Settings hands out
 * Half as the template for each direction, and both directions use the same doors, badge and
 * timings with the start and finish swapped. Half makes one FeedbackPlayer that moves both doors
 * and scales the badge together. DoorSlide does the moving by writing anchors, so positions here
 * are shares of the window and not pixels.
 */
namespace Screens;

/// <summary>The transition: two garage doors meet behind the robot's badge, and part again.</summary>
public static class Shutters
{
    const float SlideSeconds = 0.3f, EdgeHeight = 56, BadgeSize = 300;

    /// <summary>
    /// Both times are derived from the slide of 0.3 seconds: 0.4 for the transition and 0.35 for
    /// the destroying. Each must stay longer than the slide, or the doors could be cut off on their
    /// way.
    /// </summary>
    public static TransitionSettings Settings => new()
    {
        TransitionIn = new(() => Half(closing: true)),
        TransitionOut = new(() => Half(closing: false)),
        ReferenceResolution = new(Theme.PhoneWidth, 1920),
        TransitionTime = SlideSeconds + 0.1f,
        DestroyTime = SlideSeconds + 0.05f,
    };

    public static TransitionManager Manager() =>
        new() { TransitionTemplate = new(() => Ui.Canvas("Transition", GuiLayers.CoverOrder, navigable: false).With(new Transition())) };

    static SceneObject Half(bool closing)
    {
        // The names tell where a door stands, the argument which of its edges meets the other: the
        // lower door's top, the upper door's bottom. Closed, the lower one spans 0 to 0.5 and the
        // upper 0.5 to 1; open, they lie just outside, at -0.5 to 0 and 1 to 1.5.
        var (lower, upper) = (Door(Alignment.Top), Door(Alignment.Bottom));
        var badge = Ui.Tile(Theme.Yellow, BadgeSize, "icons/robot");
        var (hidden, whole) = (Vector3.Zero, Vector3.One);
        var motion = new FeedbackPlayer(
            new SoundFeedback("sounds/whoosh"),
            Slide(lower, open: -0.5f, closed: 0),
            Slide(upper, open: 1, closed: 0.5f),
            new ScaleFeedback
            {
                Target = badge.Transform, From = closing ? hidden : whole, To = closing ? whole : hidden,
                Seconds = SlideSeconds, Ease = closing ? Ease.OutBack : Ease.OutCubic,
            })
        { Unscaled = true, PlaysWhenActivated = true };
        return Ui.Box("Shutters").Stretched().Backed(Sprite.White).Tinted(Colour.White.WithAlpha(0))
            .Holding(lower, upper, badge).With(motion);

        DoorSlide Slide(SceneObject door, float open, float closed) => new()
        {
            Target = door.UiRect, From = closing ? open : closed, To = closing ? closed : open,
            Seconds = SlideSeconds, Ease = Ease.InOutCubic,
        };
    }

    static SceneObject Door(Alignment edge)
    {
        const int Ribs = 6;
        const float RibSpacing = 220;
        // Turns a distance from the meeting edge into an offset into the door: down from a top
        // edge, up from a bottom one. The six ribs thus lie 220 to 1320 from where the doors meet.
        float inwards = edge == Alignment.Top ? -1 : 1;
        return Ui.Image(Plates.Wash(Theme.Night)).Named("Door").Stretched()
            .Holding(Enumerable.Range(1, Ribs).Select(rib => Strip(Theme.Deep, Theme.Lift * 1.5f, rib * RibSpacing)))
            .Holding(Strip(new(Theme.Ink, Theme.Ink), EdgeHeight + 2 * Theme.Lift, 0), Strip(Theme.Blue, EdgeHeight, Theme.Lift / 2));

        SceneObject Strip(Swatch swatch, float height, float from) => Ui.Image(Plates.Wash(swatch)).Across(edge, height, inwards * from);
    }

    /// <summary>Moves a door of half the window's height by its anchors, so that it fits any window.</summary>
    sealed class DoorSlide : ChangeFeedback<UiRect, float>
    {
        protected override float Read(UiRect target) => target.AnchorMin.Y;
        /// <summary>
        /// Both anchors move together, half a window apart, so the door keeps its height while it
        /// slides.
        /// </summary>
        protected override void Write(UiRect target, float value) => target.SetAnchors(new(0, value), new(1, value + 0.5f));
        protected override float Between(float start, float finish, float share) => float.Lerp(start, finish, share);
    }
}
