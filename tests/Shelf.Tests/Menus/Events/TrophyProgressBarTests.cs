/*
 * Checks a progress bar whose gain runs past the end of its range: it reports the level through
 * the callback, gets a new maximum there and goes on filling.
 */
namespace Shelf.Tests;

public class TrophyProgressBarTests : EngineTest
{
    [Fact]
    public void A_gain_that_passes_a_level_reports_it_and_goes_on_in_the_next_range()
    {
        var bar = new TrophyProgressBarView { Slider = Part<Slider>(), SliderText = Part<Label>(), LevelText = Part<Label>() };
        Objects.New("Bar").With(bar);
        bar.SetupProgressBar(currentValue: 0, maxValue: 100, minValue: 0);
        bar.UpdateLevel(1);
        Assert.Equal("", bar.LevelText.Text);

        bar.AnimateProgressBar(Tweens.Sequence(), valueToAdd: 150, level =>
        {
            bar.UpdateLevel(level);
            bar.UpdateMaxValue(200);
        });
        Play(3.5f);
        // The total of 150 now lies between 100 and 200, and the text counts from the lower end:
        // 50 of 100.
        Assert.Equal(("1", "50/100"), (bar.LevelText.Text, bar.SliderText.Text));
    }

    static T Part<T>() where T : Component, new() => Objects.New<UiRect>("Part").Add<T>();
}
