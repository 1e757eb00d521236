/*
 * Builds the disc projectile and registers the weapon that fires it, together with its sound. The
 * Disc template nests two models in a rotor inside an animated body, and Shots.OfPlayer makes a
 * projectile of the whole. The modules' components are already attached, so a module has only to
 * change their state.
 */
using ActionKit;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;
using static Engine.Tone;

namespace Content;

/// <summary>A weapon for modules that change its projectile, which no card has.</summary>
public static class Discs
{
    /// <summary>
    /// Static fields are set in the order of the text, so the meshes and the graph stand above
    /// Disc, whose builder uses them.
    /// </summary>
    static readonly Mesh PlainDisc = Quoit(Brass), HotDisc = Quoit(new Paint(Colour.Hex(Hot), Glow: 1));
    static readonly AnimationGraph Whirling = Turning(0.3f);

    /// <summary>Has two models: brass, and white-hot for a higher level. A module can make it dwindle at its end.</summary>
    static readonly Template Disc = new(() =>
    {
        // MultipleModelStatesProjectile gets the same array, so this order fixes the index of each
        // state; Hot starts inactive, and only brass shows.
        SceneObject[] models = [Part("Plain", PlainDisc), Part("Hot", HotDisc).Inactive()];
        var body = Objects.New("Body").Holding(Objects.New("Rotor").Holding(models)).With(new Animator { Graph = Whirling });
        // Disabled, it leaves the disc at full size. The target is the body, so the models in it
        // shrink while the root keeps its scale.
        var disc = Objects.New("Disc").Holding(body).With(new LifeTimeModifiersApplier
        {
            Enabled = false, LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = body.Transform, EndScale = Vector3.Zero }],
        });
        return Shots.OfPlayer(disc, new Projectile { Speed = 13 * Projectile.SpeedUnit }, Shots.Yellow, radius: 0.45f, lifetime: 2)
            .Passing()
            .With(new MultipleModelStatesProjectile { ModelStates = models })
            .With(new Trail { Colour = Colour.Hex(White, 0.7f), Width = 0.8f, Life = 0.16f, Glows = false });
    });

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("weapons/discs", () =>
            CardWeapons.Aiming("Discs", Disc, "disc", elevation: 0).With(new ProjectileParametersInitializer()));
        catalogue.AddVaried("disc", -27, Noise(0.16f).Swell(0.03f).BandPass(1200, 3600, 4), Sine(1047, 0.25f, 0.2f).Vibrato(22, 0.08f));
    }

    /// <summary>
    /// The paint colours only the ring; the cones are ivory on both discs.
    /// </summary>
    static Mesh Quoit(Paint paint) => Mesh(m => m
        .Torus(paint, Vector3.Zero, new(0.85f, 0.2f, 0.85f), segments: 12, sides: 4)
        .Round(4, () => m.Cone(Ivory, new(0, 0, 0.52f), new(0.26f, 0.3f, 0.12f), Forwards, segments: 4)));
}
