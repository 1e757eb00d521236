using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Stages the death of a land's boss: time slows down at the last blow and again as it bursts, and nothing lies over it.</summary>
public sealed class BossFarewell : Script, IBusListener<BossArrived>, IBusListener<BossFell>
{
    /// <summary>Seconds from the burst in which the battle is won.</summary>
    const float Aftermath = 1;

    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StatesManager = null!;

    /// <summary>Stands for a slow moment in the chain of <see cref="GameplayStatesType.PostBossFight"/>. It shows nothing.</summary>
    public ExistingPopup Moment = null!;

    /// <summary>Seconds from the death to the burst.</summary>
    public float BurstsAfter;

    // The battle ends with him, so nobody would miss his drops.
    public void OnBusEvent(BossArrived e) => e.Boss.Get<CharacterDropPickableOnDeath>()?.SetPossibleDrop([]);

    public void OnBusEvent(BossFell e)
    {
        DimPickups();
        BringRobotForward();
        Run(Slow());
    }

    protected override void OnActivated() => this.ListenToBus();

    /// <summary>Their shapes would shine through the boss.</summary>
    static void DimPickups()
    {
        foreach (var item in Objects.All<PickableItem>())
            foreach (var part in item.Object.AllInChildren<MeshView>()) part.Material.Halo = null;
    }

    /// <summary>The blast would cover it.</summary>
    static void BringRobotForward()
    {
        foreach (var part in LevelManager.Player?.Object.AllInChildren<MeshView>() ?? [])
            if (part.ShownMaterial.Halo is { } halo) part.Material.Halo = halo with { Over = Precedence.Blasts };
    }

    /// <summary>Meanwhile his last helpers harm nobody: who has beaten him has won.</summary>
    IEnumerator Slow()
    {
        using var shelter = new RobotShelter();
        Hold();
        yield return Wait.Seconds(BurstsAfter);
        SpawnContext.KillEnemies();
        Hold();
        yield return Wait.Seconds(Aftermath);
    }

    void Hold() => StatesManager.RequestShowExistedPopup(Moment.Hide, Moment, GameplayStatesType.PostBossFight);
}
