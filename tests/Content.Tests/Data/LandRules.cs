/*
 * Holds the table of lands to its rules. Map is the whole table and Lands its rows, each a Place
 * that knows the file and path it came from. A test strings Each, which goes down to rows, and
 * Must, which adds a breach to the shared list and lets the chain go on.
 */
using Game;

namespace Content.Tests;

public sealed class LandRules : Rules
{
    Place<LandsConfig> Map => Table<LandsConfig>(GameTables.Lands);
    Place<Land>[] Lands => Map.Each(t => t.Lands);

    public void No_land_names_a_card_twice() => Lands.Must(land => Unique(Cards(land)));

    public void Only_the_last_land_is_random_and_it_has_looks_to_choose_from()
    {
        // The equality works both ways: the last land has to be Random, and a Random land anywhere
        // else is a breach too.
        Lands.Must(land => (land.LandVisual.LandType == LandType.Random) == (land == Map.Value.Lands[^1]));
        // The range leaves out the first three lands and the last, so of ten lands it looks at
        // indexes 3 to 8.
        Map.Must(t => t.Lands[3..^1].DistinctBy(land => land.LandVisual.LandType).Count() >= 2);
    }

    public void Land_ids_are_unique_and_not_taken_for_something_else()
    {
        Map.Must(t => Unique(t.Lands.Select(land => land.LocationId)));
        // Format "N" is 32 hexadecimal digits without dashes, so an id of that shape is refused.
        Lands.Must(land => land.LocationId != "" && !land.LocationId.Contains("escort"))
            .Must(land => !Guid.TryParseExact(land.LocationId, "N", out _));
    }

    /// <summary>
    /// The count is checked first because a land without waves adds no rows to the check of the
    /// rewards.
    /// </summary>
    public void Every_wave_gives_trophies() => Lands.Must(land => land.WaveRewards.Count > 0).Each(land => land.WaveRewards)
        .Must(wave => wave.Rewards.Exists(reward => reward is { TypeReward: EarnedReward.Trophy, Count: > 0 }));

    public void Lands_give_only_coins_gems_and_trophies()
    {
        Lands.Each(land => land.CompleteRewards).Concat(Lands.Each(land => land.WaveRewards).Each(wave => wave.Rewards)).ToArray()
            .Must(reward => reward.TypeReward is EarnedReward.Coins or EarnedReward.Gems or EarnedReward.Trophy);
    }

    public void The_first_land_forces_at_most_two_choices() =>
        Lands[0].Must(land => land.UnlockedAbilitiesData.SelectMany(card => card.ForcedLevelSelection).Distinct().Count() <= 2);

    /// <summary>
    /// Levels 2, 2, 2, 5, 5, 5 pass and 2, 2 fails. A land that forces nothing passes, since All is
    /// true of an empty sequence.
    /// </summary>
    public void A_choice_that_is_handed_over_offers_three_cards() => Lands.Must(land => land.UnlockedAbilitiesData
        .SelectMany(card => card.ForcedLevelSelection).CountBy(level => level).All(choice => choice.Value == 3));

    static IEnumerable<CardAbilityType> Cards(Land land) => land.UnlockedAbilitiesData.Select(card => card.AbilityType);
}
