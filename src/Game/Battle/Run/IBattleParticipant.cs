namespace Game;

/// <summary>
/// A component of a battle scene, active or not, that the entry point initialises. By then the managers, the location, the spawn
/// context and the gameplay states stand, with all that a save has brought back but the robot, which comes afterwards.
/// </summary>
public interface IBattleParticipant
{
    void JoinBattle(BattleStart start);
}

/// <summary>What a battle begins with.</summary>
/// <param name="Saved">None for a fresh battle.</param>
public readonly record struct BattleStart(LevelSaveData Run, BattleSaveData? Saved);
