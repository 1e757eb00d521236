/*
 * Gives a typed number of cards to the one robot picked in a RobotSelection, or to all in its
 * list. Both cheats end in the static Add of RobotCardCheatAdder, which unlocks the robot and then
 * adds the cards. Text that does not parse stops them before that, so nothing is unlocked either.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Gives cards of the chosen robot, and unlocks it even for none.</summary>
public sealed class RobotCardCheatAdder : NumberCheat
{
    RobotSelection robots = null!;

    internal static SceneObject Build(RobotSelection robots)
    {
        var cheat = new RobotCardCheatAdder { robots = robots };
        return Section("cards",
            robots.Picker("cards"),
            Line(cheat.Number("cards"), Command("cards", "add").Calls<RobotCardCheatAdder>(it => it.Add()))).With(cheat);
    }

    internal static void Add(RobotNameType robot, int count)
    {
        var owned = VehicleManager.Robots;
        owned.GetRobot(robot).IsUnlocked = true;
        owned.MarkAsDirty();
        owned.AddRobotsCards(robot, count);
    }

    /// <summary>
    /// CurrentRobot is a place in the list and not a value of the enum, so the robot has to be
    /// looked up there.
    /// </summary>
    void Add() => WithNumber(count => Add(robots.Robots[robots.CurrentRobot], count));
}

/// <summary>Unlocks every robot of the selection, each with the typed number of cards.</summary>
public sealed class UnlockRobotsCheat : NumberCheat
{
    RobotSelection robots = null!;

    /// <summary>
    /// With the field left as it is, each robot gets one card.
    /// </summary>
    protected override string FirstText => "1";

    internal static SceneObject Build(RobotSelection robots)
    {
        var cheat = new UnlockRobotsCheat { robots = robots };
        var unlock = Command("robots", "unlock").Calls<UnlockRobotsCheat>(it => it.Unlock());
        return Section("robots", Line(cheat.Number("robots"), unlock)).With(cheat);
    }

    void Unlock() => WithNumber(count =>
    {
        foreach (var robot in robots.Robots) RobotCardCheatAdder.Add(robot, count);
    });
}
