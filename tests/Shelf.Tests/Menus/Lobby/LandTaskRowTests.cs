/*
 * Builds a task row from its single parts and checks the reward text, the claim button and the
 * completed mark.
 */
using Content;

namespace Shelf.Tests;

public class LandTaskRowTests : GameTest
{
    /// <summary>
    /// A claim needs a task that is both completed and unclaimed; the mark follows completion
    /// alone, whether or not the reward still waits.
    /// </summary>
    [Theory]
    [InlineData(false, true, 0, false)]
    [InlineData(true, false, 0, true)]
    [InlineData(true, true, 1, true)]
    public void A_row_sums_its_rewards_and_is_claimed_once_if_they_wait(bool completed, bool unclaimed, int claims, bool endsCompleted)
    {
        var coins = new RewardBinderData { Reward = EarnedReward.Coins };
        var row = new LandsTaskUIElement { RewardsBinder = new() { Binders = [coins] } };
        Ui.Row(
            Ui.Label().As(out row.DescriptionText), Ui.Label().As(out coins.RewardText), Ui.Icon().As(out row.CompletedObject),
            Ui.Button("chest.claim", Theme.Green).As(out row.ClaimButton)).With(row.RewardsBinder).With(row);
        int claimed = 0;
        row.OnRewardClaim.Add(_ => claimed++);
        LandsRewardData reward = new(EarnedReward.Coins, 20);

        // The same reward is listed twice, and the one coin binder must show the sum, 20 + 20 =
        // 40.
        row.Initialize(new CompleteLevel { Description = "ui.lands.fight", PossibleRewards = [reward, reward] }, completed, unclaimed);
        row.ClaimButton.Clicked.Raise();
        // The second click must find nothing left to claim, so the count stays at 1.
        row.ClaimButton.Clicked.Raise();
        Assert.Equal(("40", claims, endsCompleted), (coins.RewardText!.Text, claimed, row.CompletedObject.Active));
    }
}
