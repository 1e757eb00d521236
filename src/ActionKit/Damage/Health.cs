namespace ActionKit;

/// <summary>What can be hurt and killed: a character, a chest, a shield, a projectile.</summary>
public sealed partial class Health : Script
{
    /// <summary>Under steady fire only the first hit flashes in full, or an enemy would be a white blot.</summary>
    const float SteadyFire = 0.4f, SteadyFlash = 0.4f;

    /// <summary>Seconds by which the sum of many frames may miss a whole time.</summary>
    const float Rounding = 1e-5f;

    /// <summary>What a life begins with.</summary>
    public float Initial = 10;

    /// <summary>Where healing ends.</summary>
    public float Maximum = 10;

    /// <summary>Takes no damage, but can be killed.</summary>
    public bool Invulnerable;

    /// <summary>Takes no damage and cannot be killed.</summary>
    public bool Immune;

    /// <summary>Multiplies the damage it takes, together with a <see cref="DamageResistance"/> beside it.</summary>
    public float DamageMultiplier = 1;

    /// <summary>How white a hit makes it, from 0 to 1. What stands long under fire should not be white all that time.</summary>
    public float FlashStrength = 1;

    /// <summary>Off for one that only sums up the hits on others, which have shown their numbers.</summary>
    public bool ShowsNumbers = true;

    /// <summary>World units by which they appear higher than others': over a head that they would cover.</summary>
    public float NumbersRaised;

    /// <summary>Whose kill its death counts as. Only the game writes it.</summary>
    public Killer Killer;

    readonly Flicker flicker = new();
    [Authored] float? current;
    float invincibleFor;
    float flashSeconds, flashLeft, flashShare;
    float underFire;

    /// <summary>A plain value: writing it clamps nothing and tells nobody. The first waking fills it unless it was written.</summary>
    public float Current { get => current ?? 0; set => current = value; }

    /// <summary>The damage of the last hit, after all factors.</summary>
    public float LastDamage { get; set; }

    public Vector3 LastDirection { get; private set; }

    public Character? Character => field ??= Get<Character>();

    public bool CanTakeDamage => !IsDead && !Invulnerable && !Immune && invincibleFor <= Rounding;

    /// <summary>
    /// Real damage was taken. <see cref="Current"/> may be below 0; death comes after the listeners.
    /// Who wants to hear of every hit in a battle finds the same on the <see cref="LevelBus"/>.
    /// </summary>
    public Signal<DamageTakenEvent> Hit { get; } = new();

    /// <summary>By how much <see cref="Heal"/> has raised it.</summary>
    public Signal<float> Healed { get; } = new();

    /// <param name="flickerSeconds">How long its meshes flash.</param>
    /// <param name="invincibleSeconds">How long it then takes no damage from anybody.</param>
    public void Damage(
        float amount, SceneObject? instigator = null, float flickerSeconds = 0, float invincibleSeconds = 0, Vector3 direction = default,
        bool critical = false, NumberColour colour = NumberColour.Plain)
    {
        if (!CanTakeDamage || !(amount > 0) || IsDestroyed) return;

        // Armour beyond all measure stops a hit; it does not heal.
        amount = MathF.Max(0, amount * DamageMultiplier * (Get<DamageResistance>()?.DamageMultiplier ?? 1));
        Current -= amount;
        (LastDamage, LastDirection) = (amount, direction);

        Spare(invincibleSeconds);
        Flinch(flickerSeconds);

        var hit = new DamageTakenEvent(this, amount, instigator, direction, critical, colour);
        Hit.Raise(hit);
        LevelBus.Raise(hit);
        if (Current <= 0) Kill();
    }

    /// <summary>Gives health back, up to <see cref="Maximum"/>; the dead stay dead.</summary>
    public void Heal(float amount)
    {
        if (IsDead || !(amount > 0) || Current >= Maximum) return;
        float before = Current;
        Current = MathF.Min(Current + amount, Maximum);
        Healed.Raise(Current - before);
    }

    /// <summary>Fills it and tells nobody.</summary>
    public void Initialise() => Current = Initial;

    /// <summary>Takes no damage from anybody for so long.</summary>
    public void Spare(float seconds) => invincibleFor = MathF.Max(invincibleFor, seconds);

    public void MakeVulnerable() => Invulnerable = Immune = false;

    /// <summary>Shows a hit that does no harm.</summary>
    /// <param name="flickerSeconds">How long its meshes flash.</param>
    public void Flinch(float flickerSeconds)
    {
        if (flickerSeconds > 0 && IsRunning) Flash(flickerSeconds);
        Character?.SetAnimatorTrigger(AnimatorKeys.Hit);
    }

    protected override void OnCreated() => current ??= Initial;

    protected override void OnDeactivated()
    {
        invincibleFor = flashLeft = underFire = 0;
        flicker.Stop();
    }

    protected override void OnFrame(float dt)
    {
        if (invincibleFor > 0) invincibleFor -= dt;
        if (underFire > 0) underFire -= dt;
        if (flashLeft > 0) Fade(dt);
        if (removalIn > 0 && (removalIn -= dt) <= 0) Object.Active = false;
    }

    void Flash(float seconds)
    {
        bool isSteady = underFire > 0;
        underFire = SteadyFire;
        if (isSteady && flashLeft > 0 && flashShare == 1) return;

        flicker.Start(Character?.Model ?? Object);
        (flashLeft, flashSeconds, flashShare) = (seconds, seconds, isSteady ? SteadyFlash : 1);
        Fade(0);
    }

    void Fade(float dt)
    {
        flashLeft -= dt;
        if (flashLeft > 0) flicker.Show(1 - flashLeft / flashSeconds, FlashStrength * flashShare);
        else flicker.Stop();
    }
}

public enum Killer { Player, NonPlayer }
