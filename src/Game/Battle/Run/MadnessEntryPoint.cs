using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds the battle of a land: in madness if the run asks for it, and otherwise as any arcade battle.</summary>
public class MadnessEntryPoint : ArcadeEntryPoint
{
    public MadnessController MadnessController = null!;
    public MadnessEnforcer MadnessEnforcer = null!;

    protected override IEnumerable<EnemyTypeTemplatePair> ExtendedEnemies => MadnessEnforcer.GetExtendedEnemies();

    public override async Task Enter()
    {
        var (run, saved) = LoadSaveData<MadnessLevelSaveData>();
        var field = await OpenField<ArcadeLocationFacade>(run, saved);
        SetupMadness(run);
        WaveResultController.IsMadness = run.MadnessMode;
        StartWaves(run, saved, field, field.BossBorderPooler);
        await Begin(new(run, saved, new WaveModeRewards(SpawnContext, collectedLoot: null, run.MadnessMode)));
        StartModifiers(run, saved?.ModifierSaveData);
    }

    /// <summary>Comes before the waves, or the enemies of a save would come back with their everyday strength.</summary>
    protected void SetupMadness(LevelSaveData run)
    {
        if (!ServiceLocator.TryGetManager(out MadnessManager? madness)) return;
        madness.SetEnforcer(MadnessEnforcer);
        madness.SetLocationId(run.LocationId);
        madness.IsMadnessOn = run.MadnessMode;
    }

    /// <summary>Comes after the robot, on which the modifiers act.</summary>
    protected void StartModifiers(LevelSaveData run, List<MadnessModifier>? restored)
    {
        var location = ServiceLocator.GetManager<LocationManager>().GetLocation(run.LocationId, run.MadnessMode);
        MadnessController.Initialize(location?.AvailableMadness, restored, location?.WaveMode ?? default);
    }
}
