/*
 * Builds the looks of fire, poison, shock and freeze and registers them as templates under
 * "effects/". The meshes and graphs are static, so they are made once and shared by the objects
 * that the templates build. A graph finds its part by name: "Flames", "Slime" and "Bolts" must
 * read the same in the graph and in Register. Look assembles the three animated effects, while
 * freeze is put together in Register itself, having two parts and no motion.
 */
using Game;
using static Content.Rig;

namespace Content;

/// <summary>
/// What an effect looks like on a victim one unit wide and high. Each is one small mesh in a place of its own, so that all can be told
/// apart at once and on hundreds: flames on top, slime on the head, bolts around, ice all over.
/// </summary>
static class StatusLooks
{
    /// <summary>
    /// Public because KillExplosions paints its blasts with them too; a change here alters both.
    /// </summary>
    public const uint Ember = 0xFFB52E, Flame = 0xFFF2B0, Venom = 0xB6F02C, Sludge = 0x7A35B8, Volt = 0x6FB8FF, Arc = 0xEAF6FF;
    const uint Bubble = 0xA24BF0, Ice = 0x4FC8FF, Frost = 0xE4F8FF;

    /// <summary>
    /// Corners in their order round the outline, one unit from top to bottom. Swapping two would
    /// make the outline cross itself.
    /// </summary>
    static readonly Vector2[] Zigzag =
        [new(0.16f, 0.5f), new(-0.22f, -0.06f), new(-0.02f, -0.06f), new(-0.16f, -0.5f), new(0.22f, 0.1f), new(0.03f, 0.1f)];

    /// <summary>
    /// One pale tongue in the middle and three around it, 120 degrees apart. Burn relies on that
    /// spacing.
    /// </summary>
    static readonly Mesh Flames = Mesh(m =>
    {
        Tongue(m, Flame, Vector3.Zero, width: 0.4f, height: 0.95f, lean: 0);
        foreach (float yaw in new[] { 20f, 140f, 260f })
            m.In(Vector3.Zero, new(0, yaw, 0), () => Tongue(m, Ember, new(0, -0.1f, 0.2f), width: 0.36f, height: 0.7f, lean: 12));
    });

    static readonly Mesh Slime = Mesh(m =>
    {
        var goo = new Paint(Colour.Hex(Venom), Glow: 0.2f);
        m.Ball(goo, new(0, 0.84f, 0), new(0.85f, 0.3f, 0.85f), segments: 7, rings: 3);
        // The gaps between the bubbles are uneven, at 130, 105 and 125 degrees, so the slime looks
        // the same again only after a whole turn.
        foreach (var (yaw, height, size) in new[] { (0f, 1f, 0.4f), (130f, 1.2f, 0.3f), (235f, 1.05f, 0.24f) })
            m.Ball(Bubble, Vector3.FromYaw(yaw) * 0.38f + Vector3.Up * height, new(size, 0.8f * size, size), segments: 6, rings: 3);
    });

    static readonly Mesh Bolts = Mesh(m =>
    {
        foreach (var (yaw, paint) in new[] { (0f, Arc), (120f, Volt), (240f, Arc) })
        {
            m.In(Vector3.Zero, new(0, yaw, 0), 0.85f, () => m
                .Extrude(new Paint(Colour.Hex(paint), Glow: 1), new(0, 0.1f, 0.62f), Zigzag, 0.05f, new(62, 0, 18)));
        }
    });

    /// <summary>
    /// The points are radius and height, from the ground up to a tip at 1.3. The widest radius,
    /// 0.76, encloses a victim that is one unit wide.
    /// </summary>
    static readonly Mesh Block = Mesh(m => m.Lathe(
        Colour.Hex(Ice, 0.66f), Vector3.Zero,
        [new(0.7f, 0), new(0.76f, 0.8f), new(0.42f, 1.2f), new(0, 1.3f)], segments: 6, faceted: true));

