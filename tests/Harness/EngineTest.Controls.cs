using Xunit;

namespace Harness;

// Works the UI as a player does: through the pointer and the keys, so that whatever covers a control stops the test too.
public partial class EngineTest
{
    /// <summary>
    /// Clicks the control of that name, or of that end of a path ("Shop/Close"). It is scrolled into view if need be, and a page that has
    /// only just come by itself is read first.
    /// </summary>
    public void Press(string name) => Press(Reachable(name));

    public void Press(Control control)
    {
        Reach(control);
        for (int frame = 0; frame < 2 / FrameTime && !Intent.Hears(control.InParents<FocusScope>(), control); frame++) Step();

        // Where the pointer was only left lying, the player comes to it anew.
        if (Touches.ControlAt(Hands.State.Pointer) == control) PointAt(-Vector2.One);
        ClickAt(control.TouchPoint);
    }

    /// <summary>Clicks whatever lies at that pixel.</summary>
    public void ClickAt(Vector2 screenPoint)
    {
        PointAt(screenPoint);
        Hands.Tap(Key.MouseLeft);
    }

    public void PointAt(Vector2 screenPoint)
    {
        Hands.State.Pointer = screenPoint;
        Step();
    }

    /// <summary>Drags from the middle of the object by that many canvas units, y up. Without a release the button stays down.</summary>
    public void Drag(string name, Vector2 by, float seconds = 0.2f, bool release = true)
    {
        var rect = Uncovered(name);
        var start = rect.Get<Control>()?.TouchPoint ?? rect.ScreenCentre;
        var way = by * (rect.Canvas?.Scale ?? 1);
        PointAt(start);
        Hands.Hold(Key.MouseLeft);
        Step();

        int frames = Math.Max(1, Maths.RoundToInt(seconds / FrameTime));
        for (int i = 1; i <= frames; i++) PointAt(start + way * i / frames);
        if (release) LiftFinger();
    }

    public void LiftFinger()
    {
        Hands.Release(Key.MouseLeft);
        Step();
    }

    /// <summary>Turns the wheel over the object and waits for the glide. Negative notches go down the list.</summary>
    public void Scroll(string name, float notches)
    {
        PointAt(Uncovered(name).ScreenCentre);
        Hands.State.Wheel = notches;
        Play(1);
    }

    /// <summary>Types into the field that has the keyboard.</summary>
    public void Type(string text)
    {
        Assert.True(TextField.IsTyping, "No text field has the keyboard; press one first.");
        Hands.State.Text = text;
        Step();
    }

    static List<UiRect> Shown(string name)
    {
        Layout.AllNow();
        var named = Objects.All<UiRect>(inactiveToo: true).FindAll(rect => IsCalled(rect.Object, name.Split('/')));
        var shown = named.FindAll(rect => rect.Object.ActiveInScene);
        if (shown.Count > 0) return shown;

        string others = string.Join(", ", Objects.All<Control>().Where(c => c.IsReachable).Select(c => c.Object.Name).Distinct());
        throw new Xunit.Sdk.XunitException($"\"{name}\" is {(named.Count > 0 ? "inactive" : "missing")}. Within reach: {others}.");
    }

    // The names before the last may be any of its parents, in order.
    static bool IsCalled(SceneObject target, string[] path)
    {
        if (target.Name != path[^1]) return false;
        int left = path.Length - 1;
        for (var node = target.Parent; node is not null && left > 0; node = node.Parent)
            if (node.Name == path[left - 1]) left--;
        return left == 0;
    }

    static Control Reachable(string name)
    {
        var controls = Shown(name).Select(rect => rect.InChildren<Control>()).OfType<Control>().ToList();
        Assert.True(controls.Count > 0, $"\"{name}\" holds no control.");
        return controls.Find(control => control.IsReachable) ?? controls[^1];
    }

    static void Reach(Control control)
    {
        Layout.AllNow();
        if (!control.IsReachable && control.Object.Parent?.InParents<ScrollView>() is not null)
        {
            ScrollView.Reveal(control.UiRect);
            Play(1);
        }
        Assert.True(control.Reacts, $"\"{control.Object}\" is not interactable.");
        Assert.True(control.IsReachable, Obstacle(control.Object, control.TouchPoint));
    }

    static UiRect Uncovered(string name)
    {
        var shown = Shown(name);
        return shown.Find(rect => Touches.TopAt(rect.ScreenCentre)?.IsWithin(rect.Object) == true)
            ?? throw new Xunit.Sdk.XunitException(Obstacle(shown[^1].Object, shown[^1].ScreenCentre));
    }

    static string Obstacle(SceneObject target, Vector2 screenPoint) => Touches.TopAt(screenPoint) is { } top && !target.IsWithin(top)
        ? $"\"{target}\" is covered by \"{top}\"."
        : $"\"{target}\" takes no touch at {screenPoint}: it is off the screen, clipped, or lets touches through.";
}
