namespace ActionKit;

public enum KnockbackStyle { None, AddForce }

/// <summary>Which way a hit throws its victim.</summary>
public enum KnockbackDirection
{
    /// <summary>Away from the owner, or from the area if it has none.</summary>
    OwnerPosition,

    /// <summary>The way the area moves.</summary>
    Speed,

    /// <summary>The way the area faces.</summary>
    Direction,

    /// <summary>Along <see cref="TouchDamage.ScriptDirection"/>.</summary>
    Script,
}

/// <summary>Which contacts hurt. It is a trigger contact when either collider is a trigger, else a collision.</summary>
[Flags]
public enum ContactKinds
{
    None = 0,
    TriggerEnter = 1,
    TriggerStay = 2,
    CollisionEnter = 4,
    CollisionStay = 8,
    All = TriggerEnter | TriggerStay | CollisionEnter | CollisionStay,
}
