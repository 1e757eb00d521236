/*
 * Measures the damage per second of a weapon at each mix of its level, the level of
 * AncientTechnologies and a reload talent that is untrained or full, then checks that more of any
 * of them does not mean less damage. One battle serves for all the mixes, so cards, modifier and
 * talent are set anew for each weapon level. The victims are healed and put back before each
 * frame, and what they lost runs up in one shared field.
 */
using static Game.CardAbilityType;

namespace Game.Tests;

/// <summary>Weapons that may still be out when their next turn comes.</summary>
public sealed class RechargeTests : DummyBattleTest
{
    float lost;

    [Theory, InlineData(DeathPropellers), InlineData(ThermonuclearAura)]
    public void No_level_of_the_weapon_nor_of_what_shortens_its_recharge_makes_it_weaker(CardAbilityType weapon)
    {
        Enter(RobotNameType.Rocky);
        PlaceVictims();
        var talent = Controller<TalentsModelController>().GetTalentData(TalentType.AbilityReloadSpeed);
        Dictionary<(int Level, int Tech, int Talent), float> dealt = [];

        foreach (int trained in (int[])[0, Manager<TalentsManager>().GetTalentData(TalentType.AbilityReloadSpeed).LevelsCount])
            for (int level = 1; level <= Deck.Find(weapon)!.Ability.GetMaxLevel(); level++)
            {
                talent.Level = trained;
                Controller<TalentsModelController>().MarkAsDirty();
                Cards.ClearAbilities();
                // Technologies taken for the level before must not shorten this one's recharge.
                Cards.AbilitiesReloadModifier = 1;
                for (int i = 0; i < level; i++) Take(weapon);
                for (int tech = 0; tech <= Deck.Find(AncientTechnologies)!.Ability.GetMaxLevel(); tech++)
                {
                    if (tech > 0) Take(AncientTechnologies);
                    dealt[(level, tech, trained)] = DealtInASecond(weapon);
                }
            }

        // A mix is compared with each that is nowhere above it: (2, 1, 0) with (1, 1, 0), but not
        // with (1, 2, 0). Up to 4% less is let pass as noise.
        foreach (var (now, damage) in dealt)
            foreach (var (before, less) in dealt)
                if (before.Level <= now.Level && before.Tech <= now.Tech && before.Talent <= now.Talent)
                    Assert.True(damage > 0.96f * less, $"{before} deals {less}, {now} {damage}");
    }

    static void Take(CardAbilityType type)
    {
        Cards.ApplyNewAbility(Deck.Find(type)!, 1);
        Step(2);
    }

    /// <summary>In whole beats.</summary>
    float DealtInASecond(CardAbilityType weapon)
    {
        float beat = 0;
        Cards.TryGetAbility(Deck.Find(weapon)!.Id, out var held);
        ((ICanHaveCooldownTarget)held!).GetCooldownTarget()!.OnTimerUpdate.Add((_, needed) => beat = needed);
        // A new level strikes at once, off the beat.
        Play(6);
        lost = 0;
        // A beat of 6 s gives 4 beats, so 24 s; a broken beat would favour one mix over another.
        float seconds = beat * MathF.Ceiling(20 / beat);
        Play(seconds);
        return lost / seconds;
    }

    /// <summary>Three rings of them round the robot, which no hit moves.</summary>
    void PlaceVictims()
    {
        float[] away = [2, 3.5f, 4.5f];
        // Seven to a ring, on the same seven bearings at 2, 3.5 and 4.5.
        var victims = Enumerable.Range(0, 21).Select(i => Dummy(Vector3.FromYaw(i * 360f / 7) * away[i / 7])).ToList();
        var homes = victims.ConvertAll(victim => victim.Transform.Position);
        BeforeFrame += () =>
        {
            foreach (var (victim, home) in victims.Zip(homes))
            {
                lost += DummyHealth - victim.Current;
                (victim.Transform.Position, victim.Current) = (home, DummyHealth);
            }
        };
    }
}
