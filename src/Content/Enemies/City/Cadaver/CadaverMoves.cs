/*
 * Turns the parts of CadaverModel by name, in clips that one graph chooses between. The moves of
 * Cadaver and LeakingSack fire the triggers; walking, death and anger are conditions that hold for
 * as long as they are true. Clips that follow each other share their end poses, and a second layer
 * keeps the seams shut or open whatever the body does. The helpers at the end give several clips
 * the same nod, bellow and sprawl.
 */
namespace Content;

/// <summary>How the cadaver waddles, throws, flops and comes apart.</summary>
static class CadaverMoves
{
    /// <summary>
    /// Up within the first quarter, then held to the end, so a pose stays until the next clip takes
    /// over.
    /// </summary>
    static readonly Beat Raised = Beat.Keys((0, 0), (0.25f, 1), (1, 1));
    static readonly Beat Wobble = Beat.Sway.Times(4).Fading();

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.6f).Squash("Belly", Beat.Swell, 0.05f).Nodding(1, 10);

    /// <summary>
    /// The legs swing against each other, and the body hops twice in a loop, once for each step.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).PacedBy("Speed", 2.2f)
        .Turn("LegL", Beat.Sway, x: 30).Turn("LegR", Beat.Sway, x: -30)
        .Turn("ArmL", Beat.Sway, x: -14).Turn("ArmR", Beat.Sway, x: 14)
        .Turn("Body", Beat.Sway, y: 8, z: 8).Move("Body", Beat.Hop.Times(2), y: 0.16f)
        .Squash("Belly", Beat.Swell.Times(2), 0.06f)
        .Nodding(1, 14);

    // Its heads drop on to it afterwards, one by one.
    static readonly AnimationClip Arrive = BossBody
        .ComeIn("Body", way => new(-20 * (1 - way), (5 - 3.5f * way) * Beat.Hop.Times(3).At(way), 0))
        .Squash("Belly", Wobble.During(BossBody.Touchdown, 0.8f), 0.25f)
        .Move("HeadL", Beat.Hop.During(BossBody.Touchdown, 0.55f), y: 2.4f)
        .Move("HeadR", Beat.Hop.During(BossBody.Touchdown, 0.65f), y: 3.6f)
        .Bellowing(BossBody.Held.During(0.55f, 1));

    /// <summary>
    /// At 1.05 seconds it outlasts the hook's warning of 0.95, so the arm is still up when the
    /// throw begins. The hook makes three full turns.
    /// </summary>
    static readonly AnimationClip Swing = AnimationClip.Once("Swing", 1.05f)
        .Turn("ArmR", Raised, x: -110).Turn("Body", Raised, x: -10, y: 16)
        .Turn("Hook", Raised, x: 80).Turn("Hook", Beat.Roll, y: 1080);

    /// <summary>
    /// The body leans into the throw at once, then heaves back past its rest: at 0.66 seconds the
    /// lean of 14 degrees has become -9.8.
    /// </summary>
    static readonly AnimationClip Haul = AnimationClip.Once("Attack", 1.1f)
        .Turn("Body", Beat.Keys((0, 0), (0.12f, 1), (0.35f, 0.9f), (0.6f, -0.7f), (1, 0)), x: 14, y: -34)
        .Squash("Belly", Wobble, 0.1f);

    /// <summary>
    /// The sack in the fist shrinks to a tenth between 0.48 and 0.53 seconds, as the arm comes
    /// over, and grows back by the end. So it seems to leave the hand.
    /// </summary>
    static readonly AnimationClip Lob = AnimationClip.Once("Lob", 0.8f)
        .Turn("ArmL", Beat.Keys((0, 0), (0.35f, -0.4f), (0.65f, 1), (1, 0)), x: -120).Turn("Body", Beat.Strike, y: 22)
        .Grow("Sack", Beat.Keys((0, 0), (0.6f, 0), (0.66f, 1), (1, 0)), all: -0.9f);

    static readonly AnimationClip Crouch =
        AnimationClip.Once("Crouch", 0.5f).Squash("Body", Raised, 0.25f).Move("Body", Raised, y: -0.45f);

    /// <summary>
    /// It ends fully sprawled, where Land begins. It is 0.1 seconds longer than the flight, so the
    /// pose does not run out in the air.
    /// </summary>
    static readonly AnimationClip Leap = AnimationClip.Once("Leap", 1.35f).Sprawled(Beat.Keys((0, 0), (0.7f, 1), (1, 1)));

    static readonly AnimationClip Land = AnimationClip.Once("Land", 1.4f).Sprawled(Beat.Keys((0, 1), (0.6f, 1), (1, 0)))
        .Move("Body", Beat.Kick, y: -0.6f).Grow("Belly", Wobble, x: 0.35f, y: 0.3f, z: -0.3f)
        .Turn("LegL", Wobble, x: 50).Turn("LegR", Wobble, x: -50);

    // It has its new size at once; the clip starts from the old one.
    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds).Bellowing(BossBody.Held).Nodding(6, 20)
        .Grow("Body", Beat.Keys((0, -0.33f), (0.3f, 0.1f), (0.5f, -0.04f), (1, 0)), all: 1);

    /// <summary>
    /// The heads go one after another: the left from 0.15 of the clip, the right from 0.3, and the
    /// great one from 0.45.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Body").Bellowing(BossBody.Held.During(0, 0.7f))
        .Grow("Belly", Beat.Roll.During(0.2f, BossBody.BurstsAt), all: 0.1f).Squash("Belly", Beat.Sway.Times(12), 0.08f)
        .Move("HeadL", Beat.Roll.During(0.15f, 0.5f), x: -7, y: 16).Move("HeadR", Beat.Roll.During(0.3f, 0.65f), x: 7, y: 16)
        .Move("Head", Beat.Hop.During(0.45f, 0.8f), y: 1.2f).Turn("Head", Beat.Roll.During(0.45f, 0.8f), y: 1080);

    /// <summary>
    /// At 0.4 of their size the wounds lie inside the belly: their bones reach about 2.85 × 0.4 =
    /// 1.14, under its radius of 1.75. Blending in almost at once keeps them from showing
    /// meanwhile.
    /// </summary>
    static readonly AnimationClip Sewn =
        AnimationClip.Loop("Sewn", 1).BlendedIn(0.001f).Grow("Wounds", Beat.Hold, all: -0.6f);

    static readonly AnimationClip Split = AnimationClip.Loop("Split", 0.6f)
        .Grow("Stitches", Beat.Hold, all: -0.6f).Grow("Wounds", Beat.Swell, all: 0.03f);

    /// <summary>
    /// Alive has to start at 1, or the condition for Die would hold from the first frame. Sewn and
    /// Split have a layer to themselves, so the seams stay open through every other clip once Angry
    /// is set.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Idle).While("Walking", Walk)
        .On("Arrive", Arrive).On("Swing", Swing).On("Attack", Haul).On("Lob", Lob)
        .On("Crouch", Crouch).On("Leap", Leap).On("Land", Land).On("Roar", Roar)
        .While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Sewn).While("Angry", Split);

    extension(AnimationClip clip)
    {
        /// <summary>The three heads never agree.</summary>
        AnimationClip Nodding(int times, float degrees) => clip.Turn("Head", Beat.Sway.Times(times), z: degrees / 2)
            .Turn("HeadL", Beat.Sway.Times(times).Late(0.3f), y: degrees)
            .Turn("HeadR", Beat.Sway.Times(2 * times), z: degrees);

        AnimationClip Bellowing(Beat beat) =>
            clip.Turn("Body", beat, x: -16).Turn("ArmL", beat, x: -80).Turn("ArmR", beat, x: -80).Grow("Head", beat, all: 0.2f);

        // The head hangs on the body, so its -55 takes back most of the 68: it ends 13 degrees
        // further down than at rest and still faces ahead.
        AnimationClip Sprawled(Beat beat) =>
            clip.Turn("Body", beat, x: 68).Turn("ArmL", beat, x: -50, y: -50).Turn("ArmR", beat, x: -50, y: 50)
                .Turn("Head", beat, x: -55);
    }
}
