/*
 * Checks the game's texts in the table built from the catalogue and, for duplicates, in the
 * content files themselves. Languages are compared by what has to survive translation:
 * Placeholders and Numbers reduce a text to a sorted form that doesn't depend on word order. Other
 * tests cover the agreement of rarities, typesetting and English capitals. Where a test gathers
 * its finds into one string and compares it with an empty one, a failure lists them all.
 */
using System.Text;
using System.Text.RegularExpressions;
using Game;

namespace Content.Tests;

public partial class GameTextsTests() : EngineTest(GameContent.Catalogue())
{
    [Fact]
    public void Every_term_has_English_and_Russian_and_the_same_placeholders_and_numbers_in_each_language()
    {
        var table = Assets.Load<TextTable>(TextTable.Address);
        Assert.NotEmpty(table.Terms);
        Assert.All(table.Terms, term =>
        {
            string english = table.Find(term, "English") ?? "";
            Assert.False(string.IsNullOrWhiteSpace(english), "No English.");
            Assert.False(string.IsNullOrWhiteSpace(table.Find(term, "Russian")), "No Russian.");
            // A language without a text for the term gives null, which OfType drops. English and
            // Russian were required above.
            foreach (string text in Texts.Languages.Select(language => table.Find(term, language)).OfType<string>())
            {
                Assert.Equal(Placeholders(english), Placeholders(text));
                // One of them may say it in words.
                if (Numbers(english) != "" && Numbers(text) != "") Assert.Equal(Numbers(english), Numbers(text));
            }
        });
    }

    [Fact]
    public void No_term_stands_in_two_files()
    {
        // Each file is read into a table of its own, because in a shared one the origin of a term
        // would be lost.
        var doubles = ContentFiles.In(GameTexts.Folder)
            .SelectMany(file => new TextTable().Add(ContentFiles.Read(file), file).Terms, (file, term) => (file, term))
            .GroupBy(entry => entry.term, entry => entry.file)
            .Where(files => files.Count() > 1)
            .Select(files => $"\"{files.Key}\" in {string.Join(" and ", files)}");

        Assert.Equal("", string.Join('\n', doubles));
    }

    [Theory]
    [InlineData("English", "Common")]
    [InlineData("Russian", "Обычная")]
    public void A_rarity_agrees_with_the_name_of_its_gear(string language, string ofMortar)
    {
        Texts.SetLanguage(language);
        var gear = Assets.Load<EquipmentConfig>(GameTables.Equipment).AllEquipments;
        // A bar separates the forms of a word, so one left in the title means that no form was
        // chosen.
        Assert.All(gear, item => Assert.DoesNotContain("|", item.GetRarityTitle()));
        // Russian adjectives follow the gender of the noun, hence the feminine form in the data
        // above.
        Assert.Equal(ofMortar, gear.GetItemById("siege-mortar")!.GetRarityTitle());
    }

    /// <summary>
    /// In the expected texts ~ stands for a no-break space, which couldn't be told from a plain one
    /// here.
    /// </summary>
    [Theory]
    [InlineData("Лес вас запомнил. И заметно подрос", "Лес вас запомнил. И~заметно подрос")]
    [InlineData("и в бою «на 7-й день»", "и~в~бою «на~7-й~день»")]
    [InlineData("Каждый бой — новый, то же ли это", "Каждый бой~— новый, то~же~ли это")]
    [InlineData("It's yours — take it", "It’s yours — take it")]
    public void Texts_are_set_as_a_typesetter_would(string text, string set) =>
        Assert.Equal(set, GameTexts.Typeset(text).Replace('\u00A0', '~'));

    [Fact]
    public void English_writes_names_with_capitals_and_nothing_else()
    {
        var table = Assets.Load<TextTable>(TextTable.Address);
        // Names that may keep their capitals inside a sentence. They are compared word by word, so
        // "Robot TV" admits "Robot" anywhere.
        string[] known = ["Robot TV", "Offers", "Madness", .. table.Terms.Where(term => NamedInSentences().IsMatch(term)).Select(English)];
        // Terms that are themselves names are skipped. In the rest, "Open the Shop" would yield
        // "Shop", while a word after a full stop isn't matched.
        var wrong = table.Terms.Where(term => !OfAName().IsMatch(term))
            .SelectMany(term => CapitalWithin().Matches(English(term)), (term, word) => (term, word.Value))
            .Where(found => !known.Any(name => name.Split(' ').Contains(found.Value)));

        Assert.Equal("", string.Join('\n', wrong));

        string English(string term) => table.Find(term, "English")!;
    }

    static string[] Placeholders(string text)
    {
        // Throws at a stray brace, as formatting it in the game would.
        _ = CompositeFormat.Parse(text);
        // Reduces counted forms to a bar, so "{0:coin|coins}" becomes "{0|}" and equals a
        // translation with three forms, while "{0:N0}" stays whole. Distinct lets a language
        // repeat a placeholder, and Order lets it move one.
        return [.. Placeholder().Matches(text).Select(match => Forms().Replace(match.Value, "|")).Distinct().Order()];
    }

    /// <summary>
    /// Sorted as text, not by value: "5 hits for 20" gives "20 5".
    /// </summary>
    static string Numbers(string text) => string.Join(' ', Number().Matches(text).Select(match => match.Value).Order());

    /// <summary>
    /// Matches the term, not its text.
    /// </summary>
    [GeneratedRegex(@"\.name$|^(item|enemy)\.")]
    private static partial Regex OfAName();

    /// <summary>Robots and pages.</summary>
    [GeneratedRegex(@"^robot\..*\.name$|^tab\.")]
    private static partial Regex NamedInSentences();

    /// <summary>A capital that begins no sentence.</summary>
    [GeneratedRegex(@"(?<=[\p{L}\d,;] )\p{Lu}\p{Ll}+")]
    private static partial Regex CapitalWithin();

    [GeneratedRegex(@"\{\d+[^}]*\}")]
    private static partial Regex Placeholder();

    /// <summary>
    /// The lookbehind passes over digits inside braces, so the index in "{0}" isn't taken for a
    /// number of the text.
    /// </summary>
    [GeneratedRegex(@"(?<!\{[^}]*)\d+")]
    private static partial Regex Number();

    /// <summary>The forms of a counted thing. Languages have different numbers of them.</summary>
    [GeneratedRegex(@":[^}]*\|[^}]*")]
    private static partial Regex Forms();
}
