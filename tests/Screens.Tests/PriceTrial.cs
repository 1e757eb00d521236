namespace Screens.Tests;

/// <summary>
/// Presses every button that names a price, an offer or an advertisement, with a full purse, and holds what it says against what
/// it takes. What cannot be undone has to ask first, and to say what is lost.
/// </summary>
sealed class PriceTrial
{
    const int Purse = 1_000_000;

    /// <summary>Seconds in which a payment, and the popup that shows its goods, have come; and for which a show may refuse a press.</summary>
    const float Payment = 1, LongestShow = 12;

    /// <summary>Samples of an area share many buttons.</summary>
    readonly HashSet<string> pressed = [];

    static CurrenciesModelController Wallet => PlayerProfile.GetModelController<CurrenciesModelController>();
    static bool IsFinal => AdErrand.Ads.GetAdData().HasUnlimitedNoAds;

    /// <summary>One line for each button that surprises.</summary>
    public List<string> FaultsOf(Sample sample)
    {
        List<string> faults = [];
        while (true)
        {
            // Each press finds the sample as a player does: after another one, half of it may have gone.
            using var game = new SampleVisit();
            var shown = game.Open(sample, SampleVisit.Wide, SampleVisit.English);
            var buttons = shown.IsDestroyed ? [] : shown.AllInChildren<Button>();
            var button = buttons.Find(button => IsPriced(button) && pressed.Add(KeyOf(button)));
            if (button is null) return faults;
            string key = KeyOf(button);
            faults.AddRange(Press(button).Select(fault => $"{key} {fault}"));
        }
    }

    static IEnumerable<string> Press(Button button)
    {
        Wallet.SetCoins(Purse);
        Wallet.SetGems(Purse);
        EngineTest.Step();
        string said = SaidBy(button);
        var payments = new Payments();
        var open = Objects.All<GUIPopup>();
        for (float left = LongestShow; left > 0; left -= Payment)
        {
            button.Clicked.Raise();
            Settle();
            if (said == "" || payments.Text != "" || !button.IsRunning || Objects.All<GUIPopup>().Except(open).Any()) break;
        }

        if (Objects.First<ConfirmPopup>() is { } question)
        {
            if (payments.Text != "" || IsFinal) yield return "asks only after it has taken.";
            string loss = question.Description.Text;
            question.OnConfirm();
            Settle();
            if (IsFinal && loss == "") yield return "does not say what is lost.";
        }
        else if (IsFinal) yield return "cannot be undone, and does not ask.";

        bool leadsToPrice = Objects.All<GUIPopup>().Except(open).SelectMany(popup => popup.AllInChildren<Button>())
            .Any(other => IsPriced(other) && SaidBy(other) == said);

        // A chest takes its keys when it opens, which it does at the latest when it goes.
        GameTest.RemovePopups();
        if (payments.Text != said && !(leadsToPrice && payments.Text == "")) yield return $"takes \"{payments.Text}\".";
    }

    static void Settle()
    {
        EngineTest.Play(Payment, SampleVisit.LongFrame);
        while (AdErrand.IsRunning) EngineTest.Step(1, SampleVisit.LongFrame);
    }

    static bool IsPriced(Button button) =>
        Inspection.IsOffered(button) && (button.Get<PriceButton>() is not null || button.Get<PriceLook>() is not null);

    static string KeyOf(Button button) => $"{button.Object.Parent?.Name}/{button.Object.Name}, \"{SaidBy(button)}\",";

    /// <summary>Put as in <see cref="Payments"/>; empty for an offer, a gift or an advertisement.</summary>
    static string SaidBy(Button button)
    {
        if (button.Get<PriceLook>() is { } look)
        {
            var words = button.Object.AllInChildren<Label>().Select(label => label.Text).ToList();
            return look.Price is { } price ? $"{price.Currency} {words.Find(word => word == CountConverter.ToText(price.Amount))}"
                : words.Find(word => word.Contains('/')) is { } keys ? $"Keys {keys.Split('/')[0]}"
                : "";
        }
        var view = button.Require<PriceButton>();
        string caption = view.Caption.Text;
        return view.Icon.Sprite == view.CoinIcon ? $"{Currency.Coins} {caption}"
            : view.Icon.Sprite == view.GemIcon ? $"{Currency.Gems} {caption}"
            : view.Icon.Sprite == view.EnergyIcon ? $"{Currency.Energy} {caption}"
            : button.Costs && view.Icon.Sprite != view.AdIcon && caption.Contains('/') ? $"Keys {caption.Split('/')[0]}"
            : "";
    }

    /// <summary>What has been taken since; a gain is not set against it.</summary>
    sealed class Payments
    {
        readonly long keysBefore = Keys;
        readonly Dictionary<Currency, long> taken = [];

        public Payments()
        {
            Wallet.OnCoinsAmountChanged.Add(change => Note(Currency.Coins, -change.Delta));
            Wallet.OnGemsAmountChanged.Add(change => Note(Currency.Gems, -change.Delta));
            PlayerProfile.GetModelController<EnergyModelController>().OnEnergyUpdated.Add(change => Note(Currency.Energy, -change.Delta));
        }

        public string Text => string.Join(", ",
        [
            .. taken.Select(pair => $"{pair.Key} {CountConverter.ToText(pair.Value)}"),
            .. Keys < keysBefore ? [$"Keys {keysBefore - Keys}"] : Array.Empty<string>(),
        ]);

        static long Keys => Enum.GetValues<ChestType>().Sum(ChestKeys.Of);

        void Note(Currency currency, long amount)
        {
            if (amount > 0) taken[currency] = taken.GetValueOrDefault(currency) + amount;
        }
    }
}
