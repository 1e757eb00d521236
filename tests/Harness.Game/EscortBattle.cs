using ActionKit;
using Game;

namespace Harness;

/// <summary>A real escort mission, played by a robot of the level at which the event opens.</summary>
public class EscortBattle : BattleTest
{
    /// <summary>The land whose opening opens the event.</summary>
    public const string Opener = "graveyard-2";

    /// <param name="mission">From 0.</param>
    /// <param name="prepare">What the player gains before it.</param>
    public EscortBattle(int mission = 0, Func<EngineOptions, EngineOptions>? change = null, Action? prepare = null) : base(enter: false)
    {
        try
        {
            if (change is not null) RestartGame(change: change);
            LandLevels.Reach(Opener);
            PlayerProgress.Totals.BattleCount = LandLevels.ByLocation.Count;
            prepare?.Invoke();
            EnterMission(mission);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public static CargoHolder Holder => Objects.First<CargoHolder>()!;
    public static CargoObject Cargo => Holder.Cargo;
    public static Health CargoHealth => Cargo.Health;

    protected static void EnterMission(int mission)
    {
        Manager<EscortModeManager>().SelectedMissionIndex = mission;
        EnterBattle(Manager<EscortModeManager>().GetMission(mission).LocationId);
    }

    /// <summary>The cargo stands at the end of a leg.</summary>
    public static bool IsAtStop => NextPoint is null or { IsStop: false } && Spawns.CurrentStageIndex >= 0;
    /// <summary>It is ready for the next leg, and the robot is away.</summary>
    public static bool IsWaiting => NextPoint is { IsStop: false, HasCalled: true };

    /// <summary>Where the cargo next stops or moves on.</summary>
    public static CargoElement? NextPoint => Spawns.RemainingSpawnElements.OfType<CargoElement>().FirstOrDefault();

    /// <summary>Clears the field and moves the clock just before the next point.</summary>
    public static void Hasten()
    {
        Spawns.KillEnemies();
        Spawns.ElapsedTime = (NextPoint?.StartTime ?? Spawns.EndTime) - FrameTime / 2;
    }

    /// <summary>So far that the cargo will not move on.</summary>
    public static void SendAway() =>
        Robot.Transform.Position = Terrain.NearestOpen(-2 * Cargo.Transform.Position.Flat.Normalized * CargoObject.DetectRadius);

    public static void ReturnToCargo() => Robot.Transform.Position = Terrain.NearestOpen(Cargo.Transform.Position + 2 * Vector3.Right);
}
