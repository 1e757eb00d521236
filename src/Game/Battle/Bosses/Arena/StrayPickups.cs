using System.Collections;
using ActionKit;

namespace Game;

/// <summary>
/// Tidies up as a boss's fence rises: money flies to the robot, and so does the experience outside, which would stay in sight and out of
/// reach. What the player may want later waits within the fence, but of the magnets only the nearest, which takes all there is, and of the
/// medkits so few that the boss's blows count. Closed chests outside, which nobody can reach any more, sink into the ground.
/// </summary>
public sealed class StrayPickups : Script, IBusListener<BossArrived>, IBusListener<BossFell>
{
    /// <summary>Units from the fence at which an item lands, and of the arc in which it flies there.</summary>
    const float Clearance = 1.5f, Height = 4;

    const float FlightSeconds = 0.7f;

    /// <summary>Deeper than a chest is high.</summary>
    const float Depth = 3;

    const int MostMagnets = 1, MostMedkits = 2;

    /// <summary>Seconds from the boss's arrival to that of its fence.</summary>
    public float Delay;

    /// <summary>
    /// Nothing is taken away any more when the battle is continued. But an obstacle that is yet to sink may push things across the fence.
    /// </summary>
    public bool IsTidy { get; set; }

    public void OnBusEvent(BossArrived e) => Run(Tidy());

    public void OnBusEvent(BossFell e)
    {
        StopAll();
        IsTidy = false;
    }

    protected override void OnActivated() => this.ListenToBus();

    IEnumerator Tidy()
    {
        yield return Wait.Seconds(Delay);
        BringIn();
        yield return Wait.Seconds(FlightSeconds);
        IsTidy = true;
    }

    void BringIn()
    {
        if (LevelManager.Player is not { } robot) return;
        if (!IsTidy)
        {
            LeaveNearest<MagnetPickable>(MostMagnets, robot);
            LeaveNearest<HealthPickable>(MostMedkits, robot);
        }
        foreach (var item in Objects.All<PickableObjectMover>())
        {
            if (item.IsFollowing) continue;
            var place = item.Transform.Position;
            bool isOutside = IsOutside(place, out var inside);

            // Magnets and whole levels would bring several choices of cards in a row.
            var kind = item.Get<PickableItem>();
            bool waits = kind is HealthPickable or MagnetPickable or BombPickable or LevelUpPickable;
            if (!waits && (isOutside || kind is not ExperiencePickable)) item.SetTarget(robot.Transform);
            else if (waits && isOutside) Toss(item.Transform, place, inside);
        }
        foreach (var chest in Objects.All<DropLoot>())
            if (IsOutside(chest.Transform.Position, out _)) Sink(chest.Object);
    }

    static bool IsOutside(Vector3 place, out Vector3 inside)
    {
        inside = Terrain.NearestOpen(place, Clearance);
        return Vector3.Distance(place, inside) >= Clearance;
    }

    static void LeaveNearest<T>(int count, Character robot) where T : PickableItem
    {
        var items = Objects.All<T>().OrderBy(item => Vector3.Distance(item.Transform.Position, robot.Transform.Position));
        foreach (var spare in items.Skip(count)) spare.Object.Active = false;
    }

    static void Toss(Transform item, Vector3 from, Vector3 to) => Tweens
        .Number(0, 1, FlightSeconds,
            share => item.Position = Vector3.Lerp(from, to, share) + Vector3.Up * (4 * Height * share * (1 - share)))
        .BindTo(item.Object);

    static void Sink(SceneObject chest) => Tweens.Sequence().BindTo(chest)
        .Append(chest.Transform.TweenPosition(chest.Transform.Position + Vector3.Down * Depth, FlightSeconds).Eased(Ease.InBack))
        .Call(() => chest.Active = false);
}
