using Game;

namespace Harness;

/// <summary>A real battle of the first land in madness, with other modifiers than the land's own.</summary>
public sealed class MadnessBattle : BattleTest
{
    /// <param name="isMad">False to enter the same land without madness.</param>
    /// <param name="isRandomLand">Whether the random land has drawn it.</param>
    public MadnessBattle(MadnessWaveMode mode, MadnessModifier[] modifiers, bool isMad = true, int robotLevel = 1, bool isRandomLand = false)
        : base(enter: false, catalogue: Offering(mode, modifiers))
    {
        try
        {
            for (int level = 1; level < robotLevel; level++) Controller<RobotsModelController>().IncreaseRobotLevel();
            CurrentRun.Record.MadnessMode = isMad;
            CurrentRun.Controller.IsRandomLocation = isRandomLand;
            EnterBattle(FirstLand);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public static MadnessController Madness => Objects.First<MadnessController>()!;
    public static MadnessModifier[] Acting => [.. Objects.First<MadnessEnforcer>()!.ActiveModifiers];
    public static MadnessRoulettePopup? Roulette => Objects.First<MadnessRoulettePopup>();
    public static List<EnemyTypeMarker> Hazards => Objects.All<EnemyTypeMarker>().FindAll(marker => marker.IsHazard());

    /// <summary>Answers whatever popup comes, and leaves the stick alone unless the pilot steers.</summary>
    public void Run(float seconds)
    {
        float end = Clock.RealNow + seconds;
        Pilot.PlayUntil(() => Clock.RealNow >= end);
    }

    /// <summary>Closes the game or kills its process, starts it again and continues the battle.</summary>
    public void Resume(bool killed = false)
    {
        RestartIntoBattle(killed);
        PlayUntil(() => IsInBattle);
    }

    static Catalogue Offering(MadnessWaveMode mode, MadnessModifier[] modifiers)
    {
        var offer = new MadnessGameModeInitializer { WaveMode = mode, AvailableMadness = [.. modifiers] };
        return WithLocations(location => location with { GameModeInitializer = offer });
    }
}
