using Game;

namespace Benchmarks;

enum Mode { Land, Madness, Escort, Rift }

/// <summary>A battle that can be chosen in the garage.</summary>
/// <param name="Place">Its land.</param>
/// <param name="Mission">Of the escort, from 0.</param>
readonly record struct Outing(Mode Mode, string Place, int Mission = 0)
{
    /// <summary>After so many battles in vain he first grows by as many levels before he tries the same again.</summary>
    const int TriesToTurnAway = 2;

    const int StarsOfMission = 3;

    static readonly Mode? onlyMode =
        Tool.Words("CORVALT_MODE") is [_] word ? Enum.Parse<Mode>(word.Choose(Enum.GetNames<Mode>())[0]) : null;

    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();
    public static string NewestLand => OpenLands[^1].LocationId;

    static List<Land> OpenLands => Lands.All.FindAll(Lands.IsLandOpen);

    /// <summary>
    /// The newest land; while one resists, and after the last, whatever was tried least. If all is too hard, an earlier land pays for growth.
    /// </summary>
    public static Outing Next(List<Attempt> battles)
    {
        int level = PlayerProfile.GetModelController<RobotsModelController>().GetGlobalLevel();
        var others = Others().ToList();
        var newest = OpenLands[^1];
        if (onlyMode == Mode.Rift) return new(Mode.Rift, newest.LocationId);
        if (onlyMode is not null && others.Find(other => other.Mode == onlyMode) is { Place: not null } wanted) return wanted;
        if (newest.LandVisual.LandType == LandType.Random) others.Add(new(Mode.Rift, newest.LocationId));
        else
        {
            Outing land = new(Mode.Land, newest.LocationId);
            if (!IsTooHard(land) || !Lands.IsMadnessOpen) return land;
        }
        return others.FindAll(other => !IsTooHard(other)) is [_, ..] chances
            ? chances.MinBy(other => battles.Count(battle => battle.Outing.Mode == other.Mode))
            : new(Mode.Land, (OpenLands.SkipLast(1).LastOrDefault(land => !Resists(land)) ?? OpenLands[0]).LocationId);

        // The Rift asks for no victory.
        bool IsTooHard(Outing outing) => outing.Mode != Mode.Rift
            && battles.Count(battle => battle.Outing == outing && battle.RobotLevel > level - TriesToTurnAway) >= TriesToTurnAway;

        // A land that was won by luck is no place to grow.
        bool Resists(Land land) => battles.Where(battle => battle.Outing == new Outing(Mode.Land, land.LocationId)).TakeLast(TriesToTurnAway)
            .Count(battle => !battle.IsWon && battle.RobotLevel > level - TriesToTurnAway) >= TriesToTurnAway;
    }

    public override string ToString() => Mode switch
    {
        Mode.Land => Place,
        Mode.Madness => $"mad {Place}",
        Mode.Escort => $"escort {Mission + 1}",
        _ => "rift",
    };

    /// <summary>The first madness and the newest mission that still hold something.</summary>
    static IEnumerable<Outing> Others()
    {
        if (Lands.IsMadnessOpen
            && OpenLands.Find(land => land.LandVisual.LandType != LandType.Random
                && Lands.IsLandCompleted(land) && !Lands.IsLandCompleted(land, isMadness: true)) is { } land)
            yield return new(Mode.Madness, land.LocationId);
        if (!UnlockableEventButton.IsUnlocked(PlayerProfile.GetModelController<LandsModelController>().LandsCount)) yield break;

        var escort = PlayerProfile.GetModelController<EscortModeProgressionModelController>();
        escort.UpdateAttempts();
        int mission = escort.GetGoalSaveData().FindLastIndex(goals => goals.CompletedGoals.Count(isWon => isWon) < StarsOfMission);
        if (escort.RemainingAttempts > 0 && mission >= 0) yield return new(Mode.Escort, "escort", mission);
    }
}
