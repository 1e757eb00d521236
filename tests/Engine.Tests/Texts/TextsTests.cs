using System.Globalization;

namespace Engine.Tests;

public class TextsTests() : EngineTest(Catalogue())
{
    [Fact]
    public void The_system_language_holds_until_the_player_chooses_and_English_fills_the_gaps()
    {
        RestartIn("de-DE");
        Assert.Equal("English", Texts.Language);
        Assert.Equal(["English", "Russian"], Texts.Languages);

        RestartIn("ru-RU");
        Assert.Equal(("Пушка", "Go"), (Texts.Translate("Gun"), Texts.Translate("go: now")));
        Assert.Equal(("Russian", "RU"), (App.SystemLanguage, App.Region));

        Texts.SetLanguage("Polish");
        RestartIn("ru-RU");
        Assert.Equal(("Polish", "Gun"), (Texts.Language, Texts.Translate("Gun")));
    }

    [Fact]
    public void A_term_without_text_is_empty_and_reported_once()
    {
        Assert.Equal(("", ""), (Texts.Translate("gun"), Texts.Translate("gun")));
        Assert.Equal(LogLevel.Warning, Assert.Single(Lines).Level);
    }

    [Fact]
    public void A_misspelt_language_names_its_file_and_term()
    {
        var error = Assert.Throws<ContentException>(() => new TextTable().Add("""{ "Gun": { "Rusian": "" } }""", "shop.json"));

        Assert.StartsWith("shop.json, \"Gun\": expected a language", error.Message);
    }

    static Catalogue Catalogue()
    {
        const string Json = """{ "Gun": { "English": "Gun", "Russian": "Пушка" }, "go: now": { "English": "Go" } }""";
        var catalogue = new Catalogue();
        catalogue.Add(TextTable.Address, () => new TextTable().Add(Json, "texts.json"));
        return catalogue;
    }

    void RestartIn(string culture) => Restart(options => options with { SystemCulture = new CultureInfo(culture) });
}
