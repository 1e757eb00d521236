using ActionKit;
using Game;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Plods down the street in ranks, which close round the robot only when they are upon it.</summary>
static class Zombie
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.Zombie, "zombie", "city", Build, ZombieModel.Palettes, Portrait)
        { IsFodder = true, Extras = AddSounds };

    public const string Groan = "zombie-groan";

    public static SceneObject Build() => EnemyBody
        .Build(ZombieModel.Build(), Colour.Hex(ZombieModel.Palettes[0].Main), height: 1.7f)
        .Biting().Chasing(new MarchAction()).WithDeathSound(Groan)
        .AsEnemy(ConcreteEnemyType.Zombie, Drops.Fodder);

    static void AddSounds(Catalogue catalogue) => catalogue.AddCrowd(Groan, -30,
        Saw(170, 0.22f).Swell(0.02f).To(95, 0.22f).Vibrato(24, 0.07f).BandPass(760, 380, 3), Noise(0.05f, 0.4f).BandPass(700));

    static IconArt Portrait(IconArt art, EnemyPalette palette)
    {
        bool wearsHat = palette == ZombieModel.Palettes[1];
        Coat(art, palette);
        if (!wearsHat) art.Part(Circle(28, 8.5f, 5), EnemyPortraits.Rose);
        art.ZombieHead(24, 18.5f, 22, palette.Trim);
        return wearsHat
            ? art.Part(Block(16.5f, 1, 15, 9) + Block(10, 8.5f, 28, 3.5f), new(0xC85C90, 0x983868), 0.6f)
                .Patch(Block(16.5f, 5.5f, 15, 3), Colour.Hex(ZombieModel.Hatband))
            : art;
    }

    static IconArt Coat(IconArt art, EnemyPalette palette) => art
        .Part("M15 25h18l4 19-5-3-4 3-4-3-4 3-4-3-5 3z", EnemyPalette.SwatchOf(palette.Main), 1)
        .Rod("M16 30l-8 2M32 30l8-3", 5, EnemyPalette.SwatchOf(palette.Main))
        .Part(Circle(7, 33, 3.6f) + Circle(41, 26.5f, 3.6f), EnemyPalette.SwatchOf(palette.Trim))
        .Patch("M24 28l2.4 7-2.4 4-2.4-4z", Ink);
}

/// <summary>Walks down the field beside its neighbours, and turns to its target only when it is almost level with it.</summary>
sealed class MarchAction : MoveToTargetAction
{
    /// <summary>Units above the target at which the rank breaks.</summary>
    const float BreaksAt = 4;

    /// <summary>The share of the way sideways that it heeds until then.</summary>
    const float Drift = 0.15f;

    protected override Vector3 Course() => base.Course() is var way && way.Z < -BreaksAt ? way with { X = Drift * way.X } : way;
}
