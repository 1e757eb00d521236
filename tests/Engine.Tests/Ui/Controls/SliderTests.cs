/*
 * Checks a slider's limits, its pointer and key input, and its copying. The constructor shows a
 * slider of 10 to 50 on a box 400 wide and notes its changes in Heard, which Hear compares in
 * order and empties.
 */
namespace Engine.Tests;

public class SliderTests : UiTest
{
    readonly Slider slider = new() { Min = 10, Max = 50, Value = 20 };

    public SliderTests()
    {
        Show(() => Box("Volume", 400, 40).With(slider).With(new FocusScope())
            .Holding(Stretched("Fill").As(out slider.FillRect), Box("Handle", 40, 40).As(out slider.Handle)));
        slider.Changed.Add(value => Heard.Add($"{value:0}"));
    }

    [Fact]
    public void Code_sets_a_clamped_value_and_every_change_is_told()
    {
        // Setting 20 again is silent, 99 is cut to 50, the lower Max pulls the value to 30, and
        // NaN ends at Min.
        slider.Value = 20;
        slider.Value = 99;
        slider.Max = 30;
        slider.Value = float.NaN;
        Hear("50", "30", "10");
    }

    [Fact]
    public void It_follows_the_pointer_and_the_arrows_unless_it_is_a_bar()
    {
        // The press at the centre gives 30, and 100 of 400 units add a quarter of the range, 10.
        // The two taps lower the value once, by 4, a tenth of the range.
        Drag("Volume", new(100, 300), seconds: FrameTime);
        Hands.Tap(Key.Left);
        Hands.Tap(Key.Left);
        Hear("30", "40", "36");

        slider.TakesTouches = false;
        ClickAt(slider.TouchPoint);
        Hear();
    }

    [Fact]
    public void A_copy_moves_its_own_fill_and_handle()
    {
        var copy = Objects.Copy(slider.Object, slider.Object.Parent).Require<Slider>();
        copy.Value += 20;

        // The original stands at (20 - 10) / 40, a quarter of 400; the copy at 40 fills three
        // quarters. Handles count from the centre, hence -200 + 100 and -200 + 300.
        Assert.Equal((100, -100), (slider.FillRect!.Width, slider.Handle!.Position.X));
        Assert.Equal((300, 100), (copy.FillRect!.Width, copy.Handle!.Position.X));
        Hear();
    }
}
