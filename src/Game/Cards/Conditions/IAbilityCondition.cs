using ActionKit;

namespace Game;

/// <summary>Says when an active ability performs. Each ability drives a copy of the authored condition.</summary>
public interface IAbilityCondition
{
    /// <param name="level">From 1.</param>
    void Initialize(Character character, int level);

    void Apply();
    void Update();

    /// <summary>Asked once a frame, after <see cref="Update"/>.</summary>
    bool ConditionSatisfied();

    void Remove();
    void Upgrade();

    /// <summary>How far it is on its way, in seconds or kills, for the run save. None for one that is met at once.</summary>
    float? Progress => null;

    /// <summary>Goes on from there, once it is applied.</summary>
    /// <param name="stays">Seconds for which what one performance puts on the field stays there.</param>
    void GoOn(float progress, float stays) { }
}

/// <summary>Satisfied once for each time it is triggered; the triggers of one frame count as one.</summary>
public abstract class TriggeredCondition<T> : Levelled<T>, IAbilityCondition
{
    bool satisfied;

    public virtual float? Progress => null;

    public virtual void Update() { }

    public bool ConditionSatisfied()
    {
        bool answer = satisfied;
        satisfied = false;
        return answer;
    }

    public virtual void GoOn(float progress, float stays) { }

    protected void Trigger() => satisfied = true;
}
