using ActionKit;

namespace Game;

/// <summary>An action whose damage grows with the robot. It works on a scaled clone of each level's record.</summary>
public abstract class DamagingAction<T> : RobotAction<T>, IBaseStatsScalable
{
    /// <summary>The damage of its records is a factor on the robot's base damage; otherwise it is absolute.</summary>
    [Dormant] public bool UseBaseDamage = true;

    IBaseStatsSource? statsSource;

    public void SetBaseDamageSource(IBaseStatsSource source) => statsSource = source;

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        Prepare();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Prepare();
    }

    protected abstract T Clone(T record);
    protected abstract void Scale(T clone, BaseStatsData stats);

    void Prepare()
    {
        CurrentModification = Clone(CurrentModification);
        if (UseBaseDamage && statsSource is not null) Scale(CurrentModification, statsSource.GetCurrentStats());
    }
}
