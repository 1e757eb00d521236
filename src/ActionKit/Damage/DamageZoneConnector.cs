namespace ActionKit;

/// <summary>Hands a weapon's damage on to the several areas of one projectile, such as its tip and its blast.</summary>
public sealed class DamageZoneConnector : Component
{
    public List<DamageZone> Zones = [];

    /// <summary>Each zone gets the damage times its own factor, and the very list of multipliers.</summary>
    public void SetDamage(float damage, List<IHitMultiplier> multipliers)
    {
        foreach (var zone in Zones)
        {
            zone.TouchDamage.SetDamage(damage * zone.DamageMultiplier);
            zone.TouchDamage.HitMultipliers = multipliers;
        }
    }
}

/// <summary>One area of a projectile, and its share of the weapon's damage.</summary>
public sealed class DamageZone(TouchDamage touchDamage, [Dormant] float damageMultiplier = 1)
{
    public TouchDamage TouchDamage = touchDamage;
    public float DamageMultiplier = damageMultiplier;
}
