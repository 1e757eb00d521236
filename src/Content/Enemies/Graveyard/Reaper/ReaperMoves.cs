/*
 * Defines the reaper's clips and joins them into one graph. The first layer moves the body, the
 * second chooses between cloak and bare bones by "Angry", and the third hides the scythe in its
 * hand while "Unarmed" is set. The triggers and flags are those that Reaper's moves, its weapons
 * and the boss code set, and the part names are those of ReaperModel. Graph is initialised after
 * the clips above it, so a new clip must be declared before it.
 */
namespace Content;

/// <summary>How the reaper glides, throws, sinks, reaps and dies.</summary>
static class ReaperMoves
{
    /// <summary>How far it sinks: altogether before it arrives, and up to its ribs in the fight, where it must be found again.</summary>
    const float Depth = 4.9f, HeadOut = 2.2f;

    /// <summary>
    /// Nine tenths of the way is done before half the time, then it creeps on, so that a wind-up
    /// reads early and still does not freeze.
    /// </summary>
    static readonly Beat Drawn = Beat.Keys((0, 0), (0.45f, 0.9f), (1, 1));

    static readonly AnimationClip Hover = AnimationClip.Loop("Hover", 1.8f)
        .Move("Chest", Beat.Swell, y: 0.25f).Turn("Cloak", Beat.Sway, y: 12, z: 3).Turn("Scythe", Beat.Sway, z: 4)
        .Turn("Head", Beat.Sway, z: -5);

    /// <summary>
    /// The cloak is turned twice: a steady lean of 14 degrees, and the sway on top of it.
    /// </summary>
    static readonly AnimationClip Glide = AnimationClip.Loop("Glide", 0.9f)
        .Move("Chest", Beat.Swell, y: 0.2f).Turn("Cloak", Beat.Hold, x: 14).Turn("Cloak", Beat.Sway, y: 16, z: 5)
        .Turn("Scythe", Beat.Sway, z: 5).Turn("ArmL", Beat.Hold, y: 30);

    /// <summary>
    /// The body starts 1.3 * 4.9 = 6.37 under the ground, shoots up to about 1 above it, and
    /// settles at 0. The tiny blend keeps it from being seen standing there first. The turn is a
    /// full 360 degrees, so it ends as it would rest.
    /// </summary>
    static readonly AnimationClip Arrive = AnimationClip.Once("Arrive", BossBody.ArrivalSeconds).BlendedIn(0.001f)
        .Move("Body", Beat.Keys((0, 1.3f), (0.15f, 0.9f), (0.28f, 0.85f), (0.42f, -0.2f), (0.6f, 0), (1, 0)), y: -Depth)
        .Turn("Body", Beat.Keys((0, 0), (0.28f, 0.1f), (0.5f, 1), (1, 1)), y: -360)
        .Grow("Pool", BossBody.Held, all: 0.7f).Spread(BossBody.Held.During(0.45f, 1)).Event(BossBody.Touchdown, "Arrived");

    /// <summary>
    /// Lasts 0.15 seconds longer than the warning, so the pose does not end before the throw takes
    /// over.
    /// </summary>
    static readonly AnimationClip Charge = AnimationClip.Once("Charge", Reaper.ThrowWarning + 0.15f)
        .Turn("Chest", Drawn, y: 60).Turn("Scythe", Drawn, x: -30, z: -45).Turn("Head", Drawn, y: -45).Turn("ArmL", Drawn, x: -30);

    static readonly AnimationClip Throw = AnimationClip.Once("Attack", 0.7f).BlendedIn(0.05f)
        .Turn("Chest", Beat.Kick, x: 14, y: -55).Move("Chest", Beat.Kick, z: 0.5f);

    static readonly AnimationClip Catch = AnimationClip.Once("Catch", 0.5f)
        .Turn("Chest", Beat.Kick, x: -14, y: 30).Move("Chest", Beat.Kick, z: -0.4f);

    /// <summary>
    /// The blend of 0.4 seconds is done just within the sinking move of 0.45.
    /// </summary>
    static readonly AnimationClip Sunk = AnimationClip.Loop("Sunk", 0.4f).BlendedIn(Reaper.SinkSeconds - 0.05f)
        .Move("Body", Beat.Hold, y: -HeadOut).Turn("Body", Beat.Sway, y: 10).Turn("Scythe", Beat.Hold, z: -40)
        .Grow("Pool", Beat.Swell, all: 0.15f);

    /// <summary>
    /// Full until about 0.55 seconds into the reaping, then let go, so that the body returns to its
    /// place.
    /// </summary>
    static readonly Beat Levelled = Beat.Keys((0, 1), (0.65f, 1), (1, 0));

