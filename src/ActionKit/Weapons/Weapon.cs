namespace ActionKit;

/// <summary>Turns presses of a trigger into uses, bursts and reloads. What a shot does is up to the subclass.</summary>
public partial class Weapon : Script
{
    /// <summary>Seconds from the last shot of a use to the next use.</summary>
    public float TimeBetweenUses = 1;

    /// <summary>Divides <see cref="TimeBetweenUses"/>: larger is faster.</summary>
    public float FireRateMultiplier = 1;

    /// <summary>Seconds of wind-up before each use.</summary>
    public float DelayBeforeUse;

    /// <summary>Repeats while the trigger is held.</summary>
    public bool Automatic = true;

    /// <summary>A use is <see cref="BurstLength"/> shots instead of one.</summary>
    public bool BurstMode;

    public int BurstLength = 3;

    /// <summary>Seconds between the shots of a burst.</summary>
    public float BurstInterval = 0.1f;

    /// <summary><see cref="Damage"/> counts instead of what the projectile or the damage area was made with.</summary>
    public bool OverridesDamage;

    /// <summary>Read at each hit; several weapons may share one list.</summary>
    public List<IHitMultiplier> HitMultipliers = [];

    /// <summary>Played when a use begins, before the wind-up.</summary>
    public FeedbackPlayer? StartFeedback;

    /// <summary>Played at each shot, where it leaves.</summary>
    public FeedbackPlayer? ShotFeedback;

    /// <summary>Set on the owner's animator when a use begins; empty for none.</summary>
    public string StartTrigger = "";

    [Authored] float damage;

    bool pressed, pressedAgain, initialised;

    public Signal<WeaponState> StateChanged { get; } = new();

    /// <summary>Raised when all of a shot is out, with the number of shots still to come in the burst.</summary>
    public Signal<int> Shot { get; } = new();

    /// <summary>Writing it switches <see cref="OverridesDamage"/> on.</summary>
    public float Damage
    {
        get => damage;
        set => (damage, OverridesDamage) = (value, true);
    }

    /// <summary>Who holds it; none for a weapon that merely hangs on a character.</summary>
    public Character? Owner { get; set; }

    public WeaponState State { get; private set; }
    public bool IsTriggerHeld { get; private set; }

    protected override int Order => FrameOrder.Weapons;

    /// <summary>Seconds of this frame that have passed since the running shot was due.</summary>
    protected float ShotLateness => (float)(now - moment);

    /// <summary>The character that holds it or that it hangs on; without one, itself.</summary>
    protected SceneObject Carrier => (Owner ?? InParents<Character>())?.Object ?? Object;

    bool MayAct => Owner is not { CanAct: false };

    bool WantsUse => pressed || pressedAgain || IsTriggerHeld && Automatic;

    /// <summary>Runs by itself before the first use. Calling it again undoes nothing.</summary>
    public virtual void Initialization() => initialised = true;

    /// <summary>Worth one whole use, however soon the trigger is let go. Nothing is fired inside the call.</summary>
    public void InputStart()
    {
        if (IsTriggerHeld) pressedAgain = true;
        else pressed = true;
        IsTriggerHeld = true;
    }

    /// <summary>Ends repetition, never the running use.</summary>
    public void InputStop() => IsTriggerHeld = pressedAgain = false;

    /// <summary>One use, with its whole burst.</summary>
    public void FireOnce()
    {
        InputStart();
        InputStop();
    }

    /// <summary>One shot of a use.</summary>
    protected virtual void Fire() => ShotFeedback?.PlayAt(Transform.Position, Transform.Forward);

    /// <summary>Whatever the last shot still does must end now.</summary>
    protected virtual void OnInterrupted() { }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        if (!initialised) Initialization();
        if (MayAct) TurnToAim();
        else Interrupt();
        Advance(dt);
    }

    protected override void OnDeactivated()
    {
        Interrupt();
        Aim = default;
        loaded = null;
        reloadAsked = false;
        lastShotAt = double.NegativeInfinity;
        if (IsReloading) Enter(WeaponState.ReloadStop);
        Enter(WeaponState.Idle);
    }

    /// <summary>Sets a trigger of the owner's animator.</summary>
    protected void Animate(string trigger)
    {
        if (trigger.Length > 0) Owner?.SetAnimatorTrigger(StableHash.Of(trigger));
    }

    void Interrupt()
    {
        IsTriggerHeld = pressed = pressedAgain = false;
        OnInterrupted();
        if (State is WeaponState.Start or WeaponState.DelayBeforeUse or WeaponState.Use) Enter(WeaponState.Stop);
    }

    void Enter(WeaponState state)
    {
        if (State == state) return;
        (State, enteredAt) = (state, moment);
        StateChanged.Raise(state);
    }
}
