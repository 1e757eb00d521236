using ActionKit;
using Game;
using static Content.SpotParts;

namespace Content;

/// <summary>Builds each robot's own skill into its body: the marker that its card looks for, and the handler for its button.</summary>
static class RobotSkills
{
    /// <summary>How far from the robot an ally can be put. A weapon reaches as far as the robot sees.</summary>
    public const float Reach = 8;

    static readonly Template Decoy = new(Hologram.Build), LaserTurret = new(Turrets.Laser);

    /// <summary>Hovers over the aimed point: a crowd covers the mark on the ground.</summary>
    static readonly Mesh Pointer = Rig.Mesh(m => m
        .Round(4, () => m.Cone(Shots.Yellow, new(0, 1.6f, 0.8f), new(0.6f, 0.9f, 0.3f), -Rig.Forwards, segments: 4)));

    public static SceneObject WithSkill(this SceneObject robot, RobotNameType type)
    {
        string id = Assets.Load<RobotLooksConfig>(GameTables.RobotLooks).GetLook(type).RobotSkills[0].AbilityId;
        return robot.Holding(type switch
        {
            RobotNameType.Rocky => Summoning(robot, id, Decoy, ahead: 4.5f, aimRadius: 3.6f),
            RobotNameType.Dred => Summoning(robot, id, LaserTurret, ahead: 2, aimRadius: 1.8f),
            RobotNameType.Miner => Firing(robot, id, SkillWeapons.Nuke(), SkillWeapons.NukeRadius),
            RobotNameType.Jackie => Firing(robot, id, SkillWeapons.AirStrike(), aimRadius: 2.5f),
            RobotNameType.Spider => Firing(robot, id, SkillWeapons.Rockets(), SkillWeapons.RocketAreaRadius),
            RobotNameType.Spectre => Firing(robot, id, SkillWeapons.Beam(), aimRadius: null),
            RobotNameType.Alfa => Firing(robot, id, SkillWeapons.Quake(), aimRadius: null),
            _ => throw new ContentException($"{type}: expected a robot that has a skill."),
        });
    }

    /// <param name="ahead">How far in front of the robot a tap puts it when no enemy is in sight.</param>
    static SceneObject Summoning(SceneObject robot, string id, Template ally, float ahead, float aimRadius)
    {
        var spawner = new CharacterSpawner { CharacterTemplate = ally };
        robot.Require<Character>().Model!.Holding(Objects.New("Summons").At(0, 0, ahead).With(spawner));
        var performer = new SpawnCharacterPerformer
        {
            CharacterSpawner = spawner, AutoAim = robot.Require<SteerableAutoAim>(), MaxDistance = Reach, Indicator = Aim(robot, aimRadius),
        };
        return Objects.New("Skill")
            .With(new SpawnCharacterMarker { AbilityId = id, CharacterSpawner = spawner })
            .With(new AbilityInputHandler { AbilityPerformer = performer });
    }

    /// <param name="aimRadius">None for a skill that is not aimed.</param>
    static SceneObject Firing(SceneObject robot, string id, (SceneObject Launcher, IShotStrategy Strategy) arms, float? aimRadius)
    {
        var weapon = arms.Launcher.Require<ProjectileWeapon>();
        var performer = new ProjectileWeaponAbilityPerformer
        {
            Weapon = weapon, ShotStrategy = arms.Strategy,
            MaxDistanceStrategy = new FromCharacterAutoAimStrategy { CharacterAutoAim = robot.Require<SteerableAutoAim>() },
            Indicator = aimRadius is { } radius ? Aim(robot, radius) : new EmptyIndicator(),
        };

        // The second handler is the way by which the card's modules reach the strategy.
        return arms.Launcher.Named("Skill")
            .With(new WeaponAbilityMarker { AbilityId = id, Weapon = weapon })
            .With(new AbilityInputHandler { AbilityPerformer = performer })
            .With(new AbilityQuickPerformInputHandler { AbilityPerformer = performer });
    }

    static OnGroundAbilityIndicator Aim(SceneObject robot, float radius)
    {
        var wedges = Enumerable.Range(0, 4).Select(i => Mark(Friendly, inside: 0.6f, angle: 16).Turned(0, 90 * i, 0).Scaled(radius));
        var mark = Objects.New("SkillAim").At(0, AboveGround).Inactive().With(new Animator { Graph = Turning(4) })
            .Holding(Mark(Sprays.White, inside: 0.35f).Scaled(radius), Rig.Part("Rotor", Pointer).Holding(wedges));
        robot.Holding(mark);
        return new() { IndicatorTransform = mark.Transform };
    }
}
