namespace Game.Tests;

sealed partial class FieldPicture
{
    /// <summary>
    /// What may come back otherwise: components, with all that derive from them, the parts of a body, and single values. Whatever can cost
    /// or give the player something does not belong here, but into the save.
    /// </summary>
    static readonly HashSet<string> LeftOut =
    [
        // Whoever thinks and aims begins anew, and so does an attack that was under way.
        "Brain", "BrainPart", "BossElementAttack", "DashContext", "ThrowObjectFromSky", "MovementControllableFireRate",
        "ProjectilesActiveCounter", "OrientationAbility", "RotateTowardPlayer", "CharacterMotor.KeepsApart", "SandSnakeBossElementsPlacer",
        "SandSnakeHead.leads", "FurnaceCrew.started", "VolleyWeapon.heading", "VolleyWeapon.sense", "VolleyWeapon.warnedFor",
        "ThrownScythe", "Reap", "Ram", "Gland", "NailGun", "Hearing",

        // Shots and spots are over, and with them what their weapons know of them.
        "DamageSpotsSpawner", "SpawnDamageableSpotInvoker", "ProjectileAroundSpawner", "SpinningWeapon",
        "DamageVolley.DamageSpotBehaviour", "DamageVolley.Spawner",

        // Poison, a stun and a rage last for seconds, and a flight of bats is as soon gone.
        "Afflictions", "StunAbility", "Rage", "BatFlock", "Bat",

        // Only to be seen.
        "FeedbackPlayer", "DeathPieces", "ArcIndicatorDecal", "DashArrow", "FixedDashArrow", "DashWay", "FadingCopies", "GuardsRoot",
        "HookChain", "RollingTreads", "PickupAging", "PickupHop", "PointedObject",

        // Made when they are first needed, or needed only once.
        "ObjectPool", "BattleGround.LocationPositions", "CrumblingMultiBoss.ring", "CharacterBuffStats.contexts", "CharacterAutoShoot",
        "CharacterAttractPickups", "CharacterCardsContainer.AbilitiesToRestore", "WeaponHandler.initialIsNew", "Health.Initial",
    ];
}
