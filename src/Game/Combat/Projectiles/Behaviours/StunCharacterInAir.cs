using ActionKit;

namespace Game;

/// <summary>Lifts whomever it hits and whirls them round, one at a time.</summary>
public sealed class StunCharacterInAir : Script
{
    public required TouchDamage DamageOnTouch;

    /// <summary>From where the victim stood to where it hangs.</summary>
    public Vector3 StunOffsetPosition;

    /// <summary>Degrees a second.</summary>
    public float SpinSpeed;

    /// <summary>Seconds.</summary>
    public float StunDuration;

    /// <summary>Seconds after the stun in which nothing lifts the victim again. With 0, each hit begins the stun anew.</summary>
    public float Respite;

    Character? held;
    Vector3 stoodAt;
    float heldFor;

    protected override void OnCreated() => DamageOnTouch.HitDamageable.Add(Seize);

    protected override void OnDeactivated() => Release();

    protected override void OnFrame(float dt)
    {
        if (held is null) return;
        heldFor += dt;
        if (heldFor >= StunDuration || held is not { IsRunning: true, IsDead: false, Controller.IsDestroyed: false })
        {
            Release();
            return;
        }
        held.Transform.Position = stoodAt + StunOffsetPosition;
        held.Transform.Rotation = Quaternion.FromYaw(SpinSpeed * heldFor);
    }

    void Seize(Health victim)
    {
        if (!IsRunning || Clock.Now < victim.Get<Grip>()?.SafeUntil) return;
        heldFor = 0;
        if (victim.Character == held) return;

        Release();
        if (victim.Character is not { IsDead: false } character) return;
        // Taken from another whirlwind, it must first be set down, or it would end up hanging where that one held it.
        var grip = character.GetOrAdd<Grip>();
        if (grip.Holder?.held == character) grip.Holder.Release();
        grip.Holder = this;
        held = character;
        stoodAt = character.Transform.Position;
        if (Respite > 0) grip.SafeUntil = Clock.Now + StunDuration + Respite;
        character.Freeze();
    }

    void Release()
    {
        if (held.IsLive())
        {
            held.Transform.Rotation = Quaternion.Identity;

            // The player falls by itself; nothing would bring any other down.
            if (held.Kind != CharacterKind.Player) held.Transform.Position = held.Transform.Position with { Y = stoodAt.Y };
            held.Unfreeze();
        }
        held = null;
    }

    /// <summary>Says on a character who seized it last, and when it may be seized again.</summary>
    sealed class Grip : Component
    {
        public StunCharacterInAir? Holder { get; set; }
        public float SafeUntil { get; set; }
    }
}
