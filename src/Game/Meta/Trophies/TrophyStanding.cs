namespace Game;

/// <summary>Where a number of trophies stands on the road.</summary>
/// <param name="Level">The steps reached: the level that the player reads and that locks ask for.</param>
/// <param name="Min">The trophies of the last step reached.</param>
/// <param name="Max">The trophies of the next step; of the last one, at the road's end.</param>
public readonly record struct TrophyStanding(int Level, int Min, int Max, TrophyRoadState State)
{
    /// <summary>The level as the preferences keep it.</summary>
    public int LevelNumber => Level + 1;

    public static TrophyStanding Of(int trophies, IReadOnlyList<TrophyElement> road)
    {
        int reached = road.Count(step => step.TrophyCount <= trophies);
        int min = reached > 0 ? road[reached - 1].TrophyCount : 0;
        if (reached == road.Count) return new(reached, min, min, TrophyRoadState.Finished);
        return new(reached, min, road[reached].TrophyCount, reached > 0 ? TrophyRoadState.OnTheWay : TrophyRoadState.BeforeFirstStep);
    }
}

public enum TrophyRoadState { BeforeFirstStep, OnTheWay, Finished }
