using ActionKit;
using Content;

namespace Game.Tests;

public class ResumedCardsTests : BattleTest
{
    static CharacterCardsContainer Held => Robot.Object.Require<CharacterCardsContainer>();

    static float[] Stats =>
    [
        Robot.Health!.Maximum, Robot.Ability<MovementAbility>()!.WalkSpeed, Robot.Ability<CharacterAttractPickups>()!.Radius,
        Held.AbilitiesReloadModifier, Robot.Ability<CharacterAutoAim>()!.Radius,
        Gun.FireRateMultiplier, Gun.MagazineSize, Gun.ReloadTime, Gun.PierceCount,
    ];

    static ProjectileWeapon Gun => (ProjectileWeapon)Robot.Require<WeaponHandler>().CurrentWeapon!;

    [Fact]
    public void Supplies_picked_in_turns_and_during_a_boost_give_what_their_replay_gives()
    {
        Spawns.Enabled = false;
        var supplies = Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities
            .Where(card => card is { MetaData.Type: CardType.Supply, Ability: PassiveAbilityData, IncludedRobots: [] }).ToList();
        for (int level = 1; level <= 4; level++)
        {
            var boost = new CharacterMovementBuff { MovementMultiplier = 0.3f, Duration = 0.3f };
            if (level % 2 == 0) Robot.Require<CharacterBuffStats>().ApplyBuff(boost);
            foreach (var card in supplies) Held.ApplyNewAbility(card, 1);
            Play(0.5f);
        }
        float[] played = Stats;

        RestartIntoBattle();
        Play(0.5f);
        foreach (var card in supplies) Held.ApplyRestoredCards(card, 4);
        Step();
        Assert.Equal(played, Stats);
    }

    [Fact]
    public void A_resumed_run_has_the_same_cards_levels_and_stats_and_still_owes_its_open_choice()
    {
        Spawns.Enabled = false;
        var (levels, view) = (Robot.Object.Require<LeveledCharacter>(), Objects.First<CardsChoiceController>()!.View);
        float[] fresh = Stats;
        for (int pick = 0; pick < 24; pick++)
        {
            levels.AddXP(levels.MaxExperiencePoints);
            Play(1.2f);
            Press(view.Elements[pick % 2 == 0 ? ^1 : 0].Button);
            Play(0.8f);
        }
        levels.AddXP(levels.MaxExperiencePoints);
        Play(1);
        var (cards, stats) = (Held.GetAbilitiesSaveData(), Stats);
        Assert.NotEqual(fresh, stats);

        RestartIntoBattle();
        PlayUntil(() => Objects.First<CardsChoiceController>()!.View.IsRunning);
        Assert.Equal(cards, Held.GetAbilitiesSaveData());
        Assert.Equal(stats, Stats);
    }
}
