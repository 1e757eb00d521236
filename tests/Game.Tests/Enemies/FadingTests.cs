/*
 * Follows one pooled shot past its lifetime of 1 s, through the thinning of its trail and a
 * farewell feedback, into its next life. The moments looked at add up from the start of the shot,
 * so a change to one Play moves those after it.
 */
using ActionKit;

namespace Game.Tests;

public class FadingTests : EngineTest
{
    [Fact]
    public void A_trail_thins_after_its_delay_the_farewell_plays_once_and_the_next_life_is_whole()
    {
        var trail = new Trail();
        var farewell = new FeedbackPlayer();
        int farewells = 0;
        farewell.Completed.Add(() => farewells++);
        var shot = Objects.Build(() => Objects.New("Shot").With(trail).With(farewell)
            .With(new PooledObject { Lifetime = 1 })
            .With(new LifeTimeModifiersApplier
            {
                LifeTimeModifiers = [new TrailScalerModifier { Trail = trail, EndWidthMultiplier = 0, Delay = 0.25f }],
                SingleUseModifiers = [new FeedbackLifeTimeModifier { Feedbacks = farewell }],
            }));

        // Thinning starts at 1 + 0.25 = 1.25 s, so the trail is whole at 1.2 s, about half as wide
        // at 1.375 s, and the shot is gone by 1.575 s.
        Play(1.2f);
        Assert.Equal(1, trail.WidthFactor);
        Play(0.175f);
        Assert.Equal(0.5f, trail.WidthFactor, 0.15f);
        Play(0.2f);
        Assert.Equal((false, 1), (shot.Active, farewells));
        shot.Active = true;
        Assert.Equal(1, trail.WidthFactor);
    }
}
