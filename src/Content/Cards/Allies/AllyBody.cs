using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.SpotParts;

namespace Content;

/// <summary>What a card or a skill summons. Enemies neither see nor hurt it; its time runs out.</summary>
static class AllyBody
{
    /// <param name="model">Turns to the aim.</param>
    /// <param name="still">Parts that do not.</param>
    public static SceneObject Build(string name, Template weapon, SceneObject model, params SceneObject[] still)
    {
        var look = Objects.New("Look").Holding(model).Holding(still);
        var ally = Objects.New(name).Holding(look)
            .With(new Character { Model = model })
            .With(new Health())
            .With(new PooledObject())
            .With(new WeaponHandler { InitialTemplate = weapon });
        var dust = Colour.Hex(0xF4F1D8, 0.8f);
        ally.Playing(Grows(look), Sound("servo"), Burst(BattleEffects.Puff, dust)).PlaysWhenActivated = true;
        look.Playing(Burst(BattleEffects.Puff, dust, scale: 1.3f, height: 0.5f));
        return ally.Wire(root =>
        {
            var leaving = root.Find("Look")!.Require<FeedbackPlayer>();
            root.Require<PooledObject>().LifeEnded.AddFixed(() => leaving.Play());
        });
    }

    /// <summary>Shoots at the nearest enemy in sight. A record's scan module says how far that is.</summary>
    public static SceneObject Guarding(this SceneObject ally)
    {
        const string Watch = "Watch", Shoot = "Shoot";
        var sight = new TargetInRadiusDecision { TargetLayers = GameLayers.Enemies };
        return ally.With(new OrientationAbility { RotationSpeed = 900 })
            .WithBrain(new BrainState(Watch).When(sight, Shoot), new BrainState(Shoot, new ShootAction()).Unless(sight, Watch));
    }
}
