using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>Announces the levels that the player has reached, and gives all their rewards with one button.</summary>
public sealed class ProfileIncresePopup : GUIPopup
{
    public SceneObject RewardRoot = null!;

    /// <summary>Carries a <see cref="UITrophyElementIncrease"/>.</summary>
    public Template RewardTemplate = null!;

    public Label? LevelText;
    public TranslatedText TitleText = null!, AboutText = null!;

    List<int> displayedSteps = [];

    static TrophyManger Trophies => GetManager<TrophyManger>();

    public void RefreshRewards()
    {
        displayedSteps = Trophies.GetWaitingSteps();
        var road = Trophies.GetSquadData();

        // Several levels at once pay their coins in one heap, and so their gems.
        bool IsMoney(int step) => road[step].RewardType is TypeRewardTrophy.Coins or TypeRewardTrophy.Gems;
        var heaps = displayedSteps.GroupBy(step => (road[step].RewardType, IsMoney(step) ? 0 : step)).ToList();
        var cells = RewardRoot.KeepChildren<UITrophyElementIncrease>(heaps.Count, RewardTemplate);
        foreach (var (heap, cell) in heaps.Zip(cells))
            cell.Initialize(road[heap.First()] with { RewardCount = heap.Sum(step => road[step].RewardCount) }, heap.First(), LifeToken);
        LevelText?.Object.Active = displayedSteps.Count > 0;
        if (displayedSteps is [.., int highest]) LevelText?.Text = $"{highest + 1}";

        // The first level takes no trophies: it greets the player rather than praising them.
        if (displayedSteps is [0]) (TitleText.Term, AboutText.Term) = ("levelUp.welcome", "levelUp.welcome.about");
    }

    public void CollectAllDisplayedRewards()
    {
        // While it enters it cannot hide, and would stay open with nothing to give.
        if (IsHidden) return;
        if (displayedSteps.Count == 0) Log.Warning("No rewards to collect.");

        var road = GetModelController<PathToFameModelController>();
        List<Prize?> prizes = [];
        foreach (int step in displayedSteps.Where(step => !road.IsPathToFameElementCollected(step)))
        {
            var reward = Trophies.GetSquadData()[step];
            prizes.Add(Prizes.Of(reward.RewardType, reward.RewardCount));
            if (reward.RewardType == TypeRewardTrophy.DailyChallenges) GUIManager.ShowPopupOnce(PopupType.QuestPopup);
            road.CollectPathToFameElement(step);
            Trophies.CollectReward();
        }
        Trophies.UpdateReceivedRewardCount();
        SaveSoon();
        Hide();
        Give(prizes).Forget();
    }

    /// <summary>The rewards wait for the next time.</summary>
    public void ClosePopup() => Hide();

    protected override void OnStarted() => RefreshRewards();

    static async Task Give(List<Prize?> prizes)
    {
        await ChestStage.GiveAndPresent(prizes, nameof(ProfileIncresePopup));
        GUIManager.ShowPopupOnce(PopupType.SquadPopup);
    }
}
