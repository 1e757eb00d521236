/*
 * Holds the werewolf's clips and joins them into one graph, which WerewolfModel gives to its
 * animator. The first layer plays whole-body moves; three more add the stance, the claw streaks
 * and the moon on top, so "Attack" and "Roar" each start a clip in two layers. Werewolf and the
 * boss code choose clips by name, and the clips reach the parts by the names in
 * WerewolfModel.Build. Graph reads the clips when it is initialised, so it must stay below them.
 */
namespace Content;

/// <summary>How the werewolf prowls, howls, dashes, strikes and falls.</summary>
static class WerewolfMoves
{
    /// <summary>
    /// Most of the movement comes in the first 0.3, and the rest creeps on to the end, so a warning
    /// pose is soon readable and never quite still.
    /// </summary>
    static readonly Beat Braced = Beat.Keys((0, 0), (0.3f, 0.9f), (1, 1));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.1f)
        .Grow("Chest", Beat.Swell, all: 0.03f).Turn("Tail", Beat.Sway, y: 20).Turn("Jaw", Beat.Swell, x: 12);

    /// <summary>
    /// Left arm and right leg swing together against the other pair, as a four-legged walk does.
    /// The tail follows a little late.
    /// </summary>
    static readonly AnimationClip Prowl = AnimationClip.Loop("Prowl", 0.65f).PacedBy("Speed", 3.4f)
        .Turn("ArmL", Beat.Sway, x: 28).Turn("ArmR", Beat.Sway, x: -28)
        .Turn("LegL", Beat.Sway, x: -34).Turn("LegR", Beat.Sway, x: 34)
        .Turn("Chest", Beat.Sway, z: 6).Move("Body", Beat.Hop.Times(2), y: 0.1f).Turn("Tail", Beat.Sway.Late(0.2f), y: 26);

    /// <summary>
    /// The arms are held at -40 and swing 36 to either side of that, from -76 to -4, so they keep
    /// reaching forwards. Both move together, which makes it a gallop and not a run.
    /// </summary>
    static readonly AnimationClip Rush = AnimationClip.Loop("Rush", 0.26f).BlendedIn(0.05f)
        .Arms(Beat.Hold, -40).Arms(Beat.Sway, 36).Turn("LegL", Beat.Swell, x: 70).Turn("LegR", Beat.Swell, x: 70)
        .Grow("Body", Beat.Hold, z: 0.18f).Move("Body", Beat.Hop, y: 0.35f).Turn("Jaw", Beat.Hold, x: 36);

    /// <summary>
    /// It leaps in from 22 behind its place and is 11 away at the halfway point. The offset is gone
    /// at way = 1, so it lands exactly where it stands.
    /// </summary>
    static readonly AnimationClip Arrive = BossBody.ComeIn("Body", way => new(0, 7 * Beat.Hop.At(way), -22 * (1 - way)))
        .Arms(Beat.Swell.During(0, BossBody.Touchdown), -70)
        .Howling(BossBody.Held.During(0.42f, 1)).AtTheMoon(BossBody.Held.During(0.4f, 0.85f));

    static readonly AnimationClip Crouch = AnimationClip.Once("Charge", 1.3f)
        .Move("Body", Braced, z: -0.5f).Turn("Chest", Braced, x: 12).Arms(Braced, -40).Turn("Head", Braced, x: -12)
        .Turn("Tail", Braced, x: 45).Turn("Tail", Beat.Sway.Times(7), z: 22).Turn("Jaw", Braced, x: 24);

    static readonly AnimationClip Howl = AnimationClip.Once("Howl", 0.95f).Howling(BossBody.Held);

    static readonly AnimationClip Pant = AnimationClip.Once("Pant", 1.8f)
        .Turn("Head", BossBody.Held, x: 20).Turn("Jaw", BossBody.Held, x: 34)
        .Grow("Chest", Beat.Swell.Times(6), all: 0.07f).Turn("Tail", BossBody.Held, x: -40);

    static readonly AnimationClip Rear = AnimationClip.Once("Rear", 1.05f)
        .Turn("Body", Braced, y: 38).Turn("ArmR", Braced, x: -70, z: 50)
        .Grow("ArmR", Braced, all: 0.3f).Turn("Jaw", Braced, x: 34);

    /// <summary>
    /// Swings the body from the 38 degrees of "Rear" across to -55, the same way round as the
    /// streaks turn.
    /// </summary>
    static readonly AnimationClip Sweep = AnimationClip.Once("Attack", 0.5f)
        .Turn("Body", Beat.Kick, x: 14, y: -55).Move("Body", Beat.Kick, z: 0.8f).Turn("ArmR", Beat.Kick, x: -40, z: -30)
        .Grow("ArmR", Beat.Kick, all: 0.4f);

    /// <summary>The share of its roar at which the other coat breaks out.</summary>
    public const float TurnsAt = 0.45f;

    /// <summary>
    /// Curled up from 0.12 to 0.42 of the roar and open again by 0.51, with the coat changing at
    /// 0.45 in the middle of that burst.
    /// </summary>
    static readonly Beat Curled = Beat.Keys((0, 0), (0.12f, 1), (TurnsAt - 0.03f, 1), (TurnsAt + 0.06f, 0), (1, 0));
    /// <summary>
    /// Overshoots to 1.15 at 0.53 before it settles at 1. It is back at 0 when the roar ends,
    /// leaving only the Upright layer to hold the beast up.
    /// </summary>
    static readonly Beat Unfolded =
        Beat.Keys((0, 0), (TurnsAt - 0.03f, 0), (TurnsAt + 0.08f, 1.15f), (TurnsAt + 0.16f, 1), (0.9f, 1), (1, 0));

    /// <summary>It howls at the moon, and then glares at the player with open arms.</summary>
    static readonly Beat Moonward = Beat.Keys((0, 0), (TurnsAt - 0.03f, 0), (TurnsAt + 0.06f, 1), (0.7f, 1), (0.79f, 0), (1, 0)),
        Glaring = Beat.Keys((0, 0), (0.7f, 0), (0.79f, 1), (0.92f, 1), (1, 0));

    // It already stands up in another layer, so curling up must take that back.
    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Turn("Chest", Curled, x: 62).Move("Body", Curled, y: -0.35f).Turn("Head", Curled, x: 34).Arms(Curled, 30)
        .Turn("Body", Beat.Sway.Times(14).During(0, TurnsAt), z: 5)
        .AtTheMoon(Moonward).Howling(Unfolded).Turn("ArmL", Glaring, z: -50).Turn("ArmR", Glaring, z: 50)
        .Grow("Body", Unfolded, all: 0.25f);

    /// <summary>
    /// A last howl fills the first 0.45; from 0.4 to 0.7 it spins once round and topples onto its
    /// side.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Body").Howling(BossBody.Held.During(0, 0.45f))
        .AtTheMoon(BossBody.Held.During(0, 0.4f))
        .Turn("Body", Braced.During(0.4f, 0.7f), y: 360, z: 80).Move("Body", Beat.Hop.During(0.4f, 0.6f), y: 1.2f)
        .Arms(Beat.Sway.Times(10), 20).Turn("Tail", Beat.Sway.Times(14), y: 30);

    static readonly AnimationClip OnAllFours =
        AnimationClip.Loop("OnAllFours", 1).BlendedIn(0.001f).Grow("Hackles", Beat.Hold, all: -0.8f);

    /// <summary>
    /// The chest rears by 52 degrees and the head bends back by 44, so the face ends only 8 degrees
    /// above level and still looks ahead.
    /// </summary>
    static readonly AnimationClip Upright = AnimationClip.Loop("Upright", 0.5f).BlendedIn(0.4f)
        .Turn("Chest", Beat.Hold, x: -52).Turn("Head", Beat.Hold, x: 44).Grow("Hackles", Beat.Swell, all: 0.1f)
        .Turn("ArmL", Beat.Hold, x: 10, z: -48).Turn("ArmR", Beat.Hold, x: 10, z: 48)
        .Grow("ArmL", Beat.Hold, all: 0.1f).Grow("ArmR", Beat.Hold, all: 0.1f)
        .Move("Body", Beat.Hold, y: 0.3f, z: 0.9f).Grow("Body", Beat.Hold, all: 0.22f);

    /// <summary>
    /// Growing by -1 hides the streaks whenever no attack plays. The tiny blend keeps them from
    /// being seen as it takes hold; NoMoon works likewise.
    /// </summary>
    static readonly AnimationClip NoStreaks =
        AnimationClip.Loop("NoStreaks", 1).BlendedIn(0.001f).Grow("Streaks", Beat.Hold, all: -1);

    static readonly AnimationClip NoMoon = AnimationClip.Loop("NoMoon", 1).BlendedIn(0.001f).Grow("Moon", Beat.Hold, all: -1);

    /// <summary>
    /// Growth is multiplied by -1 here, so a key of 1 hides the moon and 0 shows it whole; the -0.1
    /// lets it swell a tenth too large. Meanwhile it climbs from 1.2 below its place to 3 above.
    /// </summary>
    static readonly AnimationClip FullMoon = AnimationClip.Once("FullMoon", BossBody.RoarSeconds).BlendedIn(0.001f)
        .Grow("Moon", Beat.Keys((0, 1), (0.2f, -0.1f), (0.28f, 0), (0.88f, 0), (1, 1)), all: -1)
        .Move("Moon", Beat.Keys((0, -0.4f), (0.28f, 1), (1, 1)), y: 3);

    /// <summary>
    /// The streaks span 40 degrees to either side and turn from 25 to -25, so they brush 65 each
    /// way: the 130 degrees of the claws' arc.
    /// </summary>
    static readonly AnimationClip Streak = AnimationClip.Once("Streak", 0.24f).BlendedIn(0.001f)
        .Turn("Streaks", t => new(0, 25 - 50 * t, 0));

    /// <summary>
    /// "Alive" must start at 1, or Die would play before anything has set it.
    /// </summary>
    public static AnimationGraph Graph { get; } = new AnimationGraph(Idle).While("Walking", Prowl)
        .On("Arrive", Arrive).On("Charge", Crouch).On("Howl", Howl).On("Pant", Pant)
        .On("Rear", Rear).On("Attack", Sweep).On("Roar", Roar)
        .While("Dashing", Rush).While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(OnAllFours).While("Angry", Upright)
        .Layer(NoStreaks).On("Attack", Streak)
        .Layer(NoMoon).On("Roar", FullMoon);

    extension(AnimationClip clip)
    {
        /// <param name="degrees">Below 0 they reach forwards.</param>
        AnimationClip Arms(Beat beat, float degrees) => clip.Turn("ArmL", beat, x: degrees).Turn("ArmR", beat, x: degrees);

        // The arms hang from the chest, so their 22 degrees cancel its -22 and the forelegs stay
        // upright while the chest lifts.
        AnimationClip Howling(Beat beat) =>
            clip.Turn("Chest", beat, x: -22).Turn("Head", beat, x: 6).Turn("Jaw", beat, x: 36).Arms(beat, 22);

        /// <summary>In profile: from the front, the raised snout would hide its face.</summary>
        AnimationClip AtTheMoon(Beat beat) => clip.Turn("Body", beat, y: 75).Turn("Head", beat, x: -38);
    }
}
