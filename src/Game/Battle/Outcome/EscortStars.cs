using static Game.ServiceLocator;

namespace Game;

/// <summary>The goals of an escort mission after a battle for it: those won earlier, and those that this one was paid for.</summary>
public sealed class EscortStars
{
    readonly bool[] wereWon;

    EscortStars(int route, EscortMission mission, EscortGoalSaveData saved, List<int> newlyWon)
    {
        (Route, Goals) = (route, mission.Goals);
        wereWon = [.. Goals.Select((_, index) => saved.IsCompletedGoal(index))];
        NewlyWon = [.. Enumerable.Range(0, Goals.Count).Where(newlyWon.Contains)];
    }

    /// <summary>The number under which the player knows the mission.</summary>
    public int Route { get; }

    public IReadOnlyList<IEscortMissionGoal> Goals { get; }

    /// <summary>The indices of the goals that this battle has reached for the first time.</summary>
    public IReadOnlyList<int> NewlyWon { get; }

    public bool WasWon(int goal) => wereWon[goal];

    /// <summary>What the battle has brought besides its new stars, one item of each type.</summary>
    public List<Loot> Without(IEnumerable<Loot> loot)
    {
        List<Loot> rest = [.. loot, .. NewlyWon.Select(goal => new Loot(Goals[goal].Reward.Type, -Goals[goal].Reward.Amount))];
        rest.Merge();
        return rest;
    }

    /// <summary>Books the goals that the battle has left, and opens the next mission. Their rewards lie in the battle's loot.</summary>
    public static EscortStars Take()
    {
        var (escort, progression) = (GetManager<EscortModeManager>(), EscortModeManager.Progression);
        var handOver = EscortModeManager.NewGoals;
        var reached = handOver.GetCompletedGoalsData();
        int mission = handOver.HasValue && reached.MissionIndex < escort.MissionsCount ? reached.MissionIndex : escort.SelectedMissionIndex;
        var saved = progression.GetGoalsOf(mission);
        EscortStars stars = new(mission + 1, escort.GetMission(mission), saved, reached.CompletedGoals);
        handOver.Clear();

        foreach (int goal in stars.NewlyWon) saved.CompleteGoal(goal);
        progression.MarkAsDirty();
        bool isLast = mission == progression.DataCount - 1;
        if (saved.CompletedGoals.Contains(true) && isLast && mission < escort.MissionsCount - 1) progression.OpenNewMission();
        return stars;
    }
}
