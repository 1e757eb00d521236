namespace Screens;

/// <summary>Shows the rounds in the robot's weapon, or the seconds until it is loaded again.</summary>
public sealed class PlayerReloadIndicatorController : Script, IBusListener<LevelEvent>
{
    static readonly Colour Empty = new(1, 0, 0);

    /// <summary>Below this object.</summary>
    public PlayerReloadIndicatorView View = null!;
    /// <summary>Decimals of the seconds.</summary>
    public int FloatingPointSigns = 1;
    public FeedbackPlayer? ReloadStartFeedback, ReloadFinishFeedback;

    CharacterReloadController? controller;
    string secondsFormat = "";
    bool isReloading;
    int currentAmmo;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.SpawnComplete || controller is not null) return;
        if ((controller = LevelManager.Player?.Get<CharacterReloadController>()) is null) return;
        controller.OnAmmoChanged += HandleWeaponAmmoChanged;
        controller.OnReloadProgressChanged += HandleReloadProgressChanged;
        controller.OnWeaponReloadStart += HandleWeaponReloadStart;
        controller.OnWeaponReloadStop += HandleWeaponReloadStop;
        var (loaded, size) = controller.GetAmmoAmount();
        HandleWeaponAmmoChanged(loaded, size);
    }

    protected override void OnCreated() => (View.Object.Active, secondsFormat) = (false, $"F{FloatingPointSigns}");
    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);

    protected override void OnDestroyed()
    {
        controller?.OnAmmoChanged -= HandleWeaponAmmoChanged;
        controller?.OnReloadProgressChanged -= HandleReloadProgressChanged;
        controller?.OnWeaponReloadStart -= HandleWeaponReloadStart;
        controller?.OnWeaponReloadStop -= HandleWeaponReloadStop;
    }

    void HandleWeaponAmmoChanged(int ammoLeft, int magazineSize)
    {
        (currentAmmo, View.Object.Active) = (ammoLeft, magazineSize > 0);
        View.Text.SetNumber(ammoLeft);
        View.ProgressBar.Set(ammoLeft, 0, magazineSize);
        UpdateColour();
    }

    void HandleReloadProgressChanged(float reloadTimeLeft, float reloadTime)
    {
        View.Text.SetNumber(reloadTimeLeft, secondsFormat);
        View.ProgressBar.Set(reloadTime - reloadTimeLeft, 0, reloadTime);
    }

    void HandleWeaponReloadStart() => SetReloading(true, ReloadStartFeedback);
    void HandleWeaponReloadStop() => SetReloading(false, ReloadFinishFeedback);

    void SetReloading(bool reloading, FeedbackPlayer? feedback)
    {
        isReloading = reloading;
        UpdateColour();
        feedback?.Play();
    }

    void UpdateColour() => View.SetColor(currentAmmo != 0 && !isReloading ? Colour.White : Empty);
}

/// <summary>A number on a bar.</summary>
public sealed class PlayerReloadIndicatorView : Component
{
    public Label Text = null!;
    public ProgressBar ProgressBar = null!;
    public Image? ProgressBarImage;

    public void SetColor(Colour colour)
    {
        Text.Colour = colour;
        ProgressBarImage?.Colour = colour;
    }
}
