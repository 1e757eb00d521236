/*
 * Checks how terms are looked up in the language in force and how numbers choose a word form. The
 * class hands its own small catalogue to the base fixture, and RestartIn starts the engine again
 * under another system culture, so that what outlasts a restart can be told from what is worked
 * out anew.
 */
using System.Globalization;

namespace Engine.Tests;

public class TextsTests() : EngineTest(Catalogue())
{
    [Fact]
    public void The_system_language_holds_until_the_player_chooses_and_English_fills_the_gaps()
    {
        // German is not in the table, so English steps in.
        RestartIn("de-DE");
        Assert.Equal("English", Texts.Language);
        Assert.Equal(["English", "Russian"], Texts.Languages);

        RestartIn("ru-RU");
        // "go: now" has no Russian text and falls back to English on its own.
        Assert.Equal(("Пушка", "Go"), (Texts.Translate("Gun"), Texts.Translate("go: now")));
        Assert.Equal(("Russian", "RU"), (App.SystemLanguage, App.Region));

        // Polish has no texts, yet the choice is kept over the restart and beats the Russian
        // system; each term then comes in English.
        Texts.SetLanguage("Polish");
        RestartIn("ru-RU");
        Assert.Equal(("Polish", "Gun"), (Texts.Language, Texts.Translate("Gun")));
    }

    [Fact]
    public void A_term_without_text_is_empty_and_reported_once()
    {
        // Terms are case-sensitive, so "gun" does not find "Gun". The second lookup must add no
        // further warning.
        Assert.Equal(("", ""), (Texts.Translate("gun"), Texts.Translate("gun")));
        Assert.Equal(LogLevel.Warning, Assert.Single(Lines).Level);
    }

    /// <summary>
    /// The first form serves exactly 1 and here has no number. Russian then goes by the last
    /// digits: 21 takes the second form, 3 the third, and 105 the fourth, as do 12 and 14 in spite
    /// of their endings.
    /// </summary>
    [Theory]
    [InlineData(1, "Win a battle", "Выиграйте бой")]
    [InlineData(3, "Win 3 battles", "Выиграйте 3 боя")]
    [InlineData(12, "Win 12 battles", "Выиграйте 12 боёв")]
    [InlineData(14, "Win 14 battles", "Выиграйте 14 боёв")]
    [InlineData(21, "Win 21 battles", "Выиграйте 21 бой")]
    [InlineData(105, "Win 105 battles", "Выиграйте 105 боёв")]
    public void A_text_counts_as_its_language_does(int battles, string english, string russian)
    {
        Assert.Equal(english, Texts.Format("win", battles));
        Texts.SetLanguage("Russian");
        Assert.Equal(russian, Texts.Format("win", battles));
    }

    [Fact]
    public void A_misspelt_language_names_its_file_and_term()
    {
        var error = Assert.Throws<ContentException>(() => new TextTable().Add("""{ "Gun": { "Rusian": "" } }""", "shop.json"));

        Assert.StartsWith("shop.json, \"Gun\": expected a language", error.Message);
    }

    static Catalogue Catalogue()
    {
        // Holds a term without Russian, and a counted one with two forms in English and four in
        // Russian, where # stands for the number.
        const string Json = """
            {
              "Gun": { "English": "Gun", "Russian": "Пушка" }, "go: now": { "English": "Go" },
              "win": { "English": "Win {0:a battle|# battles}", "Russian": "Выиграйте {0:бой|# бой|# боя|# боёв}" }
            }
            """;
        var catalogue = new Catalogue();
        catalogue.Add(TextTable.Address, () => new TextTable().Add(Json, "texts.json"));
        return catalogue;
    }

    void RestartIn(string culture) => Restart(options => options with { SystemCulture = new CultureInfo(culture) });
}
