/*
 * Builds the fire golem's body in code: meshes with their origins at the joints, clips that
 * address nodes by name, one shared animation graph, and the node tree that Build puts together.
 * Furnace and FurnaceCrew drive it through triggers and flags, and clips answer with events such
 * as "Whistle". Furnace scales the node "Size" while the clips move "Stove" below it, so size and
 * movement do not overwrite each other. Static fields are initialised from top to bottom, so a
 * mesh, beat or clip must stand above the fields that use it.
 */
using static Content.Rig;

namespace Content;

/// <summary>
/// A pot-bellied furnace on legs, with a door for a mouth. Its hull is white and takes the colour of its material; what it
/// wears shows how it attacks.
/// </summary>
static class FireGolemModel
{
    public const uint Brass = 0xF2B84A, Iron = 0x4C4668;

    /// <summary>Seconds from the start of the clip "Leap" until it is out of sight, and from then until it lands.</summary>
    public const float RiseSeconds = 0.9f, FallSeconds = 1.3f;

    /// <summary>How high the last of three bursts.</summary>
    public const float RocketHeight = 6;

    const uint Soot = 0x241A2E, Enamel = 0xFFFFFF;
    /// <summary>
    /// The top of a leap. Leaping multiplies it by the square of the rise, so where the rise stands
    /// at 0.5 the body is 30 * 0.25 = 7.5 up.
    /// </summary>
    const float Sky = 30;

    /// <summary>Where the mouth sits on the hull, and how it is tipped towards the camera.</summary>
    static readonly Vector3 MouthPlace = new(0, 1.55f, 1.62f), MouthTilt = new(72, 0, 0);

    /// <summary>
    /// Lathe points are radius and height, while the other sizes are full widths: the belly's 1.85
    /// makes it 3.7 wide. This mesh holds nothing but enamel, because Furnace gives the node "Hull"
    /// to the boss element as its renderer; what has a colour of its own belongs in Fittings.
    /// </summary>
    static readonly Mesh Hull = Mesh(m => m
        .Lathe(Enamel, Vector3.Zero,
            [new(0, 0), new(1.2f, 0), new(1.75f, 0.6f), new(1.85f, 1.3f), new(1.55f, 2.2f), new(1.1f, 2.65f)], segments: 14)
        .Ball(Enamel, new(0, 2.85f, 0.15f), new(2.1f, 1.75f, 2), segments: 12)
        .Mirrored(() => m.Ball(Enamel, new(1.85f, 2.05f, 0), new(1.25f), segments: 8)));

    /// <summary>
    /// The brass belt at height 0.6 is 3.68 wide where the hull measures 3.5, so it stands out by
    /// 0.09. In the mouth, MouthTilt turns local up nearly to the front: the rim ends at 0.25 and
    /// the glowing discs follow at 0.26 and 0.275, small gaps that keep the surfaces from
    /// flickering through one another.
    /// </summary>
    static readonly Mesh Fittings = Mesh(m => m
        .Cylinder(Brass, new(0, 0.6f, 0), new(3.68f, 0.22f, 3.68f), segments: 14)
        .Cylinder(Brass, new(0, 2.6f, 0.05f), new(2.55f, 0.2f, 2.55f), segments: 12)
        .In(MouthPlace, MouthTilt, () => m
            .Cylinder(Brass, Vector3.Zero, new(2.05f, 0.5f, 1.7f), segments: 10)
            .Disc(Paint.Glowing(Hellfire.Orange), new(0, 0.26f, 0), new(1.7f, 1.36f), segments: 10)
            .Disc(Paint.Glowing(Hellfire.Yellow), new(0, 0.275f, 0.12f), new(1.15f, 0.85f), segments: 8))
        .Mirrored(() => m.In(new(0.42f, 3.22f, 0.95f), new(-32, 22, 0), () => m
            .Block(Soot, Vector3.Zero, new(0.7f, 0.46f, 0.16f))
            .Block(Paint.Glowing(Hellfire.Yellow), new(0, -0.03f, 0.05f), new(0.48f, 0.26f, 0.14f))
            .Block(Iron, new(0, 0.24f, 0.1f), new(0.86f, 0.2f, 0.3f), new(0, 0, 16)))));

