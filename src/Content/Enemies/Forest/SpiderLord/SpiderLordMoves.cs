/*
 * Animates the boss by turning, moving and scaling the named parts of SpiderLordModel. Each clip
 * is a static field, and Graph ties them to the triggers and states that the moves and the weapon
 * set. Static fields are filled from top to bottom, so beats must stand above the clips that use
 * them and Graph below them all. Stepping adds the gait to a looping clip, while Legs, Fangs and
 * Reared are shorthands for poses that several clips share.
 */
namespace Content;

/// <summary>How the spider lord walks, threatens, strikes and dies.</summary>
static class SpiderLordMoves
{
    /// <summary>
    /// Gets to 0.9 of the pose by half time and creeps to the full pose at the end, without going
    /// back. Clips with it therefore end in the pose.
    /// </summary>
    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.2f)
        .Squash("Back", Beat.Swell, 0.07f).Turn("Head", Beat.Swell, x: 6).Fangs(Beat.Swell.Times(2), 10);

    static readonly AnimationClip Walk = Stepping(AnimationClip.Loop("Walk", 0.6f).PacedBy("Speed", 2.2f));

    static readonly AnimationClip Rush = Stepping(AnimationClip.Loop("Rush", 0.2f))
        .Turn("Body", Beat.Hold, x: 8).Turn("Back", Beat.Hold, x: 16).Fangs(Beat.Hold, 40);

    /// <summary>
    /// The height falls with the square of the way left: 14 at the start, 3.5 half way and 0 on the
    /// ground. The spin unwinds from 300 degrees to 0 by the touchdown, so it lands facing
    /// forwards.
    /// </summary>
    static readonly AnimationClip Arrive = BossBody.ComeIn("Body", way => Vector3.Up * (14 * (1 - way) * (1 - way)))
        .Turn("Body", Beat.Keys((0, 1), (1, 0)).During(0, BossBody.Touchdown), y: 300).Reared(BossBody.Held.During(0.42f, 1));

    static readonly AnimationClip Rear = AnimationClip.Once("Rear", 0.95f).Reared(Rising).Grow("Head", Rising, all: 0.2f);

    static readonly AnimationClip Spit = AnimationClip.Once("Attack", 0.5f)
        .Move("Body", Beat.Kick, z: 0.45f).Turn("Body", Beat.Kick, x: 10).Fangs(Beat.Kick, 50);

    static readonly AnimationClip Crouch = AnimationClip.Once("Crouch", 0.6f).Move("Body", Rising, y: -0.5f).Legs(Rising, -16);

    /// <summary>
    /// The legs start folded by 36 degrees, are spread by about 29 at 0.7 of the clip and end at
    /// rest. The clip is slightly longer than the flight of 1.05 seconds, so it does not run out in
    /// the air.
    /// </summary>
    static readonly AnimationClip Leap = AnimationClip.Once("Leap", 1.15f)
        .Legs(Beat.Keys((0, 1), (0.3f, 0.8f), (0.7f, -0.8f), (1, 0)), 36).Turn("Body", Beat.Sway, x: -18);

    static readonly AnimationClip Land = AnimationClip.Once("Land", 0.8f)
        .Move("Body", Beat.Kick, y: -0.55f).Legs(Beat.Kick, -18).Squash("Back", Beat.Sway.Times(3).Fading(), 0.3f);

    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 0.95f)
        .Move("Body", Rising, y: -0.2f, z: -0.6f).Turn("Back", Rising, x: 26).Fangs(Rising, 40).Turn("Body", Beat.Sway.Times(9), z: 3);

    static readonly AnimationClip Lay = AnimationClip.Once("Lay", 1.2f)
        .Turn("Back", BossBody.Held, x: 50).Squash("Back", Beat.Swell.Times(6), 0.22f).Turn("Body", BossBody.Held, x: 10);

    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Reared(BossBody.Held).Turn("Body", Beat.Sway.Times(12), z: 4);

    static readonly Beat Swelling = Beat.Roll.During(0.3f, BossBody.BurstsAt);

    /// <summary>
    /// The growth of the back is squared, so it starts slowly: half way through Swelling it is 0.55
    /// * 0.25, about 0.14, and at the end 0.55.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Body")
        .Reared(BossBody.Held.During(0, 0.4f)).Move("Body", Rising.During(0.32f, 0.45f), y: -0.55f).Legs(Rising.During(0.32f, 0.6f), -62)
        .Legs(Beat.Sway.Times(20), 8)
        .Grow("Back", t => new(0.55f * Swelling.At(t) * Swelling.At(t)))
        .Move("Crown", Beat.Hop.During(0.35f, 0.75f), y: 2.6f).Turn("Crown", Beat.Roll.During(0.35f, 0.75f), z: 720);

    /// <summary>
    /// Keeps the core small enough to hide in the shell. The tiny blend makes it hold at once, so
    /// that the core is not seen shrinking.
    /// </summary>
    static readonly AnimationClip Plated = AnimationClip.Loop("Plated", 1).BlendedIn(0.001f).Grow("Core", Beat.Hold, all: -0.7f);

    static readonly AnimationClip Bare = AnimationClip.Loop("Bare", 0.45f)
        .Grow("Shell", Beat.Hold, all: -0.7f).Grow("Core", Beat.Swell, all: 0.08f).Turn("Crown", Beat.Hold, z: 18);

    static readonly AnimationClip NoThread = AnimationClip.Loop("NoThread", 1).BlendedIn(0.001f).Grow("Thread", Beat.Hold, all: -1);

    /// <summary>
    /// Leaves the thread at full length until the touchdown and then shrinks it away by 0.42 of the
    /// clip. NoThread, the rest of its layer, keeps it gone afterwards.
    /// </summary>
    static readonly AnimationClip LetDown = AnimationClip.Once("LetDown", BossBody.ArrivalSeconds).BlendedIn(0.001f)
        .Grow("Thread", Beat.Roll.During(BossBody.Touchdown, 0.42f), all: -1);

    /// <summary>
    /// Back and thread have layers of their own, so that they keep their state whatever the body is
    /// doing. "Alive" has to start at 1, or the dying clip would play from the beginning.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Idle).While("Walking", Walk)
        .On("Arrive", Arrive).On("Rear", Rear).On("Attack", Spit).On("Crouch", Crouch).On("Leap", Leap).On("Land", Land)
        .On("Charge", Charge).On("Lay", Lay).On("Roar", Roar)
        .While("Dashing", Rush).While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Plated).While("Angry", Bare)
        .Layer(NoThread).On("Arrive", LetDown);

    /// <summary>Two sets of four legs in turn, so that it always stands on both sides.</summary>
    static AnimationClip Stepping(AnimationClip clip)
    {
        foreach (var (leg, yaw) in SpiderLordModel.LegYaws.Index())
        {
            // Gives 0 for legs 0, 3, 4 and 7 and 0.5 for legs 1, 2, 5 and 6, so each set has two
            // legs on either side. For leg 2: (2 + 1) % 2 / 2 = 0.5.
            float late = (leg + leg / 2) % 2 / 2f;
            // The sign of the yaw mirrors the swing, so that left and right legs both push
            // backwards. The event falls where the leg's hop ends: at 0.5 for the first set, and
            // at 0 for the second, whose hop ends as the loop starts again.
            clip.Turn($"Leg{leg}", Beat.Sway.Late(late + 0.25f), y: -13 * MathF.Sign(yaw))
                .Turn($"Leg{leg}", Beat.Hop.During(0, 0.5f).Late(late), x: -16)
                .Event(0.5f - late, "Step", leg);
        }
        // Two hops in a cycle, one for each set of legs.
        return clip.Move("Body", Beat.Hop.Times(2), y: 0.07f).Turn("Back", Beat.Sway, y: 7);
    }

    extension(AnimationClip clip)
    {
        /// <param name="degrees">Above 0 they fold under the body.</param>
        AnimationClip Legs(Beat beat, float degrees) =>
            SpiderLordModel.LegYaws.Index().Aggregate(clip, (moved, leg) => moved.Turn($"Leg{leg.Index}", beat, x: degrees));

        // The two fangs turn in opposite directions, so degrees above 0 spread them apart.
        AnimationClip Fangs(Beat beat, float degrees) => clip.Turn("FangL", beat, y: -degrees).Turn("FangR", beat, y: degrees);

        // The back turns 22 degrees against the body's 24, so it stays nearly level while the
        // front rises. Legs 0 and 1 are the front pair and lift with it.
        AnimationClip Reared(Beat beat) => clip.Turn("Body", beat, x: -24).Move("Body", beat, y: 0.45f).Turn("Back", beat, x: 22)
            .Turn("Leg0", beat, x: -48).Turn("Leg1", beat, x: -48).Fangs(beat, 42);
    }
}
