using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Raised on the level bus as a boss changes at half health.</summary>
/// <param name="Places">Where his bodies come to stand; at least one.</param>
public readonly record struct BossTurned(IReadOnlyList<Vector3> Places)
{
    public Vector3 Middle => Places.Aggregate(Vector3.Zero, (sum, place) => sum + place) / Places.Count;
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
