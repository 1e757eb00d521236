namespace ActionKit;

/// <summary>Holds one weapon, aims it and works its trigger: a player's by the shoot button, any other's by its brain.</summary>
public sealed partial class WeaponHandler : CharacterAbility
{
    /// <summary>Builds the first weapon, unless <see cref="InitialWeapon"/> is set.</summary>
    public Template? InitialTemplate;

    /// <summary>Where the weapon hangs; unset, on the handler's own object.</summary>
    public Transform? Attachment;

    [Authored] Weapon? initial;
    [Authored] bool initialIsNew;

    Weapon? current;
    bool currentIsOwn, equipIsDue;

    public Signal WeaponChanged { get; } = new();

    /// <summary>
    /// A live weapon, which is then equipped itself, or a template's specimen to read and copy. A new one that is active at the
    /// handler's next update replaces the current weapon; any other waits until none is held.
    /// </summary>
    public Weapon? InitialWeapon
    {
        get => initial.Live() ?? InitialTemplate?.Peek<Weapon>();
        set => (initial, initialIsNew) = (value, true);
    }

    public Weapon? CurrentWeapon => current.Live();

    /// <summary>Builds that weapon and holds it; none empties the hand.</summary>
    public void ChangeWeapon(Template? template) =>
        Equip(template is null ? null : Objects.Create<Weapon>(template, Hand), isOwn: true);

    /// <summary>Holds that very weapon, or a copy if it is a template's specimen.</summary>
    public void ChangeWeapon(Weapon weapon)
    {
        bool isSpecimen = weapon.Object.Scene is null;
        Equip(isSpecimen ? Objects.Copy(weapon.Object, Hand).Require<Weapon>() : weapon, isOwn: isSpecimen);
    }

    public void Reload() => CurrentWeapon?.Reload();

    public override void OnDeath() => LetGo();

    public override void OnRevive()
    {
        LetGo();
        equipIsDue = true;
        if (IsRunning) EquipIfEmptyHanded();
    }

    SceneObject Hand => Attachment.Live()?.Object ?? Object;

    protected override void OnStarted() => EquipIfEmptyHanded();

    protected override void OnDeactivated() => LetGo();

    protected override void Process(float dt)
    {
        if (initialIsNew && initial.Live() is { Object: { Active: true, Scene: not null } } replacement) ChangeWeapon(replacement);
        initialIsNew = false;
        if (equipIsDue) EquipIfEmptyHanded();
        if (CurrentWeapon is { } weapon) Operate(weapon);
    }

    void EquipIfEmptyHanded()
    {
        equipIsDue = false;
        if (CurrentWeapon is not null) return;
        if (initial.IsLive()) ChangeWeapon(initial);
        else if (InitialTemplate is not null) ChangeWeapon(InitialTemplate);
    }

    void Equip(Weapon? weapon, bool isOwn)
    {
        var old = CurrentWeapon;
        if (weapon == old) return;
        old?.Object.Active = false;
        if (currentIsOwn && old != initial) Objects.Destroy(old?.Object);

        current = weapon;
        currentIsOwn = isOwn;
        if (weapon is not null)
        {
            weapon.Owner = Character;
            weapon.Object.SetParent(Hand, keepWorld: false);
            weapon.Transform.LocalPosition = Vector3.Zero;
            weapon.Object.Active = true;
        }
        WeaponChanged.Raise();
    }
}
