using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>
/// Pale and solid by turns. Pale, it glides straight on, through robot and tombs, and is harmless; solid, it chases and bites.
/// All keep the same time, so that a whole crowd can be run through.
/// </summary>
static class Ghost
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Ghost, "ghost", "graveyard", Build, GhostModel.Palettes, Portrait)
    {
        IsFodder = true,
        Extras = AddSounds,
    };

    public const float WakingSeconds = 0.6f;

    const float PaleSeconds = 2.2f, SolidSeconds = 3, SolidPace = 0.8f;
    const float RoundSeconds = PaleSeconds + WakingSeconds + SolidSeconds;

    public static SceneObject Build()
    {
        var ghost = EnemyBody.Build(GhostModel.Build(), Colour.Hex(GhostModel.Palettes[0].Main), height: 1.5f, smoke: Undead.Mist).Biting();
        ghost.Require<CharacterMotor>().Walls = GameLayers.Borders;
        var sheet = ghost.Find("Body")!.Require<MeshView>();
        var wake = ghost.Find("Wake")!.Add(new TrailToggle());
        var (intangible, glare) = (new IntangibleAction(), new HoldPoseAction { Flag = "Solid" });
        ghost.With(new DisableContact { TargetArea = Moves.BiteOf(ghost) }).WithBrain(
            ghost.Rising(then: "Seek"),
            EnemyBrains.Seeking(then: "Turn"),
            new BrainState("Turn", intangible, new FadeAction { Sheet = sheet, Presence = 0.4f })
                .Unless(new TargetAliveDecision(), "Seek")
                .When(new AIDecisionSwitchableValue { StartValue = true }, "Pale", otherwise: "Waking"),
            new BrainState("Pale",
                    intangible, new FadeAction { Sheet = sheet, Wake = wake }, new MoveInDirectionAction())
                .When(new MomentOfRoundDecision { Moment = PaleSeconds }, "Turn"),
            new BrainState("Waking",
                    intangible, glare, new FadeAction { Sheet = sheet, Presence = 0.7f }, new FaceTargetAction(),
                    Moves.Pose("Charge"), ghost.Plays(Sound("ghost-moan")))
                .When(new TimeInStateDecision(WakingSeconds), "Solid"),
            new BrainState("Solid", glare, new MoveToTargetAction { Pace = SolidPace })
                .When(new MomentOfRoundDecision { Moment = RoundSeconds }, "Turn"));
        return ghost.WithDeathSound("ghost-sigh")
            .AsEnemy(ConcreteEnemyType.Ghost, Drops.Fodder);
    }

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("ghost-moan", -29,
            Sine(330, 0.3f).Swell(0.25f).To(494, 0.45f).Vibrato(7, 0.03f), Noise(0.3f, 0.25f).Swell(0.25f).BandPass(600, 1100, q: 5));
        catalogue.AddCrowd("ghost-sigh", -27,
            Sine(740, 0.28f, 0.7f).To(290, 0.26f).Vibrato(11, 0.04f), Noise(0.22f, 0.6f).BandPass(2400, 700));
    }

    static IconArt Portrait(IconArt art, EnemyPalette palette) => (palette == GhostModel.Palettes[1] ? Horns(art) : art)
        .Part("M11 20q0-15 13-15t13 15l8 2-7 7 2 14-8-5-4 6-5-6-6 6-3-6-6 4 2-13-7-7z", EnemyPalette.SwatchOf(palette.Main), 1)
        .Patch(Circle(18.5f, 18, 3.8f) + Circle(29.5f, 18, 3.8f), Ink).Patch(Block(21, 24, 6, 9), Ink, 3)
        .Patch(Circle(19, 18.5f, 1.6f) + Circle(29, 18.5f, 1.6f), Colour.Hex(palette.Glow));

    static IconArt Horns(IconArt art) => art.Part("M18 7q-8 1-12-5 0 10 7 13zM30 7q8 1 12-5 0 10-7 13z", EnemyPortraits.Wine, 0.5f);

    /// <summary>Has that moment of the round, which all ghosts share, come during this state?</summary>
    sealed class MomentOfRoundDecision : BrainDecision
    {
        /// <summary>Seconds into the round.</summary>
        public float Moment;

        public override bool Decide() => Maths.Repeat(Clock.Now - Moment, RoundSeconds) < Brain.TimeInState;
    }

    /// <summary>
    /// Takes the warmth out of the sheet for as long as its state lasts. Glass would have no ink line, and be lost among the skeletons.
    /// </summary>
    sealed class FadeAction : BrainAction
    {
        public MeshView Sheet = null!;
        /// <summary>From 0 for quite pale to 1 for solid.</summary>
        public float Presence;
        public TrailToggle? Wake;

        public override void OnEnterState()
        {
            var cloth = Sheet.Require<TierPart>();
            var palette = cloth.Meshes.PaletteOf(cloth.Tier);
            Colour solid = Colour.Hex(palette.Main), pale = Colour.Hex(palette.Trim);
            Sheet.Material.Tint = Sheet.SharedMaterial.Tint
                * Colour.Lerp(new(pale.R / solid.R, pale.G / solid.G, pale.B / solid.B), Colour.White, Presence);
            Wake?.Enable();
        }

        public override void OnExitState()
        {
            Sheet.Material.Tint = Sheet.SharedMaterial.Tint;
            Wake?.Disable();
        }
    }
}
