/*
 * Makes the whirl enemy: Build joins the figure, a ring on the ground, the stun and a cycle of
 * moves, and Kind carries it together with its sounds and portrait. The bite ties these together,
 * for its radius sizes the ring and the stun hangs on it. Each hit that it reports also sets off
 * the gust and the swelling of the figure.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>Drifts through the ranks, now towards the robot and now anywhere, and lifts it off its feet at a touch.</summary>
static class Whirlwind
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Whirl, "whirl", "city", Build, Portrait) { Extras = AddSounds };

    const float Radius = 0.85f;

    public static SceneObject Build()
    {
        var whirl = EnemyBody.Build(WhirlModel.Build(), Colour.Hex(WhirlModel.Paper), height: 3.3f, Radius, dropsIn: true).Biting();
        whirl.Require<CharacterMotor>().KeepsApart = false;
        // Measured from the bite's own collider, so that the ring keeps to the reach of the touch.
        // Biting() must have run by now.
        var ring = Warnings.Mark(MarkShape.Circle, Warnings.WidthOf(Moves.BiteOf(whirl).Require<SphereCollider>().Radius) / 2);
        ring.Inside = 0.12f;
        return whirl.Holding(Objects.New("Ring").With(ring))
            .Holding(Objects.New("Gust").With(new FeedbackPlayer(
                Sound("whirl-lift"), Burst(BattleEffects.Puff, Warnings.Dust, scale: 1.8f, height: 0.3f))))
            .With(new StunCharacterInAir
            {
                DamageOnTouch = Moves.BiteOf(whirl), StunOffsetPosition = Vector3.Up * 1.6f, SpinSpeed = 720,
                StunDuration = 1, Respite = 3,
            })
            .Cycling(
                Moves.Approach(9),
                Moves.For(2.4f, new MoveToTargetAction(), whirl.Plays(Sound("whirl-howl"))) with { IsLull = true },
                Moves.For(2.6f, new WanderAction { Radius = 7 }) with { IsLull = true })
            .Wire(GustAtEachCatch)
            .WithDeathSound("flame-out", pitch: 0.6f)
            .AsEnemy(ConcreteEnemyType.Whirl, Drops.Specialist);
    }

    static void GustAtEachCatch(SceneObject whirl) => Moves.BiteOf(whirl).HitDamageable.Add(_ =>
    {
        // "Gust" must match the name given in Build, and "Attack" the one in WhirlModel's graph.
        whirl.Find("Gust")!.Require<FeedbackPlayer>().Play();
        whirl.Require<Character>().SetAnimatorTrigger(StableHash.Of("Attack"));
    });

    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("whirl-howl", -31, Noise(0.6f).Swell(0.5f).BandPass(380, 900, 6));
        catalogue.AddVaried("whirl-lift", -20,
            Noise(0.5f).Swell(0.1f, 0.4f).BandPass(500, 2600, 4),
            Sine(300, 0.4f, 0.4f).Swell(0.1f, 0.4f).To(900, 0.8f).Vibrato(12, 0.1f));
    }

    static IconArt Portrait(IconArt art)
    {
        Swatch smog = EnemyPalette.SwatchOf(WhirlModel.Smog), paper = EnemyPalette.SwatchOf(WhirlModel.Paper);
        // Four tiers from the tip up, 11, 21, 27 and 38 wide, in the model's order of paper and
        // smog. The bare Paper is not the model's but comes in through a static using.
        return art.Part("M20 36h11l-9 9z", paper, 1).Part("M14 28h21l-3 8H18z", smog, 2).Part("M9 21h27l-3 7H13z", paper, 2)
            .Part("M5 6h38l-5 15H9z", smog, 3).Part("M39 28l6 2-2 6-6-2z", Paper, 0.5f).Part("M4 33l5-2 2 6-5 2z", Red, 1)
            .Patch("M13 10l9 4-1 4h-6zM35 10l-9 4 1 4h6z", EnemyPortraits.Amber, 1);
    }
}
