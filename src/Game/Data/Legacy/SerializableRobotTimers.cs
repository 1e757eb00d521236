namespace Game;

/// <summary>When each robot's offer ends, as old versions stored it.</summary>
sealed record SerializableRobotTimers(RobotTimerEntry[]? Entries);

/// <param name="Time">In the runtime's binary form of a date.</param>
readonly record struct RobotTimerEntry(RobotNameType RobotType, long Time);
