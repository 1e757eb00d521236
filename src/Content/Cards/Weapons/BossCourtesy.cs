using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Leaves the stage to a boss while it is presented, and from the blow that kills it, and then to the robot that has won: no weapon of
/// the player shows then. As long as a boss fights, they stand back.
/// </summary>
sealed class BossCourtesy : Script
{
    GameplayStatesManager? states;
    bool isDue, wasAlive;
    float mourningEnds;

    public static bool IsDue => OfBattle is { isDue: true };
    public static bool IsBossAlive => OfBattle is { wasAlive: true };

    /// <summary>One serves all weapons.</summary>
    static BossCourtesy? OfBattle =>
        Terrain.Instance?.Object is { } ground ? ground.Get<BossCourtesy>() ?? ground.Add(new BossCourtesy()) : null;

    protected override void OnStarted() => states = Objects.First<GameplayStatesManager>();

    protected override void OnFrame(float dt)
    {
        if (states is null) return;
        bool isAlive = states.CurrentLivingBoss is not null;
        if (wasAlive && !isAlive) mourningEnds = Clock.Now + BossBody.DeathSeconds;

        bool becomesDue = Clock.Now < mourningEnds || states.GetPopupsCountByType(GameplayStatesType.BossFight) > 0
            || states.GetPopupsCountByType(GameplayStatesType.Victory) > 0;
        if (becomesDue == isDue && isAlive == wasAlive) return;
        (isDue, wasAlive) = (becomesDue, isAlive);
        foreach (var weapon in Objects.All<WeaponGrowth>()) weapon.MakeWay();
    }
}
