namespace Game;

/// <summary>Offers, once a week, a level for each of the day's talents. The <see cref="TalentsPopup"/> raises them.</summary>
public sealed class TalentsBoosterPopup : GUIPopup
{
    public const int TalentsCount = 6;

    /// <summary>Draws for each candidate, after which the picks stay fewer than the tiles.</summary>
    const int DrawsPerCandidate = 3;

    public GemsOfferGUIElement OfferGUIElements = null!;
    public RouletteTalentView[] TalentsElement = [];

    readonly List<TalentType> currentTalents = [];

    public static event Action<List<TalentType>>? OnTalentUpdateAfterOffer;

    protected override void OnActivated()
    {
        base.OnActivated();
        OfferGUIElements.Initialize(StoreOffer.Weekly("talent_booster"));
        Listen<Action<string>>(Take, it => OfferGUIElements.OnOfferPress += it, it => OfferGUIElements.OnOfferPress -= it);
        InitializeTalentsRoulette();
    }

    void InitializeTalentsRoulette()
    {
        if (TalentsElement.Length == 0)
        {
            CustomDebug.LogWarning("[TalentsBoosterPopup] Массив элементов талантов не инициализирован");
            return;
        }
        GenerateNewTalents();
        foreach (var (index, tile) in TalentsElement.Index())
        {
            tile.Object.Active = index < currentTalents.Count;
            if (tile.Object.Active) tile.Offer(currentTalents[index], LifeToken);
        }
        OfferGUIElements.Object.Active = currentTalents.Count > 0;
        if (currentTalents.Count == 0) CustomDebug.LogWarning("[TalentsBoosterPopup] Нет доступных талантов для рулетки");
    }

    void GenerateNewTalents()
    {
        currentTalents.Clear();
        var candidates = ServiceLocator.GetManager<TalentsManager>().GetAvailableTalentsForRoulette();
        if (candidates.Count < TalentsElement.Length)
        {
            CustomDebug.LogWarning("[TalentsBoosterPopup] Нет доступных талантов для генерации");
            return;
        }

        // A generator of its own: seeding the shared one would make chests and roulettes repeat themselves.
        var today = Clock.Local;
        var draw = new TalentDraw(candidates, new Random(today.Year + today.Month + today.Day).Next, nameof(TalentsBoosterPopup));
        currentTalents.AddRange(Enumerable.Range(0, DrawsPerCandidate * candidates.Count)
            .Select(_ => draw.GetWeightedRandomTalent()).Distinct().Take(TalentsElement.Length));
    }

    void Take(string offerId)
    {
        if (!IsHidden && currentTalents.Count > 0) Till.Purchase(OfferGUIElements.Offer, Grant).Forget();
    }

    // The talents that are shown are raised, also when midnight has passed since, which would draw others.
    void Grant()
    {
        Hide();
        ActivateTalentsInTalentsPopup();
    }

    void ActivateTalentsInTalentsPopup() => OnTalentUpdateAfterOffer?.Invoke([.. currentTalents]);
}
