namespace Screens;

/// <summary>The setup of a battle on the endless map, in madness or without it.</summary>
public sealed class EndlessSetup : BattleSetup
{
    public EndlessSetup()
    {
        var map = Place(new InfinityMapHandler());
        Saver = Place(new InfinityMapLevelSaver());
        // The storm wears down whoever is left of a wave.
        Place(new EnemyPercentageDamager { SpawnContext = Spawns });
        Entry = PlaceLandEntry(new InfinityMapEntryPoint { InfinityMapHandler = map });
    }
}
