using System.Text;
using System.Text.RegularExpressions;
using Game;

namespace Content.Tests;

public partial class GameTextsTests() : EngineTest(GameContent.Catalogue())
{
    [Fact]
    public void Every_term_has_English_and_Russian_and_the_same_placeholders_in_each_language()
    {
        var table = Assets.Load<TextTable>(TextTable.Address);
        Assert.NotEmpty(table.Terms);
        Assert.All(table.Terms, term =>
        {
            Assert.False(string.IsNullOrWhiteSpace(table.Find(term, "English")), "No English.");
            Assert.False(string.IsNullOrWhiteSpace(table.Find(term, "Russian")), "No Russian.");
            foreach (string text in Texts.Languages.Select(language => table.Find(term, language)).OfType<string>())
                Assert.Equal(Placeholders(table.Find(term, "English")!), Placeholders(text));
        });
    }

    [Fact]
    public void No_term_stands_in_two_files()
    {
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
        Assert.All(gear, item => Assert.DoesNotContain("|", item.GetRarityTitle()));
        Assert.Equal(ofMortar, gear.GetItemById("siege-mortar")!.GetRarityTitle());
    }

    [Theory]
    [InlineData("Лес вас запомнил. И заметно подрос", "Лес вас запомнил. И~заметно подрос")]
    [InlineData("и в бою «на 7-й день»", "и~в~бою «на~7-й~день»")]
    [InlineData("Каждый бой — новый, то же ли это", "Каждый бой~— новый, то~же~ли это")]
    [InlineData("It's yours — take it", "It’s yours — take it")]
    public void Texts_are_set_as_a_typesetter_would(string text, string set) =>
        Assert.Equal(set, GameTexts.Typeset(text).Replace('\u00A0', '~'));

    static string[] Placeholders(string text)
    {
        // Throws at a stray brace, as formatting it in the game would.
        _ = CompositeFormat.Parse(text);
        return [.. Placeholder().Matches(text).Select(match => Forms().Replace(match.Value, "|")).Distinct().Order()];
    }

    [GeneratedRegex(@"\{\d+[^}]*\}")]
    private static partial Regex Placeholder();

    /// <summary>Of a counted thing. Languages have different numbers of them.</summary>
    [GeneratedRegex(@":[^}]*\|[^}]*")]
    private static partial Regex Forms();
}
