/*
 * Puts the fat devil together and registers its sounds and portrait. Build joins the body from
 * FatDevilModel to the weapon Pot, a FireLobber that draws LobbedFire lumps from a pool and aims
 * each one as it is thrown. The weapon's trigger "Attack" and its muzzle "Pot" are names that the
 * model uses too, so they must be changed in both places.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Lobs pitch a little ahead of the robot. It burns on where it fell, and sticks to whoever wades through.</summary>
static class FatDevil
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.FatDevil, "fat-devil", "inferno", Build, Portrait)
    {
        Extras = AddSounds,
    };

    /// <summary>
    /// PuddleRadius sizes both the harmful area and the puddle's meshes, which are modelled for a
    /// radius of 1. The 7 seconds count from the landing: with 1.4 of flight, the pooled object
    /// lives for 8.4.
    /// </summary>
    const float PuddleRadius = 1.8f, PuddleSeconds = 7, Range = 10.5f;

    static readonly Template Pitch = new(() => LobbedFire.Build(
        "Pitch", FatDevilModel.Lump, FatDevilModel.Puddle, FatDevilModel.PuddleFlames, PuddleRadius, PuddleSeconds));

    /// <summary>Its damage and its rate come from the table's ability "Pitch".</summary>
    static readonly Template Pot = new(() =>
    {
        var pot = Objects.New("PitchPot");
        var pool = pot.Add(new SimplePool { Builder = Pitch, Size = 0 });
        // The single lead aims one lump: 0.8 of a flight of 1.4 seconds is where the robot's
        // course takes it in 1.12 seconds. The delay is the wind-up of the clip, so the lump
        // leaves as the arm swings.
        return pot.With(new ProjectileWeaponInitializer { Pooler = pool }).With(new FireLobber
        {
            Leads = [0.8f], Automatic = false, DelayBeforeUse = FatDevilModel.WindUp, StartTrigger = "Attack", Muzzles = [new("Pot")],
            StartFeedback = pot.Playing(Sound("pitch-boil")), ShotFeedback = pot.Playing(Sound("rush", volume: 0.6f, pitch: 0.7f)),
        });
    });

    public static SceneObject Build()
    {
        var devil = EnemyBody.Build(FatDevilModel.Build(), Colour.Hex(FatDevilModel.Skin), height: 2.4f, radius: 0.95f)
            .Biting().Armed(Pot);
        return devil
            .Tuned(new WeaponHandleLastingProjectileApplier { Name = "Pitch", HandleWeapon = devil.Require<WeaponHandler>() })
            .Shooting(Range)
            .WithDeathSound("devil-burp")
            .AsEnemy(ConcreteEnemyType.FatDevil, Drops.Giant);
    }

    static void AddSounds(Catalogue catalogue)
    {
        // The four bubbles start at 0, 0.17, 0.32 and 0.44 seconds, ever closer and higher, within
        // the wind-up of 0.7.
        catalogue.AddCrowd("pitch-boil", -27,
            Sine(150, 0.09f).To(380, 0.08f), Sine(190, 0.09f).To(470, 0.08f).After(0.17f),
            Sine(240, 0.08f).To(600, 0.07f).After(0.32f), Sine(300, 0.08f).To(760, 0.07f).After(0.44f));
        catalogue.AddCrowd("devil-burp", -24, Saw(118, 0.36f).Swell(0.03f).To(62, 0.34f).Vibrato(31, 0.16f).LowPass(900, 380, 3));
    }

    static IconArt Portrait(IconArt art)
    {
        var skin = EnemyPalette.SwatchOf(FatDevilModel.Skin);
        return art
            .Part(Block(10, 39, 8, 5) + Block(22, 39, 8, 5), Soot, 1).Rod("M30 29l7-7", 4, skin)
            .Part(Circle(20, 29, 13.5f), skin).Patch(Circle(20, 32.5f, 7.5f), Bone.Top)
            .Part("M13 13l-4-9 8 5zM27 13l4-9-8 5z", Bone, 0.5f).Part(Block(12, 9, 16, 13), skin, 5.5f)
            .Line("M15.5 14l2.4 1M24.5 14l-2.4 1", 2.3f, Ink).Line("M17 18.6h6", 1.8f, Ink)
            .Part("M38 4q5 6 3 11h-7q-1-6 4-11z", Orange).Part("M31.5 14h12q2 9-6 9t-6-9z", Slate, 0.8f);
    }
}
