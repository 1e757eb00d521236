namespace Screens;

/// <summary>Gives cards of the chosen robot, and unlocks it even for none.</summary>
public sealed class RobotCardCheatAdder : NumberCheat
{
    public RobotSelection RobotSelection = null!;

    public static void Add(RobotNameType robot, int count)
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        robots.GetRobotsData(robot).IsUnlocked = true;
        robots.MarkAsDirty();
        robots.AddRobotsCards(robot, count);
    }

    public void Add() => WithNumber(count => Add(RobotSelection.Robots[RobotSelection.CurrentRobot], count));
}

/// <summary>Unlocks every robot of the selection, each with the typed number of cards.</summary>
public sealed class UnlockRobotsCheat : NumberCheat
{
    public RobotSelection RobotSelection = null!;

    protected override string FirstText => "1";

    public void Unlock() => WithNumber(count =>
    {
        foreach (var robot in RobotSelection.Robots) RobotCardCheatAdder.Add(robot, count);
    });
}
