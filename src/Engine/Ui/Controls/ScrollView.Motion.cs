namespace Engine;

// How the content follows the finger and the wheel, coasts, and springs back from beyond its ends.
public sealed partial class ScrollView
{
    /// <summary>Units per notch of the wheel.</summary>
    const float WheelStep = 220;

    /// <summary>Sharpness of coasting to a halt, of braking beyond an end, of springing back and of gliding to a goal.</summary>
    const float Friction = 2.5f, Brake = 30, Spring = 12, Glide = 18;

    /// <summary>Sharpness with which the speed of a fling follows the finger's.</summary>
    const float Grip = 25;

    /// <summary>The part of the window by which the content can be pulled beyond an end.</summary>
    const float Give = 0.3f;

    /// <summary>How much finger such a pull takes at first.</summary>
    const float Stiffness = 2;

    /// <summary>Units a second. Slower has stopped.</summary>
    const float RestingSpeed = 8;

    /// <summary>Units a second. At faster, a touch only stops the list and presses nothing in it.</summary>
    const float CatchingSpeed = 250;

    /// <summary>Room left beside what is revealed.</summary>
    const float RevealMargin = 24;

    Vector2 velocity, pulled, toGlide, leftAt;
    bool isDragged, isCoasting;

    /// <summary>The speed of the content, in units per second, y up.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            if (value != Vector2.Zero) Coast();
        }
    }

    public void Stop() => (velocity, toGlide, isCoasting) = (default, default, false);

    /// <summary>Halts the lists under a touch, and gives the one that was too fast for the touch to mean anything else.</summary>
    internal static ScrollView? Catch(SceneObject? touched)
    {
        ScrollView? caught = null;
        for (var control = Nearest(touched); control is not null; control = control.Outer)
        {
            if (control is not ScrollView view) continue;
            if (view.velocity.Length() > CatchingSpeed) caught = view;
            view.velocity = view.toGlide = default;
        }
        return caught;
    }

    /// <summary>The nearest list that goes up and down, else the nearest that goes sideways.</summary>
    internal static ScrollView? ForWheel(SceneObject? hovered)
    {
        ScrollView? sideways = null;
        for (var control = Nearest(hovered); control is not null; control = control.Outer)
        {
            if (control is not ScrollView { Reacts: true } view) continue;
            if (view.Moves(1)) return view;
            if (view.Moves(0)) sideways ??= view;
        }
        return sideways;
    }

    internal void Turn(float notches) => GlideBy(toGlide - Vector2.Zero.WithElement(Moves(1) ? 1 : 0, notches * WheelStep));

    internal override bool TakesDrag(Vector2? direction) =>
        direction is { } d ? MathF.Abs(d.X) > MathF.Abs(d.Y) ? Horizontal : Vertical : Horizontal || Vertical;

    internal override void OnDragBegin(PointerEvent pointer)
    {
        Stop();
        isDragged = true;
    }

    internal override void OnDrag(PointerEvent pointer)
    {
        var step = Window.FromScreen(pointer.Position) - Window.FromScreen(pointer.Position - pointer.Step);
        for (int axis = 0; axis < 2; axis++)
        {
            if (!Moves(axis)) continue;
            pulled[axis] += step[axis];
            Pull(axis, step[axis] * Onward[axis]);
        }
    }

    internal override void OnDragEnd(PointerEvent pointer)
    {
        isDragged = false;
        Coast();
    }

    internal override void Tick(float dt)
    {
        if (isDragged && dt > 0) velocity = Vector2.Lerp(velocity, pulled / dt, Maths.Damp(Grip, dt));
        pulled = default;

        // Code that places the content wins over what is left of a fling.
        if (isCoasting && Content?.AnchoredPosition != leftAt) Stop();
        if (isCoasting) isCoasting = Roll(0, dt) | Roll(1, dt);
        Report();
    }

    // A list that is hidden beyond an end must not come back that way.
    internal override void Interrupt()
    {
        for (int axis = 0; axis < 2; axis++)
            if (isCoasting && Content?.AnchoredPosition == leftAt && Moves(axis)) MoveTo(axis, Within(axis, Offset[axis]));
        Stop();
    }

    float Within(int axis, float offset) => Maths.Clamp(offset, 0, Travel[axis]);

    void Coast() => (isCoasting, leftAt) = (!isDragged, Content?.AnchoredPosition ?? default);

    void GlideTo(UiRect target)
    {
        var (area, window) = (AreaOf(target), Window.Area);
        var margin = new Vector2(RevealMargin);
        var shift = Vector2.Max(window.Min + margin - area.Min, default) + Vector2.Min(window.Max - margin - area.Max, default);

        // A bar may float over that edge of the list; in its middle nothing does.
        bool isCovered = Touches.TopAt(Window.ToScreen(area.Centre + shift))?.IsWithin(Object) != true;
        GlideBy((isCovered ? window.Centre - area.Centre : shift) * Onward);
    }

    void GlideBy(Vector2 distance)
    {
        velocity = default;
        for (int axis = 0; axis < 2; axis++) toGlide[axis] = Within(axis, Offset[axis] + distance[axis]) - Within(axis, Offset[axis]);
        Coast();
    }

    // Beyond an end the content follows less and less. The finger's way is worked back from that, so a catch there makes no jump.
    void Pull(int axis, float step)
    {
        float most = MathF.Max(1, Window.Size[axis] * Give);
        float inside = Within(axis, Offset[axis]), beyond = Offset[axis] - inside;
        float finger = inside + beyond * Stiffness * most / MathF.Max(1, most - MathF.Abs(beyond)) + step;

        inside = Within(axis, finger);
        beyond = finger - inside;
        MoveTo(axis, inside + beyond * most / (Stiffness * most + MathF.Abs(beyond)));
    }

    /// <summary>One frame without the finger; false once it has come to rest.</summary>
    bool Roll(int axis, float dt)
    {
        if (!Moves(axis))
        {
            velocity[axis] = toGlide[axis] = 0;
            return false;
        }

        float glided = toGlide[axis] * Maths.Damp(Glide, dt);
        float offset = Offset[axis] + glided + velocity[axis] * Onward[axis] * dt;
        float beyond = offset - Within(axis, offset);
        toGlide[axis] -= glided;
        velocity[axis] *= 1 - Maths.Damp(beyond == 0 ? Friction : Brake, dt);

        bool rests = MathF.Abs(velocity[axis]) < RestingSpeed && MathF.Abs(beyond) < Slack && MathF.Abs(toGlide[axis]) < Slack;
        MoveTo(axis, rests ? Within(axis, offset + toGlide[axis]) : offset - beyond * Maths.Damp(Spring, dt));
        if (rests) velocity[axis] = toGlide[axis] = 0;
        return !rests;
    }
}
