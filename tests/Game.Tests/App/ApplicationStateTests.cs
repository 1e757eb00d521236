/*
 * Checks two things the game remembers between launches: whether the chain offer was shown and
 * when the last session was.
 */
namespace Game.Tests;

public class ApplicationStateTests : GameTest
{
    static ApplicationStateManager State => Manager<ApplicationStateManager>();

    [Fact]
    public void The_chain_offer_is_due_once_a_launch()
    {
        // Asking uses the offer up, so the second call in the same launch says no.
        Assert.True(State.ShouldShowChainOfferPopup());
        Assert.True(CustomPlayerPrefs.GetBool(GamePrefs.MEGACHEST_ALARM_KEY));
        Assert.False(State.ShouldShowChainOfferPopup());

        RestartGame();
        Assert.True(State.ShouldShowChainOfferPopup());
    }

    [Fact]
    public void An_unreadable_session_time_is_replaced()
    {
        // The text is no number, so parsing it at the start fails and the current time is stored.
        RestartGame(() => CustomPlayerPrefs.SetString(ApplicationStateManager.LAST_SESSION_TIME_KEY, "yesterday"));

        long stored = long.Parse(CustomPlayerPrefs.GetString(ApplicationStateManager.LAST_SESSION_TIME_KEY));
        Assert.Equal(Clock.Utc, DateTime.FromBinary(stored).ToUniversalTime());
    }
}
