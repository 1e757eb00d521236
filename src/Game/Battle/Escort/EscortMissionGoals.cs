namespace Game;

/// <summary>Something to achieve in an escort mission. Each pays once.</summary>
public interface IEscortMissionGoal
{
    [Dormant] EscortMissionType Type { get; }
    RewardData Reward { get; }
    bool IsCompleted(EscortMissionResult result);
}

public enum EscortMissionType
{
    Complete = 0, CargoHealth = 2,

    // Dormant.
    Time = 1,
}

/// <summary>How a mission ended.</summary>
/// <param name="RemainingTime">Seconds that were left on the timeline.</param>
/// <param name="RemainingCargoHealthPercentage">From 0 to 1.</param>
public readonly record struct EscortMissionResult(
    int MissionIndex, GameExitType ExitType, float RemainingTime, float RemainingCargoHealthPercentage);

/// <summary>Win with that share of the cargo's health left, from 0 to 1.</summary>
[Shared]
public sealed record CargoHealthMissionGoal(float MinHealthPercentage, RewardData Reward) : IEscortMissionGoal
{
    public EscortMissionType Type => EscortMissionType.CargoHealth;

    public bool IsCompleted(EscortMissionResult result) =>
        result.ExitType == GameExitType.Win && result.RemainingCargoHealthPercentage >= MinHealthPercentage;
}
