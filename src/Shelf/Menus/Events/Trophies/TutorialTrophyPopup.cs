namespace Screens;

/// <summary>The first steps of the trophy road, for a new player. It has no cross until the reward just reached is taken.</summary>
public sealed class TutorialTrophyPopup : TrophyRoadPopup
{
    public const string Address = "popups/tutorial-trophy-road";

    const int RewardCount = 5;

    int unreceivedRewards;

    public static SceneObject Build() => new TutorialTrophyPopup().Page(PopupType.None, [Currency.Coins, Currency.Gems]);

    protected override SceneObject BuildRow() => TutorialTrophyUIElement.Build();

    protected override void OnStarted()
    {
        List<int> steps = [.. Enumerable.Range(0, Math.Min(RewardCount, Steps.Count))];
        int target = steps.Skip(1).FirstOrDefault(step => StartOf(step) < Road.TrophyCount && Road.TrophyCount <= Steps[step].TrophyCount);
        if (target > 0) SetUnreceivedRewards(target);
        BuildList(steps, target);
        UpdateCloseButton();
    }

    public override void OnRewardReceived()
    {
        base.OnRewardReceived();
        unreceivedRewards--;
        UpdateCloseButton();
    }

    void SetUnreceivedRewards(int rowIndex)
    {
        if (!Road.IsPathToFameElementCollected(rowIndex - 1)) unreceivedRewards++;
    }

    void UpdateCloseButton() => CloseButton?.Object.Active = unreceivedRewards <= 0;
}

/// <summary>A row of the new player's road: its better chests open at once, on the chest screen.</summary>
public sealed class TutorialTrophyUIElement : PathToFameUIElement
{
    public static new SceneObject Build() => new TutorialTrophyUIElement().Step(leadsDown: true);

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
