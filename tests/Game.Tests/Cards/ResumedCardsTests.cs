using ActionKit;

namespace Game.Tests;

public class ResumedCardsTests : BattleTest
{
    static CharacterCardsContainer Held => Robot.Object.Require<CharacterCardsContainer>();

    static float[] Stats =>
    [
        Robot.Health!.Maximum, Robot.Ability<MovementAbility>()!.WalkSpeed, Robot.Ability<CharacterAttractPickups>()!.Radius,
        Held.AbilitiesReloadModifier,
    ];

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