    /// <summary>
    /// The boss stands 3 units off, and the body moves that far forward to spin over the marked
    /// ground. Turning "Blade" by BladeTilt undoes the tilt it is held with, so the blade lies
    /// level as it cuts. Two whole turns bring the body back to where it faced.
    /// </summary>
    static readonly AnimationClip Reap = AnimationClip.Once("Reap", 0.85f).BlendedIn(0.07f)
        .Turn("Body", Beat.Keys((0, 0), (0.3f, 0.7f), (0.7f, 1), (1, 1)), y: -720).Move("Body", Levelled, y: -0.9f, z: Reaper.StandsOff)
        .Turn("Scythe", Levelled, x: 100).Turn("Blade", Levelled, x: ReaperModel.BladeTilt)
        .Grow("Cloak", Levelled, x: 0.35f, z: 0.35f);

    static readonly AnimationClip Summon = AnimationClip.Once("Summon", 1.3f).Spread(BossBody.Held).Turn("Chest", Beat.Sway.Times(8), z: 2);

    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Spread(BossBody.Held).Turn("Chest", Beat.Sway.Times(12), z: 5);

    /// <summary>
    /// The scythe flies up and makes three whole turns while the chest sinks, all before the body
    /// bursts. The pool swells slightly and then shrinks to nothing, where it stays.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Body")
        .Spread(Drawn.During(0, 0.3f)).Move("Chest", Beat.Roll.During(0.2f, BossBody.BurstsAt), y: -1.6f)
        .Move("Scythe", Beat.Hop.During(0.1f, BossBody.BurstsAt), y: 3).Turn("Scythe", Beat.Roll.During(0.1f, BossBody.BurstsAt), z: 1080)
        .Move("Head", Drawn.During(0.4f, 0.75f), y: 1.6f).Grow("Head", Drawn.During(0.4f, 0.75f), all: 0.6f)
        // Any wider, it would lie under the lamps beside it.
        .Grow("Pool", Beat.Keys((0, 0), (0.7f, 0.1f), (0.95f, -1), (1, -1)), all: 1);

    /// <summary>
    /// The bones are hidden at once, so that they do not flash up when the boss first appears.
    /// </summary>
    static readonly AnimationClip Cloaked = AnimationClip.Loop("Cloaked", 1).BlendedIn(0.001f)
        .Grow("Ribs", Beat.Hold, all: -1).Grow("Wings", Beat.Hold, all: -1).Grow("Mane", Beat.Hold, all: -1);

    /// <summary>
    /// Cloak and hood shrink away in 0.3 seconds. The ribs are not named, so they come back to
    /// their own size once Cloaked no longer holds them down.
    /// </summary>
    static readonly AnimationClip Bare = AnimationClip.Loop("Bare", 0.8f).BlendedIn(0.3f)
        .Grow("Cloak", Beat.Hold, all: -1).Grow("Hood", Beat.Hold, all: -1).Grow("Head", Beat.Hold, all: 0.2f)
        .Grow("Wings", Beat.Sway, x: 0.12f).Turn("Wings", Beat.Sway, x: 12).Squash("Mane", Beat.Sway.Times(4), 0.14f);

    /// <summary>
    /// Moves nothing, so the hand has its own size whenever "Unarmed" is off.
    /// </summary>
    static readonly AnimationClip Armed = AnimationClip.Loop("Armed", 1).BlendedIn(0.03f);
    /// <summary>
    /// Takes away the hand with the scythe in it while the thrown one is in the air, so that two
    /// are not seen.
    /// </summary>
    static readonly AnimationClip Unarmed = AnimationClip.Loop("Unarmed", 1).BlendedIn(0.03f).Grow("Hand", Beat.Hold, all: -1);

    /// <summary>
    /// "Alive" starts at 1, as the dying clip plays whenever it is not set and would else play from
    /// the start. The later layers run along with the first, so the reaper can be bare and unarmed
    /// in any pose.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Hover).While("Walking", Glide).While("Sunk", Sunk)
        .On("Arrive", Arrive).On("Charge", Charge).On("Attack", Throw).On("Catch", Catch).On("Reap", Reap)
        .On("Summon", Summon).On("Roar", Roar)
        .While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Cloaked).While("Angry", Bare)
        .Layer(Armed).While("Unarmed", Unarmed);

    /// <summary>It rises with both arms up.</summary>
    static AnimationClip Spread(this AnimationClip clip, Beat beat) => clip
        .Move("Chest", beat, y: 0.7f).Turn("ArmL", beat, x: -60, y: -30).Turn("ArmR", beat, x: -20).Turn("Head", beat, x: -12)
        .Grow("Cloak", beat, x: 0.2f, z: 0.2f);
}