    /// <summary>
    /// The tilt is built into the mesh but the place is not: Build puts the node at MouthPlace, so
    /// that Unhinge turns the door about a point close to it and not about the hull's foot. At 0.34
    /// it is centred in front of the glowing discs.
    /// </summary>
    static readonly Mesh Door = Mesh(m => m.In(Vector3.Zero, MouthTilt, () => m
        .Torus(Iron, new(0, 0.34f, 0), new(1.95f, 0.26f, 1.6f), segments: 10, sides: 4)
        .Block(Iron, new(0, 0.34f, 0), new(0.2f, 0.14f, 1.4f))
        .Mirrored(() => m.Block(Iron, new(0.42f, 0.34f, 0), new(0.2f, 0.14f, 1.2f)))));

    /// <summary>
    /// The origin is near the foot, so a stretch in y goes upwards. The brass cuff ends at 1.25 +
    /// 0.18 = 1.43 and the soot lies just above it at 1.445; flames are hung at 1.35, inside the
    /// cuff.
    /// </summary>
    static readonly Mesh Chimney = Mesh(m => m
        .Cylinder(Iron, new(0, 0.55f, 0), new(0.8f, 1.3f, 0.8f), segments: 8)
        .Cylinder(Brass, new(0, 1.25f, 0), new(0.85f, 0.36f, 0.85f), segments: 8, taper: 1.35f)
        .Disc(Paint.Plain(Soot), new(0, 1.445f, 0), new(0.9f, 0.9f), segments: 8));

    /// <summary>
    /// Build hangs this on a node "Flame" below an empty "Plume". Flicker squashes the former while
    /// the other clips grow the latter, so the two effects multiply instead of competing for one
    /// scale.
    /// </summary>
    static readonly Mesh Plume = Mesh(m => m.Blaze(Vector3.Zero, 0.7f, 1.1f));

