/*
 * Puts together the werewolf boss: its body and claws, the two lists of moves it fights with, the
 * change between them, its falling moon pieces, sounds and portrait. Build makes the dashes and
 * the claw sweep once and reuses them in both lists, calm and angry. Turning runs at the change
 * and swaps the coat in time with the roar in WerewolfMoves, and a revival puts the first coat
 * back. Poses and sounds are called by name, so they must exist in the animation graph and in
 * AddSounds.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// The boss of the haunted graveyard. It cuts the robot off with three short dashes and then one across the arena.
/// At half health the moon comes up: it sheds its coat and stands on two legs, a sweep of its claws ends each dash, and its howl
/// brings down pieces of that moon, through which it hunts.
/// </summary>
static class Werewolf
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.Werewolf, "werewolf", "graveyard-2", Build, Portrait) { IsBoss = true, Extras = AddSounds };

    const string Howl = "werewolf-howl";
    const float Radius = 1.35f, Height = 3;

    /// <summary>Seconds by which a short dash and the long one lead the robot.</summary>
    const float ShortLead = 0.9f, LongLead = 1.3f;

    /// <summary>
    /// Turning uses this as it stands, with the daytime fur. Build hands BossBody a copy with the
    /// moonlit fur, the coat the boss wears by the time it dies.
    /// </summary>
    static readonly BossEnd End = new(WerewolfModel.Fur, Heart: 0x86BCFF, BossBlasts.Moon,
        Keepsake: () => Rig.Part("Trousers", WerewolfModel.Rags).Turned(0, 20, 0).Scaled(1.5f), Size: 1.2f);

    /// <summary>
    /// Times both the filling of the mark and the move that shows it, so the claws strike as the
    /// warning runs out. The clip "Rear" lasts 1.05 seconds and must stay longer than this.
    /// </summary>
    const float ClawWarning = 0.95f;

    /// <summary>Its two coats.</summary>
    static readonly TierLook Calm = new(), Moonstruck = new() { Tier = TierType.Tier2 };

    /// <summary>
    /// The weapon and the mark on the ground are both made from this, so what is shown is what is
    /// hit.
    /// </summary>
    static readonly ArcBlow Clawing = new(Reach: 6, Angle: 130);

    /// <summary>Its damage comes from the table's ability "Claws".</summary>
    static readonly Template Claws = new(() => Objects.New("Claws").With(Clawing.Weapon()));

    /// <summary>
    /// Sizes the warning spot, the missile and its quake alike. Give them separate values and the
    /// spot would no longer tell where it is dangerous.
    /// </summary>
    const float MoonPieceRadius = 1.5f;
    const uint Moonstone = 0xFFF2D8;

    static readonly Mesh MoonRock = Rig.Mesh(m => m
        .Ball(Moonstone, new(0, 0.6f, 0), new(1.3f, 1.2f, 1.25f), segments: 7, rings: 4, faceted: true)
        .Torus(Paint.Glowing(0xFF5A2E), new(0, 0.6f, 0), new(1.35f, 0.16f, 1.35f), segments: 8, sides: 4));

    static readonly Template MoonSpot = Warnings.Spot(MoonPieceRadius);

    static readonly Template MoonPiece = new(() => SkyFall.Missile("MoonPiece", MoonRock, MoonPieceRadius,
        [.. Warnings.Quake(MoonPieceRadius), Burst(BattleEffects.Pop, Colour.Hex(Moonstone), height: 0.4f)]));

    public static SceneObject Build()
    {
        // Sweep looks up the model and the weapon handler at once, so the boss must be built and
        // armed before it is called.
        var boss = BossBody.Build(WerewolfModel.Build(), End with { Body = WerewolfModel.MoonlitFur }, Height, Radius, Howl).Armed(Claws);
        Move[] lunges = boss.Dash("Lunges"), hunt = boss.Dash("Hunt"), sweep = Sweep(boss);
        BrainAction[] howling = [new FaceTargetAction(), Moves.Pose("Howl"), boss.Plays(Sound(Howl, volume: 0.6f, pitch: 1.15f))];
        // Both howls take the same 0.9 seconds and look alike; moonfall only adds the rain of moon
        // pieces.
        Move howl = Moves.For(0.9f, howling), moonfall = Moves.For(0.9f, [.. howling, boss.Raining("Moonfall", MoonPiece, MoonSpot)]);
        Move[] calm =
        [
            Moves.Stalk(1.3f), .. Moves.Leading(lunges, ShortLead),
            Moves.Rest(0.5f), howl, .. Moves.Leading(hunt, LongLead), .. Pant(1.8f),
        ];
        // Against the calm list the stalking is gone, both howls bring down moon pieces, the sweep
        // goes along with both dashes, and the panting that leaves it open shrinks from 1.8 to 1.1
        // seconds.
        Move[] angry =
        [
            moonfall, .. Moves.Leading(lunges, ShortLead, sweep),
            Moves.Rest(0.2f), moonfall, .. Moves.Leading(hunt, LongLead, sweep), .. Pant(1.1f),
        ];
        // Without the reset on revival it would begin its calm moves again in the moonlit coat.
        return boss.Fighting(calm, change: [boss.Plays(Turning())], angry)
            .Wire(static self => self.Require<Health>().Revived.AddFixed(health => Calm.Initialize(health.Character!)))
            .AsBoss(ConcreteEnemyType.Werewolf);
    }

    /// <summary>
    /// The clip "Pant" runs for 1.8 seconds whatever is asked for. With 1.1 the next move cuts it
    /// off.
    /// </summary>
    static Move[] Pant(float seconds) => [Moves.For(seconds, Moves.Pose("Pant")), Moves.Rest(0.1f)];

    static Feedback[] Turning()
    {
        // WerewolfMoves shapes its curling up and unfolding around the same TurnsAt, so the new
        // coat appears just as the body bursts open. Both factors must remain constants for this
        // to compile.
        const float After = WerewolfMoves.TurnsAt * BossBody.RoarSeconds;
        return
        [
            Sound("werewolf-snarl", pitch: 0.7f), Burst(BattleEffects.Uplift, Colour.Hex(End.Heart), scale: 1.6f),
            .. End.Change(Height, Howl, After),
            new InvokeFeedback(static boss => Moonstruck.Initialize(boss.Require<Character>())) { Delay = After },
        ];
    }

    /// <summary>
    /// Gives three moves: a warning of 0.95 seconds, the blow, which lasts until its shots are
    /// done, and a pause of 0.35. The same arc goes to the telegraph and to StaysMarkedAction,
    /// which keeps it marked through the blow. Aims is off, so the blow is not turned towards a
    /// robot that has left the mark.
    /// </summary>
    static Move[] Sweep(SceneObject boss)
    {
        var (model, hand) = (boss.Require<Character>().Model!, boss.Require<WeaponHandler>());
        var arc = Clawing.MarkOn(boss);
        hand.Attachment = model.Transform;
        boss.Tuned(new WeaponHandleMeleeApplier { Name = "Claws", Target = hand });
        var warning = new TelegraphAction { Mark = arc, Seconds = ClawWarning, Feedback = boss.Playing(Sound("werewolf-snarl")) };
        var swish = boss.Plays(Sound("werewolf-claws"), new CameraShakeFeedback(0.25f));
        return
        [
            Moves.For(ClawWarning, warning, Moves.Pose("Rear")),
            new(new ShotsDoneDecision(), new ShootAction { Aims = false }, new StaysMarkedAction { Mark = arc }, swish),
            Moves.For(0.35f),
        ];
    }

    static void AddSounds(Catalogue catalogue)
    {
        // The first voice climbs from 290 to 520 and the second takes over at 520 after 0.32
        // seconds and sinks to 370, so the two are heard as one cry above a rough, low growl.
        catalogue.AddVaried(Howl, -18,
            Triangle(290, 0.2f).Swell(0.15f, 0.25f).To(520, 0.3f).Drive(2),
            Triangle(520, 0.8f).Swell(0.12f, 0.3f).To(370, 1.2f).Vibrato(6, 0.02f).Drive(2).After(0.32f),
            Saw(98, 0.6f, 0.4f).Swell(0.05f, 0.2f).Vibrato(30, 0.15f).LowPass(900));
        catalogue.AddVaried("werewolf-snarl", -21,
            Saw(80, 0.25f).Swell(0.4f).To(130, 0.6f).Vibrato(33, 0.25f).Drive(4).BandPass(500, 1100, 2));
        // Three short hisses, 0.04 seconds apart, one for each claw of a paw.
        catalogue.AddVaried("werewolf-claws", -19,
            [.. new[] { 0, 0.04f, 0.08f }.Select(delay => Noise(0.13f).Swell(0.015f).BandPass(4200, 1100, 3).After(delay))]);
    }

    static IconArt Portrait(IconArt art)
    {
        Swatch fur = EnemyPalette.SwatchOf(WerewolfModel.Fur), mane = EnemyPalette.SwatchOf(WerewolfModel.Mane);
        return art.Part("M24 12l14 2 7 7-4 2 4 8-6 1 1 8-16 4-16-4 1-8-6-1 4-8-4-2 7-7z", mane, 0.5f)
            .Part("M10 3l10 9h8l10-9 1 21-8 10H17L9 24z", fur, 1)
            .Patch("M12.5 8l4.5 5-4 3zM35.5 8L31 13l4 3z", EnemyPortraits.Rose.Top)
            .Part(IconArt.Block(17, 25, 14, 18), EnemyPortraits.Sand, 4).Patch(IconArt.Block(18.5f, 34, 11, 6.5f), Ink, 2)
            .Patch("M19 34h3l-1.5 5zM29 34h-3l1.5 5z", Colour.White).Patch("M20.5 26.5h7L24 31.5z", Ink, 1)
            .Patch("M13 18l9 4-2 2.5-5.5-1.5zM35 18l-9 4 2 2.5 5.5-1.5z", EnemyPortraits.Amber);
    }
}
