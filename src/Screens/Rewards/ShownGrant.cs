namespace Screens;

/// <summary>A gift of the calendar or of a pass: it is the player's at once, and shown afterwards.</summary>
static class ShownGrant
{
    /// <summary>Only coins, gems and chests are given; a chest is shown as its key.</summary>
    public static void Give(TypeReward type, int amount, string source)
    {
        var prize = Prizes.Of(type, amount);
        var shown = prize switch
        {
            Prize.Coins => RewardType.Coins,
            Prize.Gems => RewardType.Gems,
            Prize.Chests chests => Prizes.KeyOf(chests.Chest),
            _ => RewardType.None,
        };
        if (shown == RewardType.None) return;
        Prizes.Give(prize, source);
        AutoModeCollectRewardPopup.Show(shown, amount);
    }
}
