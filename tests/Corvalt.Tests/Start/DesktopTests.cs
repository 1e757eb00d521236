/*
 * Checks two texts that tie the game to a desktop: the culture derived from a locale name, and the
 * menu entry filled in with the game's folder.
 */
namespace Corvalt.Tests;

public class DesktopTests
{
    [Theory]
    [InlineData("ru_RU.UTF-8", "ru", "ru-RU", 2)]
    [InlineData("en_US.UTF-8", "en", "en-US", 1)]
    [InlineData("sr_RS@latin", "sr", "sr-RS", 2)]
    [InlineData("de", "de", "de", 2)]
    [InlineData("C.UTF-8", "iv", "", 1)]
    public void The_environment_names_the_language_and_how_dates_were_written(string locale, string language, string name, int month)
    {
        var culture = SystemCulture.Of(locale);
        Assert.Equal((language, name), (culture.TwoLetterISOLanguageName, culture.Name));
        // The month tells the order of the date: 2 when the day comes first, 1 when the month
        // does.
        Assert.Equal(month, DateTime.Parse("01/02/2026 10:00:00", culture).Month);
    }

    [Fact]
    public void A_menu_entry_starts_the_game_from_any_folder()
    {
        // Exec needs its percent sign doubled and its dollar escaped, whereas TryExec takes the
        // folder unchanged.
        const string Template = "Exec=\"FOLDER/Corvalt\"\nTryExec=FOLDER/Corvalt";
        Assert.Equal(
            """
            Exec="/home/Игры 100%%/\\$new/Corvalt"
            TryExec=/home/Игры 100%/$new/Corvalt
            """,
            MenuEntry.Fill(Template, "/home/Игры 100%/$new"));
    }
}
