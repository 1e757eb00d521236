namespace Game;

/// <summary>How often the player has done what one type of task counts.</summary>
public sealed class SevenDaysProgressData
{
    public int TaskProgress;
    public SevenDaysTaskType TaskType;
}
