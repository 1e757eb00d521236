/*
 * Registers what a kill sets off for fire, poison and shock: a picture of the blast, and an
 * on-kill object that spawns a short-lived trigger sphere. Register calls Add once for each of the
 * three, and Add joins the two templates by an address made from the name. When a sphere from Area
 * is activated, its FeedbackPlayer plays the burst at that address together with a sound and a
 * camera shake, while its TouchDamage hits enemies. Fireball, Cloud and Flash build the pictures
 * from Reach, Puffs and Rays, which hold the settings they have in common.
 */
using ActionKit;
using Game;
using static Content.StatusLooks;

namespace Content;

/// <summary>What a set bonus makes of a killed enemy: a fireball, a creeping cloud or a flash. Each is drawn for a radius of 1.</summary>
static class KillExplosions
{
    /// <summary>Seconds for which an explosion hurts.</summary>
    const float Hurts = 0.1f;

    /// <summary>
    /// Given twice in the fireball's smoke, so that a puff spends the later part of its life dark.
    /// </summary>
    const uint Soot = 0x40304E;

    /// <summary>
    /// Pairs of share of life and share of StartSize. With a StartSize of 2, a ring is 0.5 wide at
    /// birth, 1.8 after 30% of its life and 2 at the end, which is a radius of 1.
    /// </summary>
    static readonly Curve Bursting = Curve.Smooth([(0, 0.25f), (0.3f, 0.9f), (1, 1)]);
    /// <summary>
    /// Ends at 0, so particles shrink away instead of vanishing at full size. A puff that lives 0.8
    /// s is largest at 0.2 s.
    /// </summary>
    static readonly Curve Billowing = Curve.Smooth([(0, 0.5f), (0.25f, 1), (1, 0)]);

    public static void Register(Catalogue catalogue)
    {
        // The counter has no area and no pool: it carries the performer for enemy kills alone.
        catalogue.AddTemplate("on-kill/counter", () => Objects.New("KillCounter")
            .With(new OnEnemyKilledActionPerformer { EnemyLayers = GameLayers.Enemies }));
        Add(catalogue, "fire", Fireball, StatusEffectType.Fire, "sounds/explosion", shake: 0.2f);
        Add(catalogue, "poison", Cloud, StatusEffectType.Poison, "sounds/poison-burst", shake: 0.05f);
        Add(catalogue, "shock", Flash, StatusEffectType.Shock, "sounds/shock-burst", shake: 0.1f);
    }

    /// <summary>
    /// For "fire" and StatusEffectType.Fire this gives the addresses "effects/fire-blast" and
    /// "on-kill/fire", and objects called FireOnKill and FireExplosion.
    /// </summary>
    static void Add(Catalogue catalogue, string name, Func<SceneObject> blast, StatusEffectType type, string sound, float shake)
    {
        catalogue.AddTemplate($"effects/{name}-blast", blast);
        // The chain runs from left to right, so area and pool are filled in by the time
        // SpawnExplosiveAction takes them. The area is held by the on-kill object and serves as
        // what the action spawns.
        catalogue.AddTemplate($"on-kill/{name}", () => Objects.New($"{type}OnKill")
            .Holding(Area(type, new BurstFeedback($"effects/{name}-blast"), sound, shake).As(out ExplosionArea area))
            .With(new SimplePool { Size = 4 }).As(out SimplePool pool)
            .With(new SpawnExplosiveAction { Area = area, Pool = pool }));
    }

    /// <summary>
    /// Starts inactive, so that building it neither hurts nor plays anything. ExplosionArea and the
    /// FeedbackPlayer get the same BurstFeedback instance, so a change that one makes to it holds
    /// for the other. The sphere's life ends after 0.1 s while particles of the blasts live up to
    /// 1.2 s, so the picture would be cut short if it were a child of the sphere.
    /// </summary>
    static SceneObject Area(StatusEffectType type, BurstFeedback blast, string sound, float shake) => Objects.New($"{type}Explosion")
        .Inactive()
        .With(new SphereCollider { IsTrigger = true })
        .With(new TouchDamage
        {
            TargetLayers = GameLayers.Enemies, Knockback = KnockbackStyle.AddForce, NumberColour = type.ToNumberColour(),
        })
        .As(out TouchDamage touch)
        .With(new DamageOnTouchEffectsApplier { DamageOnTouch = touch })
        .With(new ExplosionArea { Blast = blast })
        .With(new PooledObject { Lifetime = Hurts })
        .With(new FeedbackPlayer(blast, new SoundFeedback(sound) { Positioned = true }, new CameraShakeFeedback(shake))
        {
            // Spawning activates the sphere, and that is what starts the burst, sound and shake;
            // no code here calls Play.
            PlaysWhenActivated = true,
        });

