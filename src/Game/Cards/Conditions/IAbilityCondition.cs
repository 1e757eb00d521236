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
}

/// <summary>Satisfied once for each time it is triggered; the triggers of one frame count as one.</summary>
public abstract class TriggeredCondition<T> : Levelled<T>, IAbilityCondition
{
    bool satisfied;

    public virtual void Update() { }

    public bool ConditionSatisfied()
    {
        bool answer = satisfied;
        satisfied = false;
        return answer;
    }

    protected void Trigger() => satisfied = true;
}
