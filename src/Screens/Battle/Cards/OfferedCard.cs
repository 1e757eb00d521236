/*
 * Builds the whole object tree of an offered card and hands its parts to an AbilityCardElement,
 * which is attached to the finished card. Build makes one look for each of the four kinds, all
 * lying in the same card, and lists in the element which parts belong to which kind. The small
 * helpers below give each part two placements, the first for the lying card and the second for the
 * upright one. Offsets count from the card's centre, with y upwards.
 */
namespace Screens;

/// <summary>One card of the level-up choice. It lies across a tall window, and stands upright in a wide one.</summary>
static class OfferedCard
{
    /// <summary>
    /// The offsets in the helpers are fitted to these sizes and don't follow them: the lying
    /// picture tile starts at -346 - 110 = -456, 34 inside the card's left edge at -490. Change
    /// both together.
    /// </summary>
    public static readonly Vector2 Lying = new(980, 292), Upright = new(680, 810);

    /// <summary>The middle and the width of the texts beside the picture, and their width below it.</summary>
    const float TextX = 132, TextWidth = 640, UprightTextWidth = 600;

    const float PipSize = 56, PartnerSize = 72, FlagHeight = 52;

    /// <summary>The tints of the light behind the picture; a weapon's is white.</summary>
    static readonly Colour SupplyLight = Colour.Hex(0xD3FF00), EvolutionLight = Colour.Hex(0xFDBD13);

    public static SceneObject Build()
    {
        // Made before the tree, because the out arguments below fill its fields while the parts
        // are built.
        var card = new AbilityCardElement { IconTemplate = new(Partner) };
        var weapon = Look(HeldCards.Weapon, Colour.White, "cards.weapon");
        var skill = Look(HeldCards.Skill, Colour.White, "cards.skill");
        var supply = Look(HeldCards.Supply, SupplyLight, "cards.supply");
        var evolution = Look(HeldCards.Evolution, EvolutionLight, "cards.evolution", Theme.Purple);
        var splendour = Splendour();
        // Made ahead of the tree since each goes to two places: the recipe row holds both, while
        // the element lists one with the supply look and the other with the evolution look.
        var (evolves, replaces) = (Hint("cards.evolves"), Hint("cards.replaces"));
        card.WeaponLook = [weapon];
        card.SupplyLook = [supply, evolves];
        card.EvolutionLook = [evolution, splendour, replaces];
        card.SkillLook = [skill];

        // Order matters here: the splendour comes first to lie behind everything, and the picture
        // follows the four looks because it sits on their tiles.
        return Ui.Card(Theme.Slate,
                splendour,
                Halo("Sparkle", Theme.Gold, out card.SparkleFeedback),
                Halo("Chosen", Colour.White, out card.CardSelectedFeedback, new SoundFeedback("sounds/card")),
                weapon, skill, supply, evolution,
                OnPicture(Ui.Icon(), 0.76f).As(out card.Image),
                Line(Ui.Label(size: 58), y: 84, uprightY: -6, height: 76).Named("Name").As(out card.NameText),
                Line(Ui.Paragraph(size: 38), y: 4, uprightY: -112, height: 92, uprightHeight: 130)
                    .ByShape((it, wide) => it.Require<Label>().Size = wide ? 46 : 38).As(out card.DescriptionText),
                Pips().As(out card.Indicator),
                Recipe(evolves, replaces, Ui.Row(gap: 4).As(out card.EvoIconsRoot)).As(out card.AvailableEvoRoot),
                Flag("cards.new", Theme.Yellow).Anchored(Alignment.TopLeft, x: -14, y: 16).As(out card.NewFlag),
                Keycaps.Letter("").Having(out card.KeyText).ByShape(
                    tall => tall.Pinned(Alignment.BottomLeft, x: 22, y: 22), wide => wide.Pinned(Alignment.Bottom)))
            .With(new ButtonKeys { ClicksAtOnce = true }).As(out card.Keys)
            .As(out card.Button).Sounding(default).With(new UiGroup()).As(out card.Group).With(card);
    }

    /// <summary>The colour of a kind of card: the light behind its picture, the picture's tile, and a flag with the kind's name.</summary>
    /// <param name="flag">None for that of the tile.</param>
    static SceneObject Look(Swatch swatch, Colour light, string term, Swatch? flag = null) => Ui.Box(term).Stretched().Holding(
        Ui.Box("Light").Stretched(Theme.Border).With(new Mask()).Holding(
            OnPicture(Ui.Image(Lights.Glow).Tinted(light.WithAlpha(0.6f)), 2.4f),
            OnPicture(Ui.Image(Lights.Rays).Tinted(light.WithAlpha(0.45f)), 2)),
        OnPicture(Ui.Image(Plates.Tile(swatch, 52)), 1),
        Flag(term, flag ?? swatch).Anchored(Alignment.TopRight, x: -Theme.Margin, y: 16));

    /// <summary>The greatest card of a run comes in a golden frame.</summary>
    static SceneObject Splendour()
    {
        // The yellow panel reaches this far beyond the card on each side, and the purple face is
        // inset by Theme.Border, so the visible gold is as wide as both together.
        const float Frame = 16;
        return Ui.Box("Splendour").Stretched().Holding(
            Ui.Image(Plates.Panel(Theme.Yellow)).Stretched(-Frame),
            Ui.Image(Plates.Face(new(0x9A4CF0, 0x3A1878), Theme.Radius, glossy: false)).Stretched(Theme.Border));
    }

