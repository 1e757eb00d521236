/*
 * Checks that WindowSize.FittedTo gives a window of about 16:9 within the monitor, such as
 * 1536x864 on 1920x1080, and 1280x720 for an unknown one.
 */
namespace Corvalt.Tests;

public class WindowSizeTests
{
    [Theory]
    [InlineData(1920, 1080, 1, 1536, 864)]
    [InlineData(1366, 768, 1, 1252, 704)]
    [InlineData(3840, 2160, 1, 3072, 1728)]
    [InlineData(1920, 1080, 1.5f, 1749, 984)]
    [InlineData(0, 0, 1, 1280, 720)]
    public void The_window_keeps_its_shape_and_fits_the_monitor(int monitorWidth, int monitorHeight, float scale, int width, int height) =>
        Assert.Equal((width, height), WindowSize.FittedTo(monitorWidth, monitorHeight, scale));
}
