namespace Screens;

/// <summary>
/// One card of an offer: what it is, what its next level adds, and which recipes it belongs to.
/// It lies across a tall window, and stands upright in a wide one.
/// </summary>
public sealed partial class AbilityCardElement : Script
{
    internal static readonly Vector2 Lying = new(980, 292), Upright = new(680, 728);

    /// <summary>The middle of the texts beside the picture.</summary>
    const float TextX = 132;

    /// <summary>Beside the picture, and on an upright card below it.</summary>
    const float TextWidth = 640, UprightTextWidth = 600;

    const float TileRadius = 52, PartnerSize = 72, FlagHeight = 52, FlagRise = 24;

    static readonly Template PartnerTemplate = new(Partner);

    public Button Button = null!;
    public Label DescriptionText = null!;

    internal Label NameText = null!;
    internal LevelIndicator Indicator = null!;

    /// <summary>Shown on a card that is not held yet.</summary>
    internal SceneObject NewFlag = null!;

    /// <summary>Shows which cards evolve with a supply, or which an evolution replaces.</summary>
    internal SceneObject AvailableEvoRoot = null!;

    SceneObject partnerIcons = null!;

    Label digit = null!;
    ButtonKeys keys = null!;

    /// <summary>In the card's own colour: a light, the tile on which its picture stands, and a flag that names its kind.</summary>
    Image glow = null!, rays = null!, tile = null!, picture = null!, flag = null!;

    TranslatedText kind = null!;

    /// <summary>What only an evolution shows, and only a supply.</summary>
    SceneObject splendour = null!, replaces = null!, evolves = null!;

    bool showsUpgrade;

    /// <summary>In which the cards that an evolution needs become its picture.</summary>
    Fusion fusion = null!;

    public string Id { get; private set; } = "";

    /// <summary>The card's scale while it lies on the table.</summary>
    internal float Size { get; set; } = 1;

    public static SceneObject Build()
    {
        var card = new AbilityCardElement();
        (card.evolves, card.replaces) = (Hint("cards.evolves"), Hint("cards.replaces"));
        return Ui.Card(Theme.Slate,
                Splendour().As(out card.splendour),
                Halo("Sparkle", Theme.Gold, out card.sparkle),
                Halo("Chosen", Colour.White, out card.chosen, new SoundFeedback("sounds/card")),
                Ui.Image(Plates.Rounded(Theme.Radius)).Stretched(Theme.Border).With(new Mask { ShowsImage = false }).Holding(
                    OnPicture(Ui.Image(Lights.Glow), 2.4f).As(out card.glow), OnPicture(Ui.Image(Lights.Rays), 2).As(out card.rays)),
                OnPicture(Ui.Image(), 1).Named("Tile").As(out card.tile),
                Flag("cards.weapon", Theme.Slate).Anchored(Alignment.TopRight, x: -Theme.Margin, y: FlagRise)
                    .As(out card.flag).Having(out card.kind),
                OnPicture(Ui.Icon(), 0.76f).As(out card.picture),
                OnPicture(Fusion.Build(out card.fusion), 1),
                Line(Ui.Label(size: 58), y: 84, uprightY: -34, height: 76).Named("Name").As(out card.NameText),
                Line(Ui.Paragraph(size: 38), y: 4, uprightY: -134, height: 92, uprightHeight: 130)
                    .ByShape((it, wide) => it.Require<Label>().Size = wide ? 46 : 38).As(out card.DescriptionText),
                Line(LevelIndicator.Build(), y: -84, uprightY: -226, LevelIndicator.PipSize).As(out card.Indicator),
                Recipe(card.evolves, card.replaces, Ui.Row(gap: 4).As(out card.partnerIcons)).As(out card.AvailableEvoRoot),
                Flag("cards.new", Theme.Yellow).Anchored(Alignment.TopLeft, x: Theme.Margin, y: FlagRise).As(out card.NewFlag),
                Keycaps.Digit(out card.digit).ByShape(
                    tall => tall.Pinned(Alignment.BottomLeft, x: 22, y: 22), wide => wide.Pinned(Alignment.Bottom)))
            .With(new ButtonKeys { ClicksAtOnce = true }).As(out card.keys)
            .Costing().As(out card.Button).Sounding(default).With(new UiGroup()).As(out card.group).With(card);
    }