    /// <summary>
    /// Centres a square part on the picture's spot; share 1 is the tile itself, 220 wide lying and
    /// 300 upright. The icon's 0.76 gives about 167 and 228. The glow's 2.4 gives 528 and 720, more
    /// than the lying card's height and the upright card's width, which is why the light sits in a
    /// mask.
    /// </summary>
    static SceneObject OnPicture(SceneObject part, float share) =>
        part.Placed(new(new(-346, 2), new(220 * share)), new(new(0, 200), new(300 * share)));

    /// <summary>
    /// Beside the picture a line runs from 132 - 320 = -188 to 452, clear of the tile that ends at
    /// -236, and is aligned left. Below the picture it is centred. Without uprightHeight both
    /// shapes share one height.
    /// </summary>
    static SceneObject Line(SceneObject label, float y, float uprightY, float height, float? uprightHeight = null) => label.Placed(
        new(new(TextX, y), new(TextWidth, height), Alignment.Left),
        new(new(0, uprightY), new(UprightTextWidth, uprightHeight ?? height), Alignment.Centre));

    /// <summary>
    /// A radius of half the height rounds the ends fully. The plate takes no touches, so that it
    /// doesn't keep them from the card's button.
    /// </summary>
    static SceneObject Flag(string term, Swatch swatch) => Ui.Row(Ui.Text(term, Theme.SmallText)).Named("Flag").High(FlagHeight)
        .Padded(new Padding(22, 22, 0, 4))
        .With(new Image { Sprite = Plates.Face(swatch, FlagHeight / 2, glossy: false), TakesTouches = false });

    static SceneObject Pips()
    {
        Sprite star = Assets.Load<Sprite>("icons/star"), empty = Assets.Load<Sprite>("icons/star-empty");
        var sparks = Ui.Box("Sparks").Pinned(Alignment.Centre)
            .With(new UiParticles { Sprite = star, Size = 44, Scatter = 130, Seconds = 0.5f, SecondsApart = 0.05f })
            .As(out UiParticles burst);
        // Four pips wide, 224, so that it shines well past the one it is moved to.
        var halo = Ui.Box("Glow").Pinned(Alignment.Centre).With(Sprays.Flash(size: 4 * PipSize, life: 0.6f)).As(out ParticleEffect glow);
        var row = Line(Ui.Row(gap: 2, halo, sparks), y: -84, uprightY: -216, PipSize).Named("Pips");
        return row.With(new LevelIndicator
        {
            SpritesRoot = row, EmptySprite = empty, FilledSprite = star, Sparks = burst, Glow = glow,
            SpriteTemplate = new(() => Ui.Icon("icons/star-empty", PipSize).Holding(Ui.Icon(size: PipSize).As(out Image lit))
                .With(new ImageElement { Image = lit })),
        });
    }

    static SceneObject Hint(string term) => Ui.Text(term, Theme.SmallText + 2).Tinted(Theme.Sky);

    /// <summary>
    /// On the lying card this shares the pips' height, y -84, and the same 640 span: pips fill it
    /// from the left, the recipe from the right, so more icons or longer hints eat into the pips'
    /// room. Upright it has its own line below them.
    /// </summary>
    static SceneObject Recipe(params SceneObject[] parts) => Ui.Row(gap: 12, parts).Named("Recipe").Placed(
        new(new(TextX, -84), new(TextWidth, PartnerSize), Alignment.Right),
        new(new(0, -302), new(UprightTextWidth, PartnerSize), Alignment.Centre));

    /// <summary>
    /// The element points to the inner picture, so changing the sprite leaves the red tile as it
    /// is.
    /// </summary>
    static SceneObject Partner() => Ui.Tile(HeldCards.Weapon, PartnerSize, Ui.Icon(size: PartnerSize * 0.76f).As(out Image picture))
        .With(new ImageElement { Image = picture });

    /// <summary>A golden rim that stays, and a flash of the whole card that fades.</summary>
    static SceneObject Halo(string name, Colour flashColour, out FeedbackPlayer? player, params Feedback[] more)
    {
        // The rim lies outside the card by Theme.Lift, and its radius grows by the same amount to
        // keep the corners parallel to the card's.
        var rim = Ui.Image(Plates.Outline(Theme.Radius + Theme.Lift)).Tinted(Theme.Gold).Stretched(-Theme.Lift)
            .Holding(Ui.Image(Plates.Outline(Theme.Radius + Theme.Border)).Tinted(Theme.Gold).Stretched(Theme.Border - 1))
            .With(new UiGroup { Alpha = 0 }).As(out UiGroup lasting);
        var flash = Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(flashColour.WithAlpha(0.6f)).Stretched()
            .With(new UiGroup { Alpha = 0 }).As(out UiGroup fading);
        // Both groups start at alpha 0, so nothing shows until the player runs: the rim rises in
        // 0.1 seconds and stays at 1, the flash drops from 1 to 0 in 0.35. Unscaled time lets it
        // run while the choice pauses the battle.
        player = new([
            new AlphaFeedback { Target = lasting, From = 0, To = 1, Seconds = 0.1f },
            new AlphaFeedback { Target = fading, From = 1, To = 0, Seconds = 0.35f },
            .. more])
        { Unscaled = true };
        return Ui.Box(name).Stretched().Holding(flash, rim).With(player);
    }
}
