using System.Globalization;
using System.Text.RegularExpressions;
using Game;

namespace Content.Tests;

/// <summary>Whoever balances a card must not make it lie: the figures of its texts are those of its levels.</summary>
public sealed partial class CardTextRules : Rules
{
    /// <summary>Its shocks follow from how long they go on.</summary>
    const string Counted = "card.AlfaDefault.5";

    /// <summary>Texts say "+10%" or "+15%" of all between.</summary>
    const double Rounding = 0.05;

    static readonly Dictionary<string, double> words = new()
    {
        ["one"] = 1, ["two"] = 2, ["three"] = 3, ["four"] = 4, ["five"] = 5, ["six"] = 6,
        ["second"] = 2, ["third"] = 3, ["fourth"] = 4, ["fifth"] = 5, ["sixth"] = 6, ["seventh"] = 7, ["eighth"] = 8,
    };

    public void A_card_does_what_the_figures_of_its_texts_say()
    {
        var table = Assets.Load<TextTable>(TextTable.Address);
        var terms = Assets.Load<LocalizationTerms>(GameTables.Terms).Abilities;
        foreach (var card in Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities)
        {
            var levels = FiguresOf(card);
            Breaches.AddRange(
                from level in terms.GetValueOrDefault(card.MetaData.AbilityType, []).Index()
                from language in Texts.Languages
                let text = table.Find(level.Item, language)
                from Match word in Word().Matches(text)
                where NumberOf(word.Value) is { } number && level.Item != Counted
                    && !Changes(levels[level.Index], level.Index == 0 ? [] : levels[level.Index - 1]).Any(change => change.Is(number, word.Value))
                select $"{level.Item} in {language}: expected what level {level.Index + 1} of {card} does, found \"{word.Value}\" in \"{text}\"");
        }
    }

    /// <summary>All numbers of each level, by the way to them.</summary>
    static List<Dictionary<string, float>> FiguresOf(Card card)
    {
        var beats = CardRules.LevelsOf((card.Ability as ActiveAbilityData)?.Condition);
        return [.. CardRules.LevelsOf(card).Select((level, i) => TableWalk.Within(level, "")
            .Concat(beats.Count > 0 ? TableWalk.Within(beats.AtBounds(i), "Condition") : [])
            .Where(found => found.Value is float or int)
            .ToDictionary(found => found.Where, found => Convert.ToSingle(found.Value, CultureInfo.InvariantCulture)))];
    }

    static IEnumerable<Change> Changes(Dictionary<string, float> level, Dictionary<string, float> before) => level
        .Select(figure => new Change(before.GetValueOrDefault(figure.Key), figure.Value)).Where(change => change.From != change.To);

    static double? NumberOf(string word) => words.TryGetValue(word.ToLowerInvariant(), out double count) ? count
        : double.TryParse(word.TrimEnd('%').Replace(',', '.'), CultureInfo.InvariantCulture, out double number) ? number : null;

    /// <summary>Words and numbers, but not what the game fills in.</summary>
    [GeneratedRegex(@"(?<!\{[^}]*)(\d+([.,]\d+)?%?|\p{L}+)")]
    private static partial Regex Word();

    sealed record Change(double From, double To)
    {
        /// <summary>A share tells how much more there is, how much sooner it comes, or what a new effect takes away.</summary>
        public bool Is(double number, string word) => word.EndsWith('%')
            ? (From == 0 ? [1 - To] : new[] { To / From - 1, From / To - 1 }).Any(share => Math.Abs(share - number / 100) < Rounding)
            : Math.Abs(To - number) < 0.01 || Math.Abs(To - From - number) < 0.01;
    }
}
