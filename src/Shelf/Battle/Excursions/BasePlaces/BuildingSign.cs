/*
 * Gives its building a canvas with price and bar, and moves the status box to the building's place
 * on the screen. The canvas is an object of its own, not a child, so activation, deactivation and
 * destruction are passed on to it by hand. BuildingGemStatus fills in the numbers once OnCreated
 * has given it the building.
 */
using Game;

namespace Content;

/// <summary>Keeps the price of the next level over the building beside it.</summary>
sealed class BuildingSign : Script
{
    const float Width = 150, PlateHeight = 54, BarHeight = 22;

    static readonly Template Display = new(() =>
    {
        // Created before the widgets, because As writes them into its fields while the row and the
        // gauge are being built.
        var status = new BuildingGemStatus();
        var price = Ui.Row(Theme.Lift, Ui.Icon("icons/crystal", 44), Ui.Label(size: Theme.LabelText).As(out status.GemCounter))
            .High(PlateHeight).Padded(new Padding(14, 18, 0, 4)).Backed(Plates.Rounded(PlateHeight / 2)).Tinted(Theme.Ink.WithAlpha(0.8f));
        // The centre at -31 puts the bar's top at -20, one below the plate, which is 54 high
        // around 8 and ends at -19.
        var bar = Ui.Gauge(Theme.Cyan, BarHeight).Sized(Width, BarHeight).As(out status.ProgressBar)
            .Pinned(Alignment.Centre, y: -PlateHeight / 2 - 4);
        return Ui.Canvas("Sign", GameLayers.GaugeOrder, navigable: false)
            .Holding(Ui.Box("Status").Sized(0).Holding(bar, price.Pinned(Alignment.Centre, y: 8)).With(status));
    });

    /// <summary>From the building's feet to the sign.</summary>
    public float Height;

    BuildingGemStatus status = null!;
    Canvas canvas = null!;

    protected override void OnCreated()
    {
        canvas = Objects.Create<Canvas>(Display);
        status = canvas.InChildren<BuildingGemStatus>()!;
        status.Building = Require<Building>();
    }

    protected override void OnActivated() => canvas.Object.Active = true;
    /// <summary>
    /// The canvas may already be destroyed when a scene is torn down; Live then gives null and
    /// nothing happens.
    /// </summary>
    protected override void OnDeactivated() => canvas.Live()?.Object.Active = false;

    protected override void OnLateFrame(float dt)
    {
        // Runs late so that the sign follows this frame's movement; without a main camera it stays
        // where it was.
        if (Camera.Main is { } camera)
            status.Transform.Position = new(camera.WorldToCanvas(Transform.Position + Vector3.Up * Height, canvas), 0);
    }

    protected override void OnDestroyed() => Objects.Destroy(canvas.Live()?.Object);
}
