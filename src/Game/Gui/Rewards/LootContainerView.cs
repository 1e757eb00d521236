namespace Game;

/// <summary>A titled row of rewards, one view for each type.</summary>
public sealed class LootContainerView : Script
{
    public Label Title = null!;
    public SceneObject LootRoot = null!;

    /// <summary>Carries a <see cref="RewardView"/>.</summary>
    public Template LootViewTemplate = null!;

    /// <summary>A type without one is not shown.</summary>
    public List<RewardSpritePair> SpritePairs = [];

    /// <summary>Shown in this order; other types follow.</summary>
    public List<EarnedReward> LootPriority = [];

    readonly List<Loot> shown = [];

    /// <summary>In the order shown. Those that the list does not need are hidden.</summary>
    public IReadOnlyList<RewardView> Rewards => Views;

    /// <summary>Those that the template brings along come first, also for a list that is set before it wakes.</summary>
    List<RewardView> Views => field ??= [.. LootRoot.Children.Select(child => child.Get<RewardView>()).OfType<RewardView>()];

    public void SetTitle(string title) => Title.Text = title;

    /// <summary>Merges and sorts the caller's list too.</summary>
    public void SetLootList(List<Loot> list)
    {
        list.Merge();
        List<Loot> sorted = [.. list.OrderBy(loot => LootPriority.IndexOf(loot.LootType) is >= 0 and var place ? place : int.MaxValue)];
        list.Clear();
        list.AddRange(sorted);

        shown.Clear();
        foreach (var loot in list)
        {
            if (SpritePairs.Find(pair => pair.RewardType == loot.LootType) is { } pair) Append(loot, pair.Sprite);
            else Log.Info($"Can't find sprite in [{nameof(LootContainerView)}] of type [{loot.LootType}]");
        }
        HideSurplus();
    }

    public RewardView? GetRewardViewOrNull(EarnedReward type) => IndexOf(type) is >= 0 and var at ? Views[at] : null;

    public void UpdateRewardViewLootCount(EarnedReward type, int addCount)
    {
        if (IndexOf(type) is not (>= 0 and var at)) return;
        shown[at] = new Loot(type, shown[at].Count + addCount);
        Views[at].SetText(shown[at].Count);
    }

    protected override void OnCreated() => HideSurplus();

    int IndexOf(EarnedReward type) => shown.FindIndex(loot => loot.LootType == type);

    void Append(Loot loot, Sprite sprite)
    {
        if (Views.Count == shown.Count) Views.Add(Objects.Create<RewardView>(LootViewTemplate, LootRoot));
        var view = Views[shown.Count];
        view.SetActive(loot.Count > 0);
        view.Set(sprite);
        view.SetText(loot.Count);
        shown.Add(loot);
    }

    void HideSurplus()
    {
        foreach (var view in Views.Skip(shown.Count)) view.SetActive(false);
    }
}

[Shared]
public sealed record RewardSpritePair(EarnedReward RewardType, Sprite Sprite);
