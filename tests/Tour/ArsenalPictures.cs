using ActionKit;
using Game;

namespace Tour;

/// <summary>Photographs a robot that carries six weapons at their highest, in the thick of a land: enemies and their warnings must stay in sight.</summary>
sealed class ArsenalPictures(Album album) : BattleTest(enter: false)
{
    const int RobotLevel = 20, Pictures = 3;
    /// <summary>Seconds in which an unarmed robot draws a horde after it, in which its weapons then fill the field, and between two pictures.</summary>
    const float Gathering = 170, WarmUp = 5, Stride = 2.5f;

    static readonly string[] OnGround =
        ["evo_land_mine", "combat_turret", "evo_flame_drone", "death_propellers", "evo_vacuum_cleaner", "evo_thermonuclear_aura"];

    static readonly (string Name, string[] Cards)[] Loads =
    [
        ("ground", OnGround),
        ("sky", ["tesla_storm", "orbital_beam_evo", "evo_artillery_strike", "evo_sniper_drone", "evo_land_mine", "combat_turret"]),
    ];

    public static void Run(string folder, string[] lands)
    {
        lands = lands.Choose(LandLevels.ByLocation.Keys, ["forest", "graveyard", "city"]);
        using var album = new Album(folder, 1280, 720);
        foreach (string land in lands)
        {
            foreach (var (name, cards) in Loads)
            {
                using var arsenal = new ArsenalPictures(album);
                arsenal.Photograph(land, name, cards);
            }
        }
    }

    /// <summary>Gives the robot these cards at their highest; unless they are given, those that cover most of the ground.</summary>
    public static void Arm(string[]? cards = null)
    {
        var held = Robot.Require<CharacterCardsContainer>();
        var all = Assets.Load<CardAbilityConfig>(Content.GameTables.Cards).Abilities;
        foreach (var card in all.Where(card => (cards ?? OnGround).Contains(card.Id)))
        {
            int highest = card.IsEvolution ? 1 : card.Ability.GetMaxLevel();
            while (held.LevelOf(card.Id) < highest) held.ApplyNewAbility(card, 1);
        }
    }

    void Photograph(string land, string name, string[] cards)
    {
        LandLevels.Reach(land);
        EnterBattle(land);
        album.FitScreen();
        Pilot.Skill = Skill.Practised;
        Robot.Health!.Immune = true;
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Play(Gathering);

        Robot.Require<LeveledCharacter>().Restore(RobotLevel, 0, 0);
        Robot.Ability<WeaponHandler>()!.Enabled = true;
        Arm(cards);
        for (int i = 1; i <= Pictures; i++)
        {
            Play(i == 1 ? WarmUp : Stride);
            album.Take($"{land}-{name}-{i}");
        }
    }

    void Play(float seconds)
    {
        float end = Clock.Now + seconds;
        Pilot.PlayUntil(() => Clock.Now >= end);
    }
}
