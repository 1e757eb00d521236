namespace Engine.Tests;

/// <summary>A canvas of 1080 x 1920 units on a screen of half as many pixels, and short ways to fill it.</summary>
public abstract class UiTest : EngineTest
{
    protected List<string> Heard { get; } = [];

    protected static SceneObject Box(string name, float width = 0, float height = 0)
    {
        var box = Objects.New<UiRect>(name);
        box.UiRect.SetSize(width, height);
        return box;
    }

    protected static SceneObject Stretched(string name)
    {
        var box = Box(name);
        box.UiRect.SetAnchors(Vector2.Zero, Vector2.One);
        return box;
    }

    protected static SceneObject Cover() => Stretched("Cover").With(new Image());

    /// <summary>Builds it inside a canvas of its own and wakes both.</summary>
    protected static SceneObject Show(Func<SceneObject> build, int order = 0) =>
        Objects.Build(() => Box("Canvas").With(new Canvas { Order = order }).Holding(build())).Children[0];

    protected static void Near(Vector2 expected, Vector2 actual, float within = 0.01f) =>
        Assert.True(Vector2.Distance(expected, actual) <= within, $"Expected {expected}, but it is {actual}.");

    /// <summary>A button that tells <see cref="Heard"/> its name when it is clicked.</summary>
    protected SceneObject Clicker(string name, float width = 200, float height = 100)
    {
        var box = Box(name, width, height);
        box.Add<Button>().Clicked.Add(() => Heard.Add(name));
        return box;
    }

    protected void Listen(Signal signal, string word) => signal.Add(() => Heard.Add(word));

    /// <summary>Asserts what was heard since the last time.</summary>
    protected void Hear(params string[] words)
    {
        Assert.Equal(words, Heard);
        Heard.Clear();
    }

    /// <summary>A window of 400 x 500 onto a column of buttons "0", "1", ..., each 100 high.</summary>
    protected SceneObject ListOf(int count)
    {
        var content = Box("Content", 400).With(new Column()).With(new Fit { Vertical = true });
        content.Holding(Enumerable.Range(0, count).Select(i => Clicker($"{i}", 400)));
        content.UiRect.AnchorMin = content.UiRect.AnchorMax = content.UiRect.Pivot = Alignment.Top.Anchor;
        return Box("List", 400, 500).With(new Mask()).With(new ScrollView { Content = content.UiRect }).Holding(content);
    }
}
