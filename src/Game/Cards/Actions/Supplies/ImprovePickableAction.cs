namespace Game;

/// <summary>Widens the magnet for pickups. Removing the card takes nothing back.</summary>
public sealed class ImprovePickableAction : RobotAction<ImprovePickableModification>
{
    float? initial;

    public override void Perform()
    {
        var magnet = Robot.Require<CharacterAttractPickups>();
        initial ??= magnet.Radius;
        magnet.Radius += Percent(CurrentModification.PercentageIncrease, CurrentModification.FromInitial ? initial.Value : magnet.Radius);
    }
}

/// <summary>One level of <see cref="ImprovePickableAction"/>.</summary>
public sealed class ImprovePickableModification
{
    public float PercentageIncrease;

    /// <summary>Takes the share of the radius before the card, rather than of the current one.</summary>
    public bool FromInitial;
}
