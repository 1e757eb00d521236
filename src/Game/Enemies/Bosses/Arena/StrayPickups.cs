using ActionKit;

namespace Game;

/// <summary>Brings in what lies outside a boss's fence as that rises: it would stay in sight and out of reach.</summary>
public sealed class StrayPickups : Script
{
    /// <summary>Units from the fence at which an item lands, and of the arc in which it flies there.</summary>
    const float Clearance = 1.5f, Height = 4;
    const float FlightSeconds = 0.7f;

    public EnemySpawnContext SpawnContext = null!;
    /// <summary>Seconds from the boss's arrival to that of its fence.</summary>
    public float Delay;

    protected override void OnActivated() => SpawnContext.OnBossSpawned += Await;
    protected override void OnDeactivated() => SpawnContext.OnBossSpawned -= Await;

    void Await(SceneObject boss) => this.CallAfter(Delay, unscaled: false, BringIn);

    static void BringIn()
    {
        if (LevelManager.Player is not { } robot) return;
        foreach (var item in Objects.All<PickableObjectMover>())
        {
            var place = item.Transform.Position;
            var inside = Terrain.NearestOpen(place, Clearance);
            if (Vector3.Distance(place, inside) < Clearance) continue;
            if (item.Get<ExperiencePickable>() is not null) item.SetTarget(robot.Transform);
            else if (!item.IsFollowing) Toss(item.Transform, place, inside);
        }
    }

    static void Toss(Transform item, Vector3 from, Vector3 to) => Tweens
        .Number(0, 1, FlightSeconds, share => item.Position = Vector3.Lerp(from, to, share) + Vector3.Up * (4 * Height * share * (1 - share)))
        .BindTo(item.Object);
}
