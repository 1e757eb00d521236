/*
 * Builds the practice targets and their sounds. Standing and Hopping share Build, which hangs the
 * meshes on an animated figure, makes an enemy body of it and then sets its health and squeak.
 * Standing adds no brain; Hopping gets one that seeks, follows its target, and goes back to
 * seeking when the target is no longer alive. The animation graph is shared by both sizes, and
 * AddSounds must have registered the sounds they name.
 */
using static Content.Feedbacks;
using static Content.Rig;

namespace Screens;

/// <summary>A sack on a spring with a bucket for a helmet. It whirls when it is hit, and hurts nobody.</summary>
static class TrainingDummy
{
    /// <summary>Four shots of a new robot, and one.</summary>
    const float Sturdy = 38, Flimsy = 9;

    /// <summary>Degrees by which its head leans back, or the helmet would hide the face from above.</summary>
    const float LooksUp = -32;

    const uint Sack = 0xFFF0D2, Paint = 0xF0743C, Steel = 0x8C9CC4, Dark = 0x2A2440, Wood = 0xA8744A;

    /// <summary>
    /// Kept apart from the body, so that it stands still while the sack above it sways and whirls.
    /// </summary>
    static readonly Mesh Foot = Mesh(m => m
        .Cylinder(Wood, new(0, 0.08f, 0), new(1.1f, 0.16f, 1.1f), segments: 8, taper: 0.9f)
        .Cylinder(Dark, new(0, 0.3f, 0), new(0.34f, 0.3f, 0.34f), segments: 6)
        .Cylinder(Steel, new(0, 0.45f, 0), new(0.46f, 0.1f, 0.46f), segments: 6));

    /// <summary>
    /// The three rings of the target shrink from 0.8 to 0.52 to 0.26, and each lies about 0.01
    /// further out than the last, or the larger would hide the smaller. Arm and fist are given for
    /// one side only and mirrored.
    /// </summary>
    static readonly Mesh Body = Mesh(m => m
        .Ball(Sack, new(0, 0.48f, 0), new(1.15f, 1.1f, 0.95f), segments: 9, rings: 5)
        .Disc(Paint, new(0, 0.56f, 0.47f), new(0.8f), new(72, 0, 0), segments: 10)
        .Disc(Sack, new(0, 0.567f, 0.48f), new(0.52f), new(72, 0, 0), segments: 10)
        .Disc(Paint, new(0, 0.574f, 0.49f), new(0.26f), new(72, 0, 0), segments: 8)
        .Mirrored(() => m
            .Cylinder(Wood, new(0.72f, 0.72f, 0), new(0.14f, 0.6f, 0.14f), new(0, 0, -68), segments: 5)
            .Ball(Paint, new(1.02f, 0.86f, 0), new(0.34f), segments: 6, rings: 4)));

    /// <summary>
    /// The helmet is drawn in a frame of its own, tilted and set a little back, so its two
    /// cylinders keep together if that frame is changed.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Ball(Sack, new(0, 0.3f, 0), new(0.86f, 0.76f, 0.8f), segments: 8, rings: 5)
        .Mirrored(() => m.Disc(Dark, new(0.16f, 0.38f, 0.385f), new(0.17f, 0.22f), new(72, 14, 0), segments: 7))
        .Disc(Dark, new(0, 0.2f, 0.42f), new(0.24f, 0.12f), new(88, 0, 0), segments: 7)
        .In(new(0.03f, 0.58f, -0.14f), new(-16, 0, 10), () => m
            .Cylinder(Steel, new(0, 0.2f, 0), new(0.78f, 0.42f, 0.78f), segments: 9, taper: 0.72f)
            .Cylinder(Dark, new(0, 0, 0), new(0.9f, 0.07f, 0.9f), segments: 9)));

    /// <summary>
    /// The head leans against the body, -12 to its 9, and a little late, which makes it wobble.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.3f)
        .Turn("Body", Beat.Sway, x: 4, z: 9).Turn("Head", Beat.Sway.Late(0.15f), z: -12).Squash("Body", Beat.Swell.Times(2), 0.05f);

    /// <summary>
    /// A turn of 360 degrees ends where it began and the sway fades out, so the body does not jump
    /// when the idle comes back.
    /// </summary>
    static readonly AnimationClip Whirl = AnimationClip.Once("Hit", 0.5f)
        .Turn("Body", Ease.OutQuad, y: 360).Turn("Body", Beat.Sway.Times(2).Fading(), z: 24).Squash("Body", Beat.Kick, 0.25f)
        .Move("Head", Beat.Hop.During(0, 0.5f), y: 0.3f);

    /// <summary>
    /// The foot starts later than the body and rises less, 0.55 to 0.7, so the sack seems to pull
    /// it off the ground.
    /// </summary>
    static readonly AnimationClip Hop = AnimationClip.Loop("Walk", 0.42f).PacedBy("Speed", 2.4f)
        .Move("Body", Beat.Hop, y: 0.7f).Move("Foot", Beat.Hop.During(0.1f, 1), y: 0.55f).Squash("Body", Beat.Kick, 0.28f)
        .Turn("Head", Beat.Hop, x: -14);

    /// <summary>
    /// Has to stand below the three clips: static fields are set in the order of the text, and
    /// above them it would be given nulls. "Walking" and "Hit" are the names that the code driving
    /// the animator must use.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Hop).On("Hit", Whirl);

    /// <summary>It stands where it is put.</summary>
    public static SceneObject Standing() => Build(size: 1.25f, Sturdy);

    /// <summary>A small one that comes hopping, for company.</summary>
    public static SceneObject Hopping() => Build(size: 0.95f, Flimsy)
        .WithBrain(
            EnemyBrains.Seeking(then: "Follow"),
            new BrainState("Follow", new MoveToTargetAction()).Unless(new TargetAliveDecision(), "Seek"));

    public static void AddSounds(Catalogue catalogue)
    {
        // A rubber duck, and one that is trodden on.
        catalogue.AddVaried("dummy-squeak", -27,
            Tone.Saw(900, 0.09f, 0.5f).To(1500, 0.05f).LowPass(3200),
            Tone.Sine(1300, 0.08f).To(1900, 0.05f));
        // Falls from 1500 to 420, where the squeak rises from 900 to 1500, so that a defeat is
        // told from a hit by ear.
        catalogue.AddVaried("dummy-farewell", -23,
            Tone.Saw(1500, 0.3f, 0.5f).To(420, 0.26f).Vibrato(14, 0.08f).LowPass(3000),
            Tone.Sine(1700, 0.28f).To(520, 0.26f).Vibrato(14, 0.08f));
    }

    static SceneObject Build(float size, float health)
    {
        // The head is a child of the body and is carried along by its turns and hops; the clips
        // for the head come on top of that.
        var figure = Objects.New("Dummy")
            .Holding(Part("Foot", Foot), Part("Body", Body).At(0, 0.48f).Holding(Part("Head", Head).At(0, 0.92f).Turned(LooksUp, 0, 0)))
            .With(new Animator { Graph = Graph });
        // The body's height follows the scale: 2.5 for the standing dummy at 1.25, and 1.9 for the
        // hopping one at 0.95. Health is passed on its own and does not grow with size.
        var dummy = EnemyBody.Build(figure.Scaled(size), Colour.Hex(Sack), height: 2 * size).WithDeathSound("dummy-farewell");
        dummy.Require<Health>().SetFull(health);
        dummy.Require<HealthFeedbacks>().Hit!.Effects.Add(Sound("dummy-squeak"));
        return dummy.With(new PooledObject());
    }
}
