using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The robots as they go into battle: one kind of body, with each one's own figure and gun.</summary>
public static class RobotTemplates
{
    /// <summary>Units within which pickups come flying.</summary>
    const float MagnetRadius = 4.5f;

    /// <summary>The light round a robot that has gained a level is that of the crystals, for danger is warm.</summary>
    static readonly Colour Promoted = Colour.Hex(CrystalModel.Cyan);

    /// <summary>Seconds between two looks for pickups.</summary>
    const float MagnetBeat = 0.15f;

    public static IEnumerable<RobotNameType> All => Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None);

    public static string Address(RobotNameType robot) => $"robots/bodies/{robot.ToString().ToLowerInvariant()}";

    public static void Register(Catalogue catalogue)
    {
        foreach (var robot in All) catalogue.AddTemplate(Address(robot), () => Build(robot));
        RobotMarks.Register(catalogue);
    }

    public static SceneObject Build(RobotNameType type)
    {
        var robot = RobotBody.Of(type);
        var character = robot.Require<Character>();
        var healed = robot.Playing(new FloatingTextFeedback { Colour = Gradient.Of(Theme.Good) });
        return robot
            .With(new DamageResistance())
            .With(new Armor())
            .With(new LeveledCharacter())
            .With(new CharacterCardsContainer())
            .With(new CharacterBuffStats { Character = character })
            .With(new CharacterModelScaler
            {
                ModelScalers =
                [
                    new TransformScaleModelScaler(character.Model!.Transform),
                    new TransformScaleModelScaler(robot.Find("Condition")!.Transform),
                    new CharacterControllerScaler(robot.Require<CharacterMover>()),
                ],
            })
            .With(new CharacterReloadController { HandleWeapons = [robot.Require<WeaponHandler>()] })
            .With(new CharacterAutoShoot { AutoAim = robot.Require<SteerableAutoAim>() })
            .With(new CharacterAttractPickups { Radius = MagnetRadius, ScanInterval = MagnetBeat, TargetLayerMask = GameLayers.Pickups })
            .With(new CharacterHealEventListener { HealFeedback = healed })
            .With(new RobotStateRestorer())
            .Holding(Objects.New("Promotion").With(new FeedbackPlayer(
                Burst(BattleEffects.Uplift, Promoted, scale: 1.2f), Burst(BattleEffects.Shockwave, Promoted, scale: 0.6f))))
            .Wire(CelebrateLevels)
            .WithSkill(type);
    }

    // The choice of a card stops the clock, so most of it is seen as the fight goes on.
    static void CelebrateLevels(SceneObject robot)
    {
        var promotion = robot.Find("Promotion")!.Require<FeedbackPlayer>();
        robot.Require<LeveledCharacter>().OnLevelUp.Add(_ => promotion.Play());
    }
}
