/*
 * Teaches walking under a dimmed overlay that closes once the movement stick is held or dragged.
 * Build lays out the pictures for each device and puts the touch filter on the overlay's blocker.
 * Each frame moves the filter's gap and the guiding hand to the stick, until Finish lets the base
 * class hide the popup.
 */
namespace Screens;

/// <summary>Shows how to walk, until the robot does.</summary>
public sealed class MovementTutorialPopup() : ControlLessonPopup("movement")
{
    /// <summary>Leads a hand round over the stick, for whoever would drag that.</summary>
    TrajectoryMovingUIElement movingPointer = null!;

    /// <summary>Covers everything but the stick.</summary>
    readonly TutorialTouchBlocker dimmer = new();

    /// <summary>
    /// Null if no movement stick is found; the first frame then ends the lesson.
    /// </summary>
    TouchJoystick? joystick;

    public static SceneObject Build()
    {
        var lesson = new MovementTutorialPopup { TouchBlockerCanClose = true };
        var hand = Ui.Box("Hand").Sized(0).Holding(Ui.Icon(TrainingIcons.Mouse, 130).As(out Transform mouse));
        lesson.movingPointer = hand.Add(new TrajectoryMovingUIElement
        {
            Target = mouse, PathStrategy = new InfinitySignPathStrategy { Scale = 70 }, Duration = 2.2f,
        });
        var (mouseAndKeys, keys, stick) =
            (Ui.Box("ByMouse").Stretched().Holding(KeysAtRobot.Walking(), hand), KeysAtRobot.Walking(), KeysAtRobot.Stick());
        var pictures = Ui.Box("Pictures").Stretched().Holding(mouseAndKeys, keys, stick).With(new DeviceHint(mouseAndKeys, keys, stick));
        var popup = Ui.Overlay(PopupType.MovementTutorialPopup, pictures, lesson).Dimming(0.5f);
        popup.Find(Ui.Blocker)!.With(lesson.dimmer);
        return popup.With(new PopupZoom());
    }

    protected override void OnCreated() => joystick = ControlsManager.FindStick(PlayerControlsType.Movement);

    protected override void OnActivated()
    {
        base.OnActivated();
        // Reported on opening, so waving the lesson away does not withhold the step.
        ReportStep();
        Objects.First<ControlsManager>()?.SetControlActiveByType(PlayerControlsType.Movement, true);
        joystick?.Get<ShyStick>()?.IsTaught = true;
        if (joystick is not null) Listen(joystick.Dragged, Finish);
    }

    protected override void OnDeactivated() => joystick.Live()?.Get<ShyStick>()?.IsTaught = false;

    protected override void OnFrame(float dt)
    {
        // Keys that were down before it opened drag nothing anew.
        if (joystick.Live() is { IsHeld: false } stick) PointAt(stick.TouchPoint, stick.UiRect.Width / 2 * stick.UiRect.Canvas!.Scale);
        else Finish();
        // Comes last because Finish only sets a flag, which this reads in the same frame.
        base.OnFrame(dt);
    }

    /// <summary>In every frame: the window may be resized under it.</summary>
    void PointAt(Vector2 pixel, float radius)
    {
        var centre = dimmer.UiRect.FromScreen(pixel);
        dimmer.AllowedClickAreas = [centre];
        // Measuring between two converted points turns pixels into the image's units. A stick 200
        // wide at canvas scale 1.5 gives 150 pixels, which is 100 units where one unit spans 1.5
        // pixels.
        dimmer.Radius = Vector2.Distance(centre, dimmer.UiRect.FromScreen(pixel + new Vector2(radius, 0)));

        var place = UiRect.Canvas!.FromScreen(pixel);
        bool isThere = movingPointer.IsMoving && Vector2.Distance(movingPointer.Transform.Position.XY, place) < 1;
        // The path moves the mouse icon inside the hand, so this distance changes only with the
        // stick or window. Restarting in every frame would hold the icon at the start of its path.
        if (isThere || !movingPointer.IsRunning) return;
        movingPointer.ResetMovement();
        movingPointer.Transform.Position = new(place, 0);
        movingPointer.UpdateInitialPosition();
        movingPointer.StartMovement();
    }
}
