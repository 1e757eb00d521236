namespace ActionKit.Tests;

/// <summary>A canvas over a camera that looks down on the origin as the battle's does.</summary>
public abstract class HudTest : EngineTest
{
    protected HudTest()
    {
        Objects.New("Camera").At(0, 20, -14).With(new Camera()).Transform.LookAt(Vector3.Zero);
        Hud = Objects.Build(() => Box("Hud").With(new Canvas()));
    }

    protected SceneObject Hud { get; }

    protected static SceneObject Box(string name, float width = 0, float height = 0)
    {
        var box = Objects.New<UiRect>(name);
        box.UiRect.SetSize(width, height);
        return box;
    }

    protected T Show<T>(Func<SceneObject> build) where T : class => Objects.Build(build, Hud).Require<T>();

    protected Vector2 Over(Vector3 point) => Camera.Main!.WorldToCanvas(point, Hud.Require<Canvas>());
}
