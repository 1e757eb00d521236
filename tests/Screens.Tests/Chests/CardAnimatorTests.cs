/*
 * Tests how cards fly and grow when a chest is opened. One CardThrow, with its two end points and
 * its flip side, is built afresh for each test, and the animations are sampled at chosen moments.
 * The counter test uses its own AnimateScale instead.
 */
namespace Screens.Tests;

public class CardAnimatorTests : EngineTest
{
    static readonly Vector3 Target = new(300, 200, 0);

    readonly CardThrow animator;

    public CardAnimatorTests() => animator = Objects.New("Card").Add(new CardThrow
    {
        PointA = Objects.New("From").Transform, PointB = Objects.New("To").At(Target.X, Target.Y).Transform, FlipSide = Objects.New("Back"),
    });

    [Fact]
    public void A_delay_holds_back_the_bounce_but_not_the_flight()
    {
        // Without a Subject there is nothing to move, so no animation is returned.
        Assert.Null(animator.StartAnimationNew(0));
        var card = animator.Subject = animator.Transform;
        var flight = animator.StartAnimationNew(0.5f)!;
        Play(0.3f);
        // After 0.3 seconds the card has arrived although the delay is 0.5. It keeps the scale of
        // 0.8 until the bounce begins.
        Assert.Equal((Target, 0.8f, true), (card.Position, card.LocalScale.X, animator.FlipSide!.Active));
        Assert.Equal(0.59f, flight.Duration, 0.001f);
        Play(0.4f);
        Assert.Equal((Target, 1), (card.Position, card.LocalScale.X));

        animator.SkipAnimationSequence(0);
        Assert.Equal((Vector3.Zero, false), (card.LocalScale, animator.FlipSide.Active));
    }

    [Fact]
    public void A_counter_grows_into_sight_once_and_again_only_after_a_reset()
    {
        var scale = Objects.New("Counter").Add(new AnimateScale());
        var counter = scale.Object.Add(new CardCounter { CounterText = Objects.New<UiRect>("Text").Add(new Label()) });
        Step();
        counter.UpdateCounter(4);
        Play(0.5f);
        Assert.InRange(scale.Transform.LocalScale.X, 0.4f, 0.6f);
        Play(1);
        counter.UpdateCounter(3);
        Play(0.2f);
        // The counter is already in sight, so a new number changes the text without growing it
        // again.
        Assert.Equal(("3", Vector3.One), (counter.CounterText.Text, scale.Transform.LocalScale));

        scale.ResetAnimation();
        scale.StartAnimation(0.5f, null);
        // Still inside the delay of 0.5, so the scale has to stay at zero.
        Play(0.4f);
        Assert.Equal(Vector3.Zero, scale.Transform.LocalScale);
        Play(1.2f);
        Assert.Equal(Vector3.One, scale.Transform.LocalScale);
    }

    [Fact]
    public void The_curves_carry_the_card_as_far_as_half_their_length_over_their_speed()
    {
        var card = animator.Subject = animator.Transform;
        // At a speed of 0.5, half the length over the speed comes to the full length of the
        // curves.
        animator.AnimationSpeedMultiplier = 0.5f;
        animator.StartAnimation(0.2f);
        Play(2.5f);
        Assert.Equal((Target, animator.ScaleBoost), (card.Position, card.LocalScale.X));
    }
}
