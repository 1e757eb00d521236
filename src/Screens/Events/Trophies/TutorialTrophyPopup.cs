namespace Screens;

/// <summary>The first steps of the trophy road, for a new player. It has no cross until the reward just reached is taken.</summary>
public sealed class TutorialTrophyPopup : TrophyRoadPopup
{
    public const string Address = "popups/tutorial-trophy-road";

    /// <summary>How many steps it shows.</summary>
    public int RewardCount = 5;

    int unreceivedRewards;

    public void SetUnreceivedRewards(int rowIndex)
    {
        if (!Road.IsPathToFameElementCollected(rowIndex - 1)) unreceivedRewards++;
    }

    public void UpdateCloseButton()
    {
        CloseButton?.Object.Active = unreceivedRewards <= 0;
    }

    public override void OnRewardReceived()
    {
        base.OnRewardReceived();
        unreceivedRewards--;
        UpdateCloseButton();
    }

    protected override void OnStarted()
    {
        List<int> steps = [.. Enumerable.Range(0, Math.Min(RewardCount, Steps.Count))];
        int target = steps.Skip(1).FirstOrDefault(step => StartOf(step) < Road.TrophyCount && Road.TrophyCount <= Steps[step].TrophyCount);
        if (target > 0) SetUnreceivedRewards(target);
        BuildList(steps, target);
        UpdateCloseButton();
    }
}

/// <summary>A row of the new player's road: its better chests open at once, on the chest screen.</summary>
public sealed class TutorialTrophyUIElement : PathToFrameUIElement
{
    protected override void HandleChestReward(Prize.Chests chest)
    {
        if (chest.Chest == ChestType.Bronze) base.HandleChestReward(chest);
        else
        {
            Popup.ClosePopup();
            ShowOnStage(ChestStage.Draw(chest.Chest)).Forget();
        }
    }
}
