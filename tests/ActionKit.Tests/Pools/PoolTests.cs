/*
 * Checks how pools build, lend, take back and give up their objects. An object goes out inactive,
 * its user activates it, and deactivating it is what returns it; the helper Out does the first two
 * steps in one. Most rules concern the moment an object becomes free again and who cleans up when
 * pools, templates or copies change. Sleeper records whether an object has ever woken, and its
 * instances are counted to find leftovers.
 */
namespace ActionKit.Tests;

public class PoolTests : EngineTest
{
    static readonly Template Crate = new(() => Objects.New("Crate").With(new Sleeper()));

    readonly SimplePool pool = Objects.New("Pool").Add(new SimplePool { Builder = Crate, Size = 2 });

    [Fact]
    public void Objects_come_inactive_and_unwoken_from_a_holder_named_after_the_template()
    {
        Assert.Empty(pool.Objects);
        // The pool was empty until this first call, and asking for 3 makes it grow past its size
        // of 2.
        var taken = pool.Take(3);

        Assert.Equal(3, taken.Distinct().Count());
        Assert.All(taken, item => Assert.False(item.Active || item.Require<Sleeper>().Woke));
        Assert.Equal(taken, Objects.Named(SimplePool.NamePrefix + "Crate")!.Children);
    }

    [Fact]
    public void A_pool_that_may_not_grow_runs_out_until_something_comes_back()
    {
        pool.MayGrow = false;
        var (first, second) = (Out(pool), Out(pool));
        Assert.Null(pool.Take());

        first.Active = false;
        // With no other object and no right to grow, the pool gives this one back in the very
        // frame of its return.
        Assert.Same(first, Out(pool));

        Objects.DestroyNow(second);
        // A destroyed object no longer counts towards the size, so there is room for a new one.
        Assert.True(pool.Take().IsLive());
    }

    [Fact]
    public void An_object_is_free_again_in_the_frame_after_its_return_and_also_if_nobody_activated_it()
    {
        var (blinking, forgotten) = (Out(pool), pool.Take());
        blinking.Active = false;
        // A pool that may grow builds a third object instead of reusing one returned in this
        // frame. After a step it is free, as is the one taken but never activated.
        Assert.NotSame(blinking, Out(pool));

        Step();
        Assert.Equal([blinking, forgotten!], pool.Take(2));
    }

    [Fact]
    public void After_a_change_of_template_the_old_objects_finish_their_life_and_never_come_again()
    {
        var (flying, waiting) = (Out(pool), pool.Take());
        pool.Template = Objects.New("Barrel").Inactive();
        Step();
        // The active crate may finish, while the inactive one is destroyed with its template's
        // replacement.
        Assert.True(flying.ActiveInScene && waiting!.IsDestroyed);

        flying.Active = false;
        Step();
        Assert.All(pool.Take(4), item => Assert.Equal("Barrel", item.Name));
    }

    [Fact]
    public void Sharing_pools_draw_on_the_same_objects_which_outlive_them()
    {
        pool.ShareWaiting = true;
        var other = Objects.Copy(pool.Object).Require<SimplePool>();
        var item = Out(pool);
        Objects.DestroyNow(pool.Object);
        item.Active = false;
        Step();

        // The item went out from a pool that has since been destroyed, yet it comes back through
        // the other one.
        Assert.Same(item, other.Take());
        Assert.Equal(2, other.Objects.Count);
    }

    [Fact]
    public void Pools_that_come_and_go_with_templates_of_their_own_leave_no_objects_behind()
    {
        pool.ShareWaiting = true;
        for (int i = 0; i < 5; i++)
        {
            var copy = Objects.Copy(pool.Object).Require<SimplePool>();
            // Each copy gets a template of its own, so the objects made from it serve nobody once
            // that pool is gone. The single Sleeper left at the end is the first pool's template.
            copy.Template = Objects.Copy(copy.Template!, copy.Object);
            copy.Fill();
            Objects.Destroy(copy.Object);
            Step(2);
        }
        Assert.Same(pool.Template, Assert.Single(Objects.All<Sleeper>(inactiveToo: true)).Object);
    }

    [Fact]
    public void A_copy_of_a_filled_pool_has_none_of_its_objects()
    {
        pool.NestUnderSelf = true;
        Out(pool);
        Assert.Equal(2, pool.Object.Children.Count);
        Assert.Empty(Objects.Copy(pool.Object).Children);
    }

    [Fact]
    public void A_prewarming_pool_gives_at_once_and_stops_at_its_size()
    {
        (pool.Size, pool.PrewarmOverFrames, pool.MayGrow) = (9, true, false);
        // Five are wanted before prewarming had a frame to run, so they are built on demand and
        // count towards the 9.
        Assert.Equal(5, pool.Take(5).Count);
        Step(10);
        Assert.Equal(9, pool.Objects.Count);
    }

    [Fact]
    public void Only_expiry_ends_a_life_and_a_listener_can_call_it_off()
    {
        var life = pool.Take()!.Require<PooledObject>();
        int ends = 0;
        life.Lifetime = 1;
        life.LifeEnded.Add(() => ends++);
        life.Object.Active = true;
        Play(0.9f);
        life.Object.Active = false;
        // Switching off and on restarts the lifetime, so 0.9 + 0.9 seconds end nothing, but
        // another 0.2 brings this life to 1.1.
        life.Object.Active = true;
        Play(0.9f);
        Assert.Equal(0, ends);
        Play(0.2f);
        Assert.Equal((1, false), (ends, life.Object.Active));

        // The listener runs while the life is ending and can still stop the deactivation, so the
        // end is counted and the object stays active.
        life.LifeEnded.Add(life.CancelLifetime);
        life.Object.Active = true;
        Play(3);
        Assert.Equal((2, true), (ends, life.Object.Active));
    }

    [Fact]
    public void A_multi_pool_takes_in_turn_from_those_that_are_on()
    {
        var barrels = pool.Object.Add(new SimplePool { Template = Objects.New("Barrel").Inactive() });
        var both = pool.Object.Add(new MultiPool { Pools = [pool, barrels] });
        Assert.Equal(["Crate", "Barrel"], [Out(both).Name, Out(both).Name]);
        // Pools are switched by the name of their template; with crates off, each turn falls to
        // the barrels.
        both.SetEnabled("Crate", false);
        Assert.Equal(["Barrel", "Barrel"], [Out(both).Name, Out(both).Name]);
    }

    static SceneObject Out(ObjectPool from)
    {
        var item = from.Take()!;
        // Without activation the pool would count the object as free again after a step.
        item.Active = true;
        return item;
    }

    sealed class Sleeper : Script
    {
        public bool Woke { get; private set; }

        protected override void OnCreated() => Woke = true;
    }
}
