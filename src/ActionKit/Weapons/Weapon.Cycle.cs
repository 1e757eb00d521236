/*
 * Runs the weapon's firing and reloading as a state machine on a clock of its own. Advance moves
 * the clock by a frame's time and, for as long as the current state's StateEnd falls inside that
 * frame, lets EndState act and pick the next. ChooseNext decides wherever the next state depends
 * on ammunition, pause or a wish to fire. Moment is the instant being handled, somewhere between
 * the frame's start and now.
 */
namespace ActionKit;

// Each state ends at its own moment inside a frame and the next begins there, so the rhythm is the same at any frame rate.
public partial class Weapon
{
    /// <summary>Keeps a weapon without a pause from firing endlessly in one frame.</summary>
    const float ShortestPause = 0.02f;

    /// <summary>Frame steps that add up to a pause but for rounding count as that pause.</summary>
    const double Rounding = 1e-6;

    double now, moment, enteredAt, lastShotAt = double.NegativeInfinity;
    int shotsLeft;

    /// <summary>
    /// Before the first shot this is negative infinity, so nothing delays it. A TimeBetweenUses of
    /// 0.5 at a multiplier of 2 gives 0.25 seconds.
    /// </summary>
    double PauseEnd => double.IsFinite(lastShotAt)
        ? lastShotAt + MathF.Max(ShortestPause, TimeBetweenUses / MathF.Max(FireRateMultiplier, float.Epsilon))
        : lastShotAt;

    /// <summary>
    /// Moment means at once, infinity means wait for a change from outside. In Use the first shot
    /// is due at once and later ones follow BurstInterval after the last.
    /// </summary>
    double StateEnd => State switch
    {
        WeaponState.Idle => WantsUse || IsEmpty || reloadAsked ? moment : double.PositiveInfinity,
        WeaponState.DelayBeforeUse => enteredAt + DelayBeforeUse,
        WeaponState.Use => shotsLeft > 0 && lastShotAt >= enteredAt ? lastShotAt + BurstInterval : moment,
        WeaponState.DelayBetweenUses => IsEmpty || reloadAsked ? moment : PauseEnd,
        WeaponState.ReloadNeeded => AutoReload || reloadAsked || !IsEmpty ? moment : double.PositiveInfinity,
        WeaponState.Reload => enteredAt + ReloadTime,
        _ => moment,
    };

    void Advance(float dt)
    {
        moment = now;
        now += dt;
        while (IsRunning && StateEnd is var end && end <= now + Rounding)
        {
            // An end that has already passed must not take the clock back.
            moment = Math.Max(moment, end);
            EndState();
        }
        if (State == WeaponState.Reload) ReloadProgress.Raise(((float)(StateEnd - now), ReloadTime));
    }

    void EndState()
    {
        switch (State)
        {
            case WeaponState.Start when DelayBeforeUse > 0:
                Enter(WeaponState.DelayBeforeUse);
                break;
            case WeaponState.Start or WeaponState.DelayBeforeUse:
                shotsLeft = BurstMode ? Math.Max(1, BurstLength) : 1;
                Enter(WeaponState.Use);
                break;
            case WeaponState.Use when shotsLeft > 0 && !IsEmpty:
                Shoot();
                break;
            case WeaponState.Stop:
                Enter(WeaponState.Idle);
                break;
            case WeaponState.ReloadStart:
                Enter(WeaponState.Reload);
                break;
            case WeaponState.Reload:
                loaded = MagazineSize;
                Enter(WeaponState.ReloadStop);
                break;
            default:
                ChooseNext();
                break;
        }
    }

    void ChooseNext()
    {
        // The order matters: reloading comes before the pause, and the pause before a new use.
        reloadAsked &= CanReload;
        if (reloadAsked || State == WeaponState.ReloadNeeded && IsEmpty) BeginReload();
        else if (IsEmpty) Enter(WeaponState.ReloadNeeded);
        else if (moment < PauseEnd) Enter(WeaponState.DelayBetweenUses);
        else if (WantsUse) BeginUse();
        else Enter(State == WeaponState.DelayBetweenUses ? WeaponState.Stop : WeaponState.Idle);
    }

    void BeginUse()
    {
        pressed = pressedAgain = false;
        StartFeedback?.Play();
        Animate(StartTrigger);
        Enter(WeaponState.Start);
    }

    void Shoot()
    {
        lastShotAt = moment;
        if (HasMagazine) loaded = Loaded - 1;
        // A burst shrinks to what is loaded: with 3 rounds, a burst of 5 has 2 shots left after
        // its first, so listeners still get a final 0.
        shotsLeft = HasMagazine ? Math.Min(shotsLeft - 1, Loaded) : shotsLeft - 1;
        Fire();
        Shot.Raise(shotsLeft);
    }
}
