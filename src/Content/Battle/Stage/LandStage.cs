using Game;

namespace Content;

/// <summary>The stage of a land's battle, in madness or without it.</summary>
public sealed class LandStage : BattleStage
{
    public LandStage()
    {
        Saver = Place(new MadnessLevelSaver
        {
            SpawnContext = Spawns, CameraRestorer = CameraRestorer, EnemiesLayers = GameLayers.Enemies, MadnessController = Madness,
        });
        Entry = PlaceLandEntry(new MadnessEntryPoint());
    }
}
