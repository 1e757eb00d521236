using ActionKit;

namespace Game;

/// <summary>Applies buffs to its character, and takes the timed ones off again.</summary>
public sealed class CharacterBuffStats : Script
{
    /// <summary>Unset, the one on its object.</summary>
    public Character? Character;

    readonly Dictionary<Type, IBuffContext> contexts = [];
    // By rising stop time.
    readonly List<(float StopTime, IBuffApplier Applier)> timed = [];

    Character? Target => (Character ??= Get<Character>()).Live();

    /// <summary>How long the timed buffs of one kind still last: an item that hastens brings one of each.</summary>
    public List<float> SecondsLeft => [.. timed.Where(buff => buff.Applier.ContextType == timed[0].Applier.ContextType)
        .Select(buff => buff.StopTime - UpdateService.CurrentTime)];

    /// <summary>None without a character, and for a buff that has no context.</summary>
    /// <param name="seconds">None for as long as the buff says.</param>
    public IBuffApplier? ApplyBuff(IBuff buff, float? seconds = null)
    {
        if (Target is not { } target || buff.GetBuffType() is not { } type || buff.GetApplier() is not { } applier) return null;

        if (!contexts.TryGetValue(type, out var context)) (contexts[type] = context = buff.GetBuffContext()!).Initialize(target);
        context.AddBuff(applier);
        if (buff.IsPermanent) return applier;

        float stopTime = UpdateService.CurrentTime + (seconds ?? buff.Duration);
        timed.Insert(timed.FindLastIndex(other => other.StopTime <= stopTime) + 1, (stopTime, applier));
        return applier;
    }

    /// <summary>None without a character.</summary>
    public List<IBuffApplier>? ApplyBulkBuffs(IEnumerable<IBuff> buffs, float? seconds = null) =>
        Target is null ? null : [.. buffs.Select(buff => ApplyBuff(buff, seconds)).OfType<IBuffApplier>()];

    public void CancelBuff(IBuffApplier applier)
    {
        foreach (var context in contexts.Values) context.RemoveBuff(applier);
    }

    public void CancelBuffs(IReadOnlyCollection<IBuffApplier> appliers)
    {
        foreach (var context in contexts.Values) context.RemoveBuffs(appliers);
    }

    /// <summary>None before the first buff of that kind.</summary>
    public T? ContextOf<T>() where T : BuffContext => contexts.Values.OfType<T>().FirstOrDefault();

    protected override void OnFrame(float dt) => ExpireBefore(UpdateService.CurrentTime);

    protected override void OnDestroyed()
    {
        ExpireBefore(float.PositiveInfinity);
        foreach (var context in contexts.Values) context.Dispose();
    }

    void ExpireBefore(float time)
    {
        while (timed is [var first, ..] && first.StopTime < time)
        {
            timed.RemoveAt(0);
            CancelBuff(first.Applier);
        }
    }
}