    /// <summary>
    /// The origin is the shoulder and the arm hangs down from it, so a turn of the node swings the
    /// whole arm.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Cylinder(Iron, new(0, -0.65f, 0), new(0.55f, 1, 0.55f), segments: 6)
        .Cylinder(Brass, new(0, -1, 0.02f), new(0.95f, 0.24f, 0.95f), segments: 8)
        .Box(0x8A84A8, new(0, -1.55f, 0.1f), new(1.15f, 1, 1.25f), bevel: 0.22f));

    /// <summary>
    /// The origin is the hip. The sole lies at -0.68 - 0.22 = -0.9 and Build sets the leg at height
    /// 0.9, so the foot just touches the ground; change one and the other must follow.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Cylinder(Iron, new(0, -0.3f, 0), new(0.6f, 0.8f, 0.6f), segments: 6)
        .Box(Brass, new(0, -0.68f, 0.3f), new(1, 0.44f, 1.5f), bevel: 0.14f, taper: 0.8f));

    /// <summary>The fire that breaks out of mouth and shoulders once the door is gone.</summary>
    static readonly Mesh Outbreak = Mesh(m => m
        .Blaze(new(0, 1.2f, 1.85f), 1.3f, 1.6f, new(42, 0, 0))
        .Mirrored(() => m
            .Blaze(new(1.95f, 2.35f, 0), 1.2f, 2.3f, new(-8, 0, -16))
            .Blaze(new(1.1f, 2.3f, -0.9f), 1, 2.1f, new(-24, 0, -14))));

    /// <summary>
    /// Turned by 180 degrees so that the flame points down from the hips. Build leaves it inactive;
    /// Furnace shows it for a leap and for the last flight.
    /// </summary>
    static readonly Mesh Jet = Mesh(m => m.Blaze(Vector3.Zero, 2.2f, 4.5f, new(180, 0, 0)));

    /// <summary>A belt of burners, for rings.</summary>
    static readonly Mesh Burners = Mesh(m => m.In(Vector3.Zero, new(0, 22.5f, 0), () => m.Round(8, () => m
        .Cylinder(Iron, new(0, 0.62f, 1.95f), new(0.42f, 0.45f, 0.42f), Forwards, segments: 5)
        .Tongue(Hellfire.Orange, new(0, 0.62f, 2.1f), 0.36f, 0.65f, new(55, 0, 0), segments: 4))));

    /// <summary>A scuttle on its back, for coals.</summary>
    static readonly Mesh Scuttle = Mesh(m => m.In(new(0, 2.2f, -1.75f), new(-14, 0, 0), () => m
        .Block(Iron, Vector3.Zero, new(1.7f, 1.2f, 0.9f), taper: 1.4f)
        .Ball(Paint.Glowing(Hellfire.Orange), new(0, 0.65f, -0.1f), new(0.9f), segments: 5, rings: 3)
        .Mirrored(() => m.Ball(Paint.Glowing(Hellfire.Red), new(0.7f, 0.62f, 0), new(0.8f), segments: 5, rings: 3))));

    /// <summary>A gun on each shoulder, for bolts.</summary>
    static readonly Mesh Barrels = Mesh(m => m.Mirrored(() => m.In(new(1.85f, 2.8f, 0.45f), new(84, 14, 0), () => m
        .Cylinder(Iron, Vector3.Zero, new(0.7f, 2, 0.7f), segments: 7)
        .Cylinder(Brass, new(0, 1, 0), new(0.9f, 0.3f, 0.9f), segments: 7)
        .Disc(Paint.Glowing(Hellfire.Orange), new(0, 1.165f, 0), new(0.6f, 0.6f), segments: 7))));

    /// <summary>
    /// Three that come together are told apart by their outlines: a squat pot in a burning hoop, a lanky one with long guns, and a
    /// hunchback under a heap of coal.
    /// </summary>
    public static readonly Dictionary<FurnaceAttack, (Vector3 Build, Mesh Burden)> Trio = new()
    {
        [FurnaceAttack.Rings] = (new(1.22f, 0.8f, 1.22f), Mesh(m => m
            .Torus(Iron, new(0, 0.95f, 0), new(5.6f, 0.5f, 5.6f), segments: 16, sides: 5)
            .Round(10, () => m.Blaze(new(0, 1.1f, 2.55f), 0.6f, 1, new(16, 0, 0))))),
        [FurnaceAttack.Bolts] = (new(0.8f, 1.3f, 0.85f), Mesh(m => m.Mirrored(() => m.In(new(1.95f, 2.95f, 1.9f), new(84, 14, 0), () => m
            .Cylinder(Iron, new(0, 0.6f, 0), new(0.75f, 2.6f, 0.75f), segments: 7)
            .Cylinder(Brass, new(0, 1.95f, 0), new(1, 0.5f, 1), segments: 7, taper: 1.35f)
            .Disc(Paint.Glowing(Hellfire.Orange), new(0, 2.21f, 0), new(0.95f), segments: 7))))),
        [FurnaceAttack.Coals] = (new(1.02f, 0.9f, 1.02f), Mesh(m => m
            .Ball(Soot, new(0, 3.1f, -1.9f), new(4.4f, 3.4f, 2.8f), segments: 7, rings: 4, faceted: true)
            .Mirrored(() => m
                .Ball(Paint.Glowing(Hellfire.Orange), new(0.9f, 4.1f, -1.4f), new(1.2f), segments: 5, rings: 3, faceted: true)
                .Ball(Iron, new(1.75f, 3.6f, -1.5f), new(1.4f), segments: 5, rings: 3, faceted: true)))),
    };

    static readonly Mesh Crown = Mesh(m => m.In(new(0, 3.55f, 0.15f), new(-6, 0, 0), 1, () => m.Crown(Hellfire.Red)));

    /// <summary>
    /// Quick at first, then slow: 0.85 is reached after half the time, and the second half adds the
    /// remaining 0.15.
    /// </summary>
    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.85f), (1, 1));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.5f)
        .Squash("Hull", Beat.Swell, 0.04f).Turn("ArmL", Beat.Swell, z: -5).Turn("ArmR", Beat.Swell, z: 5);

    /// <summary>
    /// Arms swing against the leg of their own side, and the hull hops twice in a loop, once for
    /// each step. The chimney sways 0.15 late, which makes it look loosely fixed.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.95f).PacedBy("Speed", 2)
        .Turn("LegL", Beat.Sway, x: 30).Turn("LegR", Beat.Sway, x: -30).Turn("ArmL", Beat.Sway, x: -22).Turn("ArmR", Beat.Sway, x: 22)
        .Turn("Hull", Beat.Sway, y: 6, z: 6).Move("Hull", Beat.Hop.Times(2), y: 0.16f).Turn("Chimney", Beat.Sway.Late(0.15f), z: 9);

    /// <summary>
    /// For a furnace that comes alone; FurnaceCrew triggers the stacked clips instead when there
    /// are more. "Whistle" is played by the handler that Furnace.OnCreated registers.
    /// </summary>
    static readonly AnimationClip Arrive = BossBody.DropIn("Stove")
        .Arms(BossBody.Held.During(0.5f, 1), 120).Grow("Plume", BossBody.Held.During(0.5f, 1), all: 2.6f)
        .Turn("Hull", Beat.Sway.Times(8).During(0.55f, 0.95f), z: 3).Event(0.55f, "Whistle");

    /// <summary>How three come, by their place in the lineup: one on the shoulders of two, until the fire below makes it jump.</summary>
    public static readonly string[] Stacked = ["StackedLeft", "StackedTop", "StackedRight"];

    /// <summary>
    /// The lower two land at 0.16 and 0.22, the top one at 0.32, as it needs their shoulders to
    /// land on. The places are offsets in the furnace's own space, and Arrive turns it to face
    /// against Vector3.Forward. So -2.3 leads the left one, which FurnaceCrew.Lineup sets at -3.6,
    /// inwards, and 2.8 takes the top one back between the others.
    /// </summary>
    static readonly AnimationClip
        StackedLeft = Stacking(Stacked[0], new(-2.3f, 0, 0), lands: 0.16f),
        StackedRight = Stacking(Stacked[2], new(2.3f, 0, 0), lands: 0.22f),
        StackedTop = Stacking(Stacked[1], new(0, 3.5f, 2.8f), lands: 0.32f);

    static readonly AnimationClip Stoke = AnimationClip.Once("Stoke", 1.4f)
        .Grow("Hull", Rising, x: 0.2f, y: 0.06f, z: 0.2f).Arms(Rising, 85).Turn("Hull", Beat.Sway.Times(12), z: 2)
        .Grow("Plume", Rising, all: 1.2f);

    static readonly AnimationClip Belch = AnimationClip.Once("Belch", 0.6f).BlendedIn(0.04f)
        .Squash("Hull", Beat.Kick, 0.24f).Arms(Beat.Kick, 45).Grow("Chimney", Beat.Kick, y: 0.5f).Grow("Plume", Beat.Kick, all: 1.5f);

    /// <summary>
    /// As long as Unhinge, because FurnaceCrew.LoseDoors starts both together: this one moves the
    /// body while the other, on its own layer, throws the door.
    /// </summary>
    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Turn("Hull", BossBody.Held, x: -14).Arms(BossBody.Held, 135).Turn("Hull", Beat.Sway.Times(13), z: 3)
        .Grow("Plume", BossBody.Held, all: 2.6f);

    static readonly AnimationClip Leap = Leaping();

    /// <summary>
    /// Furnace.Perform triggers it with the blow of the slam. The very short blend lets the squash
    /// show at once on impact.
    /// </summary>
    static readonly AnimationClip Land = AnimationClip.Once("Land", 0.6f).BlendedIn(0.02f)
        .Squash("Stove", Beat.Kick, 0.35f).Arms(Beat.Kick, 70);

    /// <summary>
    /// Shared by both deaths: swelling and plume reach their peak at BossBody.BurstsAt, the share
    /// of the clip at which the body bursts.
    /// </summary>
    static readonly Beat Failing = Beat.Roll.During(0, BossBody.BurstsAt);

    // The pressure rises until the chimney goes off like a cork.
    static readonly AnimationClip Die = BossBody.Dying("Stove")
        .Grow("Hull", Failing, x: 0.45f, y: 0.15f, z: 0.45f).Arms(Rising.During(0, 0.3f), 120).Arms(Beat.Sway.Times(9), 22)
        .Grow("Plume", Failing, all: 3).Move("Chimney", Beat.Roll.During(0.45f, BossBody.BurstsAt), y: 12)
        .Event(0.02f, "Whistle").Event(0.4f, "Whistle");

    /// <summary>The last of three goes up like a rocket, out of control, and bursts in the sky.</summary>
    static readonly AnimationClip DieInTheSky = BossBody.Dying("Stove")
        .Grow("Hull", Failing, x: 0.2f, y: 0.1f, z: 0.2f).Arms(Rising.During(0, 0.3f), 120).Grow("Plume", Failing, all: 2)
        .Squash("Stove", Beat.Swell.During(0.25f, 0.5f), 0.3f)
        .Move("Stove", RocketPath).Turn("Hull", Beat.Roll.During(0.42f, BossBody.BurstsAt), y: 1080)
        .Event(0.02f, "Whistle").Event(0.42f, "Whistle");

    /// <summary>
    /// Growing by -1 brings the scale to 0, which hides the outbreak. It acts on the parent
    /// "Outbreak", so Flicker can go on moving the child "Flames".
    /// </summary>
    static readonly AnimationClip Shut = AnimationClip.Loop("Shut", 1).Grow("Outbreak", Beat.Hold, all: -1);

    /// <summary>
    /// While "Angry" is set this replaces Shut on their layer, and with Shut gone the outbreak
    /// returns to full size. The door flies off in an arc and shrinks to nothing in the last 15
    /// percent of the clip.
    /// </summary>
    static readonly AnimationClip Unhinge = AnimationClip.Once("Unhinge", BossBody.RoarSeconds)
        .Move("Door", Beat.Roll, x: 2, y: -2, z: 6).Move("Door", Beat.Hop, y: 3.5f).Turn("Door", Beat.Roll, x: 620)
        .Grow("Door", Beat.Roll.During(0.85f, 1), all: -1);

    static readonly AnimationClip Flicker = AnimationClip.Loop("Flicker", 0.3f)
        .Squash("Flame", Beat.Sway, 0.2f).Grow("Flames", Beat.Sway, y: 0.05f);

    /// <summary>
    /// Three layers run at once: the body's movements, the door with the fire behind it, and the
    /// flicker. "Alive" starts at 1, for otherwise Die would apply from the beginning. When the
    /// last of three dies, "Rocket" is set while "Alive" is gone, so both death entries apply and
    /// their order should not be changed lightly.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk)
        .On("Stoke", Stoke).On("Belch", Belch).On("Arrive", Arrive)
        .On(Stacked[0], StackedLeft).On(Stacked[1], StackedTop).On(Stacked[2], StackedRight).On("Roar", Roar)
        .On("Leap", Leap).On("Land", Land)
        .While(When.Not("Alive"), Die).StartingWith("Alive", 1).While("Rocket", DieInTheSky)
        .Layer(Shut).While("Angry", Unhinge)
        .Layer(Flicker);

    /// <summary>What is left of it: chimneys that still burn.</summary>
    public static SceneObject Chimneys(int count) => Objects.New("Chimneys").Holding(Enumerable.Range(0, count).Select(index =>
        Part("Chimney", Chimney).At(1.25f * (index - (count - 1) / 2f), -0.1f).Turned(0, 0, 12 - 12 * index).Scaled(count > 1 ? 1.4f : 2)
            .Holding(Part("Flame", Plume).At(0, 1.35f))));

    /// <summary>The parts named after the attacks, "Crown" and "Jet" are to be shown as needed.</summary>
    public static SceneObject Build() => Objects.New("FireGolem")
        .Holding(Objects.New("Size").Holding(Objects.New("Stove").Holding(
            Part("LegL", Leg).At(-0.85f, 0.9f),
            Part("LegR", Leg).At(0.85f, 0.9f),
            Part("Jet", Jet).At(0, 0.9f).Inactive(),
            Part("Hull", Hull).At(0, 0.8f).Holding(
                Part("Fittings", Fittings),
                Part("Door", Door).At(0, MouthPlace.Y, MouthPlace.Z),
                Part("Chimney", Chimney).At(0, 3.1f, -0.75f).Turned(-12, 0, 0)
                    .Holding(Objects.New("Plume").At(0, 1.35f).Holding(Part("Flame", Plume))),
                Part("ArmL", Arm).At(-2.1f, 1.95f).Turned(-14, 0, -16),
                Part("ArmR", Arm).At(2.1f, 1.95f).Turned(-14, 0, 16),
                Objects.New("Outbreak").Holding(Part("Flames", Outbreak)),
                Part(nameof(FurnaceAttack.Rings), Burners),
                Part(nameof(FurnaceAttack.Coals), Scuttle),
                Part(nameof(FurnaceAttack.Bolts), Barrels),
                Part("Burden", Trio[FurnaceAttack.Rings].Burden),
                Part("Crown", Crown)))))
        .With(new Animator { Graph = Graph });

    /// <summary>It crouches, goes up like a rocket, and comes down at the very end.</summary>
    static AnimationClip Leaping()
    {
        // The clip lasts 0.9 + 1.3 + 0.1 = 2.3 seconds. Gone is then 0.9 / 2.3, about 0.39, and
        // TakeOff about 0.12, which leaves roughly 0.27 seconds for the crouch before the body
        // leaves the ground.
        const float Seconds = RiseSeconds + FallSeconds + 0.1f, Gone = RiseSeconds / Seconds, TakeOff = 0.3f * Gone;
        // Between 0.39 and 0.78 the body hangs at full height, time for FurnaceCrew.Regroup to
        // move it unseen. The fall runs from about 1.79 to 2.23 seconds. Its shares are fixed, so
        // check them whenever RiseSeconds or FallSeconds changes: it must start after Gone and end
        // close to the blow of the slam.
        Beat up = Beat.Roll.During(TakeOff, Gone), down = Beat.Roll.During(0.78f, 0.97f);
        // Squaring the rise makes it gather speed. At the end both beats stand at 1 and cancel
        // out, which puts the body back on the ground.
        return AnimationClip.Once("Leap", Seconds)
            .Squash("Stove", Beat.Swell.During(0, 1.3f * TakeOff), 0.3f).Arms(BossBody.Held, 60)
            .Move("Stove", t => Vector3.Up * (Sky * (up.At(t) * up.At(t) - down.At(t))));
    }

    /// <param name="place">In the pyramid, from where it will stand.</param>
    /// <param name="lands">The share of its arrival at which it drops onto that.</param>
    static AnimationClip Stacking(string trigger, Vector3 place, float lands)
    {
        // The same for all three, so the pyramid breaks up in one moment. The landing squash lasts
        // 0.14, so lands should not exceed 0.36 if it is to end before the jump; the top one's
        // 0.32 ends at 0.46.
        const float Jumps = 0.5f, Stands = 0.64f;
        Beat fall = Beat.Roll.During(0, lands), jump = Beat.Roll.During(Jumps, Stands), arc = Beat.Hop.During(Jumps, Stands);
        // Hardly any blend, so that the body starts 22 up and does not slide there from its former
        // pose. The fall is squared: halfway through its beat the body is still 22 * 0.75 = 16.5
        // above its place. The jump then fades that place out to zero, with a hop of 1.6 on top,
        // until the furnace stands on its own spot.
        return AnimationClip.Once(trigger, BossBody.ArrivalSeconds).BlendedIn(0.001f)
            .Move("Stove", t => place * (1 - jump.At(t)) + Vector3.Up * (22 * (1 - fall.At(t) * fall.At(t)) + 1.6f * arc.At(t)))
            .Squash("Stove", Beat.Kick.During(lands, lands + 0.14f), 0.3f).Squash("Stove", Beat.Kick.During(Stands, Stands + 0.16f), 0.3f)
            .Turn("Hull", Beat.Sway.Times(4).During(lands, Jumps), z: 5)
            .Arms(BossBody.Held.During(lands, 1), 120).Grow("Plume", BossBody.Held.During(Jumps - 0.06f, 1), all: 2.6f)
            .Event(lands, "Arrived").Event(Jumps, "Whistle");
    }

    /// <summary>A spiral that widens on its way up.</summary>
    static Vector3 RocketPath(float t)
    {
        // Stays 0 until 0.42, while the body still swells and crouches, and reaches 1 when it
        // bursts.
        float way = Beat.Roll.During(0.42f, BossBody.BurstsAt).At(t);
        // The factor 4 * way * (1 - way) is 0 at both ends and 1 in the middle. At way 0.5 the
        // body is 1.4 off its axis, turned by 270 degrees and 1.5 up; at way 1 it is back on the
        // axis at RocketHeight.
        return Vector3.FromYaw(540 * way) * (1.4f * way * (1 - way) * 4) + Vector3.Up * (RocketHeight * way * way);
    }

    /// <summary>Both arms go out sideways.</summary>
    static AnimationClip Arms(this AnimationClip clip, Beat beat, float degrees) =>
        clip.Turn("ArmL", beat, z: -degrees).Turn("ArmR", beat, z: degrees);
}
