namespace ActionKit;

public partial class Projectile
{
    /// <summary>A surface whose normal points up at least this much is a floor.</summary>
    const float Floor = 0.7f;

    static readonly RayHit[] met = Scenes.Scratch<RayHit>(256);

    /// <summary>The damage area that pierces or ends it: the first one, with the first collider beside it.</summary>
    public TouchDamage? Touch => field ??= InChildren<TouchDamage>(inactiveToo: true);

    Collider? Tip => field ??= Touch?.Get<Collider>();

    /// <summary>It has run into something that it cannot pass.</summary>
    protected void Crash(Vector3 point, Vector3 normal)
    {
        if (Health is null) return;
        ImpactFeedback?.PlayAt(point, normal);
        Health.Kill();
    }

    void Travel(Vector3 from, Vector3 to)
    {
        var way = (to - from).Normalized;
        var obstacle = Health is null ? null : FirstObstacle(from, to);
        if (obstacle is { } stop) to = from + way * stop.Distance;

        Transform.Position = to;
        if (Touch is { IsRunning: true } touch && Tip is { IsRunning: true } tip)
        {
            // A plain shot ends in the first it meets, unless that one cannot be hurt just now.
            int wanted = PiercesLeft == 0 && Health is not null ? 1 : met.Length;
            int count = HitAlong(from, to, touch, tip, met.AsSpan(0, wanted));
            if (count == wanted && wanted < met.Length && IsFlying) HitAlong(from, to, touch, tip, met);
            if (!IsFlying) return;
        }

        if (obstacle is { } wall) Crash(wall.Point, wall.Normal);
    }

    /// <summary>Touches as many on its way as the buffer holds, and tells how many it found.</summary>
    int HitAlong(Vector3 from, Vector3 to, TouchDamage touch, Collider tip, Span<RayHit> buffer)
    {
        var way = (to - from).Normalized;
        int count = Physics.Trace(tip, tip.Transform.Position - (to - from), touch.TargetLayers, buffer);
        foreach (var hit in buffer[..count])
        {
            // Whoever hears of the hit finds the projectile where it happened.
            Transform.Position = from + way * hit.Distance;
            if (touch.Touch(hit.Collider, tip.IsTrigger)) PierceOrEnd(hit);
            if (!IsFlying) return count;
        }
        if (count > 0) Transform.Position = to;
        return count;
    }

    RayHit? FirstObstacle(Vector3 from, Vector3 to)
    {
        if (ObstacleLayers == LayerSet.None) return null;
        foreach (var hit in met.AsSpan(0, Physics.Trace(from, to, ObstacleRadius, ObstacleLayers, met, triggers: false)))
        {
            bool leavesFloor = hit.Distance == 0 && hit.Normal.Y > Floor && to.Y >= from.Y;
            if (!leavesFloor) return hit;
        }
        return null;
    }

    void PierceOrEnd(in RayHit hit)
    {
        ImpactFeedback?.PlayAt(hit.Point, hit.Normal);
        if (PiercesLeft <= 0)
        {
            Health?.Kill();
            return;
        }

        Pierced.Raise();
        PiercesLeft--;
        float kept = Maths.Clamp(1 - pierceDrop, 0, 1);
        foreach (var zone in Zones) (zone.MinDamage, zone.MaxDamage) = (zone.MinDamage * kept, zone.MaxDamage * kept);
    }
}
