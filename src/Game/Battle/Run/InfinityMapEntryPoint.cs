using static Game.EntryPointExtensions;

namespace Game;

/// <summary>Builds a battle of waves on a map without an end, in madness if the run asks for it.</summary>
public sealed class InfinityMapEntryPoint : LandEntryPoint
{
    public InfinityMapHandler InfinityMapHandler = null!;

    protected override async Task<IGameModeRewards> BuildField(LevelSaveData run)
    {
        var field = await SpawnLocation<InfinityMapLocationFacade>(run.LocationId, LocationRoot);
        InfinityMapHandler.Initialize(field);
        SetupMadness(run);
        StartWaves(run, field, field.BossBorderPooler);
        return new WaveModeRewards(SpawnContext);
    }
}
