/*
 * Draws one of the two piggy banks and keeps the drawing up to date. Build makes the parts once
 * for both pigs, and InitializeUI, called on activation and by PiggyButtonElement for each chosen
 * tab, swaps in the look of one. UpDateState then settles the pig and rewrites the figures; it
 * also runs when a bank reports a change and about once a second from OnFrame. Picture must be
 * built before Figures, because both fill the list of parts shown for a full pig.
 */
namespace Screens;

/// <summary>
/// Shows one pig: how far it has filled or, when it is full, how long it stays so. It empties a pig whose time is over.
/// The pig stands beside its figures in a wide window, above them in a tall one.
/// </summary>
public sealed class PiggyBankUIElement : Script
{
    const string CapacityTerm = "piggy_max_gold_text", FullTerm = "piggy_active_description_text";
    const string RuleTerm = "deals.piggy.rule", SpillsTerm = "deals.piggy.spills";

    /// <summary>In a wide window, for a pig of its usual size.</summary>
    public const float UsualHeight = 760;

    const float TallHeight = 1240, PigSize = 560, FiguresWidth = 820, BarHeight = 76;

    /// <summary>Real seconds between two looks at the pig's time.</summary>
    const float TickSeconds = 1;

    /// <summary>Jagged, so that nobody takes it for a button.</summary>
    static readonly Sprite Sticker = new IconArt().Part(IconArt.Spokes(24, 24, 32, 22.5f, 19.5f), Theme.Red, 1).ToSprite();

    static readonly Sprite EmptySprite = Plates.Panel(Theme.Night), DoneSprite = Plates.Panel(new(0x9A5CE0, 0x4A2A8E));

    internal Label ProgressBarText = null!;
    Label title = null!, capacityText = null!, rule = null!, amount = null!, multiplier = null!;
    Image pigImage = null!, barIcon = null!, barFill = null!, background = null!;
    Slider slider = null!;
    Countdown timer = null!;
    Look gold = null!, pink = null!;

    /// <summary>What shows only while the pig fills, and only while it is full.</summary>
    SceneObject[] whileFilling = [], whileFull = [];

    /// <summary>
    /// Gold until InitializeUI is told otherwise; Pig and the looks are chosen by this flag alone.
    /// </summary>
    bool isPinkPiggy;
    /// <summary>
    /// In Clock.RealNow seconds.
    /// </summary>
    float nextTickAt;

    public PiggyBank Pig => isPinkPiggy ? PiggyBank.Pink : PiggyBank.Gold;

    /// <param name="button">Empties the pig; it stands under the figures.</param>
    public static SceneObject Build(float wideHeight, SceneObject button)
    {
        var view = new PiggyBankUIElement
        {
            gold = new("gold", "icons/coin", Theme.Gold, "#FFDE60", "piggy_gold_title_notactive", "piggy_coins_text"),
            pink = new("pink", "icons/gem", Colour.Hex(0xFF7AB8), "#7CF5B0", "piggy_gems_title_notactive", "piggy_gem_text"),
        };
        // The pig grows with the panel: the usual height of 760 gives scale 1, while the shop's
        // 1020 gives about 1.34, which makes the 560 picture some 752 wide.
        var pig = view.Picture().Placed(
            tall: new(new(0, 290), new(PigSize), Scale: 1),
            wide: new(new(-450, 0), new(PigSize), Scale: wideHeight / UsualHeight));
        var figures = view.Figures(button).Placed(
            tall: new(new(0, -300), new(FiguresWidth, 600)),
            wide: new(new(430, 0), new(FiguresWidth, 640)));
        return Ui.Panel(Theme.Night).Named("Piggy").Filling().As(out view.background)
            .ByShape((it, wide) => it.High(wide ? wideHeight : TallHeight)).Holding(pig, figures).With(view);
    }

    /// <summary>
    /// Safe to repeat for the same pig: it overwrites what depends on the choice and then refreshes
    /// the figures.
    /// </summary>
    public void InitializeUI(bool isPinkPiggy)
    {
        this.isPinkPiggy = isPinkPiggy;
        var look = isPinkPiggy ? pink : gold;
        pigImage.Sprite = look.Pig;
        barIcon.Sprite = look.Piece;
        barFill.Colour = look.Fill;
        // Both glows lie in the picture from the start, so one must go off as the other comes on.
        gold.Sparkle.Active = !isPinkPiggy;
        pink.Sparkle.Active = isPinkPiggy;
        // The function reads Pig anew at each call, so the countdown follows the pig chosen at
        // that moment.
        timer.Follow(() => Pig.TimeLeft);
        UpDateState();
    }

    protected override void OnActivated()
    {
        var banks = PiggyBank.Banks;
        Listen(banks.OnCoinsBankStateChanged, UpDateState);
        Listen(banks.OnGemsBankStateChanged, UpDateState);
        // Keeps the last choice, so a view that is activated again returns to the same pig.
        InitializeUI(isPinkPiggy);
    }

