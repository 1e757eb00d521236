using ActionKit;

namespace Game;

/// <summary>
/// A dark sheet with a hole through which the robot is seen. It hangs just before the camera instead of on a canvas, where
/// every step of the robot would repaint the whole window.
/// </summary>
public sealed class DarknessOverlay : Script
{
    /// <summary>How much larger the hole is at the top of its pulse.</summary>
    const float WideScale = 2;

    /// <summary>The sheet's distance from the camera, in distances of the camera's near plane.</summary>
    const float NearPlanes = 1.5f;

    /// <summary>Faces back along z, and is sized as if it stood at the robot.</summary>
    public MeshView Sheet = null!;

    /// <summary>Seconds of a fade, of the hole's growing or shrinking, and of the rest between those.</summary>
    public float FadeInDuration = 1, ScaleDuration = 1, ScaleCooldown = 2;

    Tween? fade, pulse;

    public void FadeIn()
    {
        Object.Active = true;
        Sheet.Material.Tint = Colour.White.WithAlpha(0);
        Sheet.Transform.LocalScale = Vector3.One;
        FadeTo(1, then: DarknessPulse);
    }

    public void FadeOut() => FadeTo(0, then: () => Object.Active = false);

    public void DarknessPulse() => pulse = Tweens.Sequence()
        .Wait(ScaleCooldown).Append(Sheet.Transform.TweenScale(WideScale, ScaleDuration).Eased(Ease.InOutSine))
        .Wait(ScaleCooldown).Append(Sheet.Transform.TweenScale(1, ScaleDuration).Eased(Ease.InOutSine))
        .Looped().BindTo(this);

    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is not { } camera || LevelManager.Player is not { } robot) return;
        var eye = camera.Transform;
        var toRobot = robot.Transform.Position + Vector3.Up - eye.Position;
        float share = NearPlanes * camera.Near / MathF.Max(camera.Near, Vector3.Dot(toRobot, eye.Forward));
        Transform.Position = eye.Position + toRobot * share;
        Transform.Rotation = eye.Rotation;
        Transform.LocalScale = new(share);
    }

    void FadeTo(float alpha, Action then)
    {
        fade?.Kill();
        pulse?.Kill();
        var material = Sheet.Material;
        fade = Tweens.Of(this, () => material.Tint, tint => material.Tint = tint, Colour.White.WithAlpha(alpha), FadeInDuration)
            .OnComplete(then);
    }
}
