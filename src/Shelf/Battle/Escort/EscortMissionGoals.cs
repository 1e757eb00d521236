/*
 * Judges an escort run by its result alone: both goals demand a win, and the timed one also needs
 * the remaining time to reach its minimum, where an exact match still counts.
 */
namespace Game;

/// <summary>Win.</summary>
[Shared]
public sealed record CompleteMissionGoal(RewardData Reward) : IEscortMissionGoal
{
    public EscortMissionType Type => EscortMissionType.Complete;
    public bool IsCompleted(EscortMissionResult result) => result.ExitType == GameExitType.Win;
}

/// <summary>Win with seconds to spare.</summary>
[Shared]
public sealed record TimeMissionGoal(float MinRemainingTime, RewardData Reward) : IEscortMissionGoal
{
    public EscortMissionType Type => EscortMissionType.Time;

    public bool IsCompleted(EscortMissionResult result) =>
        result.ExitType == GameExitType.Win && result.RemainingTime >= MinRemainingTime;
}
