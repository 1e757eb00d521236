/*
 * Checks in which order objects and their scripts are created, switched on, started and destroyed.
 * Trees are built by a Template or by Objects.Build, and witnesses in them write each call into a
 * Diary, whose Shows compares the notes in order. The calls come as created for the whole tree,
 * then on, and with the next frame started and frame; a second activation skips created and
 * started.
 */
namespace Engine.Tests;

public class ActivationTests : EngineTest
{
    readonly Diary diary = new();

    [Fact]
    public void A_tree_stands_whole_and_in_place_before_it_wakes()
    {
        var parent = Objects.New("Parent").At(1, 0);
        // The note is taken in the very first call, so it proves that the last child, the parent
        // and the position are already in place. The result is 5 and not 6, as the position given
        // is in the world and not relative to the parent at 1.
        var first = diary.Witness("a").On("created", a => diary.Note($"{a.Object.Children[1]}@{a.Transform.Position.X}"));
        var template = new Template(() => Objects.New("a")
            .With(first)
            .Holding(diary.Object("b").Holding(diary.Object("c")), diary.Object("d")));

        Objects.Create(template, parent, new Vector3(5, 0, 0));

        diary.Shows("a.created Parent/a/d@5 b.created c.created d.created a.on b.on c.on d.on");
    }

    [Fact]
    public void What_is_created_inactive_sleeps_and_a_reused_object_starts_only_once()
    {
        var template = new Template(() => diary.Object("a").Inactive());
        var pooled = Objects.Create(template);
        // An object that has never been active is destroyed without a single call, not even
        // destroyed.
        Objects.Destroy(Objects.Create(template));
        Step();
        diary.Shows("");

        pooled.Active = true;
        // Setting the same state again must not wake the object twice.
        pooled.Active = true;
        Step();
        diary.Shows("a.created a.on a.started a.frame");

        pooled.Active = false;
        pooled.Active = true;
        Step();
        diary.Shows("a.off a.on a.frame");
    }

    [Fact]
    public void A_disabled_component_is_created_and_nothing_more()
    {
        var witness = diary.Witness("a");
        // Disabled before it joins the object, the script hears of its creation and destruction
        // but not of on, off, started or frame.
        witness.Enabled = false;
        var host = Objects.New("Host").With(witness);
        Step();
        Objects.DestroyNow(host);

        diary.Shows("a.created a.destroyed");
    }

    [Fact]
    public void A_script_that_hides_its_object_while_waking_is_deactivated_and_the_rest_wait()
    {
        var hider = diary.Witness("a").On("on", a => a.Object.Active = false);
        var root = Objects.Build(() => Objects.New("a").With(hider).Holding(diary.Object("b")));
        Step();
        // The child has been created with the tree, but it is not switched on, since its parent
        // went off first.
        diary.Shows("a.created b.created a.on a.off");

        // Replaces the action that hides the object, which would otherwise switch it off again on
        // the next activation.
        hider.On("on", _ => { });
        root.Active = true;
        Step();
        diary.Shows("a.on b.on a.started b.started a.frame b.frame");
    }

    [Fact]
    public void A_child_switched_on_by_its_waking_parent_wakes_once()
    {
        Objects.Build(() => Objects.New("a")
            .With(diary.Witness("a").On("created", a => a.Object.Children[0].Active = true))
            .Holding(diary.Object("b").Inactive()));

        // The child wakes at once when its parent switches it on, before the parent's own turn,
        // and is then passed over when the tree wakes.
        diary.Shows("a.created b.created b.on a.on");
    }

    [Fact]
    public void An_object_follows_the_state_of_its_new_parent()
    {
        var child = diary.Object("a");
        diary.Clear();

        child.SetParent(Objects.New("Shelf").Inactive());
        child.SetParent(null);

        diary.Shows("a.off a.on");
        // Without a parent the object becomes a root again, at the end of the active scene's list.
        Assert.Same(child, Scenes.Active.Roots[^1]);
    }

    [Fact]
    public void A_callback_that_throws_stops_no_other()
    {
        var faulty = diary.Witness("a").On("created", _ => throw new InvalidOperationException("one"));
        faulty.On("frame", _ => throw new InvalidOperationException("two"));
        // Both scripts sit on one object, so a failure that got out of the first would keep the
        // call from the second.
        Objects.Build(() => Objects.New("Host").With(faulty).With(diary.Witness("b")));
        Step();

        diary.Shows("a.created b.created a.on b.on a.started b.started a.frame b.frame");
        ExpectError("one");
        ExpectError("two");
    }

    [Fact]
    public void Neither_a_specimen_nor_the_remains_of_a_failed_builder_are_in_the_world()
    {
        Assert.NotNull(new Template(() => diary.Object("a")).Peek<Witness>());
        // The builder fails after it has made an object, because that object has no Signal to hand
        // out; what it made has to vanish with it.
        Assert.Throws<ContentException>(() => Objects.Build(() => diary.Object("b").As(out Signal _)));
        Step();

        diary.Shows("");
        Assert.Empty(Objects.All<Witness>(inactiveToo: true));
        Assert.Empty(Scenes.Active.Roots);
    }

    [Fact]
    public void Switching_pooled_objects_on_and_off_makes_no_garbage()
    {
        var template = new Template(() => Objects.New("Shot").With(new Flyer()).Holding(Objects.New("Glow").With(new Flyer())));
        SceneObject[] pool = [.. Enumerable.Range(0, 40).Select(_ => Objects.Create(template))];

        // The first round warms up whatever is allocated once, so that the measured one shows the
        // lasting cost.
        Churn();

        Assert.Equal(0, Garbage.Of(Churn));

        void Churn()
        {
            for (int frame = 0; frame < 20; frame++)
            {
                // Each object is on for two frames and off for two, shifted by its index, so after
                // the first frame 10 of the 40 go on and 10 go off in every frame, along with
                // their children.
                for (int i = 0; i < pool.Length; i++) pool[i].Active = (i + frame) % 4 < 2;
                Step();
            }
        }
    }

    sealed class Flyer : Script
    {
        protected override void OnFrame(float dt) => Transform.Translate(Vector3.Forward * dt);
    }
}
