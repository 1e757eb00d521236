/*
 * Builds a slow melee enemy whose cycle is approach, warning, blow and rest. The blow zone is made
 * first, because the warning's mark is added to its object and the strike is made from it. Zone,
 * mark and quake share BlowRadius, so what is shown and what hits stay the same size.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.EnemyPortraits;
using static Content.IconArt;
using static Content.Theme;

namespace Content;

/// <summary>Plods up to the robot, lifts both fists and brings them down on the ground before it.</summary>
static class Golem
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Golem, "golem", "forest", Build, Portrait);

    public static SceneObject Build()
    {
        const float Radius = 0.95f, BlowRadius = 1.8f, BlowAhead = 1.3f, Warning = 0.8f;
        var golem = EnemyBody.Build(GolemModel.Build(), Colour.Hex(GolemModel.Stone), height: 2.5f, Radius).Biting();
        var blow = golem.Zone("Blow", BlowRadius, ahead: BlowAhead, push: 14);
        // The mark starts hidden; this action holds it together with the time it warns and the
        // grinding sound.
        var warning = new TelegraphAction
        {
            Mark = blow.Object.Add(Warnings.Mark(MarkShape.Circle, BlowRadius, visible: false)), Seconds = Warning,
            Feedback = golem.Playing(Sound("stone-grind")),
        };
        var strike = Warnings.Blow(blow, golem.Playing(Warnings.Quake(BlowRadius)));
        // It stops at 1.3 + 1.8 * 0.8 = 2.74, short of the zone's far edge at 1.3 + 1.8 = 3.1, so
        // its target is within reach when the warning begins.
        return golem.Cycling(
                Moves.Approach(BlowAhead + BlowRadius * 0.8f),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                Moves.Do(strike, Moves.Pose("Attack")),
                Moves.Rest(0.7f))
            .WithDeathSound("stone-crumble")
            .AsEnemy(ConcreteEnemyType.Golem, Drops.Giant);
    }

    static IconArt Portrait(IconArt art) => art
        .Part(Block(15, 35, 7.5f, 8.5f) + Block(25.5f, 35, 7.5f, 8.5f), Soot, 1.5f).Part("M28 13l5-9 3 10z", Soot, 0.5f)
        .Part("M10 12h28l-5 25H15z", Stone, 3).Part("M11 13l2-4h8l1 4z", Green, 1)
        .Part(Spokes(8.5f, 19, 5, 6) + Spokes(39.5f, 19, 5, 6), Soot, 1)
        .Part(Spokes(9, 32, 6, 7.5f) + Spokes(39, 32, 6, 7.5f), Sand, 1.5f)
        .Part(Block(17, 11, 14, 12), Sand, 2.5f).Patch("M18.5 15l11 0v5h-11z", Ink, 1).Line("M20.3 17.2l2 .6M27.7 17.2l-2 .6", 2, Amber)
        .Part(Spokes(24, 29.5f, 4, 3.8f), Orange);
}
