namespace ActionKit;

/// <summary>Armour for the <see cref="Health"/> on its object.</summary>
public sealed class DamageResistance : Component
{
    /// <summary>The share of the damage that gets through.</summary>
    public float DamageMultiplier = 1;
}
