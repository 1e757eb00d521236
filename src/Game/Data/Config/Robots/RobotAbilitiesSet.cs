namespace Game;

/// <summary>One robot's abilities: its own skill in slot 1, and a passive one for each star.</summary>
[Shared]
public sealed record RobotAbilitiesSet(RobotNameType RobotType, RobotAbility[] Abilities);