    static readonly Mesh Shards = Mesh(m =>
    {
        // The shards stand 0.82 from the middle, just outside the block's 0.76. A cone is placed
        // by its centre, so 0.4 of the length sinks the foot a little: before the lean, one of 0.9
        // begins at -0.09.
        foreach (var (yaw, length) in new[] { (10f, 0.9f), (80f, 0.55f), (150f, 0.8f), (215f, 0.6f), (290f, 0.75f) })
        {
            m.In(Vector3.Zero, new(0, yaw, 0), () => m
                .Cone(Frost, new(0, length * 0.4f, 0.82f), new(0.34f, length, 0.34f), new(24, 0, 0), segments: 4, faceted: true));
        }
    });

    /// <summary>
    /// A third of a turn is enough for a seamless loop, as it brings each outer tongue to where the
    /// next one stood: 20 to 140, 140 to 260, 260 to 20.
    /// </summary>
    static readonly AnimationGraph Burn = new(AnimationClip.Loop("Burn", 0.9f)
        .Turn("Flames", phase => new(0, 120 * phase, 0)).Squash("Flames", Beat.Sway.Times(4), 0.2f));

    /// <summary>
    /// Gets narrower as it gets taller, which keeps its volume: 1.2 * 0.92 * 0.92 is about 1.02.
    /// </summary>
    static readonly AnimationGraph Seethe = new(AnimationClip.Loop("Seethe", 3.2f)
        .Turn("Slime", phase => new(0, -360 * phase, 0)).Grow("Slime", Beat.Swell.Times(4), x: -0.08f, y: 0.2f, z: -0.08f));

    // Lightning does not travel: it is somewhere else every twelfth of a second.
    static readonly AnimationGraph Crackle = new(AnimationClip.Loop("Crackle", 0.75f)
        .Turn("Bolts", phase => new(0, 160 * MathF.Floor(9 * phase), 0)).Grow("Bolts", Beat.Swell.Times(6), all: 0.2f));

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("effects/fire", () =>
            Look("Fire", Burn, Part("Flames", Flames, Shadowless).At(0, 0.8f).Scaled(0.8f), largest: 2));
        catalogue.AddTemplate("effects/poison", () => Look("Poison", Seethe, Part("Slime", Slime, Shadowless), largest: 1.4f));
        // Crackle jumps by 160 degrees nine times in 0.75 s. Nine jumps make 1440 degrees, four
        // whole turns, so the step across the loop's end is like the others.
        catalogue.AddTemplate("effects/shock", () => Look("Shock", Crackle, Part("Bolts", Bolts, Shadowless).At(0, 0.6f)));
        // The block's colour has an alpha of 0.66, which needs the translucent material to show
        // the victim inside.
        catalogue.AddTemplate("effects/freeze", () => Objects.New("Freeze")
            .Holding(Part("Block", Block, new() { Translucent = true, Glow = 0.15f }), Part("Shards", Shards, Shadowless))
            .With(new StatusEffectLook { Sound = "sounds/freeze", HoldsPose = true }));
    }

    /// <summary>
    /// Makes a new material at each call, so that parts do not share one.
    /// </summary>
    static Material Shadowless => new() { CastsShadow = false };

    /// <summary>
    /// The name also picks the sound, in lower case: "Fire" plays "sounds/fire".
    /// </summary>
    static SceneObject Look(string name, AnimationGraph motion, SceneObject part, float largest = 0) => Objects.New(name)
        .Holding(part)
        .With(new Animator { Graph = motion })
        .With(new StatusEffectLook { Sound = $"sounds/{name.ToLowerInvariant()}", Largest = largest });

    /// <summary>
    /// The outline swells to half the width at a quarter of the height, then narrows to the tip.
    /// For a width of 0.4 the radius is 0.2 there and 0.1 at 60%.
    /// </summary>
    static void Tongue(MeshBuilder m, uint colour, Vector3 foot, float width, float height, float lean) => m.Lathe(
        Paint.Glowing(colour), foot, [new(0, 0), new(width / 2, 0.25f * height), new(width / 4, 0.6f * height), new(0, height)],
        new(lean, 0, 0), segments: 5);
}
