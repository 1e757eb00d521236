namespace Game;

/// <summary>A tap flashes the indicator where the shot went; only one that hides late can be seen.</summary>
public sealed class IndicatingWeaponPerformer : ProjectileWeaponAbilityPerformer
{
    public override void QuickPerform()
    {
        var point = ShotStrategy.QuickPerform();
        Indicator.OnStart();
        Indicator.Update((point - Weapon.Transform.Position).XZ);
        Indicator.Show();
        HideIndicator();
    }
}
