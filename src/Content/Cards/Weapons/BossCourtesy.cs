using ActionKit;
using Game;

namespace Content;

/// <summary>Leaves the stage to a boss while it is presented, and from the blow that kills it: no weapon of the player shows then.</summary>
sealed class BossCourtesy : Script
{
    GameplayStatesManager? states;
    bool isDue, wasAlive;
    float mourningEnds;

    /// <summary>One serves all weapons of a battle.</summary>
    public static bool IsDue =>
        Terrain.Instance?.Object is { } ground && (ground.Get<BossCourtesy>() ?? ground.Add(new BossCourtesy())).isDue;

    protected override void OnStarted() => states = Objects.First<GameplayStatesManager>();

    protected override void OnFrame(float dt)
    {
        if (states is null) return;
        bool isAlive = states.CurrentLivingBoss is not null;
        if (wasAlive && !isAlive) mourningEnds = Clock.Now + BossBody.DeathSeconds;
        wasAlive = isAlive;

        bool becomesDue = Clock.Now < mourningEnds || states.GetPopupsCountByType(GameplayStatesType.BossFight) > 0;
        if (becomesDue == isDue) return;
        isDue = becomesDue;
        foreach (var weapon in Objects.All<WeaponGrowth>()) weapon.Show(!isDue);
    }
}
