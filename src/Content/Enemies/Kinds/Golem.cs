/*
 * Assembles a golem from a body, a round blow zone, a telegraph and a strike, then strings them
 * into a repeating cycle of approach, warning, blow and rest. The telegraph's mark hangs on the
 * zone that the strike uses, so the marked ground and the hurt area agree in place and radius.
 */
using ActionKit;
using Game;
using static Content.Answers;
using static Game.PickableItemType;

namespace Content;

/// <summary>Plods up to the robot, lifts both fists and brings them down on the ground before it.</summary>
static class Golem
{
    public static SceneObject Build()
    {
        const float Radius = 0.95f, BlowRadius = 1.8f, BlowAhead = 1.3f, Warning = 0.8f;
        var golem = EnemyBody.Build(GolemModel.Build(Brood.Coat), Colour.Hex(Brood.Coat.Stone), height: 2.5f, Radius).Biting();
        var blow = golem.Zone("Blow", BlowRadius, ahead: BlowAhead, push: 14);
        var warning = new TelegraphAction
        {
            Mark = blow.Object.Add(Warnings.Mark(MarkShape.Circle, BlowRadius, visible: false)), Seconds = Warning,
            Feedback = golem.Playing(Sound("stone-grind")),
        };
        var strike = new StrikeAction { Zone = blow, Feedback = golem.Playing(Warnings.Quake(BlowRadius)) };
        // It stops at 1.3 + 1.8 * 0.8 = 2.74, a little short of the blow's far edge at 3.1.
        return golem.Cycling(
                Moves.Approach(BlowAhead + BlowRadius * 0.8f),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                Moves.Do(strike, Moves.Pose("Attack")),
                Moves.Rest(0.7f))
            .Crying("stone-crumble")
            .AsEnemy(ConcreteEnemyType.Golem, new(BigXP, 100), new(Heal, 10), new(XpMagnet, 10));
    }
}
