/*
 * Fills the bestiary page and answers for its cells. Initialize builds one header and one grid for
 * each unit type that has entries, and gives every cell its enemy tier. The overrides after it
 * take a cell, pass its EnemyTier to BestiaryManager and return or show the answer, so progress
 * lives in the manager and a cell shows a change only after UpdateElementState runs for it.
 */
namespace Screens;

/// <summary>The bestiary: every tier of every enemy, the mightiest kinds first.</summary>
sealed class EnemyCollectionContext : CollectionContext<EnemyGridFillableGroupElement>
{
    /// <summary>
    /// The groups appear in this order. A unit type missing from the list gets no group, even if
    /// the managers know enemies of that type.
    /// </summary>
    static readonly EnemyUnitType[] UnitOrder =
        [EnemyUnitType.Boss, EnemyUnitType.Miniboss, EnemyUnitType.Champion, EnemyUnitType.Shooter, EnemyUnitType.Minion];

    static BestiaryManager Bestiary => ServiceLocator.GetManager<BestiaryManager>();

    public override async Task Initialize(SceneObject root, CancellationToken token)
    {
        // A lookup gives an empty sequence for a key it lacks, so kinds[unit] below is valid for a
        // unit type without enemies, and its count of 0 drops the group.
        var kinds = ServiceLocator.GetManager<EnemyCollectionManager>().TypeConfigPairs
            .Where(pair => pair.Config.UnitType != EnemyUnitType.None)
            .Select(pair => pair.Config.GetBestiaryEnemies(pair.Type))
            .ToLookup(kind => kind.UnitType);
        foreach (var unit in UnitOrder.Where(unit => GetUnitTypeEnemyCount(kinds[unit]) > 0))
        {
            AddHeader(root, Bestiary.HeaderReference, Bestiary.GetUnitLocalizedName(unit));
            var group = Objects.Create<EnemyGridFillableGroup>(Assets.Load(Bestiary.GridGroupReference), root);
            // Awaited, so the next header is added only when this fill has finished. With kinds A
            // (two tiers) and B (one tier) the order is A1, B1, A2, since OrderBy keeps equal
            // places in sequence.
            await Fill(group, TierByTier(kinds[unit]), (element, enemy) => element.Initialize(enemy, token), token);
        }
    }

    protected override bool CanCollect(EnemyGridFillableGroupElement element) =>
        Bestiary.CanCollectKillElement(element.EnemyTier);

    protected override bool TryOpen(EnemyGridFillableGroupElement element, out int coins)
    {
        coins = Bestiary.FirstOpenEnemyKillGoldCount;
        return Bestiary.TryCollectIsNewEnemyKill(element.EnemyTier);
    }

    protected override void TakeRest(EnemyGridFillableGroupElement element)
    {
        // Each call that succeeds takes one mastery level; the loop ends at the first refusal.
        while (Bestiary.TryIncreaseMasteryLevel(element.EnemyTier)) { }
    }

    protected override void UpdateElementState(EnemyGridFillableGroupElement element)
    {
        var (canClick, canCollect) = Bestiary.CanInteractWithKillElement(element.EnemyTier);
        element.UpdateState(canClick, canCollect, Bestiary.GetEnemyKillMasteryLevel(element.EnemyTier));
    }

    protected override void ShowDescriptionPopup(EnemyGridFillableGroupElement element) =>
        GUIManager.ShowPopupOnce<EnemyDescriptionPopup>(PopupType.EnemyDescriptionPopup, popup =>
            popup.Initialize(element.EnemyTier, () =>
            {
                // The cell may be gone by the time a star is claimed in the popup.
                if (!element.IsDestroyed) UpdateElementState(element);
            }));

    /// <summary>Each tier of each kind has an entry.</summary>
    static int GetUnitTypeEnemyCount(IEnumerable<BestiaryEnemies> kinds) => kinds.Sum(kind => kind.TierEnemies.Count);

    /// <summary>The first tier of every kind, then the second of those that have one, and so on.</summary>
    static List<EnemyTierType> TierByTier(IEnumerable<BestiaryEnemies> kinds) => kinds
        .SelectMany(kind => kind.TierEnemies.Select((tier, place) => (place, enemy: new EnemyTierType(tier.TierType, kind.EnemyType))))
        .OrderBy(entry => entry.place)
        .Select(entry => entry.enemy)
        .ToList();
}
