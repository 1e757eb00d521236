using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Raised on the level bus as a boss changes at half health.</summary>
/// <param name="Bodies">At least one.</param>
public readonly record struct BossTurned(IReadOnlyList<Transform> Bodies)
{
    public Vector3 Middle => Bodies.Aggregate(Vector3.Zero, (sum, body) => sum + body.Position) / Bodies.Count;
}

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

    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);

    IEnumerator Slow()
    {
        yield return Wait.Seconds(PosesAfter);
        if (SpawnContext.HasBoss) StatesManager.RequestShowExistedPopup(Moment.Hide, Moment, GameplayStatesType.PostBossFight);
    }
}
