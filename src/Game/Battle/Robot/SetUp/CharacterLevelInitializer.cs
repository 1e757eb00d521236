/*
 * Prepares the player's character whenever the level bus reports its spawn, and listens to that
 * bus from its own creation to its destruction. A spawn reads the run record first, since
 * levelling, stats and restoring all draw on it, then sets up the robot and gives it a health bar.
 * The robot is announced at once if nothing is saved, and otherwise by a routine that first brings
 * back its state. Death and respawn only take it out of the entity storage and put it back, with
 * its health bar assigned anew.
 */
using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Turns the character that was spawned into the robot that the player chose, and brings back that of a resumed run.</summary>
public sealed partial class CharacterLevelInitializer : Script, IBusListener<LevelEvent>
{
    public RobotStatsConfig RobotsConfig = new();
    public ICardsChoice? CardsChoiceController;

    /// <summary>
    /// Holds blank data until a spawn replaces it with the current record, so nothing that reads it
    /// may run before that assignment.
    /// </summary>
    LevelSaveData run = new();

    RobotNameType RobotType => run.Robot;

    public void OnBusEvent(LevelEvent e)
    {
        // Without a player every event is dropped, a spawn included.
        if (LevelManager.Player is not { } robot) return;

        switch (e.Kind)
        {
            case LevelEventKind.PlayerDeath:
                ServiceLocator.GetManager<EntityStorage>().RemoveEntity(robot.Object);
                break;
            case LevelEventKind.RespawnComplete:
                AssignHealthBar(robot);
                ServiceLocator.GetManager<EntityStorage>().AddEntity(robot.Object);
                break;
            case LevelEventKind.SpawnComplete:
                run = CurrentRun.Record;
                InitializeProgression(robot);
                InitializePlayer(robot);
                AssignHealthBar(robot);
                // Just one of the two paths announces the robot. The restoring one waits for the
                // end of the frame, so its announcement comes after the robot has entered the
                // entity storage.
                if (!TryRestore(robot)) Announce(robot);
                ServiceLocator.GetManager<EntityStorage>().AddEntity(robot.Object);
                break;
        }
    }

    protected override void OnCreated() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);

    static void Announce(Character robot) => LevelBus.Raise(new LevelEvent(LevelEventKind.PlayerInitialized, robot));

    static void AssignHealthBar(Character robot)
    {
        if (ServiceLocator.TryGetManager(out HealthBarManager? bars)) bars.AssignProgressBar(robot);
    }

    void InitializeProgression(Character robot)
    {
        // An index below zero counts as the first land: -1 becomes 0.
        int land = Math.Max(0, ServiceLocator.GetManager<LandsManager>().GetLocationIndex(run.LocationId));
        robot.Get<LeveledCharacter>()?.Initialize(RobotsConfig.GetExperienceToLevelUpList(land));
    }

    void InitializePlayer(Character robot)
    {
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        var data = vehicles.GetRobotStats(RobotType);
        var statsSource = new StatsConfigBaseStatsSource(RobotsConfig, run.RobotLevel);
        vehicles.ResetFreeReviveUsage(RobotType);
        Objects.First<DamageTextScaler>()?.SetupBaseDamage(statsSource);
        robot.Get<CharacterCardsContainer>()?.SetStatsSource(statsSource);
        CardsChoiceController?.Initialize(robot);

        // A robot without levels has no common stats to take, so they and the madness base damage
        // are left alone, while the armor below is still updated.
        if (data.Levels.Count > 0)
        {
            var stats = GetCommonStats(data);
            InitializeCommonStats(robot, data, stats);
            if (ServiceLocator.TryGetManager(out MadnessManager? madness)) madness.SetBaseDamage(stats);
        }

        if (robot.Get<Armor>() is { } armor) armor.UpdateArmorValue(Stat(StatType.Armor));
        else Log.Warning($"{robot.Object.Name} does not have an armor");
    }

    bool TryRestore(Character robot)
    {
        if (string.IsNullOrEmpty(run.RobotSaveDataJson)) return false;

        Run(RestoreCharacter(robot));
        if (TimeManager.Instance is { } time) time.SetTimeScale(time.NormalTimeScale);
        return true;
    }

    IEnumerator RestoreCharacter(Character robot)
    {
        // The default card is applied at the end of this frame, and the saved ones must come after it.
        yield return Wait.EndOfFrame;
        // Whatever is wrong with the record, the enemies must come.
        Guard.Run(static run => SavedBattle.Restore(ResumeStep.Robot, run), run, this);
        // Has a guard of its own, so a failure in the robot's restore doesn't cost the card
        // choice, and neither failure holds back the announcement.
        Guard.Run(static choice => choice?.Restore(), CardsChoiceController, this);
        Announce(robot);
    }
}
