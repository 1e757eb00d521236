/*
 * Checks that typed preferences keep their exact values and that debug output obeys the
 * development switch. Tests write through the static CustomPlayerPrefs or CustomDebug and read
 * back through the same class or a migration helper. Where persistence or options matter, a
 * Restart stands between the two halves.
 */
namespace Game.Tests;

public sealed class PrefsTests : EngineTest
{
    [Theory]
    [InlineData(DateTimeKind.Utc)]
    [InlineData(DateTimeKind.Local)]
    [InlineData(DateTimeKind.Unspecified)]
    public void A_time_comes_back_with_its_ticks_and_its_kind(DateTimeKind kind)
    {
        var time = new DateTime(639_000_000_001_234_567, kind);
        CustomPlayerPrefs.SetDateTime("when", time);
        Restart();

        // DateTime equality looks at ticks alone, so the kind is compared beside them.
        Assert.Equal((time.Ticks, kind), (CustomPlayerPrefs.GetDateTime("when").Ticks, CustomPlayerPrefs.GetDateTime("when").Kind));
    }

    [Fact]
    public void Values_come_back_exactly_and_one_that_cannot_be_read_gives_the_default()
    {
        // The sum is 0.30000000000000004, so rounding to fewer digits would show.
        CustomPlayerPrefs.SetDouble("sum", 0.1 + 0.2);
        CustomPlayerPrefs.SetEnumValue("robot", RobotNameType.Dred);
        CustomPlayerPrefs.SetInt("two", 2, isSaveImmediately: true);

        Assert.Contains("Dred", Files.ReadAll("preferences.json"));
        Assert.Equal(0.1 + 0.2, CustomPlayerPrefs.GetDouble("sum"));
        Assert.Equal(RobotNameType.Dred, CustomPlayerPrefs.GetEnumValue<RobotNameType>("robot"));
        // A stored 2 reads as false even with a default of true; the default is for the absent
        // key.
        Assert.Equal((false, true), (CustomPlayerPrefs.GetBool("two", true), CustomPlayerPrefs.GetBool("absent", true)));
        Assert.Equal(Clock.Utc, CustomPlayerPrefs.GetDateTime("robot", Clock.Utc));
    }

    [Fact]
    public void An_old_key_is_found_once_even_when_it_holds_nought()
    {
        CustomPlayerPrefs.SetInt(GamePrefs.COINS_COUNT, 0);

        // The first call deletes the key, so the second finds nothing.
        Assert.True(MigrationExtensions.GetIntFromCustomPrefsAndDeleteKey("coins_count", out _));
        Assert.False(MigrationExtensions.GetIntFromCustomPrefsAndDeleteKey("coins_count", out _));
    }

    [Fact]
    public void Debug_lines_are_written_only_in_development_and_never_throw()
    {
        CustomDebug.LogError("unheard");
        Restart(options => options with { IsDevelopment = true });
        CustomDebug.LogFormat("{0} of {1}", 1, 2);
        // There is no argument 3, so the bare format is logged instead of an exception.
        CustomDebug.LogFormat("{3}", 1);

        Assert.Equal(["1 of 2", "{3}"], Lines.Select(line => line.Text));
    }
}
