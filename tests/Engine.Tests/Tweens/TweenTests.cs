/*
 * Checks single tweens: their values over time, their clock, the ways they end and the callbacks
 * that follow. Most tests tween one object whose position starts at zero, and Slide notes its
 * callbacks in a list so that order and number can be compared. StartAndPlay comes first because a
 * new tween begins with the next step; later stretches use Play alone. Linear easing is set
 * wherever a position should read as a time.
 */
namespace Engine.Tests;

public class TweenTests : EngineTest
{
    readonly Transform thing = Objects.New("Thing").Transform;
    readonly List<string> calls = [];

    float X => thing.Position.X;

    /// <summary>Ten units in a second, noting its callbacks.</summary>
    Tween Slide() => thing.TweenX(10, 1).Eased(Ease.Linear)
        .OnCycle(() => calls.Add("cycle")).OnComplete(() => calls.Add("complete")).OnKill(() => calls.Add("kill"));

    /// <summary>
    /// The first step starts the tweens without using up any of their time, so the seconds played
    /// afterwards are exact.
    /// </summary>
    static void StartAndPlay(float seconds)
    {
        Step();
        Play(seconds);
    }

    /// <summary>
    /// Moved to 2 during the delay, it runs from 2 to 10. One second played less the delay is half
    /// the tween, where the default easing has covered three quarters: 2 + 8 * 0.75 = 8. The 7 must
    /// survive, as only X is written.
    /// </summary>
    [Fact]
    public void A_tween_takes_its_start_value_after_its_delay_and_eases_out()
    {
        var tween = thing.TweenX(10, 1).Delayed(0.5f);
        StartAndPlay(0.25f);
        thing.Position = new(2, 7, 0);
        Play(0.75f);
        Assert.Equal(8, X, 1e-3f);
        Assert.Equal(0.5f, tween.Elapsed, 1e-3f);
        Play(0.5f);
        Assert.Equal(new(10, 7, 0), thing.Position);
        Assert.True(tween.IsComplete);
    }

