/*
 * Drives the static SceneLoader through loading, preloading, switching and failing, with three
 * tiny scenes that each hold one Marker. Standing joins the names of the markers present, so a
 * scene that stays behind or vanishes shows up as a letter. The test class itself receives the
 * progress reports.
 */
using Game.Services;

namespace Shelf.Tests;

public sealed class SceneLoaderTests : EngineTest, IProgress<float>
{
    const LoadSceneMode Single = LoadSceneMode.Single, Additive = LoadSceneMode.Additive;

    readonly List<float> progress = [];

    public SceneLoaderTests()
    {
        foreach (string name in new[] { "a", "b", "c" }) Assets.Catalogue.AddScene(name, () => Objects.New(name).With(new Marker()));
        // The loader is static and its tracked scenes outlive a test, so each test begins by
        // unloading them.
        Finish(SceneLoader.UnloadAllTrackedAsync());
    }

    static string Standing => string.Concat(Objects.All<Marker>().Select(marker => marker.Object.Name));

    void IProgress<float>.Report(float value) => progress.Add(value);

    [Fact]
    public void Additive_scenes_come_and_go_alone_and_a_single_one_clears_them_all()
    {
        Finish(SceneLoader.LoadAsync("a", Single));
        Finish(SceneLoader.PreloadAsync("b", Additive));
        // A preloaded scene has no objects standing until it is activated, and even then "a" stays
        // the active one.
        Assert.Equal("a", Standing);
        Finish(SceneLoader.ActivateAsync("b"));
        Assert.Equal(("ab", "a"), (Standing, Scenes.Active.Address));

        Assert.True(Finish(SceneLoader.UnloadAsync("a")));
        Assert.False(Finish(SceneLoader.UnloadAsync("a")));
        // With "a" gone the remaining scene becomes the active one, and -1 is the progress of a
        // scene that is not loaded.
        Assert.Equal(("b", "b", -1), (Standing, Scenes.Active.Address, SceneLoader.GetProgress("a")));

        Finish(SceneLoader.LoadAsync("a", Additive));
        Finish(SceneLoader.LoadAsync("c", Single, progress: this));
        Assert.Equal("c", Standing);
        Assert.Equal([0.5f, 1, 1, 0], progress[..4]);
    }

    [Fact]
    public void A_switch_shows_its_loading_scene_and_leaves_only_the_target()
    {
        var switching = SceneLoader.SwitchAsync("a", "b", this);
        // "b" is the loading scene and must at some moment stand alone, before the target "a"
        // takes its place.
        PlayUntil(() => Standing == "b");
        Finish(switching);
        Assert.Equal("a", Standing);
        Assert.Contains(0.1f, progress);
    }

    [Fact]
    public void A_load_that_fails_leaves_nothing_behind()
    {
        Assert.Throws<TimeoutException>(() => Finish(SceneLoader.LoadAsync("a", Additive, timeout: TimeSpan.FromMilliseconds(1))));
        Assert.ThrowsAny<OperationCanceledException>(() => Finish(SceneLoader.LoadAsync("b", Additive, token: new(canceled: true))));
        Assert.Throws<ContentException>(() => Finish(SceneLoader.SwitchAsync("nowhere", "c")));
        Assert.Throws<ArgumentException>(() => Finish(SceneLoader.LoadAsync("", Single)));
        // A few more frames give a load that was given up the chance to turn up late. The failed
        // switch must also have taken its loading scene "c" away.
        Step(5);
        Assert.Equal(("", false), (Standing, SceneLoader.IsLoading));
        Assert.Equal("Scene 'a' is not preloaded.",
            Assert.Throws<InvalidOperationException>(() => Finish(SceneLoader.ActivateAsync("a"))).Message);
    }

    sealed class Marker : Script;
}
