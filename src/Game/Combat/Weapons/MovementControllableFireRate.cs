using ActionKit;

namespace Game;

/// <summary>Changes a character's rate of fire and spread the longer it keeps moving, and changes them back while it stands.</summary>
public sealed class MovementControllableFireRate : UpdatedScript
{
    public WeaponHandler[] WeaponHandlers = [];
    public ProgressBar? ProgressBar;

    /// <summary>Seconds of moving from progress 0 to 1, and of standing back to 0.</summary>
    public float MaxMovementTime = 1, MaxIdleTime = 1;

    /// <summary>Multiplies the time between shots, over the progress.</summary>
    public Curve MultiplierCurve = Curve.Constant(1);

    /// <summary>Degrees about the vertical, over the progress.</summary>
    public Curve SpreadCurve = Curve.Constant(0);

    /// <summary>Seconds between two looks at whether it moves.</summary>
    public float UpdateInterval = 1;

    bool moving;
    float stateTimer, stateLength, updateTimer, lastShare;

    Character Character => field ??= InParents<Character>() ?? Require<Character>();

    public override void CustomUpdate(float deltaTime)
    {
        if (Character.IsDead) return;

        stateTimer += deltaTime;
        float share = stateLength > 0 ? Maths.Clamp01(stateTimer / stateLength) : 1;
        if (!Maths.Approx(share, lastShare)) Show(moving ? share : 1 - share);
        lastShare = share;
        if ((updateTimer += deltaTime) >= UpdateInterval) CheckMovement();
    }

    void Show(float progress)
    {
        foreach (var handler in WeaponHandlers)
        {
            handler.CurrentWeapon?.FireRateMultiplier = 1 / MultiplierCurve.Evaluate(progress);
            if (handler.CurrentWeapon is ProjectileWeapon gun) gun.Spread.Y = SpreadCurve.Evaluate(progress);
        }
        ProgressBar.Live()?.Set(progress);
    }

    void CheckMovement()
    {
        updateTimer = 0;
        bool movesNow = Character.Controller?.CurrentMovement.Length() > 0;
        if (movesNow == moving) return;

        // The way back begins where the way there had got to.
        moving = movesNow;
        stateLength = moving ? MaxMovementTime : MaxIdleTime;
        stateTimer = stateLength * (1 - lastShare);
    }
}
