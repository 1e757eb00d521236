/*
 * Follows the robot's weapon with a bar and a number that mean rounds while it is loaded and
 * seconds while it reloads. Build hangs the view below an object that OverRobot moves, and puts
 * the controller on that same object. At the first SpawnComplete with a CharacterReloadController
 * the controller adds its four handlers, which write to the view. The colour depends on both
 * currentAmmo and isReloading, so whatever changes either calls UpdateColour.
 */
namespace Screens;

/// <summary>Shows the rounds in the robot's weapon, or the seconds until it is loaded again.</summary>
public sealed class PlayerReloadIndicatorController : Script, IBusListener<LevelEvent>
{
    const string SecondsFormat = "F1";

    static readonly Colour Empty = new(1, 0, 0);

    /// <summary>Below this object.</summary>
    PlayerReloadIndicatorView view = null!;

    CharacterReloadController? controller;
    bool isReloading;
    int currentAmmo;

    public static SceneObject Build() => Ui.Box("Ammunition").Sized(0)
        .Holding(PlayerReloadIndicatorView.Build().As(out PlayerReloadIndicatorView view))
        .With(new OverRobot()).With(new PlayerReloadIndicatorController { view = view });

    public void OnBusEvent(LevelEvent e)
    {
        // Binds once, since a second pass would add each handler again. If the robot has no reload
        // controller the field stays null, and the next SpawnComplete tries again.
        if (e.Kind != LevelEventKind.SpawnComplete || controller is not null) return;
        if ((controller = LevelManager.Player?.Get<CharacterReloadController>()) is null) return;
        controller.OnAmmoChanged.Add(HandleWeaponAmmoChanged);
        controller.OnReloadProgressChanged.Add(HandleReloadProgressChanged);
        controller.OnWeaponReloadStart.Add(HandleWeaponReloadStart);
        controller.OnWeaponReloadStop.Add(HandleWeaponReloadStop);
        // The weapon may be loaded already, so its present state is shown without waiting for a
        // change.
        var (loaded, size) = controller.GetAmmoAmount();
        HandleWeaponAmmoChanged(loaded, size);
    }

    /// <summary>
    /// Only the view's object is switched off, not this script's own, which must still hear the bus
    /// to bind later.
    /// </summary>
    protected override void OnCreated() => view.Object.Active = false;
    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDestroyed()
    {
        controller?.OnAmmoChanged.Remove(HandleWeaponAmmoChanged);
        controller?.OnReloadProgressChanged.Remove(HandleReloadProgressChanged);
        controller?.OnWeaponReloadStart.Remove(HandleWeaponReloadStart);
        controller?.OnWeaponReloadStop.Remove(HandleWeaponReloadStop);
    }

    /// <summary>
    /// A magazine of size 0 means there is nothing to count, and hides the whole view; a later call
    /// with a larger size brings it back.
    /// </summary>
    void HandleWeaponAmmoChanged(int ammoLeft, int magazineSize)
    {
        (currentAmmo, view.Object.Active) = (ammoLeft, magazineSize > 0);
        view.Text.SetNumber(ammoLeft);
        view.ProgressBar.Set(ammoLeft, 0, magazineSize);
        UpdateColour();
    }

    void HandleReloadProgressChanged(float reloadTimeLeft, float reloadTime)
    {
        view.Text.SetNumber(reloadTimeLeft, SecondsFormat, Decimals.Format);
        // The bar fills as the time runs down: with 0.5 of 2 seconds left it is set to 1.5 of 2,
        // and the text reads 0.5.
        view.ProgressBar.Set(reloadTime - reloadTimeLeft, 0, reloadTime);
    }

    void HandleWeaponReloadStart() => SetReloading(true);

    void HandleWeaponReloadStop()
    {
        // The flag is cleared before the sound is considered, so the colour is right even when
        // nothing is played.
        SetReloading(false);

        // It also stops where the weapon is let go, as at the battle's end.
        if (controller!.GetAmmoAmount().Size > 0) Audio.Play("sounds/reloaded");
    }

    void SetReloading(bool reloading)
    {
        isReloading = reloading;
        UpdateColour();
    }

    void UpdateColour() => view.SetColor(currentAmmo != 0 && !isReloading ? Colour.White : Empty);
}

/// <summary>A sliver under the bar that floats over the robot, where the eye is, with a number beside it.</summary>
public sealed class PlayerReloadIndicatorView : Component
{
    const float Height = 20, Edge = 4, PlateWidth = 96, PlateHeight = 46;

    /// <summary>
    /// The orange tip covers y 0 to 26 and the yellow case y 12 to 30, so the case must be drawn
    /// second to hide the overlap.
    /// </summary>
    static readonly Sprite Cartridge = new(new(14, 30), (canvas, size) =>
    {
        canvas.Box(new(1, 0, size.X - 1, size.Y - 4), size.X / 2, Theme.Orange);
        canvas.Box(new(0, size.Y * 0.4f, size.X, size.Y), 2, Theme.Yellow);
    });

    internal Label Text = null!;
    internal ProgressBar ProgressBar = null!;
    Image liquid = null!;

    public static SceneObject Build()
    {
        var view = new PlayerReloadIndicatorView();
        // On a plate and beside a cartridge, since a bare number there would pass for damage.
        var count = Ui.Image(Plates.Rounded(PlateHeight / 3)).Named("Count").Tinted(Theme.Ink).Sized(PlateWidth, PlateHeight)
            .Pinned(Alignment.Right, x: PlateWidth / 2 + 10, y: 14).Holding(
                Ui.Image(Cartridge).Pinned(Alignment.Left, x: 18).Sized(14, 30),
                Ui.Label(size: Theme.SmallText).Stretched(28, Edge, 0, 2).As(out view.Text));
        // The liquid is inset by 4 on each side, which leaves 20 - 8 = 12 of height, and its
        // radius of 10 - 4 = 6 keeps its ends round.
        var sliver = Ui.Image(Plates.Rounded(Height / 2)).Named("Rounds").Tinted(Theme.Ink).Sized(BattleGauges.PlayerBarWidth - 16, Height)
            .Pinned(Alignment.Centre, y: -29)
            .Holding(Ui.Image(Plates.Liquid(Theme.Yellow, Height / 2 - Edge)).Stretched(Edge).As(out view.liquid), count);
        // The progress bar fills the same image that SetColor tints, so amount and colour change
        // independently.
        return sliver.With(new ProgressBar { Fill = view.liquid }).As(out view.ProgressBar).With(view);
    }

    public void SetColor(Colour colour) => Text.Colour = liquid.Colour = colour;
}