    /// <summary>
    /// Dark smoke outlives the bright flames, 0.75 s against 0.5 s at most, so the fire seems to
    /// burn out into soot.
    /// </summary>
    static SceneObject Fireball() => Reach("FireBlast", Ember, seconds: 0.4f)
        .With(Puffs(9, life: (0.5f, 0.75f), size: (0.35f, 0.5f), speed: (1.6f, 2.6f), lift: (1.5f, 3), Sprays.Hues(Ember, Soot, Soot)))
        .With(Puffs(14, life: (0.3f, 0.5f), size: (0.5f, 0.8f), speed: (0.5f, 3), lift: (1, 3), Sprays.Hues(0xFFF6C8, Flame, Ember)))
        .With(new ParticleEffect
        {
            Look = ParticleLook.Spark, Shape = EmitterShape.Ring, BurstCount = 14, Life = (0.4f, 0.7f), StartSize = (0.03f, 0.06f),
            StartSpeed = (1, 2.2f), Lift = (1.5f, 3), Gravity = 7, Stretch = 0.04f, Colour = Colour.Hex(Flame),
        });

    /// <summary>
    /// The slowest of the three: bubbles last up to 1.2 s, beyond the 0.8 s of the ring on the
    /// ground.
    /// </summary>
    static SceneObject Cloud() => Reach("PoisonBlast", Sludge, seconds: 0.8f)
        .With(Puffs(16, life: (0.7f, 1.1f), size: (0.3f, 0.48f), speed: (1.8f, 4), lift: (0.3f, 0.6f), Sprays.Hues(0xB070F0, Sludge)))
        .With(new ParticleEffect
        {
            Look = ParticleLook.Ring, Shape = EmitterShape.Ring, Radius = 0.2f, BurstCount = 14, Life = (0.7f, 1.2f), Drag = 2.5f,
            StartSize = (0.1f, 0.2f), StartSpeed = (0.3f, 1.8f), Lift = (0.8f, 1.8f), Colour = Colour.Hex(Venom),
        });

    /// <summary>
    /// The glow is 2 wide, which fills the radius of 1. Thin pale rays lie among broader blue ones,
    /// and the last of them is gone after 0.32 s.
    /// </summary>
    static SceneObject Flash() => Reach("ShockBlast", Arc, seconds: 0.25f)
        .With(new ParticleEffect { Look = ParticleLook.Glow, BurstCount = 1, Life = 0.25f, StartSize = 2, Colour = Colour.Hex(0x3C6CFF) })
        .With(Rays(10, 0x3C6CFF, width: 0.09f))
        .With(Rays(12, Arc, width: 0.05f));

    /// <summary>A ring along the ground that shows how far it hurts.</summary>
    static SceneObject Reach(string name, uint colour, float seconds) => Objects.New(name).With(new ParticleEffect
    {
        Look = ParticleLook.Ring, Flat = true, BurstCount = 1, Life = seconds, StartSize = 2, Lift = 0.1f, Colour = Colour.Hex(colour),
        SizeOverLife = Bursting,
    });

    /// <summary>
    /// High drag brakes the puffs soon after a fast start, so they billow near the middle rather
    /// than fly off. The colours run over a puff's life, not across the cloud.
    /// </summary>
    static ParticleEffect Puffs(int count, Spread life, Spread size, Spread speed, Spread lift, Gradient colours) => new()
    {
        Look = ParticleLook.Smoke, Shape = EmitterShape.Ring, Radius = 0.1f, BurstCount = count, Life = life, StartSize = size,
        StartSpeed = speed, Lift = lift, Drag = 5, SizeOverLife = Billowing, ColourOverLife = colours,
    };

    /// <summary>
    /// Stretch draws a spark out along its flight, so width sets how thick a ray is and speed how
    /// long.
    /// </summary>
    static ParticleEffect Rays(int count, uint colour, float width) => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 0.15f, BurstCount = count, Life = (0.2f, 0.32f), StartSize = width,
        StartSpeed = (3, 5), Lift = (0.5f, 2), Drag = 4, Stretch = 0.16f, Colour = Colour.Hex(colour), SizeOverLife = Billowing,
        ColourOverLife = Sprays.Hues(0xFFFFFF),
    };
}
