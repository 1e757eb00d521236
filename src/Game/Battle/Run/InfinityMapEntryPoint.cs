using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds a battle of waves on a map without an end, in madness if the run asks for it.</summary>
public sealed class InfinityMapEntryPoint : MadnessEntryPoint
{
    public InfinityMapHandler InfinityMapHandler = null!;

    public override async Task Enter()
    {
        var (run, saved) = LoadSaveData<InfinityMapLevelSaveData>();
        var field = await OpenField<InfinityMapLocationFacade>(run, saved);
        InfinityMapHandler.Initialize(field, saved);
        SetupMadness(run);
        StartWaves(run, saved, field, field.BossBorderPooler);

        // Madness pays no more for the waves of a map that lets the player run.
        await Begin(new(run, saved, new WaveModeRewards(SpawnContext, collectedLoot: null, isMadness: false)));
        StartModifiers(run, saved?.ModifierSaveData);
    }
}
