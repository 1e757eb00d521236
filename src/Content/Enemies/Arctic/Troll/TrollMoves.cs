/*
 * Holds the troll's clips and the graph that chooses among them. The first layer carries the
 * movement of the entire body, while three more layers look after fur, fury and the boulder in
 * hand, so that those can change during any movement. Clips name the parts that TrollModel builds,
 * and flags and triggers come from the moves. Some lengths are tied to the timing of those moves
 * and must change with them.
 */
namespace Content;

/// <summary>How the troll shambles, throws, swings, slides, rages and dies.</summary>
static class TrollMoves
{
    /// <summary>Seconds in which it lifts a boulder, and in which it draws its club back.</summary>
    public const float HeaveSeconds = 0.7f, WindUpSeconds = 1.1f;

    /// <summary>
    /// Gets to 0.9 by the middle and ends at 1, so a pose is still fully held when its clip runs
    /// out.
    /// </summary>
    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    static readonly AnimationClip Idle =
        AnimationClip.Loop("Idle", 1.5f).Squash("Body", Beat.Swell, 0.05f).Turn("Head", Beat.Sway, y: 9);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.95f).PacedBy("Speed", 2.4f)
        .Turn("FootL", Beat.Sway, x: 32).Turn("FootR", Beat.Sway, x: -32).Turn("ArmL", Beat.Sway, x: -26)
        .Turn("ArmR", Beat.Sway, x: 18)
        .Turn("Body", Beat.Sway, y: 9, z: 6).Move("Body", Beat.Hop.Times(2), y: 0.16f).Turn("Head", Beat.Sway, y: -9);

    /// <summary>
    /// The offset shrinks with the square of what is left: -22 at the start, -5.5 halfway, 0 at the
    /// end. It lies tilted by 66 degrees, is upright at 0.38 of the clip, and drums from 0.42.
    /// </summary>
    static readonly AnimationClip Arrive = BossBody.ComeIn("Whole", way => new(-22 * (1 - way) * (1 - way), 0, 0))
        .Turn("Whole", Beat.Keys((0, 1), (0.8f, 1), (1, 0)).During(0, 0.38f), z: 66).Drumming(from: 0.42f);

    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds).Drumming(from: 0);

    /// <summary>The share of the clip "Heave" at which the boulder leaves the hand.</summary>
    const float Release = 0.65f;

    static readonly Beat Overarm =
        Beat.Keys((0, 0), (0.12f, 0.15f), (0.45f, 1.1f), (Release, 0.9f), (0.78f, 0.3f), (1, 0));

    /// <summary>
    /// Stretched so that the release falls exactly HeaveSeconds in: 0.7 / 0.65 is about 1.08
    /// seconds, and 0.65 of that is 0.7.
    /// </summary>
    static readonly AnimationClip Heave = AnimationClip.Once("Heave", HeaveSeconds / Release)
        .Turn("ArmL", Overarm, x: -175).Turn("Body", Beat.Strike.During(0.15f, 1), x: 24, y: 20);

    /// <summary>
    /// Lasts 0.1 longer than the move, so the pose doesn't lapse before the swing takes over.
    /// </summary>
    static readonly AnimationClip WindUp = AnimationClip.Once("WindUp", WindUpSeconds + 0.1f)
        .Turn("Body", Rising, y: 62).Turn("ArmR", Rising, z: 75).Turn("Club", Rising, x: 80).Turn("Head", Rising, y: -50)
        .Turn("Body", Beat.Sway.Times(10), z: 1.5f);

    /// <summary>
    /// Takes over from WindUp: -0.4 of -135 is +54 degrees, close to the 62 at which the body was
    /// left. After 0.09 seconds it has whipped round to -135.
    /// </summary>
    static readonly Beat Through = Beat.Keys((0, -0.4f), (0.09f, 1), (0.6f, 0.95f), (1, 0));
    static readonly Beat Outstretched = Beat.Keys((0, 1), (0.6f, 1), (1, 0));

    static readonly AnimationClip Swing = AnimationClip.Once("Swing", 1).BlendedIn(0.02f)
        .Turn("Body", Through, y: -135).Turn("ArmR", Outstretched, z: 50).Turn("Club", Outstretched, x: 80);

    static readonly AnimationClip Crouch = AnimationClip.Once("Charge", 1.2f)
        .Turn("Body", Rising, x: 22).Turn("Head", Rising, x: -22).Move("Whole", Rising, z: -0.6f).Arms(Rising, x: 55)
        .Turn("FootL", Beat.Sway.Times(6), x: 40).Turn("FootR", Beat.Sway.Times(6), x: -40);

    /// <summary>
    /// The figure tips 76 degrees onto its belly about its feet, and the shift up and back makes up
    /// for that. The head bends back by 62 to look ahead.
    /// </summary>
    static readonly AnimationClip Slide = AnimationClip.Loop("Slide", 0.25f).BlendedIn(0.1f)
        .Turn("Whole", Beat.Hold, x: 76).Move("Whole", Beat.Hold, y: 0.9f, z: -2).Turn("Head", Beat.Hold, x: -62)
        .Arms(Beat.Hold, z: 35)
        .Turn("Club", Beat.Hold, x: 90).Turn("FootL", Beat.Sway, x: 30).Turn("FootR", Beat.Sway, x: -30);

    static readonly Beat Toppling = Ease.OutBounce;

    /// <summary>
    /// The stages overlap: it reels until 0.4, topples from 0.35 to 0.62, and meanwhile the crown
    /// flies off, spinning twice, until 0.75.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Whole")
        .Turn("Whole", Beat.Sway.Times(2).During(0, 0.4f), y: 35).Turn("Whole", Toppling.During(0.35f, 0.62f), x: -72)
        .Move("Whole", Toppling.During(0.35f, 0.62f), y: 0.8f, z: 1.6f).Turn("Head", Rising.During(0.4f, 0.62f), x: 60)
        .Arms(Rising.During(0, 0.3f), z: 70)
        .Arms(Beat.Sway.Times(9), x: 25)
        .Move("Crown", Beat.Hop.During(0.35f, 0.75f), y: 2.4f).Turn("Crown", Beat.Roll.During(0.35f, 0.75f), z: 720);

    static readonly AnimationClip Furred = AnimationClip.Loop("Furred", 1).BlendedIn(0.001f);

    static readonly AnimationClip Shorn = AnimationClip.Loop("Shorn", 0.14f).Turn("Head", Beat.Sway, z: 2)
        .Turn("Crown", Beat.Hold, x: -24, z: 12).Move("Crown", Beat.Hold, y: 0.06f, z: -0.3f).Turn("Head", Beat.Hold, x: -16)
        .Grow("Coat", Beat.Hold, all: -1).Grow("SleeveL", Beat.Hold, all: -1).Grow("SleeveR", Beat.Hold, all: -1);

    /// <summary>
    /// Growth of -1 hides the fury. Fuming shows it merely by not shrinking it, and the layer for
    /// the boulder works the same way.
    /// </summary>
    static readonly AnimationClip Cool = AnimationClip.Loop("Cool", 1).BlendedIn(0.001f).Grow("Fury", Beat.Hold, all: -1);

    static readonly AnimationClip Fuming = AnimationClip.Loop("Fuming", 0.2f)
        .Grow("Fury", Beat.Swell, y: 0.25f).Grow("Body", Beat.Hold, all: 0.1f);

    static readonly AnimationClip EmptyHanded =
        AnimationClip.Loop("EmptyHanded", 1).BlendedIn(0.001f).Grow("Boulder", Beat.Hold, all: -1);

    /// <summary>
    /// "Alive" has to start at 1, or the troll would be dying from its first frame. The carrying
    /// clip is empty: blending to it over 0.25 seconds lets the boulder grow into the hand.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Idle).While("Walking", Walk)
        .On("Arrive", Arrive).On("Heave", Heave).On("WindUp", WindUp).On("Swing", Swing).On("Charge", Crouch)
        .On("Roar", Roar)
        .While("Dashing", Slide).While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Furred).While("Angry", Shorn)
        .Layer(Cool).While("Raging", Fuming)
        .Layer(EmptyHanded).While("Carrying", AnimationClip.Loop("Carrying", 1).BlendedIn(0.25f));

    extension(AnimationClip clip)
    {
        /// <param name="z">Above 0 they spread.</param>
        AnimationClip Arms(Beat beat, float x = 0, float z = 0) => clip.Turn("ArmL", beat, x: x, z: -z)
            .Turn("ArmR", beat, x: x, z: z);

        /// <summary>It leans back and shakes its fists at the sky, from that share of the clip on.</summary>
        AnimationClip Drumming(float from)
        {
            // Arms spreads the two sides apart, but the shaking turns both by the same sign, so
            // the fists swing to the same side together.
            var (held, shaking) = (BossBody.Held.During(from, 1), Beat.Sway.Times(5).During(from, 1));
            return clip.Arms(held, z: 115).Turn("Body", held, x: -14).Grow("Head", held, all: 0.2f)
                .Turn("ArmL", shaking, z: 16).Turn("ArmR", shaking, z: 16).Turn("Head", shaking, y: 14);
        }
    }
}
