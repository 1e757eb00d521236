/*
 * Starts the game without its lobby scene, so that one run shows both the loading cover and the
 * failure that follows it.
 */
namespace Content.Tests;

public class LoadingCoverTests() : GameTest(start: false)
{
    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "English")]
    public void It_hides_the_whole_game_and_after_a_failure_offers_a_way_out(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        // Has to happen before the start, or loading would find the scene and never fail.
        Assets.Catalogue.Remove(GameScenes.Lobby);
        BeginStart();
        Application.LoadScreen.Slider.SetValue(0.6f);
        using var loading = Picture();
        loading.Keep($"loading-{width}x{height}");
        // A single pixel short of full opacity would let the game show through.
        Assert.DoesNotContain(loading.Bitmap.Pixels, pixel => pixel.Alpha < byte.MaxValue);

        AwaitLoading();
        Play(0.5f);
        using var failed = Picture();
        failed.Keep($"loading-failed-{width}x{height}");
        Press("close");
        Assert.True(App.WantsToQuit);
        ExpectError(GameScenes.Lobby);
    }
}
