namespace Engine;

/// <summary>A wish for where the main camera should be. Of the running ones the highest priority wins, on a tie the latest.</summary>
public sealed class VirtualCamera : Component
{
    const float Landscape = 16f / 9;

    /// <summary>What it keeps in the picture; without one it stays where it is put.</summary>
    public Transform? FollowTarget;

    /// <summary>Where it stands from its target, unless a <see cref="Framing"/> says otherwise.</summary>
    public Vector3 FollowOffset;

    /// <summary>Added to the target's place and followed with the same lag: lets the picture lean towards the aim.</summary>
    public Vector3 LookAhead;

    /// <summary>Seconds in which it makes up two thirds of the way to a target that moved, or to a new view; 0 follows rigidly.</summary>
    public float Lag;

    /// <summary>Vertical, in degrees, in a portrait window.</summary>
    public float FieldOfView = 46;

    /// <summary>How much nearer things look in a 16:9 window, which would otherwise show three times the width.</summary>
    public float WideZoom = 1;

    /// <summary>Seconds the main camera takes to come here from another virtual camera; 0 cuts.</summary>
    public float BlendTime = 0.6f;

    [Authored] int priority = 10;
    Vector3? focus;
    float? lens;
    bool forced;

    /// <summary>The one that places the main camera.</summary>
    public static VirtualCamera? Current => CameraDirector.Current;

    public int Priority
    {
        get => priority;
        set
        {
            if (priority == value) return;
            priority = value;
            if (IsRunning) CameraDirector.PutLast(this);
        }
    }

    /// <summary>The y angle alone, in degrees.</summary>
    public float Yaw
    {
        get => Transform.Euler.Y;
        set => Transform.Euler = Transform.Euler with { Y = value };
    }

    float ShownFieldOfView
    {
        get
        {
            float zoom = Maths.Lerp(1, WideZoom, Maths.InverseLerp(1, Landscape, Camera.Aspect));
            return 2 * MathF.Atan(MathF.Tan((lens ?? FieldOfView) * Maths.ToRadians / 2) / zoom) * Maths.ToDegrees;
        }
    }

    /// <summary>Puts it there at once, keeping the rotation. One that follows a target sets out from there.</summary>
    public void ForcePosition(Vector3 position)
    {
        Transform.Position = position;
        forced = true;
    }

    /// <summary>Drops the lag, for a target that jumped.</summary>
    public void Snap() => (focus, lens, forced) = (null, null, false);

    internal CameraPose Advance(float dt)
    {
        var rotation = Transform.Rotation;
        if (!FollowTarget.IsLive())
        {
            Snap();
            return new(Transform.Position, rotation, ShownFieldOfView);
        }

        lens = Lag > 0 && lens is { } before ? Maths.Lerp(before, FieldOfView, Maths.Damp(1 / Lag, dt)) : FieldOfView;
        var framing = Get<Framing>() is { Enabled: true } f ? f : null;
        var offset = framing is null ? FollowOffset : framing.Offset - rotation * Vector3.Forward * framing.Distance;
        var wanted = FollowTarget.Position + LookAhead;
        if (Get<Confiner>() is { Enabled: true } confiner)
            wanted = confiner.Hold(wanted, offset, rotation, Camera.SpreadOf(ShownFieldOfView));
        if (forced) (focus, forced) = (Transform.Position - offset, false);
        focus = Lag > 0 && focus is { } last ? Vector3.Lerp(last, wanted, Maths.Damp(1 / Lag, dt)) : wanted;

        // A composer without a framing only turns the camera, so that whoever placed it keeps the say over where it stands.
        var composer = Get<Composer>() is { Enabled: true } c ? c : null;
        if (composer is null || framing is not null) Transform.Position = focus.Value + offset;
        if (composer is not null)
            rotation = composer.Aim(focus.Value + (framing?.Offset ?? default) - Transform.Position, Camera.SpreadOf(ShownFieldOfView));
        return new(Transform.Position, rotation, ShownFieldOfView);
    }

    protected override void OnActivated()
    {
        (focus, lens) = (null, null);
        CameraDirector.PutLast(this);
    }

    protected override void OnDeactivated() => CameraDirector.Remove(this);
}