    protected override void OnFrame(float dt)
    {
        if (Clock.RealNow >= nextTickAt) UpDateState();
    }

    void UpDateState()
    {
        // Each refresh, whatever caused it, puts the next timed one a full second off.
        nextTickAt = Clock.RealNow + TickSeconds;
        // Comes before the reads below: a pig whose time is over is emptied here, and the figures
        // must show it empty.
        Pig.Settle();
        var look = isPinkPiggy ? pink : gold;
        bool isFull = Pig.IsFull;
        string capacity = CountConverter.ToText(Pig.Capacity);

        foreach (var part in whileFilling) part.Active = !isFull;
        foreach (var part in whileFull) part.Active = isFull;
        background.Sprite = isFull ? DoneSprite : EmptySprite;
        // The cast keeps the fraction: 300 of 1000 gives 0.3, where whole numbers would divide to
        // 0.
        slider.Fraction = (float)Pig.Value / Pig.Capacity;
        ProgressBarText.SetConvertedValue(Pig.Value);
        amount.Text = capacity;
        multiplier.Text = Texts.Format("deals.piggy.multiplier", Pig.Multiplier);
        capacityText.Text = Texts.Format(CapacityTerm, capacity);
        // A pig with something in it tells how long until it spills; an empty one has no time to
        // tell and explains the rule instead. The line is visible only until the pig is full.
        rule.Text = Pig.Value > 0 ? Texts.Format(SpillsTerm, TimeLeft.ToText(Pig.TimeLeft)) : Texts.Translate(RuleTerm);
        // The full title takes the colour, the amount and the currency's name, in that order; the
        // filling title takes nothing.
        title.Text = isFull
            ? Texts.Format(FullTerm, look.TitleColour, capacity, Texts.Translate(look.CurrencyTerm))
            : Texts.Translate(look.FillingTerm);
    }

    SceneObject Picture()
    {
        const float BadgeSize = 230;
        var rays = Ui.Image(Lights.Rays).Stretched(-Theme.Margin);
        var badge = Ui.Image(Sticker).Named("Badge").Sized(BadgeSize)
            .Holding(Ui.Label(size: Theme.LabelText).Stretched(BadgeSize / 6).As(out multiplier))
            .Pinned(Alignment.TopRight, -Theme.Margin / 2, -0.45f * BadgeSize).With(new Beckon());
        // Starts the list that Figures extends; called after Figures, this line would drop the
        // prize and the countdown from it.
        whileFull = [rays, badge];
        return Ui.Box("Pig").Holding(
            gold.Sparkle, pink.Sparkle, rays, Ui.Icon(size: PigSize).With(new Arrival()).As(out pigImage), badge);
    }

    SceneObject Figures(SceneObject button)
    {
        var bar = Ui.Bar(Theme.Paper, 0, BarHeight).Wide(FiguresWidth - 3 * Theme.Margin).As(out slider)
            .Having(out barFill, "Fill").Holding(
                Ui.Label(size: Theme.ButtonText).Stretched().As(out ProgressBarText),
                Ui.Icon(size: 1.5f * BarHeight).Pinned(Alignment.Left).As(out barIcon));
        var capacity = Ui.Label().Tinted(Theme.Gold).As(out capacityText);
        var hint = Ui.Paragraph().Filling().As(out rule);
        var prize = Ui.Label(size: Theme.HeadlineText).Tinted(Theme.Gold).As(out amount);
        var wait = Ui.Row(Ui.Paragraph("deals.piggy.keeps"), Ui.Countdown(Theme.LabelText).As(out timer));
        whileFilling = [bar, capacity, hint];
        // Adds to what Picture put there, so that one loop in UpDateState switches the rays,
        // badge, prize and countdown together.
        whileFull = [.. whileFull, prize, wait];
        // Holds the parts of both states, of which UpDateState shows one set at a time. The button
        // is in neither list, because PiggyButtonElement switches it.
        return Ui.Column(gap: Theme.Margin * 0.8f,
            Ui.Label(size: Theme.ButtonText).Filling().As(out title), bar, capacity, hint, prize, wait, button);
    }

    /// <summary>What tells one pig from the other.</summary>
    sealed class Look(string name, AssetRef<Sprite> piece, Colour fill, string titleColour, string fillingTerm, string currencyTerm)
    {
        /// <summary>
        /// Loaded when the look is created, so both pigs' pictures are at hand before a tab is
        /// chosen.
        /// </summary>
        public readonly Sprite Pig = Assets.Load<Sprite>($"piggies/{name}"), Piece = Assets.Load(piece);
        /// <summary>
        /// A scene object of its own, which ties a look to the one view that holds it.
        /// </summary>
        public readonly SceneObject Sparkle = Ui.Image(Lights.Glow).Tinted(fill.WithAlpha(0.55f)).Stretched(-2 * Theme.Margin);
        public readonly Colour Fill = fill;
        public readonly string TitleColour = titleColour, FillingTerm = fillingTerm, CurrencyTerm = currencyTerm;
    }
}
