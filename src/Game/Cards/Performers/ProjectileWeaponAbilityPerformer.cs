using ActionKit;

namespace Game;

/// <summary>Fires a weapon in the manner of its strategy.</summary>
public sealed class ProjectileWeaponAbilityPerformer : AimedPerformer
{
    public required ProjectileWeapon Weapon;
    public required IShotStrategy ShotStrategy;
    public required IMaxDistanceStrategy MaxDistanceStrategy;

    /// <summary>A tap flashes the indicator where the shot went; only one that hides late can be seen.</summary>
    [Dormant] public bool ShowIndicatorOnQuickPerform;

    protected override float Reach => MaxDistanceStrategy.GetDistance();

    public override void Initialize() => ShotStrategy.Initialize(MaxDistanceStrategy, Weapon);
    public override void Destroy() => ShotStrategy.Destroy();
    public override void Apply(List<IAbilityPerformerModule> modules) => ShotStrategy.Apply(modules);

    public override void QuickPerform()
    {
        var point = ShotStrategy.QuickPerform();
        if (!ShowIndicatorOnQuickPerform) return;
        Indicator.OnStart();
        Indicator.Update((point - Weapon.Transform.Position).XZ);
        Indicator.Show();
        HideIndicator();
    }

    protected override void PerformAt(Vector3 point) => ShotStrategy.Perform(point);
}
