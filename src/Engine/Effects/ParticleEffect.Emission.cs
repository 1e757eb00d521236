/*
 * Turns elapsed time into new motes at the end of the shared array. Begin opens a round and must
 * run before EmitFor emits; EmitFor then cuts each step's time at the ends of rounds into
 * stretches for EmitBetween. That works out which bursts and how much of the steady flow fall into
 * a stretch, and Spawn makes room and draws each mote's starting values.
 */
namespace Engine;

// When and where particles are born.
public sealed partial class ParticleEffect
{
    /// <summary>A shorter round would emit without end inside one frame.</summary>
    const float ShortestRound = 0.01f;

    // Not the shared generator: adding a spark must not change how a seeded battle goes.
    static Random chance = new(0);

    bool inRound;
    float roundTime, owed;
    Vector3 lastPosition;

    EmitterPose Pose
    {
        get
        {
            var scale = Vector3.Abs(ScalesWithHierarchy ? Transform.WorldScale : Transform.LocalScale);
            return new(Transform.Position, Transform.Rotation, (scale.X + scale.Y) / 2);
        }
    }

    static float AnyAngle => chance.NextSingle() * 360;
    static float AnySigned => 2 * chance.NextSingle() - 1;
    static Vector3 AnyDirection => WithinCone(180);

    void Begin()
    {
        if (!Wake()) return;
        inRound = true;
        roundTime = -StartDelay;
        owed = 0;
        // NaN says that there is no earlier place yet, so the first stretch leaves no trail from
        // where the last play ended.
        lastPosition = new Vector3(float.NaN);
    }

    void EmitFor(float dt)
    {
        float round = MathF.Max(Duration, ShortestRound), from = roundTime;
        roundTime += dt;
        // One long step may close several rounds. In a round of 1 s, with 0.9 s reached and a step
        // of 0.25 s, it emits from 0.9 to 1 and, if it loops, from 0 to 0.15.
        while (inRound && roundTime >= round)
        {
            EmitBetween(from, round, isLast: true);
            from = 0;
            roundTime -= round;
            inRound = Loops;
        }
        if (inRound && roundTime > 0) EmitBetween(from, roundTime, isLast: false);
    }

    void EmitBetween(float from, float to, bool isLast)
    {
        var pose = Pose;
        var cameFrom = LocalSpace || float.IsNaN(lastPosition.X) ? pose.Position : lastPosition;
        lastPosition = pose.Position;
        if (!Emitting) return;

        if (from <= 0) Spawn(BurstCount, pose, Colour.White);
        // A stretch owns its start but not its end, so a burst on the seam between two steps fires
        // once. Only the last stretch of a round takes in its end.
        foreach (var (time, count) in LaterBursts)
            if (time >= from && (time < to || (isLast && time == to))) Spawn(count, pose, Colour.White);

        // Spread along the way it came, so that a fast rocket leaves a line of smoke and no clumps.
        owed += Rate * (to - MathF.Max(0, from));
        // The fraction is carried over: at 50 a second and steps of 0.016 s, 0.8 is owed and none
        // is born, then 1.6 gives one and leaves 0.6.
        int due = (int)owed;
        owed -= due;
        for (int i = 1; i <= due; i++)
            Spawn(1, pose with { Position = Vector3.Lerp(cameFrom, pose.Position, (float)i / due) }, Colour.White);
    }

    void Spawn(int count, EmitterPose pose, Colour tint)
    {
        if (LocalSpace) pose = pose.Within(Pose);
        int end = MakeRoomFor(count);
        if (end > motes.Length) Array.Resize(ref motes, Math.Max(end, 2 * motes.Length));
        for (; Count < end; Count++)
        {
            var (offset, direction) = IsOnCanvas ? DrawInPicture() : DrawInSpace();
            motes[Count] = new Mote
            {
                Position = pose.ToWorld(offset * Radius),
                Velocity = (pose.Rotation * direction * StartSpeed.Draw(chance) + Vector3.Up * Lift.Draw(chance)) * pose.Scale,
                Scale = pose.Scale,
                Size = StartSize.Draw(chance) * pose.Scale,
                Life = Life.Draw(chance),
                Angle = AnyAngle,
                Spin = MathF.CopySign(Spin.Draw(chance), AnySigned),
                Axis = AnyDirection,
                Colour = Colour * tint,
            };
        }
    }

    /// <summary>Tells how many particles there may be after this burst.</summary>
    int MakeRoomFor(int count)
    {
        if (Limit == ParticleLimit.ThinOut && 4 * Count > MostParticles)
        {
            // From a quarter full on, a burst shrinks with the square of the free share: at 50 of
            // 100, 40 become 10. Rounding up leaves at least one while there is room.
            float free = 1 - (float)Count / MostParticles;
            count = (int)MathF.Ceiling(count * free * free);
        }
        else if (Limit == ParticleLimit.ReplaceOldest && Math.Min(Count + count - MostParticles, Count) is > 0 and var oldest)
        {
            // With 90 of 100 alive and 30 to come, the first 20 go and the other 70 move down.
            // This relies on the array being in order of birth.
            Count -= oldest;
            Array.Copy(motes, oldest, motes, 0, Count);
        }
        return Math.Min(Count + count, MostParticles);
    }

    (Vector3 Offset, Vector3 Direction) DrawInSpace()
    {
        var direction = Shape switch
        {
            EmitterShape.Cone or EmitterShape.Sheet => WithinCone(ConeAngle),
            EmitterShape.Ring => Vector3.FromYaw(AnyAngle),
            _ => AnyDirection,
        };
        // The square root spreads the starts evenly over a disc, the cube root over a ball; a
        // plain random radius would crowd the middle.
        return Shape switch
        {
            EmitterShape.Cone => (InPicture(AnyAngle) * MathF.Sqrt(chance.NextSingle()), direction),
            EmitterShape.Ring => (direction, direction),
            EmitterShape.Sheet => (Vector3.FromYaw(AnyAngle) * MathF.Sqrt(chance.NextSingle()), direction),
            _ => (direction * MathF.Cbrt(chance.NextSingle()), direction),
        };
    }

    (Vector3 Offset, Vector3 Direction) DrawInPicture()
    {
        if (Shape == EmitterShape.Cone) return (Vector3.Right * AnySigned, InPicture(ConeAngle * AnySigned));
        var direction = InPicture(AnyAngle);
        return (Shape == EmitterShape.Ring ? direction : direction * MathF.Sqrt(chance.NextSingle()), direction);
    }

    /// <summary>Clockwise from up.</summary>
    static Vector3 InPicture(float degrees) => new(Vector3.FromYaw(degrees).XZ, 0);

    static Vector3 WithinCone(float degrees)
    {
        // An even draw of the forward part covers the cap of a sphere evenly. At 180 degrees it
        // runs from 1 to -1, which is the whole sphere.
        float forward = float.Lerp(1, MathF.Cos(degrees * Maths.ToRadians), chance.NextSingle());
        return InPicture(AnyAngle) * MathF.Sqrt(MathF.Max(0, 1 - forward * forward)) + Vector3.Forward * forward;
    }
}
