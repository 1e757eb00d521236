/*
 * Builds the unseen flock, a character whose weapon is the Roost and whose shots are the bats. Its
 * brain waits in "Seek" until it sees the robot, then shows the lane and lets the bats out in
 * "Gather", and ends in "Sweep". From the release on, each bat keeps its own time, so the lane and
 * the hover agree only because both use Bat.HoverSeconds.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;

namespace Content;

/// <summary>
/// Ten bats form a wedge over a grave, mark their way and sweep down it once. The flock itself is unseen: it is the
/// weapon that fires them.
/// </summary>
static class BatFlock
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.BatFlock, "bat-flock", "graveyard-2", Build, Portrait) { Extras = AddSounds };

    /// <summary>
    /// Sizes both the pool and the volley, so one shot can take its ten bats from the pool. Ten
    /// fills a wedge of rows of 1, 2, 3 and 4.
    /// </summary>
    const int Bats = 10;

    /// <summary>The mark: as wide as the last row of four and the robot, and as long as the flight.</summary>
    const float LaneWidth = 7, LaneLength = Bat.Speed * Bat.FlightSeconds;

    /// <summary>
    /// The last row of four has three gaps, 3 * 1.6 = 4.8 from first to last, which leaves 1.1 on
    /// either side of a lane 7 wide.
    /// </summary>
    static readonly Vector2 Spacing = new(1.6f, 1.35f);

    /// <summary>
    /// Not automatic, so the single InputStart of the brain gives a single volley.
    /// </summary>
    static readonly Template Roost = new(() => Objects.New("Roost")
        .With(new SimplePool { Builder = Bat.Template, Size = Bats, ShareWaiting = true })
        .With(new ProjectileWeapon
        {
            Damage = 8, Automatic = false, ProjectilesPerShot = Bats, Piercing = true, PierceCount = 99, FlightHeight = null,
        }));

    public static SceneObject Build()
    {
        var lane = Warnings.Strip(LaneWidth, LaneLength, visible: false);
        var perch = Objects.New("Perch").At(0, Bat.Height);
        // Perch and lane share this parent, so when the model turns, the bats and their mark turn
        // together.
        var model = Objects.New("Model").Holding(perch, Objects.New("Lane").With(lane));
        var flock = Objects.New("BatFlock").Holding(model)
            .With(new Character { Model = model })
            .With(new Health { ShowsNumbers = false })
            .With(new OrientationAbility())
            .With(new WeaponHandler { InitialTemplate = Roost, Attachment = perch.Transform })
            .With(new FlockElementsPlacer { Offset = Spacing })
            .With(new FlockInitializer())
            .With(new EnemyTypeMarker { Type = ConcreteEnemyType.BatFlock })
            .With(new IgnoreEntityCounter())
            .With(new PooledObject { Lifetime = Bat.HoverSeconds + Bat.FlightSeconds });
        var warning = new TelegraphAction
        {
            Mark = lane, Seconds = Bat.HoverSeconds,
            Feedback = flock.Playing(Sound("bat-swarm"), Burst(BattleEffects.Puff, Undead.Earth, scale: 1.6f)),
        };
        // Stands in the same state as the warning: the bats must be out while the lane is shown,
        // since they hover through it and leave as it ends.
        var release = new InvokeAction(brain => brain.Require<WeaponHandler>().InputStart());
        // "Sweep" has neither action nor way out, which is why a flock attacks only once.
        return flock.Alert(
            new BrainState("Seek")
                .When(EnemyBrains.SeesRobot(), "Gather"),
            new BrainState("Gather", warning, release).When(new TimeInStateDecision(warning.Seconds), "Sweep"),
            new BrainState("Sweep"));
    }

    static void AddSounds(Catalogue catalogue)
    {
        // Twelve wingbeats, 0.1 s apart, grow from 0.5 to 0.94 in strength and from 500 to 940 in
        // pitch. The last starts at 1.1 s, just before the hover of 1.2 s is over.
        catalogue.AddVaried("bat-swarm", -22,
        [
            .. Enumerable.Range(0, 12).Select(beat => Noise(0.06f, 0.5f + beat * 0.04f).BandPass(500 + beat * 40).After(beat * 0.1f)),
            Chirp(2600).After(0.1f), Chirp(3100).After(0.45f), Chirp(2800).After(0.8f), Chirp(3400).After(1.1f),
        ]);
        catalogue.AddCrowd("bat-squeak", -28, Chirp(3000), Chirp(2300).After(0.06f));

        // Falls to 70 per cent of its pitch: 3000 slides down to 2100.
        static Tone Chirp(float pitch) => Sine(pitch, 0.07f, 0.3f).To(0.7f * pitch, 0.06f);
    }

    static IconArt Portrait(IconArt art) => art
        .Part("M20 22L9 11 2.5 25q4-2 6 4 4-3 6 4l6-2zM28 22l11-11 6.5 14q-4-2-6 4-4-3-6 4l-6-2z", Rose, 0.8f)
        .Part("M17 21l-1-11 8 7 8-7-1 11z", Soot, 0.8f).Part(Circle(24, 26, 9), Soot)
        .Line("M19.5 24l2 1M28.5 24l-2 1", 3, Amber).Patch("M20 30h3l-1.5 5zM25 30h3l-1.5 5z", Bone.Top);
}
