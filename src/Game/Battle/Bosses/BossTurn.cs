using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Lets time nearly stand still once a boss that changes has struck his pose.</summary>
public sealed class BossTurn : Script, IBusListener<BossTurned>
{
    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StatesManager = null!;

    /// <inheritdoc cref="BossFarewell.Moment"/>
    public ExistingPopup Moment = null!;

    /// <summary>Seconds from the change to the pose.</summary>
    public float PosesAfter;

    public void OnBusEvent(BossTurned e) => Run(Slow());

    protected override void OnActivated() => this.ListenToBus();

    IEnumerator Slow()
    {
        yield return Wait.Seconds(PosesAfter);
        if (SpawnContext.HasBoss) StatesManager.RequestShowExistedPopup(Moment.Hide, Moment, GameplayStatesType.PostBossFight);
    }
}
