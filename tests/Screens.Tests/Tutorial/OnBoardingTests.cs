/*
 * Drives OnBoardingContext by hand with one element at a time. Attend introduces context and
 * element to each other, the test adds its listeners, and only then is StartOnBoarding called, or
 * the first lesson would go unheard. Elements and listeners write into one list, whose order shows
 * who is told first.
 */
namespace Screens.Tests;

/// <summary>The order of the lessons, and the elements that the real training ground does not show.</summary>
public class OnBoardingTests : EngineTest
{
    readonly List<string> told = [];

    [Fact]
    public void Lessons_follow_one_another_and_tell_those_who_take_part()
    {
        var context = Attend(["A", "B", "C"], new Pupil(told, "A", "C"));
        context.OnBoardingStateChanged.Add(state => told.Add($"now {state.Name}"));
        context.LastStateEnded.Add(() => told.Add("over"));

        context.StartOnBoarding();
        // Two calls lead from A to C and the third ends the lessons; the fourth must add nothing,
        // so "over" appears once.
        for (int i = 0; i < 4; i++) context.TriggerNextState();

        Assert.Equal(["in A", "now A", "out A", "now B", "in C", "now C", "out C", "over"], told);
    }

    [Fact]
    public void The_hint_to_turn_the_window_goes_a_moment_after_it_is_wide()
    {
        Screen.Resize(540, 960);
        var hint = Objects.New("Hint").Add(new DeviceOrientationOnBoard { States = ["Turn"], SecondsBeforeStateChange = 1 });
        var context = Attend(["Turn", "Go"], hint);
        context.OnBoardingStateChanged.Add(state => told.Add(state.Name));
        Assert.False(hint.Object.Active);

        context.StartOnBoarding();
        // Two narrow seconds must not count: the one second runs from the resize, so 0.9 is too
        // early and 1.1 is enough.
        Play(2);
        Screen.Resize(960, 540);
        Play(0.9f);
        Assert.Equal((true, "Turn"), (hint.Object.Active, told[^1]));

        Play(0.2f);
        Assert.Equal((false, "Go"), (hint.Object.Active, told[^1]));
    }

    static OnBoardingContext Attend(string[] lessons, IOnBoardingElement element)
    {
        var context = Objects.New("Context").Add(new OnBoardingContext());
        context.Initialize(new() { OnBoardingStates = [.. lessons.Select(name => new OnBoardingState(name))] }, [element]);
        element.Initialize(context);
        return context;
    }

    sealed class Pupil(List<string> told, params string[] lessons) : IOnBoardingElement
    {
        public IReadOnlyList<string> OnBoardingStatesTargets => lessons;
        public void Initialize(OnBoardingContext context) { }
        public void EnterState(OnBoardingState state) => told.Add($"in {state.Name}");
        public void ExitState(OnBoardingState state) => told.Add($"out {state.Name}");
    }
}