    /// <summary>
    /// Without keeping its world place the object sits at zero within its parent, so local and
    /// world values differ by 100, 200 and 300. Setting world Z to 5 must leave world X and Y at
    /// 101 and 202.
    /// </summary>
    [Fact]
    public void A_tween_of_one_axis_moves_that_axis_in_its_own_space_and_leaves_the_others()
    {
        thing.Object.SetParent(Objects.New("Parent").At(100, 200, 300), keepWorld: false);
        Tween[] local = [thing.TweenLocalX(1, 1), thing.TweenLocalY(2, 1), thing.TweenLocalZ(3, 1), thing.TweenScaleZ(4, 1)];
        Array.ForEach(local, tween => tween.Complete());
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(1, 1, 4)), (thing.LocalPosition, thing.LocalScale));

        thing.TweenZ(5, 1).Complete();
        Assert.Equal(new(101, 202, 5), thing.Position);
    }

    /// <summary>
    /// Half the tween falls on time 4 between the keys at 2 and 6. The value there is 2, and as a
    /// factor it may pass 1: 2 * 10 = 20.
    /// </summary>
    [Fact]
    public void A_curve_is_stretched_from_its_first_key_to_its_last_over_the_tween()
    {
        thing.TweenX(10, 1).Eased(Curve.Linear((2, 0), (4, 2), (6, 1))).JumpTo(0.5f);

        Assert.Equal(20, X, 1e-3f);
    }

    /// <summary>
    /// A quarter into the second loop gives 2.5, or 10 - 2.5 on the way back. Elapsed counts both
    /// loops, and the last one also reports its cycle before completing.
    /// </summary>
    [Theory]
    [InlineData(false, 2.5f, 10)]
    [InlineData(true, 7.5f, 0)]
    public void Loops_restart_or_go_back(bool backAndForth, float inSecondLoop, float atEnd)
    {
        var tween = backAndForth ? Slide().BackAndForth(2) : Slide().Looped(2);
        StartAndPlay(1.25f);
        Assert.Equal(inSecondLoop, X, 1e-3f);
        Play(0.75f);
        Assert.Equal((atEnd, 2), (X, tween.Elapsed));
        Assert.Equal(["cycle", "cycle", "complete", "kill"], calls);
    }

    /// <summary>
    /// With the clock at 0 only the unscaled tween moves, up to 1. The slide then loses a second to
    /// its pause and gets half a second to play, so it ends at 5 although its object is inactive
    /// throughout.
    /// </summary>
    [Fact]
    public void A_stopped_clock_and_a_pause_hold_a_tween_but_an_inactive_target_does_not()
    {
        thing.Object.Active = false;
        var tween = Slide();
        thing.TweenY(1, 0.5f).Unscaled();
        Clock.Scale = 0;
        StartAndPlay(1);
        Assert.Equal(Vector3.Up, thing.Position);

        Clock.Scale = 1;
        tween.Pause();
        Play(1);
        tween.Play();
        Play(0.5f);
        Assert.Equal(5, X, 1e-3f);
    }

    /// <summary>
    /// Completing an endless tween has no end value to set, so it is just killed where it stands.
    /// Each of these endings lets the awaiter go on normally.
    /// </summary>
    [Theory]
    [InlineData("complete", 10, "cycle complete kill")]
    [InlineData("complete endless", 5, "kill")]
    [InlineData("kill", 5, "kill")]
    [InlineData("destroy", 5, "kill")]
    [InlineData("destroy owner", 5, "kill")]
    [InlineData("kill of object", 5, "kill")]
    [InlineData("complete of target", 10, "cycle complete kill")]
    public void However_it_ends_it_does_so_once_and_its_awaiter_goes_on(string ending, float x, string expected)
    {
        var owner = Objects.New("Owner");
        var tween = Slide().BindTo(owner).Looped(ending == "complete endless" ? Tween.Endless : 1);
        // Awaited before the first step, so that the awaiter is already waiting when the tween
        // ends.
        var awaiting = Await(tween);
        StartAndPlay(0.5f);

        if (ending == "kill") tween.Kill();
        else if (ending == "destroy") Objects.DestroyNow(thing.Object);
        else if (ending == "destroy owner") Objects.DestroyNow(owner);
        else if (ending == "kill of object") Tweens.KillOf(thing.Object);
        else if (ending == "complete of target") Tweens.KillOf(thing, complete: true);
        else tween.Complete();
        Step();
        Assert.True(awaiting.IsCompletedSuccessfully);

        // On an ended tween these must neither move the object nor run a callback again.
        tween.Complete();
        tween.JumpTo(0);
        tween.Kill();
        Assert.Equal(x, X, 1e-3f);
        Assert.Equal(expected, string.Join(' ', calls));
    }

    /// <summary>
    /// Unlike a plain kill, which lets the await succeed, the token makes it end as cancelled.
    /// </summary>
    [Fact]
    public void Its_token_kills_it_and_cancels_the_await()
    {
        using var source = new CancellationTokenSource();
        var awaiting = Await(Slide().CancelledBy(source.Token));
        source.Cancel();
        Step();
        Assert.True(awaiting.IsCanceled);
        Assert.Equal(["kill"], calls);
    }

    [Fact]
    public void Killing_the_tweens_of_a_scene_spares_what_survives_loads()
    {
        // Surviving loads takes the cover out of what is killed with the scene.
        var cover = Objects.New("Cover");
        cover.SurviveLoads();
        var (own, other) = (Slide(), cover.Transform.TweenX(1, 1));
        Tweens.KillIn(thing.Object.Scene!);
        Assert.Equal((false, true), (own.IsActive, other.IsActive));
    }

    [Fact]
    public void A_callback_that_throws_stops_nothing_else()
    {
        // One throws in its setter and one in its call. The second must still complete, and the
        // slide must run to its end; both errors are reported.
        Tweens.Number(0, 1, 1, _ => throw new InvalidOperationException("bad step"));
        Tweens.After(0, () => throw new InvalidOperationException("bad call")).OnComplete(() => calls.Add("next"));
        Slide();
        StartAndPlay(1);
        Assert.Equal(["next", "cycle", "complete", "kill"], calls);
        ExpectError("bad step");
        ExpectError("bad call");
    }

    /// <summary>
    /// Six vibrations in a second put the first peak of the punch at 1/12 s: 1.3 - 0.2 = 1.1. Half
    /// the time is half the way round the square, the opposite corner. The last comparison has no
    /// tolerance, as leftovers would add up over repeated effects.
    /// </summary>
    [Fact]
    public void Punch_shake_and_a_closed_path_end_exactly_where_they_began()
    {
        var walker = Objects.New("Walker").At(1, 1).Transform;
        thing.Object.At(0.1f, 0.7f).Scaled(1.3f);
        thing.PunchScale(-0.2f, 1, vibrations: 6, elasticity: 0.3f);
        thing.ShakePosition(20, 1);
        walker.TweenPath([new(1, 1, 0), new(5, 1, 0), new(5, 5, 0), new(1, 5, 0)], 1, closed: true).Eased(Ease.Linear);
        StartAndPlay(1f / 12);
        Assert.Equal(1.1f, thing.LocalScale.X, 1e-3f);
        Assert.InRange(Vector3.Distance(thing.Position, new(0.1f, 0.7f, 0)), 1, 20);
        Play(5f / 12);
        Assert.Equal(0, Vector3.Distance(walker.Position, new(5, 5, 0)), 0.01f);
        Play(0.5f);
        Assert.Equal((new(0.1f, 0.7f, 0), new(1.3f), new(1, 1, 0)), (thing.Position, thing.LocalScale, walker.Position));
    }

    /// <summary>
    /// From 0 to 340 the shorter way is 20 back, so halfway is 350. The spin does not reduce its
    /// 500 degrees and is at 250.
    /// </summary>
    [Fact]
    public void An_angle_goes_the_shorter_way_but_a_spin_goes_all_the_way()
    {
        var wheel = Objects.New("Wheel").Transform;
        thing.TweenEuler(new(0, 340, 0), 1).Eased(Ease.Linear);
        wheel.TweenSpin(new(0, 500, 0), 1).Eased(Ease.Linear);
        StartAndPlay(0.5f);
        Assert.Equal(350, thing.Euler.Y, 0.01f);
        Assert.Equal(250, wheel.Euler.Y, 0.01f);
    }

    /// <summary>
    /// A quarter second is a quarter of the period but an eighth of the tween, so the swing fades
    /// by 2 to the power -10 / 8. The amplitude of 50 shifts the phase by asin(1 / 50), which turns
    /// the sine at its quarter into the cosine of that shift.
    /// </summary>
    [Fact]
    public void An_elastic_period_is_counted_in_seconds()
    {
        thing.TweenX(1, 2).Eased(Ease.OutElastic, amplitude: 50, period: 1);
        StartAndPlay(0.25f);
        Assert.Equal(50 * MathF.Pow(2, -1.25f) * MathF.Cos(MathF.Asin(1f / 50)) + 1, X, 1e-2f);
    }

    /// <summary>
    /// X and Y are written to the same position, so each tween may touch only its own component,
    /// also after Y has ended at half time.
    /// </summary>
    [Fact]
    public void Tweens_of_different_parts_of_one_element_leave_each_other_alone()
    {
        Objects.New<UiRect>("Banner").With(new Image { Colour = Colour.Black }).As(out UiRect rect).As(out Image image);
        Tweens.Sequence().Append(rect.TweenAnchoredX(30, 1)).Join(rect.TweenAnchoredY(40, 0.5f)).Join(image.TweenAlpha(0.5f, 1));
        StartAndPlay(1);
        Assert.Equal((new(30, 40), Colour.Black.WithAlpha(0.5f)), (rect.AnchoredPosition, image.Colour));
    }

    /// <summary>
    /// Wraps the awaitable in a task, whose state tells success from cancelling.
    /// </summary>
    static async Task Await(Tween tween) => await tween;
}
