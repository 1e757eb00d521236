/*
 * Tests how the steps to the mega chest are read from a server's JSON, and how loose preferences
 * of an older version end up in the profile.
 */
namespace Game.Tests;

public class OffersTests : MetaTest
{
    static OffersManager Offers => Manager<OffersManager>();

    [Theory]
    [InlineData(0, 5, 1, 1)]
    [InlineData(12, 60, 2, 3)]
    public void A_server_s_steps_to_the_mega_chest_grow_with_the_player(int level, int coins, int silver, int med)
    {
        TrophyManager.LevelNumberOfPathToFame = level + 1;
        Offers.UpdateAdsOfferRewards("""
            { "rewards": [
                { "rewardType": "Coins", "image": "x", "rewardCount": 5 }, { "rewardType": "coins", "rewardCount": 9 },
                { "rewardType": "10", "rewardCount": 1 }, { "rewardType": "MedChest", "rewardCount": 1 }, null ] }
            """);
        // Three of the five entries survive: lower-case "coins" and null give no step, "10"
        // becomes a silver chest and MedChest a bronze one. At level 12 their counts of 5, 1 and 1
        // grow to 60, 2 and 3.
        Assert.Equal([new(OfferedReward.Coins, coins), new(OfferedReward.SilverChest, silver), new(OfferedReward.BronzeChest, med)],
            Offers.GetAdsButtonOfferElementStruct());
    }

    [Fact]
    public void A_text_without_steps_leaves_the_authored_ones()
    {
        var authored = Offers.GetAdsButtonOfferElementStruct();
        // The texts are applied in a row, so one that cleared the steps would spoil the final
        // comparison.
        foreach (string text in new[] { "", "{}", """{ "rewards": [] }""", "9" }) Offers.UpdateAdsOfferRewards(text);
        ExpectError("Failed to parse ads offer rewards JSON: ");
        Assert.Equal(authored, Offers.GetAdsButtonOfferElementStruct());
    }

    [Fact]
    public void An_earlier_version_s_offers_move_into_the_profile()
    {
        var later = Clock.Utc.AddHours(2);
        (string Key, int Value)[] numbers =
        [
            ("count_video_watched_for_gems", 2), ("ads_chein_for_ads1", 1), ("ads_chein_for_ads2", 0), ("piggy_gold_count", 700),
            ("reward_recieved_offer_Dred_3", 1),
        ];
        foreach (var (key, value) in numbers) CustomPlayerPrefs.SetInt(key, value);
        CustomPlayerPrefs.SetDateTime("timer_chein_ads", later);
        CustomPlayerPrefs.SetString("RobotTimers", $$"""{ "entries": [{ "robotType": 4, "time": {{later.ToBinary()}} }] }""");
        // The first restart moves the old values; the second shows that they were saved and are
        // not moved again.
        RestartGame();
        RestartGame();

        var chest = Controller<MegaChestModelController>();
        var offer = Controller<RobotOffersModelController>().GetRobotOffer(RobotNameType.Dred);
        // The old flags count from 1 for the chest but from 0 for the robot: reward 3 received
        // means four received in all.
        Assert.Equal((true, false, later), (chest.IsRewardReceived(1), chest.IsRewardReceived(2), chest.EndTime));
        Assert.Equal((4, later), (offer.ReceivedRewardsCount, offer.EndTime));
        Assert.Equal(2, Controller<ShopModelController>().GetGemsOfferData().RemainingAdViewedCount);
        Assert.Equal(700, Controller<PiggyBankModelController>().GetCoinsBankData().Amount);
        Assert.DoesNotContain(numbers, number => CustomPlayerPrefs.HasKey(number.Key));
    }
}
