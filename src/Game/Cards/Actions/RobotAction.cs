using ActionKit;

namespace Game;

/// <summary>An action that keeps the robot it works on.</summary>
public abstract class RobotAction<T> : AbilityAction<T>
{
    protected Character Robot { get; private set; } = null!;

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        Robot = character;
    }

    /// <summary>The weapons that the robot holds, and those that it would take up next.</summary>
    protected IEnumerable<Weapon> RobotWeapons() => Robot.AbilitiesOf<WeaponHandler>()
        .SelectMany(handler => new[] { handler.OwnInitialWeapon().Live(), handler.CurrentWeapon })
        .OfType<Weapon>();

    /// <summary>Changes a value beneath its buffs, so that neither the order of picks nor a passing boost has a say.</summary>
    protected void ChangeUnbuffed<TContext>(Action change) where TContext : BuffContext
    {
        if (Robot.Get<CharacterBuffStats>()?.ContextOf<TContext>() is { } buffs) buffs.ChangeBase(change);
        else change();
    }

    protected static float Percent(float percent, float of) => of * percent / 100;
}
