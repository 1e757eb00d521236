using ActionKit;
using Game;

namespace Content;

/// <summary>Gives the rage beside it a bar, and keeps that over the enemy's head.</summary>
sealed class RageBar : Script
{
    const float Width = 240, Thickness = 38;

    /// <summary>Below the gauge of the robot, who fights at the enemy's feet.</summary>
    const int CanvasOrder = GameLayers.GaugeOrder - 1;

    static readonly Template Display = new(() => Ui.Canvas("Rage", CanvasOrder, navigable: false)
        .Holding(Ui.Gauge(Theme.Orange, Thickness).Sized(Width, Thickness).Inactive()));

    /// <summary>From the enemy's feet to the bar.</summary>
    public float Height;

    SceneObject? canvas;
    ProgressBar bar = null!;

    protected override void OnCreated()
    {
        canvas = Objects.Create(Display);
        Require<Rage>().RageProgressBar = bar = canvas.InChildren<ProgressBar>(inactiveToo: true)!;
    }

    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is { } camera && bar.Object.Active)
            bar.Transform.Position = new(camera.WorldToCanvas(Transform.Position + Vector3.Up * Height, canvas!.Require<Canvas>()), 0);
    }

    protected override void OnDestroyed() => Objects.Destroy(canvas.Live());
}
