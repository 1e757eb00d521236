/*
 * Checks how scene objects and scripts come to their end, whether at once through DestroyNow, at
 * the end of the frame, or after a delay. Where order matters, witnesses note their callbacks in
 * one diary, and plans hung on them destroy or move things from inside a callback. Such a test
 * clears the notes of the setup first, sets off the ending, and compares the rest as one string,
 * so a missing, doubled or misplaced callback fails it.
 */
namespace Engine.Tests;

public class DestructionTests : EngineTest
{
    readonly Diary diary = new();

    [Fact]
    public void A_destroyed_tree_lives_to_the_end_of_the_frame_and_then_ends_in_order()
    {
        var child = diary.Object("b");
        var root = diary.Object("a").Holding(child);
        Step();
        child.LifeToken.Register(() => diary.Note("token"));
        root.Require<Witness>().On("frame", _ =>
        {
            Objects.Destroy(root);
            // The second call must add nothing: the expected notes hold a single ending per
            // object.
            Objects.Destroy(root);
            Assert.True(child.IsLive() && child.IsDying);
            Assert.Same(child, Objects.Named("b"));
        });
        diary.Clear();

        Step();

        // Frames run child first here because "b" was made first, but the ending goes from the
        // parent down. Both are off before the token fires, and it fires before the first
        // "destroyed".
        diary.Shows("b.frame a.frame a.off b.off token a.destroyed b.destroyed");
        Assert.Null(child.Require<Witness>().Live());
        Assert.Empty(Objects.All<Witness>(inactiveToo: true));
    }

    [Fact]
    public void A_delay_counts_scaled_time()
    {
        var doomed = Objects.New("Doomed");
        Clock.Scale = 0.5f;
        Objects.Destroy(doomed, 1);

        // At half speed 1.9 s count as 0.95, short of the delay of 1; 0.2 s more make 1.05.
        Play(1.9f);
        Assert.True(doomed.IsLive());
        Play(0.2f);
        Assert.False(doomed.IsLive());
    }

    [Fact]
    public void A_destroyed_object_keeps_its_last_values_and_takes_no_new_ones()
    {
        var parent = Objects.New("Parent").At(10, 0);
        var child = Objects.New("Child", parent).At(1, 0);

        Objects.DestroyNow(child);
        child.Transform.Position = Vector3.Zero;
        child.Name = "Other";
        child.Add(diary.Witness("late"));

        Assert.Equal(("Child", new Vector3(11, 0, 0)), (child.Name, child.Transform.Position));
        Assert.Empty(parent.Children);
        // Not even "late.created" may appear.
        diary.Shows("");
    }

    [Fact]
    public void Destroying_from_inside_a_deactivation_still_deactivates_everything_first()
    {
        // This runs while "b" still waits for its own "off", so the destruction has to let the
        // deactivation finish.
        var host = Objects.New("Host").With(diary.Witness("a").On("off", a => Objects.DestroyNow(a.Object))).With(diary.Witness("b"));
        diary.Clear();

        host.Active = false;

        diary.Shows("a.off b.off a.destroyed b.destroyed");
    }

    [Fact]
    public void An_object_hung_into_a_dying_tree_gets_its_whole_ending()
    {
        var guest = diary.Object("b");
        var host = Objects.New("Host").With(diary.Witness("a").On("destroyed", a => guest.SetParent(a.Object)));
        diary.Clear();

        Objects.DestroyNow(host);

        diary.Shows("a.off a.destroyed b.off b.destroyed");
        Assert.True(guest.LifeToken.IsCancellationRequested);
    }

    [Fact]
    public void A_component_can_end_alone_and_take_others_with_it_in_the_same_frame()
    {
        var other = diary.Object("b");
        var host = Objects.New("Host");
        // The second Destroy is asked for while endings are already being carried out, yet "b"
        // must still end within this step.
        var witness = host.Add(diary.Witness("a").On("frame", a => Objects.Destroy(a)).On("destroyed", _ => Objects.Destroy(other)));
        diary.Clear();

        Step();

        diary.Shows("b.started a.started b.frame a.frame a.off a.destroyed b.off b.destroyed");
        Assert.True(host.IsLive() && !witness.IsLive());
        Assert.Null(host.Get<Witness>());
    }
}
