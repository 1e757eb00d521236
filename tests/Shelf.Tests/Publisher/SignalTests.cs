/*
 * Checks the rules by which signals and buses call their listeners: order, tags, changes during a
 * firing, deferred firing and choice by event class. Listeners add words to Heard, so one string
 * shows who was called, how often and in what order. SafeFire only queues a firing, and the queue
 * is worked off by the library's tick.
 */
namespace Shelf.Tests;

using OrvennaGames.PlexaCore;

public sealed class SignalTests : LibraryTest
{
    readonly Signal signal = new();

    [Fact]
    public void A_listener_counts_once_for_each_tag_and_hears_only_its_own()
    {
        Action all = Says("all"), tagged = Says("tagged");
        signal.Add(all);
        // Already added, so this neither makes a second entry nor turns the lasting one into a
        // single use.
        signal.Once(all);
        signal.Add(1, tagged);
        signal.Add(1, tagged);
        signal.Add(2, tagged);
        signal.AddFirst(Says("first"));

        signal.Fire();
        // Untagged listeners hear a tagged firing too, whereas a plain Fire does not reach tagged
        // ones.
        signal.Fire(1);
        AssertHeard("first all first all tagged");

        // Removes the entry for tag 1 only; the same listener under tag 2 is still heard in the
        // firing of 2.
        signal.Remove(tagged, 1);
        signal.Fire(1);
        signal.Fire(2);
        signal.RemoveAll(2);
        signal.Fire(2);
        AssertHeard("first all first all tagged first all");
    }

    [Fact]
    public void Listeners_that_come_and_go_during_a_firing_neither_skip_nor_repeat_anyone()
    {
        void Leaves()
        {
            Heard.Add("leaves");
            signal.Remove(Leaves);
        }
        Action early = Says("early"), late = Says("late");
        signal.Add(Leaves);
        signal.Add(() =>
        {
            Heard.Add("invites");
            signal.AddFirst(early);
            signal.Add(late);
        });
        // The one after Leaves is not skipped by its removal. A listener added at the end is still
        // reached in this firing; one added at the front waits for the next.
        signal.Fire();
        AssertHeard("leaves invites late");

        // Empties the list in the middle of the firing, so the listener added after it is not
        // reached.
        signal.Add(() => signal.RemoveAll());
        signal.Add(Says("never"));
        signal.Fire();
        AssertHeard("early invites late");
    }

    [Fact]
    public void A_nested_firing_ends_the_outer_one_and_a_disposed_signal_is_deaf()
    {
        // The nested firing calls the second listener, and the outer one then stops, so "once" is
        // heard one time. The entry must be gone before its call, or it would fire itself without
        // end.
        signal.Once(() => signal.Fire());
        signal.Add(Says("once"));
        signal.Fire();
        // Still queued when the signal is disposed, and therefore dropped at the tick.
        signal.SafeFire();
        signal.Dispose();
        signal.Add(Says("never"));
        Tick();
        AssertHeard("once");
        Assert.False(signal.HasListeners());
    }

    [Fact]
    public void Deferred_firings_merge_only_when_they_carry_nothing()
    {
        var pairs = new Signal<int, string>();
        pairs.Add((number, word) => Heard.Add(word + number));
        signal.Add(Says("plain"));
        for (int i = 0; i < 2; i++)
        {
            signal.SafeFire();
            pairs.SafeFire(i, "pair");
        }
        // Nothing is heard before the tick. Then the two plain firings have become one, while both
        // pairs arrive with their own values.
        AssertHeard("");
        Tick();
        AssertHeard("plain pair0 pair1");
    }

    [Fact]
    public void A_bus_picks_listeners_by_the_exact_class_of_the_event()
    {
        var bus = new Bus<Exception>();
        void Any(Exception error) => Heard.Add("any");
        void Typed(Exception error) => Heard.Add("typed");
        bus.Add(Any);
        bus.Add<ArgumentException>(Typed);
        // A listener has one entry on a bus, so this second class is ignored and Typed stays with
        // ArgumentException.
        bus.Add<FormatException>(Typed);

        // The class of the object decides, not the type argument. ArgumentNullException below does
        // not reach Typed, although it derives from ArgumentException.
        bus.Fire<Exception>(new ArgumentException("exact"));
        bus.Fire(new ArgumentNullException("derived", innerException: null));
        bus.Fire(new FormatException());
        AssertHeard("any typed any any");

        // Removes the entry although it was made for the other class.
        bus.Remove<FormatException>(Typed);
        bus.Fire(new ArgumentException("exact"));
        AssertHeard("any");
    }
}
