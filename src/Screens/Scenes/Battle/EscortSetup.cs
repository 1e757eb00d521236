/*
 * Places the objects that set an escort battle apart, built round one CargoHolder, which the
 * saver, the mover, the entry point and the finish tracker share.
 */
namespace Screens;

/// <summary>The setup of an escort mission.</summary>
public sealed class EscortSetup : BattleSetup
{
    /// <summary>
    /// Field initializers run before the base constructor, so this is placed ahead of whatever
    /// BattleSetup's constructor places. The constructor and Announce both hand it on.
    /// </summary>
    readonly CargoPlayerAwaitingObserver awaiting = Place(new CargoPlayerAwaitingObserver());

    public EscortSetup()
    {
        var loot = Place(new CollectedLootContainer());
        Cargo = Place(new CargoHolder { SpawnContext = Spawns, CargoPlayerAwaiting = awaiting, PickablesSpawnOffset = new(0, 0, -3) });
        Saver = Place(new EscortLevelSaver { CargoHolder = Cargo });
        Place(new CargoMover { CargoHolder = Cargo, SpawnContext = Spawns });
        Entry = PlaceEntry(new EscortEntryPoint { CargoHolder = Cargo, CargoPlayerAwaiting = awaiting, LootContainer = loot });
        Place(new EscortModeFinishBattleTracker { CargoHolder = Cargo, Outcome = Outcome });
    }

    public override string Goal => "hud.goal.escort";

    public override SceneObject BuildProgress() => CargoBar.Build(Cargo!);

    public override void Announce(AlertView banner) => Place(new CargoAlertInvoker(Spawns, awaiting, banner));
}
