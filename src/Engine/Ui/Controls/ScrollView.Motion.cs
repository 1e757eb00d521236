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

    Vector2 velocity, pulled, toGlide, leftAt, overhung;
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

        // Content that has shrunk must not leave the window empty.
        if (!isCoasting && (Overhang.X < overhung.X || Overhang.Y < overhung.Y)) Coast();
        overhung = Overhang;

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
        var area = AreaOf(target);
        var free = Uncovered(area.Centre);
        var margin = new Vector2(RevealMargin);
        var (low, high) = (free.Min + margin, free.Max - margin);

        // A button says little without what it belongs to.
        for (var node = target.Object.Parent; node is not null && node != Content!.Object; node = node.Parent)
        {
            if (node.Transform is not UiRect rect) continue;
            var around = AreaOf(rect);
            for (int axis = 0; axis < 2; axis++)
                if (Moves(axis) && around.Size[axis] > high[axis] - low[axis]) around = area;
            var corner = Vector2.Min(area.Min, around.Min);
            area = new(corner, Vector2.Max(area.Max, around.Max) - corner);
        }
        GlideBy((Vector2.Max(low - area.Min, default) + Vector2.Min(high - area.Max, default)) * Onward);
    }

    /// <summary>The window without what bars that float over its ends hide of it, in line with that point.</summary>
    Rect Uncovered(Vector2 point)
    {
        const int Steps = 20;
        var (whole, low, high) = (Window.Area, Window.Area.Min, Window.Area.Max);
        for (int axis = 0; axis < 2; axis++)
        {
            if (!Moves(axis)) continue;
            float step = whole.Size[axis] / Steps;
            for (int i = 0; i < Steps / 2 && IsCovered(axis, low[axis] + 1); i++) low[axis] += step;
            for (int i = 0; i < Steps / 2 && IsCovered(axis, high[axis] - 1); i++) high[axis] -= step;
        }
        return low.X < high.X && low.Y < high.Y ? new(low, high - low) : whole;

        bool IsCovered(int axis, float place)
        {
            var probe = Vector2.Clamp(point, whole.Min, whole.Max).WithElement(axis, place);
            return Touches.TopAt(Window.ToScreen(probe))?.IsWithin(Object) != true;
        }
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
