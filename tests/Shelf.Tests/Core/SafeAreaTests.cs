/*
 * Checks that a safe area in pixels becomes panel anchors, that a window resize wakes listed
 * objects, and that the manager turns itself off outside the UI.
 */
namespace Shelf.Tests;

public sealed class SafeAreaTests : EngineTest
{
    /// <summary>
    /// On a height of 1000, an area from 100 to 900 gives anchors of 0.1 and 0.9. Without ConformY
    /// the full height stays, and an area that starts at -1 is off the screen and changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, true, 0.1f, 0.9f)]
    [InlineData(0, false, 0, 1)]
    [InlineData(-1, true, 0, 1)]
    public void A_panel_fits_a_safe_area_that_lies_on_the_screen(float left, bool conformY, float bottom, float top)
    {
        Screen.Resize(500, 1000);
        var panel = Objects.New<UiRect>("Panel").Add(new SafeAreaManager { ConformY = conformY });

        panel.ApplySafeArea(new(new(left, 100), new(500, 800)));

        Assert.Equal((new(0, bottom), new(1, top)), (panel.UiRect.AnchorMin, panel.UiRect.AnchorMax));
    }

    [Fact]
    public void A_resized_window_wakes_the_listed_objects_once_while_the_refresher_runs()
    {
        var panel = Objects.New<UiRect>("Panel").Add<SafeAreaManager>();
        var counter = Objects.New("Child").Add<SphereCollider>();
        var refresher = panel.Object.Add(new SafeAreaChildrenRefresher { SafeArea = panel, ObjectsToReload = [counter.Object] });

        Screen.Resize(300, 700);
        Step(3);
        refresher.Enabled = false;
        Screen.Resize(400, 700);
        Step();

        // One activation comes from adding the component and one from the first resize; the second
        // resize finds the refresher disabled.
        Assert.Equal(2, counter.Activations);
    }

    [Fact]
    public void A_safe_area_outside_the_ui_switches_itself_off()
    {
        Assert.False(Objects.New("Rock").Add<SafeAreaManager>().Enabled);
        ExpectError("requires a UI rectangle");
    }
}
