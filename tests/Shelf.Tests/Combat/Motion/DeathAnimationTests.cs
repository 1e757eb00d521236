/*
 * Cuts a death animation short by switching the body off halfway through its shrinking, and
 * expects the body to be back at full size when it is switched on again.
 */
using ActionKit;

namespace Shelf.Tests;

public class DeathAnimationTests : EngineTest
{
    [Fact]
    public void A_death_that_is_cut_short_leaves_the_next_life_its_size()
    {
        // The body has to stay active after death, or the animation could not be seen running.
        var (body, health) = (Objects.New("Body"), new Health { DeactivateOnDeath = false });
        var shrink = new ScaleAnimation { Target = body.Transform, StartScale = 1, EndScale = 0, IsResettable = true };
        body.With(health).With(new DeathPostAnimation
        {
            Health = health,
            DeathAnimation = new MultipleAnimations { Duration = 1, Animations = [shrink] },
        });
        Step();
        health.Kill();
        Play(0.5f);
        Assert.Equal(0.5f, body.Transform.LocalScale.X, 0.05f);

        body.Active = false;
        body.Active = true;
        // A full animation length passes, so a shrinking that went on would show.
        Play(1);
        Assert.Equal(1, body.Transform.LocalScale.X);
    }
}