    public void SetCard(Card card, CardSelectContext offer, int levelsPerClick, CancellationToken token)
    {
        var (about, level) = (card.MetaData, offer.LevelOf(card));
        StopRemoteSelect();
        (Id, group.Alpha) = (card.Id, 1);
        NameText.Text = Texts.Translate(about.Name);
        DescriptionText.Text = ServiceLocator.GetManager<LocalizationItemManager>().GetAbilityDescription(about.AbilityType, level + 1);
        if (level == 0 && CardDamage.Of(card) is { Amount: > 0 } damage) DescriptionText.Text += $"\n{Written(damage)}";
        about.ImageReference.SetLoadedSprite(picture, token);
        fusion.SetParts(picture, card.IsEvolution ? offer.AllCards.Where(other => card.Needs(other.Id)) : [], token);

        ShowKind(card);
        NewFlag.Active = level == 0;

        // An evolution is taken once, so more pips than one would promise levels that never come.
        Indicator.SetupLevels(level, card.IsEvolution ? 1 : card.Ability.GetMaxLevel(), levelsPerClick);
        var related = about.Type == CardType.Supply
            ? offer.AllCards.PartnersOf(card, isDone: evolution => offer.LevelOf(evolution) > 0).Where(offer.CanHold)
            : offer.AllCards.Where(other => card.ConsumedIds.Contains(other.Id));
        ShowPartners([.. related], token);
        showsUpgrade = about.Type != CardType.Supply || !AvailableEvoRoot.Active;
    }

    /// <summary>Names the number key that picks this card.</summary>
    public void SetDigit(int number) => (keys.Keys, digit.Text) = ([Key.D0 + number], $"{number}");

    /// <summary>As the numbers over the enemies will show it.</summary>
    static string Written(CardDamage damage)
    {
        float factor = LevelManager.Player?.Get<CharacterCardsContainer>()?.DamageFactor ?? 1;
        float shown = MathF.Round(damage.Amount * factor * FloatingTextSpawner.DisplayFactor);
        return Texts.Format(damage.IsPerSecond ? "card.damage.steady" : "card.damage", (int)shown);
    }

    void ShowKind(Card card)
    {
        bool isSupply = card.MetaData.Type == CardType.Supply;
        var colour = CardColours.Of(card);
        tile.Sprite = Plates.Tile(colour, TileRadius);
        (glow.Colour, rays.Colour) = (colour.Top.WithAlpha(0.6f), colour.Top.WithAlpha(0.45f));

        // On the golden card a golden flag would be lost.
        flag.Sprite = FlagPlate(card.IsEvolution ? Theme.Purple : colour);
        kind.Term = card.IsEvolution ? "cards.evolution" : isSupply ? "cards.supply"
            : card.Id == CurrentRun.Record.SkillId ? "cards.skill" : "cards.weapon";
        splendour.Active = replaces.Active = card.IsEvolution;
        evolves.Active = isSupply && !card.IsEvolution;
    }

    void ShowPartners(List<Card> partners, CancellationToken token)
    {
        AvailableEvoRoot.Active = partners.Count > 0;
        partnerIcons.ShowPictures(partners.ConvertAll(partner => partner.MetaData.ImageReference), PartnerTemplate, token);
        foreach (var (partner, icon) in partners.Zip(partnerIcons.Children))
            icon.Require<Image>().Sprite = Plates.Tile(CardColours.Of(partner), PartnerSize / 4);
    }

    /// <summary>The greatest card of a run comes in a golden frame.</summary>
    static SceneObject Splendour()
    {
        const float Frame = 16;
        return Ui.Box("Splendour").Stretched().Holding(
            Ui.Image(Plates.Panel(Theme.Yellow)).Stretched(-Frame),
            Ui.Image(Plates.Face(new(0x9A4CF0, 0x3A1878), Theme.Radius, glossy: false)).Stretched(Theme.Border));
    }

    static SceneObject OnPicture(SceneObject part, float share) =>
        part.Placed(new(new(-346, 2), new(220 * share)), new(new(0, 170), new(300 * share)));

    static SceneObject Line(SceneObject label, float y, float uprightY, float height, float? uprightHeight = null) => label.Placed(
        new(new(TextX, y), new(TextWidth, height), Alignment.Left),
        new(new(0, uprightY), new(UprightTextWidth, uprightHeight ?? height), Alignment.Centre));

    static SceneObject Flag(string term, Swatch swatch) => Ui.Row(Ui.Text(term, Theme.SmallText).ThinlyInked())
        .Named("Flag").High(FlagHeight).Padded(new Padding(22, 22, 0, 4))
        .With(new Image { Sprite = FlagPlate(swatch), TakesTouches = false });

    static Sprite FlagPlate(Swatch swatch) => Plates.Face(swatch, FlagHeight / 2, glossy: false);

    static SceneObject Hint(string term) => Ui.Text(term, Theme.SmallText + 2).Tinted(Theme.Sky);

    static SceneObject Recipe(params SceneObject[] parts) => Ui.Row(gap: 12, parts).Named("Recipe").Placed(
        new(new(TextX, -84), new(TextWidth, PartnerSize), Alignment.Right),
        new(new(0, -296), new(UprightTextWidth, PartnerSize), Alignment.Centre));

    static SceneObject Partner() => Ui.Tile(Theme.Slate, PartnerSize, Ui.Icon(size: PartnerSize * 0.76f).As(out Image picture))
        .With(new ImageElement { Image = picture });
}
