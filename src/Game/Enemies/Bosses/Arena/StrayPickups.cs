using ActionKit;

namespace Game;

/// <summary>
/// Clears a boss's arena as its fence rises: what would lie about in the fight flies to the robot, and so does the experience outside, which
/// would stay in sight and out of reach. Many medkits are packed into a few large ones, and of the magnets one is left.
/// </summary>
public sealed class StrayPickups : Script
{
    /// <summary>Units from the fence at which an item lands, and of the arc in which it flies there.</summary>
    const float Clearance = 1.5f, Height = 4;
    const float FlightSeconds = 0.7f;

    const int MostMedkits = 3;

    public EnemySpawnContext SpawnContext = null!;
    /// <summary>Seconds from the boss's arrival to that of its fence.</summary>
    public float Delay;

    protected override void OnActivated() => SpawnContext.OnBossSpawned += Await;
    protected override void OnDeactivated() => SpawnContext.OnBossSpawned -= Await;

    void Await(SceneObject boss) => this.CallAfter(Delay, unscaled: false, BringIn);

    static void BringIn()
    {
        if (LevelManager.Player is not { } robot) return;
        var medkits = Objects.All<HealthPickable>();
        if (medkits.Count > MostMedkits) Pack(medkits, robot.Transform.Position);
        else medkits.ForEach(KeepInside);

        // Magnets and whole levels wait for the player: taken at once, they would bring several choices of cards in a row.
        MagnetPickable[] magnets = [.. Objects.All<MagnetPickable>().OrderBy(one => Vector3.Distance(one.Transform.Position, robot.Transform.Position))];
        if (magnets is [var nearest, .. var others])
        {
            KeepInside(nearest);
            foreach (var magnet in others) Merge(magnet, Inside(nearest.Transform.Position));
        }

        foreach (var item in Objects.All<PickableObjectMover>())
        {
            if (item.Get<HealthPickable>() is not null || item.Get<MagnetPickable>() is not null) continue;
            if (item.Get<PickableItem>() is BombPickable or LevelUpPickable) KeepInside(item.Require<PickableItem>());
            else if (item.Get<ExperiencePickable>() is null || IsOutside(item.Transform.Position)) item.SetTarget(robot.Transform);
        }
    }

    /// <summary>As much healing in fewer boxes: the nearest to the robot become large ones, into which the others fly.</summary>
    static void Pack(List<HealthPickable> medkits, Vector3 robot)
    {
        var pickups = Objects.First<PickableItemsManager>()!;
        var large = (HealthPickable)pickups.GetPickableItem(PickableItemType.BigHeal)!;
        int count = Math.Clamp(Maths.RoundToInt(medkits.Sum(kit => kit.ReceivedHealth) / large.ReceivedHealth), 1, MostMedkits);
        Vector3[] places = [.. medkits.Select(kit => Inside(kit.Transform.Position)).OrderBy(place => Vector3.Distance(place, robot)).Take(count)];
        foreach (var (index, kit) in medkits.Index()) Merge(kit, places[index % count]);
        Tweens.After(FlightSeconds, () => Array.ForEach(places, place => pickups.SpawnDrop([PickableItemType.BigHeal], place))).BindTo(pickups);
    }

    /// <summary>It is gone in what lies there.</summary>
    static void Merge(PickableItem item, Vector3 place) => Toss(item, place).OnComplete(() => item.Object.Active = false);

    static void KeepInside(PickableItem item)
    {
        if (IsOutside(item.Transform.Position)) Toss(item, Inside(item.Transform.Position));
    }

    static Vector3 Inside(Vector3 place) => Terrain.NearestOpen(place, Clearance);
    static bool IsOutside(Vector3 place) => Vector3.Distance(place, Inside(place)) >= Clearance;

    static Tween Toss(PickableItem item, Vector3 to)
    {
        var from = item.Transform.Position;
        return Tweens.Number(0, 1, FlightSeconds,
            share => item.Transform.Position = Vector3.Lerp(from, to, share) + Vector3.Up * (4 * Height * share * (1 - share))).BindTo(item);
    }
}
