namespace Game;

/// <summary>What is authored for one kind of regular enemy.</summary>
[Shared]
public sealed class EnemyConfig
{
    public EnemyDamageType DamageType;
}

/// <summary>How an enemy hurts.</summary>
public enum EnemyDamageType { DamageOnTouch = 0, ProjectileWeapon = 1, MeleeWeapon = 2 }
