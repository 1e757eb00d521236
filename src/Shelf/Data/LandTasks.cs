using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Something to achieve in a land's battle, and what it pays.</summary>
public interface ILandTaskData
{
    List<LandsRewardData> PossibleRewards { get; set; }

    /// <summary>Set to a term; read as its text, with the task's number filled in.</summary>
    string Description { get; set; }

    /// <param name="rewards">Without those that are collected by hand; empty when the task is not earned.</param>
    bool TryGetRewards(ResultData result, out List<LandsRewardData> rewards);

    ILandTaskData Clone();
}

/// <summary>What the kinds of task have in common.</summary>
public abstract class LandTaskData : ILandTaskData
{
    string descriptionTerm = "";

    public List<LandsRewardData> PossibleRewards { get; set; } = [];

    public string Description { get => Describe(descriptionTerm); set => descriptionTerm = value; }

    public bool TryGetRewards(ResultData result, out List<LandsRewardData> rewards)
    {
        bool isEarned = IsEarnedBy(result);
        rewards = isEarned ? PossibleRewards.FindAll(reward => !reward.ManualCollect) : [];
        return isEarned;
    }

    public ILandTaskData Clone()
    {
        var copy = (LandTaskData)MemberwiseClone();
        copy.PossibleRewards = PossibleRewards.ConvertAll(reward => reward.Clone());
        return copy;
    }

    /// <summary>None when the battle's mode told nothing.</summary>
    protected static ArcadeResultData? BattleOf(ResultData result) =>
        string.IsNullOrEmpty(result.Data) ? null : CompactJson.Read<ArcadeResultData>(result.Data);

    protected abstract string Describe(string term);
    protected abstract bool IsEarnedBy(ResultData result);
}

public sealed class SurviveTimeTaskData : LandTaskData
{
    /// <summary>Seconds. The description shows whole minutes.</summary>
    public float TimeToSurvive;

    protected override string Describe(string term) => Texts.Format(term, (int)MathF.Floor(TimeToSurvive / TimeSpan.SecondsPerMinute));
    protected override bool IsEarnedBy(ResultData result) => BattleOf(result)?.SpentTime >= TimeToSurvive;
}

public sealed class CompleteWavesTaskData : LandTaskData
{
    public int WaveCompleteCount;

    protected override string Describe(string term) => Texts.Format(term, WaveCompleteCount);
    protected override bool IsEarnedBy(ResultData result) => BattleOf(result)?.WaveCompleted >= WaveCompleteCount;
}

public sealed class CompleteLevel : LandTaskData
{
    protected override string Describe(string term) => Texts.Translate(term);
    protected override bool IsEarnedBy(ResultData result) => result.GameExitType == GameExitType.Win;
}

/// <summary>Marks the rewards that a task does not hand out. A clone loses the mark.</summary>
public static class ManualRewards
{
    static readonly ConditionalWeakTable<LandsRewardData, object> marked = [];

    extension(LandsRewardData reward)
    {
        public bool ManualCollect
        {
            get => marked.TryGetValue(reward, out _);
            set
            {
                marked.Remove(reward);
                if (value) marked.Add(reward, reward);
            }
        }
    }
}
