/*
 * Computes, from a card's ability and one of its levels, the numbers that GameCards.AddTerms
 * supplies for that card's texts.
 */
using Game;

namespace Content;

/// <summary>What the game fills into the text of a card's level, "{0}" first, so that no text repeats a number of its record.</summary>
static class CardFigures
{
    /// <param name="level">From 1.</param>
    public static object[] Of(Card card, int level)
    {
        var active = card.Ability as ActiveAbilityData;
        // The order within each list is the order of the placeholders. A reload modifier is
        // compared with that of the level before: 0.9 followed by 0.81 gives 1 - 0.81 / 0.9 = 0.1
        // at level 2, while level 1 is measured against 1.
        object[] figures = (active?.Action ?? ((PassiveAbilityData)card.Ability).Action) switch
        {
            IncreaseMaxHealthAction health => [At(health).PercentageIncrease],
            IncreaseMaxSpeedAction speed => [At(speed).IncreaseInPercent],
            ImprovePickableAction magnet => [At(magnet).PercentageIncrease],
            ImproveAutoAimAction sight => [At(sight).DamageIncrease, At(sight).PercentageIncrease],
            ApplyPiercingProjectileAction piercing => [At(piercing).PiercingTargetCount, 1 - At(piercing).PiercingDamageDrop],
            UpdateAbilitiesReloadAction reload =>
                [1 - At(reload).AbilityReloadModifier / (level > 1 ? reload.Modifications[level - 2].AbilityReloadModifier : 1)],
            ApplyBuffAction buffs => [.. At(buffs).Buffs.Select(buff => buff.GetApplier()!.Share)],
            HealAction repair => [At(repair).HealValue],
            _ => [],
        };
        // The interval goes last, so it is "{1}" after a single heal value and "{0}" after an
        // action without figures.
        return active?.Condition is IntervalCondition beat ? [.. figures, At(beat).Interval] : figures;

        T At<T>(Levelled<T> part) => part.Modifications.AtBounds(level - 1);
    }
}
