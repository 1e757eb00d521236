/*
 * Holds what the free and golden cells of the season pass share: whether a reward is reached,
 * whether it was claimed, and what a claim sets off. A subclass calls Show with its row of data,
 * which stores the reward and draws it through Refresh; its press handler then calls Claim. The
 * claimed flag lives in the preferences under a key made of track and index, while the reached
 * flag is worked out in Show and reused by later redraws.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>A reward of the season pass. It grants by itself, and the preferences remember that it did.</summary>
public abstract class SeasonPassCell : Component
{
    public PassCell Cell = null!;

    PassReward reward;
    AssetRef<Sprite> picture;
    int index;
    bool isReached;

    protected static int Count => GetManager<ProgressManager>().SeasonPassCount;

    /// <summary>Names the track in the preferences.</summary>
    protected abstract string Track { get; }

    /// <summary>
    /// For example season_pass_free_claimed_3. The index is the row's place in its list, counted
    /// from zero, so reordering rows or renaming a track would tie stored claims to other rewards.
    /// </summary>
    string ClaimedKey => $"season_pass_{Track}_claimed_{index}";

    protected void Show(PassReward shown, AssetRef<Sprite> image, int id, int minValue, int countToUnlock)
    {
        reward = shown;
        picture = image;
        index = id;
        // With a stretch from 10 to 30, a count of 30 reaches the reward and 29 does not. The
        // second test keeps a reward with a threshold of 0 locked while the count is still 0.
        isReached = Count >= countToUnlock && minValue < Count;
        Refresh();
    }

    /// <summary>
    /// The flag is saved and the cell redrawn before anything is granted, because the guard reads
    /// the state that Refresh derives from that flag; a second press should find the reward no
    /// longer available.
    /// </summary>
    protected void Claim()
    {
        if (Cell.State != PassElementState.Available || InParents<SeasonPassPopup>() is not { IsHidden: false } popup) return;
        CustomPlayerPrefs.SetBool(ClaimedKey, true, isSaveImmediately: true);
        Refresh();
        Audio.Play(Cell.Claim.TakeSound);
        var prize = Prizes.Of(reward.Type, reward.Amount);
        if (prize is Prize.Chests { Chest: not ChestType.Wood } chests)
        {
            // The popup closes first, since the chest is opened on the stage; OpenOnStage brings
            // the season pass back afterwards. That method is static and needs nothing from this
            // cell.
            popup.ClosePopup();
            OpenOnStage(chests.Chest).Forget();
        }
        else if (prize is Prize.Coins or Prize.Gems)
        {
            // The source is the name of the concrete class, so renaming a subclass changes what is
            // reported.
            Prizes.Give(prize, GetType().Name);
            popup.FlyToBank(prize, this);
        }
    }

    static async Task OpenOnStage(ChestType chest)
    {
        await ChestStage.Draw(chest);
        GUIManager.ShowPopupOnce(PopupType.SeasonPopup);
    }

    void Refresh()
    {
        Cell.Claim.Tile.Show(Prizes.Of(reward.Type, reward.Amount), picture);
        Cell.Show(reward, reward.Amount, PassCell.StateOf(CustomPlayerPrefs.GetBool(ClaimedKey), isReached));
    }
}
