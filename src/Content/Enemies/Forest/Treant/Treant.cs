/*
 * Sets up a slow giant that attacks from a distance with roots. Build arms the body with Boughs
 * and gives it a cycle: come within range, stand and cast, rest, then stalk. Boughs is the weapon
 * that places the roots from its pool, timed by the model's wind-up. AddSounds and Portrait are
 * handed to Kind and supply the sounds, which the rest uses by name, and the icon.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Makes roots rise in a ring round the robot, just where a running one will be. One that stands still is safe.</summary>
static class Treant
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.Treant, "treant", "forest-2", Build, Portrait) { Extras = AddSounds };

    /// <summary>
    /// The ring is much smaller than the range because it lies round the target and not round the
    /// treant.
    /// </summary>
    const float Range = 8, RingRadius = 3.6f;
    const int Roots = 9;

    static readonly Template Boughs = new(() =>
    {
        var boughs = Objects.New("Boughs").With(new SimplePool { Builder = TreantRoot.Template, Size = 0, ShareWaiting = true });
        // The smallest and largest radius are equal, which puts the roots on a ring instead of
        // scattering them over a disc. The delay is the model's own WindUp, so the roots come when
        // the gesture is done.
        return boughs.With(new AreaOfEffectProjectileWeapon
        {
            Damage = 12, Automatic = false, DelayBeforeUse = TreantModel.WindUp, StartTrigger = "Attack",
            ProjectilesPerShot = Roots, MinimumRadius = RingRadius, MaximumRadius = RingRadius,
            StartFeedback = boughs.Playing(Sound("wood-creak")),
            ShotFeedback = boughs.Playing(Sound("slam", volume: 0.5f, pitch: 1.3f),
                Burst(BattleEffects.Puff, Warnings.Dust, scale: 1.5f)),
        });
    });

    /// <summary>
    /// The casting step stops the treant and lasts until the shots are done, so it does not slide
    /// along during the wind-up.
    /// </summary>
    public static SceneObject Build() => EnemyBody
        .Build(TreantModel.Build().Scaled(1.35f), Colour.Hex(TreantModel.Bark), height: 3, radius: 1)
        .Armed(Boughs)
        .Cycling(
            Moves.Approach(Range),
            new(new ShotsDoneDecision(), new StopAction(), new ShootAction()),
            Moves.Rest(1.6f),
            Moves.Stalk(2.6f))
        .WithDeathSound("wood-snap")
        .AsEnemy(ConcreteEnemyType.Treant, Drops.Giant);

    static void AddSounds(Catalogue catalogue)
    {
        // Played by Boughs as the cast begins, so the name must be the same in both places.
        catalogue.AddCrowd("wood-creak", -22, Saw(46, 0.15f).Swell(0.35f).To(92, 0.5f).Vibrato(11, 0.2f).BandPass(700, 1300, 4));
        catalogue.AddCrowd("root-burst", -27, Noise(0.12f, 1.2f).BandPass(900, 350), Triangle(190, 0.1f, 0.7f).To(330, 0.06f));
        // A sharp crack, with a duller one 0.06 seconds later, over a falling tone. Build names it
        // as the death sound.
        catalogue.AddCrowd("wood-snap", -23,
            Noise(0.04f, 1.3f).BandPass(2000), Noise(0.12f, 1).BandPass(1100, 500).After(0.06f),
            Triangle(240, 0.16f, 0.7f).To(110, 0.14f));
    }

    static IconArt Portrait(IconArt art)
    {
        // Bark and leaves take their colours from the model, so the icon follows when those
        // change.
        var bark = EnemyPalette.SwatchOf(TreantModel.Bark);
        return art.Rod("M18 24L10 12M30 25l8-11", 4.5f, bark)
            .Part(Spokes(10, 10.5f, 10, 8, 4.2f) + Spokes(38, 12, 10, 7, 3.8f), EnemyPalette.SwatchOf(TreantModel.Leaves), 0.6f)
            .Part("M15 17h18v18l8 9-10-2-7 3-7-3-10 2 8-9z", bark, 1).Part(Block(15, 14.5f, 18, 5), Bone, 2.5f)
            .Patch("M17 23.5l6 2v3h-5zM31 23.5l-6 2v3h5z", Amber, 0.4f).Patch("M21 32h6l2.5 5.5h-11z", Ink, 1);
    }
}
