namespace Game;

/// <summary>Each level's buffs come on top of the earlier ones; its removal cancels only the last.</summary>
public sealed class ApplyBuffAction : RobotAction<ApplyBuffActionModification>
{
    List<IBuffApplier> current = [];

    public override void Perform() =>
        current = Robot.Get<CharacterBuffStats>()?.ApplyBulkBuffs(CurrentModification.Buffs.Select(buff => buff.Clone())) ?? [];

    public override void Remove() => Robot.Get<CharacterBuffStats>()?.CancelBuffs(current);
}

/// <summary>One level of <see cref="ApplyBuffAction"/>.</summary>
public sealed class ApplyBuffActionModification
{
    public List<IBuff> Buffs = [];
}
