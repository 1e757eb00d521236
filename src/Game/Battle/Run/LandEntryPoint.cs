namespace Game;

/// <summary>Builds the battle of a land: in madness if the run asks for it, and otherwise as any arcade battle.</summary>
public class LandEntryPoint : ArcadeEntryPoint
{
    public MadnessController MadnessController = null!;
    public MadnessEnforcer MadnessEnforcer = null!;

    protected override IEnumerable<EnemyTypeTemplatePair> ExtendedEnemies => MadnessEnforcer.GetExtendedEnemies();

    protected override Task<IGameModeRewards> BuildField(LevelSaveData run)
    {
        SetupMadness(run);
        return base.BuildField(run);
    }

    /// <summary>Comes before the waves, or the enemies of a save would come back with their everyday strength.</summary>
    protected void SetupMadness(LevelSaveData run)
    {
        if (!ServiceLocator.TryGetManager(out MadnessManager? madness)) return;
        madness.SetLocationId(run.LocationId);
        madness.IsMadnessOn = run.MadnessMode;
    }

    /// <summary>The modifiers act on the robot.</summary>
    protected override void OnRobotArrived(LevelSaveData run)
    {
        var location = ServiceLocator.GetManager<LocationManager>().GetLocation(run.LocationId, run.MadnessMode);
        MadnessController.Initialize(MadnessEnforcer, location?.AvailableMadness, location?.WaveMode ?? default);
    }
}
