using ActionKit;

namespace Game.Tests;

public sealed class ComponentTests : EngineTest
{
    [Theory]
    [InlineData(0, true, 0.1f, 0.9f)]
    [InlineData(0, false, 0, 1)]
    [InlineData(-1, true, 0, 1)]
    public void A_panel_fits_a_safe_area_that_lies_on_the_screen(float left, bool conformY, float bottom, float top)
    {
        Screen.Resize(500, 1000);
        var panel = Objects.New<UiRect>("Panel").Add(new SafeAreaManager { ConformY = conformY });

        panel.ApplySafeArea(new(new(left, 100), new(500, 800)));

        Assert.Equal((new(0, bottom), new(1, top)), (panel.UiRect.AnchorMin, panel.UiRect.AnchorMax));
    }

    [Fact]
    public void A_resized_window_wakes_the_listed_objects_once_while_the_refresher_runs()
    {
        var panel = Objects.New<UiRect>("Panel").Add<SafeAreaManager>();
        var counter = Objects.New("Child").Add<SphereCollider>();
        var refresher = panel.Object.Add(new SafeAreaChildrenRefresher { SafeArea = panel, ObjectsToReload = [counter.Object] });

        Screen.Resize(300, 700);
        Step(3);
        refresher.Enabled = false;
        Screen.Resize(400, 700);
        Step();

        Assert.Equal(2, counter.Activations);
    }

    [Fact]
    public void A_safe_area_outside_the_ui_switches_itself_off()
    {
        Assert.False(Objects.New("Rock").Add<SafeAreaManager>().Enabled);
        ExpectError("requires a UI rectangle");
    }

    [Fact]
    public void A_spawner_places_a_pooled_object_and_bears_a_dry_pool()
    {
        var point = Objects.New("Point").At(1, 2, 3).Turned(0, 90, 0);
        var pool = Objects.New("Pool").Add(new SimplePool { Template = Objects.New("Spark").Inactive(), Size = 1, MayGrow = false });
        var spawner = pool.Object.Add(new PoolableObjectSpawner { Pooler = pool, SpawnPoint = point.Transform, Scale = new(2) });

        spawner.SpawnPoolableObject();
        spawner.SpawnPoolableObject();

        var spark = Assert.Single(point.Children);
        Assert.True(spark.Active);
        Assert.Equal((new(1, 2, 3), new(2)), (spark.Transform.Position, spark.Transform.LocalScale));
        Assert.Equal(1, spark.Transform.Forward.Z, tolerance: 0.001);
    }

    [Fact]
    public void Searches_take_the_first_component_of_each_object_and_mind_inactive_ones()
    {
        var root = Objects.New("Root").With(new FocusPoint()).With(new FocusPoint());
        var hidden = Objects.New("Hidden", root).With(new FocusPoint()).Inactive();
        var leaf = Objects.New("Leaf", hidden).With(new FocusPoint());
        List<FocusPoint> found = [];

        root.FindComponentsInChildren(found);

        Assert.Equal([root, hidden, leaf], found.Select(point => point.Object));
        Assert.Same(found[0], leaf.GetComponentOnlyInParent<FocusPoint>());
        Assert.Equal(4, SceneObjectExtension.GetAllObjectsInScene<FocusPoint>().Count);
    }

    [Fact]
    public void A_rectangle_beyond_a_corner_comes_just_into_view()
    {
        var tip = Objects.New<UiRect>("Tip", Objects.New<UiRect>("Canvas").With(new Canvas())).UiRect;
        tip.SetSize(100, 100);
        tip.AnchoredPosition = new(5000, -5000);

        tip.MoveToFitOnScreen();

        Assert.Equal(0, Vector2.Distance(new(Screen.Width, 0), tip.ToScreen(new(50, -50))), tolerance: 0.01);
    }
}
