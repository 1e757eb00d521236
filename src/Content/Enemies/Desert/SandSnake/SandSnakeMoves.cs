/*
 * Defines the clips of the sand snake and the graph that chooses between them, which
 * SandSnakeModel.Build gives to the Animator. SandSnakeHead sets off "Rear", "Rise" and "Bite",
 * its spitting weapon sets off "Spit", and the "Diving" event goes back to the head to raise dust.
 * The helpers at the end move the parts by the names that the model gives them. Static fields are
 * set from top to bottom, so a beat must stand above the clips that use it, and the clips above
 * Graph.
 */
namespace Content;

/// <summary>How a neck of the sand snake sways, dives, rises, spits, bites and dies.</summary>
static class SandSnakeMoves
{
    /// <summary>
    /// SandSnakeHead waits RiseSeconds before it rears, so a flanking head is fully up when its
    /// lane is marked.
    /// </summary>
    public const float DiveSeconds = 0.45f, RiseSeconds = 0.5f;

    /// <summary>How far the body sinks to be out of sight.</summary>
    const float Depth = 6.5f;

    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    /// <summary>From all the way down to a little too high, and home.</summary>
    static readonly Beat Surfacing = Beat.Keys((0, 1), (0.45f, -0.12f), (1, 0));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.8f).Weaving(Beat.Sway, 9)
        .Move("Tongue", Beat.Swell.During(0.1f, 0.4f), z: 1.1f).Turn("Tongue", Beat.Sway.Times(14), x: 10)
        .Turn("Jaw", Beat.Swell.During(0.05f, 0.45f), x: 14);

    /// <summary>The second head comes a little later, as the first one's mirror image, and stays behind it.</summary>
    static readonly AnimationClip Arrive = Arriving("Arrive", late: 0, side: 1), Follow = Arriving("Follow", late: 0.35f, side: -1);

    /// <summary>
    /// It first hops up by 0.08 of Depth, about half a unit, and "Diving" fires at the top of that
    /// hop.
    /// </summary>
    static readonly AnimationClip Dive = AnimationClip.Once("Dive", DiveSeconds)
        .Sunk(Beat.Keys((0, 0), (0.3f, -0.08f), (1, 1))).Turn("Body", Beat.Roll, y: 200)
        .Grow("Crater", Beat.Roll.During(0.7f, 1), all: -1).Event(0.3f, "Diving");

    /// <summary>
    /// Dive leaves the body turned, but shrunk to nothing, so the jump back to no turn is not seen.
    /// </summary>
    static readonly AnimationClip Buried = AnimationClip.Loop("Buried", 1).BlendedIn(0.001f)
        .Sunk(Beat.Hold).Grow("Crater", Beat.Hold, all: -1);

    /// <summary>
    /// The crater has nine segments, so a turn of 40 degrees brings it onto itself and the loop
    /// shows no seam.
    /// </summary>
    static readonly AnimationClip Stir = AnimationClip.Loop("Stir", 0.3f).BlendedIn(0.25f)
        .Sunk(Beat.Hold).Grow("Crater", Beat.Hold, all: -0.45f).Grow("Crater", Beat.Swell.Times(2), all: 0.1f)
        .Turn("Crater", Beat.Roll, y: 40);

    static readonly AnimationClip Rise = AnimationClip.Once("Rise", RiseSeconds).BlendedIn(0.03f)
        .Sunk(Surfacing).Weaving(Beat.Sway.Fading(), 18);

    /// <summary>
    /// It outlasts the 0.85 seconds of SpitWarning, so the neck is still drawn back when "Spit"
    /// takes over.
    /// </summary>
    static readonly AnimationClip Rear = AnimationClip.Once("Rear", 1)
        .Bent(Rising, -7).Turn("Head", Rising, x: 24).Turn("Jaw", Rising, x: 20).Grow("Head", Rising, all: 0.2f);

    static readonly Beat Lunge = Beat.Keys((0, 0.6f), (0.15f, 1), (0.6f, 0.85f), (1, 0));

    /// <summary>
    /// The head turns back by 52 degrees, just what the two links add (34 + 18), so it stays level
    /// as the neck lunges.
    /// </summary>
    static readonly AnimationClip Spit = AnimationClip.Once("Spit", 0.55f).BlendedIn(0.04f)
        .Turn("Neck0", Lunge, x: 34).Turn("Neck1", Lunge, x: 18).Turn("Head", Lunge, x: -52).Turn("Jaw", Lunge, x: 50);

    /// <summary>
    /// Times -Depth / 2, the neck starts about 2.3 below its place, shoots 0.65 above it and then
    /// settles.
    /// </summary>
    static readonly Beat Leap = Beat.Keys((0, 0.7f), (0.14f, -0.2f), (0.4f, -0.12f), (0.7f, 0), (1, 0));
    static readonly Beat Upright = Beat.Keys((0, 1), (0.4f, 1), (1, 0));

    static readonly AnimationClip Bite = AnimationClip.Once("Bite", 1).BlendedIn(0.02f)
        .Move("Neck0", Leap, y: -Depth / 2).Turn("Neck0", Upright, x: 20).Bent(Upright, -8).Turn("Head", Upright, x: -50)
        .Turn("Jaw", Beat.Keys((0, 1), (0.22f, 1), (0.28f, 0), (1, 0)), x: 85).Grow("Head", Upright, all: 0.35f);

    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Gaping(BossBody.Held).Weaving(Beat.Sway.Times(7), 6);

    /// <summary>
    /// The neck falls, bounces back to 0.88 of the way and comes to rest.
    /// </summary>
    static readonly Beat Toppling = Beat.Keys((0, 0), (0.45f, 0), (0.6f, 1), (0.64f, 0.88f), (0.68f, 1), (1, 1));

    static readonly AnimationClip Die = BossBody.Dying("Body")
        .Gaping(BossBody.Held.During(0, 0.55f)).Weaving(Beat.Sway.Times(9).Fading(), 30)
        .Turn("Neck0", Toppling, x: 30, z: 70).Move("Tongue", Toppling, z: 1.2f)
        .Grow("Crater", Beat.Roll.During(BossBody.BurstsAt, 1), all: -1);

    /// <summary>
    /// It has a layer of its own, so the hood stays folded whatever the neck does, until "Angry"
    /// brings in Spread.
    /// </summary>
    static readonly AnimationClip Folded = AnimationClip.Loop("Folded", 1).BlendedIn(0.001f)
        .Grow("Hood", Beat.Hold, x: -0.8f, y: -0.6f);

    static readonly AnimationClip Spread = AnimationClip.Loop("Spread", 0.5f).BlendedIn(0.25f).Grow("Hood", Beat.Swell, x: 0.07f);

    /// <summary>
    /// "Alive" must start at 1, or Die would play from the outset. Dive leads on to Buried, and
    /// Stir to itself, until another trigger comes.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Idle)
        .On("Arrive", Arrive).On("Follow", Follow).On("Rear", Rear).On("Spit", Spit).On("Roar", Roar)
        .On("Dive", Dive).State(Buried).Transition(Dive, Buried)
        .On("Stir", Stir).Transition(Stir, Stir)
        .On("Rise", Rise).On("Bite", Bite)
        .While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Folded).While("Angry", Spread);

    static IEnumerable<int> Links => Enumerable.Range(0, SandSnakeModel.LinkCount);

    static AnimationClip Arriving(string name, float late, int side)
    {
        // Due squeezes each beat into what is left after the delay, so "Arrived" comes at late +
        // Touchdown * ArrivalSeconds: the second head does all the same, 0.35 seconds later.
        float seconds = BossBody.ArrivalSeconds + late, start = late / seconds;
        return AnimationClip.Once(name, seconds).BlendedIn(0.001f)
            .Sunk(Due(Surfacing.During(BossBody.Touchdown - 0.05f, 0.55f)))
            .Grow("Crater", Due(Rising.During(0, BossBody.Touchdown)), all: 1).Grow("Crater", Beat.Hold, all: -1)
            .Turn("Body", Due(Rising.During(0.25f, 0.6f)), y: -360 * side)
            .Gaping(Due(BossBody.Held.During(0.5f, 1))).Weaving(Due(Beat.Sway.Times(3)), 8 * side)
            .Turn("Neck0", Due(BossBody.Held.During(0.5f, 1)), z: 12 * side)
            .Event(start + BossBody.Touchdown * (1 - start), "Arrived");

        Beat Due(Beat beat) => beat.During(start, 1);
    }

    /// <summary>
    /// In Weaving three links turn by the given degrees and two by -1.5 times as much, which adds
    /// up to nothing, so the head stays upright.
    /// </summary>
    extension(AnimationClip clip)
    {
        /// <summary>It also shrinks away at the very bottom, so that nothing under the sand throws a shadow.</summary>
        AnimationClip Sunk(Beat beat) => clip.Move("Body", beat, y: -Depth)
            .Grow("Body", t => new(-Maths.InverseLerp(0.7f, 1, beat.At(t))));

        /// <summary>The neck swings in an S, from side to side.</summary>
        AnimationClip Weaving(Beat beat, float degrees) =>
            Links.Aggregate(clip, (moved, link) => moved.Turn($"Neck{link}", beat, z: link is 0 or 3 or 4 ? degrees : -1.5f * degrees));

        // Each link carries those above, so the turns add up: -7 in Rear tips the top of the neck
        // back by 35 degrees.
        AnimationClip Bent(Beat beat, float degrees) =>
            Links.Aggregate(clip, (moved, link) => moved.Turn($"Neck{link}", beat, x: degrees));

        AnimationClip Gaping(Beat beat) =>
            clip.Bent(beat, -3).Turn("Head", beat, x: -22).Turn("Jaw", beat, x: 58).Move("Tongue", beat, z: 0.9f);
    }
}
