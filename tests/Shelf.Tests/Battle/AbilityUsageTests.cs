/*
 * Presses a skill button twice with no frame in between, so that the second press falls into the
 * refill and the tracker must report a single use, whether the button can be dragged or not.
 */
namespace Shelf.Tests;

public class AbilityUsageTests : GameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_use_of_a_followed_skill_is_reported_and_a_press_too_early_is_none(bool isDraggable)
    {
        int uses = 0;
        var button = DraggableButton.Build(slot: 0, (Key.Q, "LT")).Require<DraggableButton>();
        button.Initialize("skills/frame", new() { Refill = 5 }, isDraggable, default);
        var tracker = button.Object.Add<AbilityUsageTracker>();
        tracker.Used.Add(() => uses++);
        tracker.Follow(button);
        for (int press = 0; press < 2; press++)
        {
            button.OnPointerDown();
            button.OnPointerUp();
        }
        Assert.Equal(1, uses);
    }
}
