using System.Runtime.InteropServices;
using ActionKit;

namespace Game;

/// <summary>The effects on one character, one of each type. They end with its life: a pool may reuse it before the next pass.</summary>
sealed class Afflictions : Component, ILifeListener
{
    /// <summary>Seconds between two ticks, of whatever types, so that each number can be read. The later one waits.</summary>
    const float TickGap = 0.1f;

    readonly List<StatusEffectUnit> units = [];
    StatusEffectUpdater? updater;
    float lastTick = float.NegativeInfinity;

    Character Character => field ??= Require<Character>();

    /// <summary>None without an effect of that type.</summary>
    public float? EndOf(StatusEffectType type) => PlaceOf(type) is >= 0 and var place ? units[place].EndTime : null;

    /// <summary>What each tick takes; none without an effect of that type.</summary>
    public float? DamageOf(StatusEffectType type) => PlaceOf(type) is >= 0 and var place ? units[place].Damage : null;

    /// <summary>In the place of one of the same type.</summary>
    public void Add(StatusEffectUnit unit, StatusEffectUpdater by)
    {
        if (PlaceOf(unit.EffectType) is >= 0 and var place) units.RemoveAt(place);
        units.Add(unit);
        if (updater != by) (updater = by).Enlist(this);
    }

    public void Process()
    {
        // A tick that kills empties the list.
        for (int i = units.Count - 1; i >= 0 && i < units.Count; i--)
        {
            ref var unit = ref CollectionsMarshal.AsSpan(units)[i];
            if (unit.IsDone) Remove(i);
            else if (unit.EffectType == StatusEffectType.Freeze) Character.Freeze();
            else if (unit.IsDue && Character.Health is { CanTakeDamage: true } health && UpdateService.CurrentTime - lastTick >= TickGap)
            {
                lastTick = UpdateService.CurrentTime;
                unit.Tick(health);
            }
        }
    }

    /// <summary>Tells whether the updater can forget it until its next effect.</summary>
    public bool LeaveIfWell()
    {
        if (units.Count == 0) updater = null;
        return updater is null;
    }

    public void OnDeath() => Clear();
    public void OnRevive() => Clear();
    protected override void OnDeactivated() => Clear();

    void Remove(int place)
    {
        var type = units[place].EffectType;
        units.RemoveAt(place);
        if (type == StatusEffectType.Freeze) Character.Unfreeze();
        updater.Live()?.ReportRemoved(Character, type);
    }

    void Clear()
    {
        if (units.Count == 0) return;

        // One that left the field alive would come back frozen for good.
        if (PlaceOf(StatusEffectType.Freeze) >= 0) Character.Unfreeze();
        units.Clear();
        updater.Live()?.ReportCleared(Character);
    }

    int PlaceOf(StatusEffectType type)
    {
        for (int i = 0; i < units.Count; i++)
            if (units[i].EffectType == type) return i;
        return -1;
    }
}
