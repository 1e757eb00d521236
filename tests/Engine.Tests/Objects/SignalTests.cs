/*
 * Checks the order in which a signal calls its listeners and how it bears changes and exceptions
 * while it is being raised.
 */
namespace Engine.Tests;

public class SignalTests : EngineTest
{
    readonly Diary diary = new();
    readonly Signal signal = new();

    [Fact]
    public void Wired_listeners_run_first_and_outlast_the_removal_of_all_others()
    {
        signal.Add(() => diary.Note("late"));
        signal.AddFixed(Wired);
        signal.Raise();
        diary.Shows("wired late");

        // Neither Remove nor RemoveAll reaches a fixed listener, so "wired" is heard once more.
        signal.Remove(Wired);
        signal.RemoveAll();
        signal.Raise();
        diary.Shows("wired");

        void Wired() => diary.Note("wired");
    }

    [Fact]
    public void A_listener_may_leave_bring_another_or_throw_during_a_raise()
    {
        signal.Add(Once);
        signal.Add(() => diary.Note("second"));

        signal.Raise();
        signal.Raise();

        // The listener added during the first raise waits for the second, and the exception does
        // not keep "second" from its turn.
        diary.Shows("once second second third");
        ExpectError("faulty");

        void Once()
        {
            diary.Note("once");
            signal.Remove(Once);
            signal.Add(() => diary.Note("third"));
            throw new InvalidOperationException("faulty");
        }
    }
}
