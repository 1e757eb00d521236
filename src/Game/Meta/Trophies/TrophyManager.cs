using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;
using static Game.MigrationExtensions;

namespace Game;

/// <summary>Keeps the numbers of the trophy road: the player's level, and how many rewards wait. Its popups grant them.</summary>
public sealed class TrophyManager : Script, ISaveMigratable, IAsyncInitializable
{
    public PathToGloryConfig Config = new();

    int remainingRewards;

    [Dormant] public Signal<int> OnRemainingRewardAmountChanged { get; } = new();

    /// <summary>What shop and chests go by: the steps reached, of which the road's last does not count.</summary>
    public static int PlayerLevel => Math.Max(0, LevelNumberOfPathToFame - 1);

    /// <summary>One more than the <see cref="PlayerLevel"/>.</summary>
    public static int LevelNumberOfPathToFame
    {
        get => GetInt(LEVEL_NUMBER_OF_PATH_TO_FAME, 1);
        set => SetInt(LEVEL_NUMBER_OF_PATH_TO_FAME, value);
    }

    /// <summary>The trophies at which the level began.</summary>
    public static int MinNumberOfProgressbarPathToFame
    {
        get => GetInt(MIN_NUMBER_PROGRESSBAR_PATH_TO_FAME);
        set => SetInt(MIN_NUMBER_PROGRESSBAR_PATH_TO_FAME, value);
    }

    /// <summary>Those at which the next one begins.</summary>
    public static int MaxNumberOfProgressbarPathToFame
    {
        get => GetInt(MAX_NUMBER_PROGRESSBAR_PATH_TO_FAME);
        set => SetInt(MAX_NUMBER_PROGRESSBAR_PATH_TO_FAME, value);
    }

    public static PathToFameModelController Road => PlayerProfile.GetModelController<PathToFameModelController>();

    /// <summary>Rocky, for a reward that names no robot.</summary>
    public static RobotNameType GetRobotNameFromRewardType(TypeRewardTrophy rewardType) => rewardType switch
    {
        TypeRewardTrophy.unlockingDred => RobotNameType.Dred,
        TypeRewardTrophy.unlockingSpectre => RobotNameType.Spectre,
        TypeRewardTrophy.unlockingMiner => RobotNameType.Miner,
        TypeRewardTrophy.unlockingSpider => RobotNameType.Spider,
        _ => RobotNameType.Rocky,
    };

    public IReadOnlyList<TrophyElement> GetSquadData() => Config.TrophyElements;

    public TrophyStanding GetStanding() => TrophyStanding.Of(Road.TrophyCount, GetSquadData());

    /// <summary>The steps that are reached and not collected, the lowest first.</summary>
    public List<int> GetWaitingSteps() =>
        [.. Enumerable.Range(0, GetStanding().Level).Where(step => !Road.IsPathToFameElementCollected(step))];

    public Task MigrateAsync(CancellationToken token)
    {
        if (GetIntFromCustomPrefsAndDeleteKey(PATH_TO_FAME_COUNT, out int trophies)) Road.SetTrophies(trophies);
        if (!HasKey($"{REWARD_RECEIVED}0")) return Task.CompletedTask;

        var steps = Road.GetPathToFameElements();
        steps.Clear();
        for (int i = 0; i < GetSquadData().Count; i++)
            steps.Add(new() { IsCollected = GetBoolFromCustomPrefsAndDeleteKey($"{REWARD_RECEIVED}{i}", out bool got) && got });
        Road.MarkAsDirty();
        return Task.CompletedTask;
    }

    public Task InitializeAsync()
    {
        KeepLevelOfShorterRoad();
        CalculateProgressValues();
        return Task.CompletedTask;
    }

    /// <summary>Stores the level and the bounds of its bar. Off either end of the road they stay as they were.</summary>
    public void CalculateProgressValues()
    {
        if (GetStanding() is not { State: TrophyRoadState.OnTheWay } standing) return;
        bool isNew = LevelNumberOfPathToFame != standing.LevelNumber;
        (LevelNumberOfPathToFame, MinNumberOfProgressbarPathToFame, MaxNumberOfProgressbarPathToFame) =
            (standing.LevelNumber, standing.Min, standing.Max);
        if (isNew) ServiceLocator.GetManager<AnalyticsManager>().TrackPlayerProfileLevel(standing.LevelNumber);
    }

    /// <summary>Counts the rewards that are reached and not collected, and announces the number.</summary>
    [Dormant]
    public void UpdateReceivedRewardCount()
    {
        remainingRewards = GetWaitingSteps().Count;
        OnRemainingRewardAmountChanged.Raise(remainingRewards);
    }

    /// <summary>For a caller that grants the step's reward. False when it was taken before.</summary>
    public bool TryTake(int step)
    {
        if (Road.IsPathToFameElementCollected(step)) return false;
        Road.CollectPathToFameElement(step);
        PlayerProfile.SaveSoon();
        return true;
    }

    /// <summary>Announces one reward fewer. The caller grants it and marks its step.</summary>
    [Dormant]
    public void CollectReward()
    {
        remainingRewards--;
        OnRemainingRewardAmountChanged.Raise(remainingRewards);
    }

    /// <summary>Whoever reached a level while it took fewer trophies keeps it, and what it has opened.</summary>
    void KeepLevelOfShorterRoad()
    {
        var (road, next) = (GetSquadData(), MaxNumberOfProgressbarPathToFame);
        int reached = Math.Min(PlayerLevel, road.Count - 1);
        if (reached <= 0 || road[reached].TrophyCount == next) return;
        // The bar does not follow beyond the last step.
        if (Road.TrophyCount >= next) reached++;
        Road.SetTrophies(Math.Max(Road.TrophyCount, road[reached - 1].TrophyCount));
    }
}
