namespace Screens;

/// <summary>Offers, once a week, a level for each of the day's talents.</summary>
public sealed class TalentsBoosterPopup : GUIPopup
{
    const int TalentsCount = 6, TallColumns = 3;
    const float WideWidth = 1900;

    static readonly Vector2 TileSize = new(268, 320);

    /// <summary>Draws for each candidate, after which the picks stay fewer than the tiles.</summary>
    const int DrawsPerCandidate = 3;

    static readonly StoreOffer Offer = StoreOffer.Weekly("talent_booster");

    internal GemsOfferGUIElement OfferGUIElements = null!;
    internal readonly RouletteTalentView[] TalentsElement = [.. Enumerable.Range(0, TalentsCount).Select(_ => new RouletteTalentView())];

    readonly List<TalentType> currentTalents = [];

    /// <summary>They have risen by a level; the page of talents may be there to show it.</summary>
    public static Signal<List<TalentType>> OnTalentUpdateAfterOffer { get; } = new();

    public static bool CanTake => Till.TimeLeft(Offer) == TimeSpan.Zero;

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();

    public static SceneObject Build()
    {
        var popup = new TalentsBoosterPopup();
        var content = Ui.Column(
            Ui.Row(Ui.Icon("talents/booster", 128), Ui.Title("talents.booster.gain", Theme.ButtonText)),
            Ui.Grid(TallColumns, TileSize, Theme.Gap - 4, popup.TalentsElement.Select(TalentView.Build))
                .InColumns(TallColumns, TalentsCount),
            Ui.Paragraph("talents.booster.about").Filling(),
            TalentSupplyPopup.TakeButton().As(out popup.OfferGUIElements));
        return Ui.Popup(PopupType.TalentsBoosterPopup, "talents.booster.title", content, popup, Theme.Orange)
            .Widening(WideWidth).Focusing(popup.OfferGUIElements.Button.Button);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        OfferGUIElements.Initialize(Offer);
        Listen(OfferGUIElements.OnOfferPress, Take);
        InitializeTalentsRoulette();
    }

    void InitializeTalentsRoulette()
    {
        GenerateNewTalents();
        foreach (var (index, tile) in TalentsElement.Index())
        {
            tile.Object.Active = index < currentTalents.Count;
            if (tile.Object.Active) tile.Offer(currentTalents[index], LifeToken);
        }
        OfferGUIElements.Object.Active = currentTalents.Count > 0;
    }

    void GenerateNewTalents()
    {
        currentTalents.Clear();
        var candidates = Talents.GetAvailableTalentsForRoulette();
        if (candidates.Count < TalentsElement.Length) return;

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
        List<TalentType> raised = [.. currentTalents.Intersect(Talents.GetAvailableTalentsForRoulette())];
        raised.ForEach(TalentsManager.Raise);
        OnTalentUpdateAfterOffer.Raise(raised);
    }
}
