namespace ActionKit;

// Trigger and aim.
public sealed partial class WeaponHandler
{
    CharacterAutoAim? autoAim;
    Transform? orderedTarget;
    Aim ordered;
    bool buttonWasHeld;

    /// <inheritdoc cref="Weapon.InputStart"/>
    public void InputStart() => CurrentWeapon?.InputStart();

    /// <inheritdoc cref="Weapon.InputStop"/>
    public void InputStop() => CurrentWeapon?.InputStop();

    /// <summary>Follows that target until told otherwise; none leaves the aim to the auto-aim, else to where the character looks.</summary>
    public void AimAt(Transform? target) => (orderedTarget, ordered) = (target, Aim.At(target?.InChildren<Collider>()));

    protected override void OnActivated() => autoAim = InParents<Character>()?.Ability<CharacterAutoAim>();

    void Operate(Weapon weapon)
    {
        weapon.Aim = ChooseAim();
        if (Character.Kind != CharacterKind.Player) return;

        // Asking the weapon instead of waiting for the button to go down lets fire resume after a stun or a change of weapon.
        bool held = InputManager.Instance?.ShootButton.IsHeld == true;
        if (held && !weapon.IsTriggerHeld) weapon.InputStart();
        if (!held && buttonWasHeld) weapon.InputStop();
        buttonWasHeld = held;
    }

    Aim ChooseAim()
    {
        if (ordered.IsSet) return ordered;
        if (orderedTarget.IsLive()) return Aim.Along(orderedTarget.Position - Transform.Position);
        if (autoAim is { IsRunning: true, Aim.IsSet: true }) return autoAim.Aim;
        return Aim.Along((Character.Model?.Transform ?? Transform).Forward);
    }

    void LetGo()
    {
        InputStop();
        AimAt(null);
    }
}
