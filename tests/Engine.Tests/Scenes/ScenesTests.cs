/*
 * Checks what a scene load destroys, keeps and clears, and in which order. The constructor
 * registers the scene "next", which holds one object called "new". Objects from the diary write
 * down their callbacks, and the tests compare that record after stepping through the load.
 */
using System.Collections;

namespace Engine.Tests;

public class ScenesTests : EngineTest
{
    readonly Diary diary = new();

    public ScenesTests() => Assets.Catalogue.AddScene("next", () => diary.Object("new"));

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_wakes_and_only_marked_roots_stay()
    {
        var child = diary.Object("child");
        var old = diary.Object("old").Holding(child);
        var kept = Objects.New("Kept").Holding(Objects.New("Part"));
        kept.SurviveLoads();
        // The child is not a root, so the mark does not save it: it is destroyed with its parent
        // below.
        child.SurviveLoads();
        // Something created while the old scene is being torn down must go with it too.
        old.Require<Witness>().On("destroyed", _ => Objects.New("Litter"));

        var load = Scenes.LoadAsync("next", activate: false);
        PlayUntil(() => load.IsDone);
        // Loading without activation leaves the old scene running until ActivateAsync.
        Assert.True(old.IsLive());
        diary.Clear();
        Finish(load.Scene!.ActivateAsync());

        // The old objects get one more frame, are switched off and destroyed from the parent down,
        // and only then is the new one created.
        diary.Shows("child.frame old.frame old.off child.off old.destroyed child.destroyed new.created new.on new.started");
        // The kept object is alive but does not count among the roots of the new scene.
        Assert.Equal("new", Assert.Single(Scenes.Active.Roots).Name);
        Assert.NotNull(Objects.Named("Part"));
        Assert.Null(Objects.Named("Litter"));
    }

    [Fact]
    public void A_scratch_array_holds_nothing_of_the_last_scene()
    {
        var scratch = Scenes.Scratch<SceneObject?>(2);
        scratch[1] = Objects.New("Old");

        var load = Scenes.LoadAsync("next");
        PlayUntil(() => load.IsDone);

        // The array in hand is emptied, so code may hold on to it across loads.
        Assert.All(scratch, Assert.Null);
    }

    [Fact]
    public void A_routine_waits_for_a_load_and_an_unknown_address_fails_it()
    {
        var loader = Objects.New("Loader").Add<Plain>();
        // Otherwise the load would destroy the object that runs the routine waiting for it.
        loader.Object.SurviveLoads();

        loader.Run(Load("nowhere"));
        loader.Run(Load("next"));
        Step(2);
        diary.Clear();
        Step();

        // The new scene has its frame before the routine goes on. The routine with the unknown
        // address does not continue, and its error leaves the other one alone.
        diary.Shows("new.frame in:next");
        ExpectError("\"nowhere\"");

        IEnumerator Load(string address)
        {
            yield return Scenes.LoadAsync(address);
            diary.Note($"in:{Scenes.Active.Address}");
        }
    }

    sealed class Plain : Script;
}
