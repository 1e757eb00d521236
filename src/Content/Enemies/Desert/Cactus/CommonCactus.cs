/*
 * Defines the common cactus: its Kind, its body and brain, its warning lane, and its sounds and
 * portraits. The brain seeks, chases, waits for a turn, aims, rolls, stands dizzy and then chases
 * again. Build makes the roll and the lane and hands them to MeasureAction, which fits one to the
 * other on entering Aim. ChampionCactus uses Build for its buds and RollThroughCrowd for itself.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Engine.Tone;

namespace Content;

/// <summary>Comes in crowds, takes aim and rolls far past the robot. It outruns whoever flees, but it cannot turn.</summary>
static class CommonCactus
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Cactus, "cactus", "desert", Build, CactusModel.Palettes, Portrait)
    {
        IsFodder = true,
        Extras = AddExtras,
    };

    /// <summary>The distance from the robot at which it takes aim.</summary>
    const float RollsFrom = 7;

    /// <summary>
    /// Shared by the wait for a turn, the lane's charge time and the length of Aim, so that the
    /// lane is full just when the roll starts. The Charge clip lasts 0.95 seconds, so at its own
    /// pace it is cut short by the roll.
    /// </summary>
    const float WindUpSeconds = 0.7f;

    /// <summary>A ring of them rolls in so many volleys, or thirty arrows would light up at once and none say which comes next.</summary>
    const int Volleys = 4;

    /// <summary>How near it comes while it waits for its turn.</summary>
    const float KeepsOff = 4.5f;

    public static SceneObject Build()
    {
        var cactus = EnemyBody.Build(CactusModel.Build(), Colour.Hex(CactusModel.Palettes[0].Main), height: 1.2f).Biting();
        var roll = new DashDamageAction { AlongFacing = true };
        // The lane takes its width from the collider that bites, so the warning and the hit stay
        // alike when the body's size changes. Biting has to come first, as it provides that
        // collider.
        float width = Warnings.WidthOf(Moves.BiteOf(cactus).Require<SphereCollider>().Radius);
        var (lane, way) = (Lane(width), DashWay.Of(roll, width));
        // Both marks hang from the model and turn with it. The lane starts one body radius ahead
        // of the centre, which MeasureAction takes off its length again.
        cactus.Require<Character>().Model!.Holding(lane.Object.At(0, 0, EnemyBody.UsualRadius), way);
        var measure = new MeasureAction { Roll = roll, Lane = lane };

        // No time is given here: the applier named CactusDizzy below holds this same object and
        // tunes it, just as CactusRoll tunes the roll.
        var dizzy = new TimeInStateDecision();
        var aim = new TelegraphAction { Feedback = cactus.Playing(Sound("cactus-creak")) };
        var sendOff = cactus.Plays(Sound("cactus-roll"), Burst(BattleEffects.Dust, Warnings.Dust));
        // Wait begins at 7 units but gives up only beyond 8, so a robot at the edge doesn't make
        // the cactus flip between the two states. In Aim, measure stands before the action that
        // shows the lane, so the lane has its length when it appears.
        return cactus
            .WithBrain(
                EnemyBrains.Seeking(then: "Chase"),
                new BrainState("Chase", new MoveToTargetAction())
                    .Unless(new TargetAliveDecision(), "Seek")
                    .When(new DistanceDecision { AtMost = RollsFrom }, "Wait"),
                new BrainState("Wait", new MoveToTargetAction { StopDistance = KeepsOff })
                    .Unless(new DistanceDecision { AtMost = RollsFrom + 1 }, "Chase")
                    .When(new TurnDecision(Volleys, WindUpSeconds), "Aim"),
                new BrainState("Aim", aim, measure, new ActivateAction { Target = lane.Object }, Moves.Pose("Charge"))
                    .When(new TimeInStateDecision(WindUpSeconds), "Roll"),
                new BrainState("Roll", roll, new ActivateAction { Target = way }, sendOff).When(new DoneDecision(), "Dizzy"),
                new BrainState("Dizzy", new StopAction()).When(dizzy, "Chase"))
            .Tuned(new DamageDashApplier { Name = "CactusRoll", Target = roll })
            .Tuned(new TimeInStateApplier { Name = "CactusDizzy", Target = dizzy })
            .Wire(RollThroughCrowd)
            .WithDeathSound("cactus-squish")
            .AsEnemy(ConcreteEnemyType.Cactus, Drops.Fodder);
    }

    /// <summary>Keeps those that it meets from pushing it off the line that it has announced.</summary>
    public static void RollThroughCrowd(SceneObject cactus)
    {
        // The handler looks at the state after every change, so KeepsApart goes off when a dash
        // starts and comes back with the next state, however the dash ended.
        var (character, motor) = (cactus.Require<Character>(), cactus.Require<CharacterMotor>());
        character.MovementState.Changed.Add(() => motor.KeepsApart = character.MovementState.Current != MovementState.Dashing);
    }

    static FixedDashArrow Lane(float width)
    {
        // The strip's length of 1 only fills the place until MeasureAction sets it. The lane
        // starts inactive, and Aim activates it.
        var (head, body) = (Warnings.Arc(0.6f * width, 80, fill: 1), Warnings.Strip(width, 1));
        body.Pivot = default;
        return Objects.New("Lane").Inactive()
            .Holding(Objects.New("Body").With(body), Objects.New("Head").Turned(0, 180, 0).With(head))
            .Add(new FixedDashArrow { ArrowHead = head, ArrowBody = body, TimeToCharge = WindUpSeconds });
    }

    static void AddExtras(Catalogue catalogue)
    {
        // The name and palette go with the "inferno-2" paint of the model, so change them
        // together.
        catalogue.AddIcon("portraits/cactus-2@inferno-2", art => Portrait(art, CactusModel.Forged[1]));
        catalogue.AddCrowd("cactus-creak", -33, Triangle(260, 0.08f).Swell(0.3f).To(620, 0.38f).Vibrato(34, 0.1f));
        catalogue.AddCrowd("cactus-roll", -30,
            Noise(0.4f, 0.8f).Swell(0.04f).BandPass(1500, 500), Triangle(150, 0.45f).To(95, 0.4f).Vibrato(16, 0.3f));
        catalogue.AddCrowd("cactus-squish", -29,
            Sine(520, 0.1f).To(170, 0.08f), Noise(0.07f, 0.7f).BandPass(2400, 900), Pluck(1900, 0.06f, 0.4f).After(0.04f));
    }

    /// <summary>
    /// Any palette but the first tier's gets ears, the forged one included. They are drawn first,
    /// so the spines and body cover their roots.
    /// </summary>
    static IconArt Portrait(IconArt art, EnemyPalette palette) => (palette == CactusModel.Palettes[0] ? art : Ears(art, palette))
        .Part(Spokes(24, 27, 20, 21, 12), Bone, 0.3f)
        .Part(Circle(24, 27.5f, 14.5f), EnemyPalette.SwatchOf(palette.Main))
        .Line("M17 17q-6 11 0 22M31 17q6 11 0 22M24 35v6", 1.4f, EnemyPalette.Shade(palette.Main, -0.4f))
        .Scowl(28).Blossom(palette, 24, 12, 8);

    static IconArt Ears(IconArt art, EnemyPalette palette) =>
        art.Part("M16 20q-12-6-10-17q10 1 14 13zM32 20q12-6 10-17q-10 1-14 13z", EnemyPalette.SwatchOf(palette.Main), 1);

    /// <summary>Makes the lane as long as the roll, which each tier has from the table.</summary>
    sealed class MeasureAction : BrainAction
    {
        public DashDamageAction Roll = null!;
        public FixedDashArrow Lane = null!;

        public override void OnEnterState()
        {
            // The body's front ends half a width beyond the roll, and the lane starts a radius
            // ahead. With a roll of 10, a width of 1.2 and a radius of 0.5, the strip is 10 + 0.6
            // - 0.5 = 10.1 long. Its middle then lies 5.05 ahead, which is what Lane.Length holds.
            // This is done on each entry because the roll's distance is tuned after Build has made
            // the lane.
            var body = Lane.ArrowBody;
            body.Length = Roll.MaxDistance + body.Width / 2 - EnemyBody.UsualRadius;
            Lane.Length = body.Length / 2;
            body.Transform.LocalPosition = Vector3.Forward * Lane.Length;
        }
    }
}
