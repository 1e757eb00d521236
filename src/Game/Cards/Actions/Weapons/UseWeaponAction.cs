using ActionKit;

namespace Game;

/// <summary>Fires its weapon once.</summary>
public sealed class UseWeaponAction : CardWeaponAction<UseWeaponModification>, IQuickPerformSource
{
    /// <summary>The performer beside the weapon's marker does the firing, and picks the point.</summary>
    [Dormant] public bool UseQuickPerform;

    AbilityQuickPerformInputHandler? inputHandler;

    public event Action? OnQuickPerform;

    protected override GeneralWeaponData WeaponData => CurrentModification.WeaponData;

    public override void Apply()
    {
        base.Apply();
        if (UseQuickPerform) inputHandler = Weapon.InChildren<AbilityMarker>()?.Get<AbilityQuickPerformInputHandler>();
        inputHandler?.Initialize(this);
    }

    public override void Perform()
    {
        if (UseQuickPerform) OnQuickPerform?.Invoke();
        else Weapon.FireOnce();
    }

    public override void Remove()
    {
        base.Remove();
        inputHandler?.Deinitialize();
    }

    protected override UseWeaponModification Clone(UseWeaponModification record) => record.Clone();
    protected override void Scale(UseWeaponModification clone, BaseStatsData stats) => clone.WeaponData.ApplyBaseStats(stats);
}

/// <summary>One level of <see cref="UseWeaponAction"/>.</summary>
public sealed class UseWeaponModification
{
    public GeneralWeaponData WeaponData = new();

    public UseWeaponModification Clone() => new() { WeaponData = WeaponData.Clone() };
}
