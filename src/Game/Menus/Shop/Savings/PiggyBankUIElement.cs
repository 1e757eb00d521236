/*
 * Draws either the gold or the pink pig from one set of controls, chosen by isPinkPiggy.
 * InitializeUI sets what depends only on the choice of pig, then UpDateState draws what changes
 * with its filling. The latter also runs on bank events and once a second, and settles the pig
 * before reading it. PiggyButtonElement switches the pig by tab and sells the one that Pig
 * returns.
 */
namespace Game;

/// <summary>Shows one pig: how far it has filled or, when it is full, how long it stays so. It empties a pig whose time is over.</summary>
public sealed class PiggyBankUIElement : Script
{
    public const string CapacityTerm = "piggy_max_gold_text", FullTerm = "piggy_active_description_text";

    /// <summary>Real seconds between two looks at the pig's time.</summary>
    const float TickSeconds = 1;

    public PigLook GoldLook = null!, PinkLook = null!;
    public Image PigImage = null!, BarIcon = null!, BarFill = null!, Background = null!;
    public Sprite DoneSprite = null!, EmptySprite = null!;
    public Slider Slider = null!;
    public Countdown Timer = null!;
    public Label TextTitle = null!, ProgressBarText = null!, DoneDescriptionText = null!, MaxCountText = null!, MultiplierText = null!;

    /// <summary>What shows only while the pig fills, and only while it is full.</summary>
    public SceneObject[] WhileFilling = [], WhileFull = [];

    bool isPinkPiggy;
    /// <summary>
    /// Compared with Clock.RealNow, and moved on by each update, so a bank event also postpones the
    /// next tick.
    /// </summary>
    float nextTickAt;

    public PiggyBank Pig => isPinkPiggy ? PiggyBank.Pink : PiggyBank.Gold;

    public void InitializeUI(bool isPinkPiggy)
    {
        // Must be set first, since Pig and UpDateState read this field and not the parameter.
        this.isPinkPiggy = isPinkPiggy;
        var look = isPinkPiggy ? PinkLook : GoldLook;
        PigImage.Sprite = look.Pig;
        BarIcon.Sprite = look.Piece;
        BarFill.Colour = look.Fill;
        // Both sparkles are set each time, so that the one of the pig shown before goes out.
        GoldLook.Sparkle.Active = !isPinkPiggy;
        PinkLook.Sparkle.Active = isPinkPiggy;
        // The lambda looks Pig up at each call, so it gives the time of whichever pig is chosen
        // then.
        Timer.Follow(() => Pig.TimeLeft);
        UpDateState();
    }

    protected override void OnActivated()
    {
        var banks = PiggyBank.Banks;
        // Both banks are heard whichever pig is shown, because the tab can change without a new
        // activation. An event from the other bank only redraws the same pig.
        Listen<Action>(UpDateState, it => banks.OnCoinsBankStateChanged += it, it => banks.OnCoinsBankStateChanged -= it);
        Listen<Action>(UpDateState, it => banks.OnGemsBankStateChanged += it, it => banks.OnGemsBankStateChanged -= it);
        Timer.Writer = TimeSpanExtension.ToHHMMSS;
        // Draws the pig last chosen, or gold if none was, as the field starts out false.
        InitializeUI(isPinkPiggy);
    }

    protected override void OnFrame(float dt)
    {
        if (Clock.RealNow >= nextTickAt) UpDateState();
    }

    void UpDateState()
    {
        nextTickAt = Clock.RealNow + TickSeconds;
        // Comes before the reads below, so that a pig whose time is over is not drawn as still
        // full.
        Pig.Settle();
        var look = isPinkPiggy ? PinkLook : GoldLook;
        bool isFull = Pig.IsFull;
        string capacity = CountConverter.ToText(Pig.Capacity);

        foreach (var part in WhileFilling) part.Active = !isFull;
        foreach (var part in WhileFull) part.Active = isFull;
        Background.Sprite = isFull ? DoneSprite : EmptySprite;
        // The cast keeps the fraction: 150 of 600 gives 0.25, where whole-number division would
        // give 0.
        Slider.Fraction = (float)Pig.Value / Pig.Capacity;
        ProgressBarText.SetConvertedValue(Pig.Value);
        MaxCountText.Text = capacity;
        MultiplierText.Text = $"{CountConverter.XPrefix}{Pig.Multiplier}";
        DoneDescriptionText.Text = Texts.Format(CapacityTerm, capacity);
        // The full text takes the colour, capacity and translated currency as arguments; the
        // filling text is the look's own term and takes none.
        TextTitle.Text = isFull
            ? Texts.Format(FullTerm, look.TitleColour, capacity, Texts.Translate(look.CurrencyTerm))
            : Texts.Translate(look.FillingTerm);
    }
}

/// <summary>What tells one pig from the other.</summary>
public sealed class PigLook
{
    public Sprite Pig = null!, Piece = null!;
    public SceneObject Sparkle = null!;
    public Colour Fill;
    public string TitleColour = "", FillingTerm = "", CurrencyTerm = "";
}
