/*
 * Builds the sample screens one at a time in three combinations of window and language, lets them
 * settle for a second and inspects text size, position and repainting.
 */
namespace Content.Tests;

public sealed class WidgetLookTests() : EngineTest(SampleScreens.Catalogue())
{
    static readonly Dictionary<string, Func<SceneObject>> Screens = new()
    {
        ["gallery"] = SampleScreens.Gallery,
        ["missions"] = SampleScreens.Missions,
    };

    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 960, "Russian")]
    [InlineData(1600, 900, "English")]
    public void Screens_stay_in_the_window_keep_their_text_readable_and_come_to_rest(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        foreach (var (name, build) in Screens)
        {
            var screen = Objects.Build(build);
            Play(1);
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"{name}-{width}-{language}");

            Assert.All(screen.AllInChildren<Label>(), label => Assert.True(label.ShownSize >= 20, $"{label}: {label.ShownSize}"));
            // Scrolled content may lie outside the window. The search begins at the parent, so
            // that a scroll view doesn't excuse itself.
            Assert.All(screen.AllInChildren<Control>().Where(control => control.Object.Parent!.InParents<ScrollView>() is null),
                control => Assert.True(Screen.SafeArea.Contains(control.UiRect.ScreenCentre), $"{control} is out of the window."));
            Step();
            // Nothing may be left to repaint after a further step, or a resting screen would cost
            // work in each frame.
            Assert.True(UiPainter.Refresh().IsEmpty, $"{name} is still being repainted.");
            Objects.DestroyNow(screen);
        }
    }
}
