/*
 * Checks when destroying, loading and releasing take effect, with a template that writes its life
 * events into a diary. The constructor registers that template as "manager" before a test runs.
 * Finish drives the engine until a task is done and hands on its error.
 */
namespace Engine.Tests;

public class AssetsTests : EngineTest
{
    readonly Diary diary = new();

    public AssetsTests() => Assets.Catalogue.AddTemplate("manager", () => diary.Object("new"));

    [Fact]
    public void What_was_destroyed_before_a_load_began_is_gone_when_it_ends()
    {
        Assets.Load<Template>("manager");
        Objects.Destroy(diary.Object("old"));
        // Destroy has only marked the object so far: its off and destroyed entries come after this
        // clearing, and must come before the first entry of "new".
        diary.Clear();

        Finish(Replace());

        diary.Shows("old.off old.destroyed new.created new.on new.started");

        static async Task Replace() => Objects.Create(await Assets.LoadAsync<Template>("manager"));
    }

    [Fact]
    public void A_release_breaks_nothing_in_use_and_never_reloads_a_configuration()
    {
        Assets.Catalogue.AddConfig<List<int>>("numbers", "numbers.json", _ => "[1]");
        var template = Assets.Load<Template>("manager");
        Assets.Load<List<int>>("numbers").Add(2);

        Assets.Release<Template>("manager");
        Assets.Release<List<int>>("numbers");

        Assert.Equal("new", Objects.Create(template).Name);
        Assert.NotSame(template, Assets.Load<Template>("manager"));
        // The added 2 survives only if the same list comes back; reading the JSON again would give
        // just 1.
        Assert.Equal([1, 2], Assets.Load<List<int>>("numbers"));
    }

    [Fact]
    public void An_address_of_another_kind_fails_the_task_and_not_the_call()
    {
        // No exception may leave this line; the error waits in the task until Finish.
        var load = Assets.LoadAsync<SceneDefinition>("manager");

        var error = Assert.Throws<ContentException>(() => Finish(load));

        Assert.Equal("Address \"manager\": expected a SceneDefinition, found Template.", error.Message);
    }
}
