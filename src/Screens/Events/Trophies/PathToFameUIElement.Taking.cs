/*
 * Pays out a step that is ready. CoinsButtonPressed marks the card as taken, claims the step
 * through TrophyManager.TryTake and then branches on the kind of prize. Currency and chests are
 * given while the popup stays open; a robot or the daily missions close it and lead to another
 * screen.
 */
using static Game.ServiceLocator;

namespace Screens;

// What a press on a step that is reached gives, and how that is shown.
public partial class PathToFameUIElement
{
    static readonly AssetRef<AudioClip> TakeSound = "sounds/reward";

    internal void CoinsButtonPressed()
    {
        if (Popup.IsHidden || State != ClaimState.Ready) return;
        // State leaves Ready before the claim, so a second press stops at the check above.
        Show(ClaimState.Taken);
        // A refused claim ends here: the card stays shown as taken, without sound or prize.
        if (!GetManager<TrophyManager>().TryTake(Index)) return;
        Audio.Play(TakeSound);
        switch (prize)
        {
            case Prize.Coins or Prize.Gems: GiveCurrency(prize); break;
            case Prize.Chests chest: HandleChestReward(chest); break;
            case Prize.Robot robot: HandleRobotUnlock(robot); break;
            case Prize.Token when element.RewardType == TypeRewardTrophy.DailyChallenges: OpenMissions(); break;
        }
        Popup.OnRewardReceived();
    }

    protected virtual void HandleChestReward(Prize.Chests chest)
    {
        Prizes.Give(chest);
        PrizeFlight.Play(new Prize.Keys(chest.Chest), iconImage);
    }

    /// <summary>The way back leads to the road.</summary>
    protected static async Task ShowOnStage(Task visit)
    {
        await visit;
        GUIManager.ShowPopupOnce(PopupType.TrophyPopup);
    }

    void OpenMissions()
    {
        Popup.ClosePopup();
        GUIManager.ShowPopupOnce(PopupType.MissionsPopup);
    }

    void HandleRobotUnlock(Prize.Robot robot)
    {
        Popup.ClosePopup();
        ShowOnStage(ChestStage.Present(robot)).Forget();
    }

    void GiveCurrency(Prize gain)
    {
        Prizes.Give(gain, nameof(PathToFameUIElement));
        Popup.Wallet.Collect(gain, iconImage);
    }
}
