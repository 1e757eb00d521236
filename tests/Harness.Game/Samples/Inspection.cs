using System.Text.RegularExpressions;

namespace Harness;

/// <summary>Finds what a player could not read or could not press in a popup or a screen.</summary>
public static partial class Inspection
{
    /// <summary>A label shrinks until its text fits; below this share of its size the text needs more room or fewer words.</summary>
    const float SmallestShare = 0.55f;

    /// <summary>Pixels by which rounding and outlines may cross an edge.</summary>
    const float Tolerance = 2;

    /// <summary>Seconds in which a list glides to the control in focus.</summary>
    const float Glide = 0.6f;

    static readonly Vector2[] Directions = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    static Rect Window => new(Vector2.Zero, Screen.Size);

    /// <summary>One line for each fault. Looking for the way of the keys scrolls the lists.</summary>
    public static List<string> Faults(Script shown)
    {
        if (shown.IsDestroyed) return ["It has closed by itself."];
        Layout.AllNow();

        // A guide that points at something offers nothing else.
        var offered = shown.InChildren<SpotTouchBlocker>()?.Object ?? shown.Object;
        var controls = offered.AllInChildren<Control>().Where(IsOffered).ToList();
        return
        [
            .. from label in shown.AllInChildren<Label>()
               where label.IsRunning && label.Text is not "" && IsVisible(label)
               let fault = FaultOf(label)
               where fault is not null
               select $"\"{label.Text}\" {fault} ({label.Object}).",
            .. from control in controls
               where !Scrolls(control) && !Holds(Window, OnScreen(control.UiRect, control.UiRect.Area))
               select $"{control.Object} reaches out of the window.",
            .. from button in controls.OfType<Button>()
               where !Sounds(button)
               select $"{button.Object} makes no sound.",
            .. from control in controls.Except(ReachedByKeys()).Where(IsOffered)
               select Scrolls(control) || control.IsReachable
                   ? $"No arrow key leads to {control.Object}."
                   : $"{control.Object} is covered by {Touches.TopAt(control.TouchPoint)}.",
        ];
    }

    /// <summary>
    /// Only what sinks takes a press. A spot of a guide sounds as the button that it presses, and a card when it is taken, by whomever.
    /// </summary>
    static bool Sounds(Button button) => button is TranslatingButton || button.Get<AbilityCardElement>() is not null
        || button.Object.GetAll<ButtonLook>() is var looks && looks.TrueForAll(look => look.Face is null || look.Sound.IsValid);

    static string? FaultOf(Label label)
    {
        var text = OnScreen(label.UiRect, label.TextArea);
        if (Unfinished().IsMatch(label.Text)) return "is a term or a pattern, not a text";
        if (label.ShownSize < label.Size * SmallestShare) return $"is squeezed to {label.ShownSize / label.Size:P0} of its size";
        if (PlatesUnder(label).Any(plate => !Holds(OnScreen(plate, plate.Area), text))) return "sticks out of its plate";
        if (!Scrolls(label)) return Holds(Window, text) || label.InParents<Mask>() is not null ? null : "reaches out of the window";

        // A list may hide its entries along the way that it scrolls, but not across.
        var list = label.InParents<ScrollView>()!;
        var room = OnScreen(list.Window, list.Window.Area);
        bool isCut = (!list.Horizontal && !Holds(room, text, axis: 0)) || (!list.Vertical && !Holds(room, text, axis: 1));
        return isCut && list.Object.Parent?.InParents<ScrollView>() is null ? "is cut by the edge of its list" : null;
    }

    /// <summary>The backed rows and columns that place it. What is pinned to a plate may hang over its edge on purpose.</summary>
    static IEnumerable<UiRect> PlatesUnder(Label label)
    {
        var node = label.Object;
        while (node.Get<LayoutItem>() is not { Ignored: true } && node.Parent?.Get<LayoutGroup>() is { } group)
        {
            node = group.Object;
            if (node.Get<Image>() is not null) yield return node.UiRect;
        }
    }

    static HashSet<Control> ReachedByKeys()
    {
        HashSet<Control> reached = [];
        Stack<Control> ahead = [];
        Reach(FocusSearch.Start());
        while (ahead.TryPop(out var control))
        {
            if (control.IsDestroyed) continue;
            if (Scrolls(control) && !control.IsReachable)
            {
                ScrollView.Reveal(control.UiRect);
                EngineTest.Play(Glide, Glide / 6);
            }
            foreach (var direction in Directions) Reach(FocusSearch.Next(control, direction));
        }
        return reached;

        void Reach(Control? control)
        {
            if (control is not null && reached.Add(control)) ahead.Push(control);
        }
    }

    public static bool Scrolls(Component part) => part.Object.Parent?.InParents<ScrollView>() is not null;

    /// <summary>Whether a press on it does something, and it looks so.</summary>
    public static bool IsOffered(Control control) =>
        control is { Reacts: true, TakesTouches: true, Focusable: true } && GroupsOver(control).All(group => group.TakesTouches);

    public static bool IsVisible(Label label) => label.Alpha > 0 && GroupsOver(label).All(group => group.Alpha > 0);

    static IEnumerable<UiGroup> GroupsOver(Component part)
    {
        for (var node = part.Object; node is not null; node = node.Parent)
            if (node.Get<UiGroup>() is { IsRunning: true } group) yield return group;
    }

    static Rect OnScreen(UiRect space, Rect area)
    {
        var (one, other) = (space.ToScreen(area.Min), space.ToScreen(area.Max));
        return new(Vector2.Min(one, other), Vector2.Abs(other - one));
    }

    static bool Holds(Rect outer, Rect inner) => Holds(outer, inner, axis: 0) && Holds(outer, inner, axis: 1);

    static bool Holds(Rect outer, Rect inner, int axis) =>
        inner.Min[axis] >= outer.Min[axis] - Tolerance && inner.Max[axis] <= outer.Max[axis] + Tolerance;

    /// <summary>A place that nothing was filled into, as "{0}", or a term that no language has, as "shop.title".</summary>
    [GeneratedRegex(@"\{\d|^[a-z]\w+(\.[A-Za-z][\w-]*)+$")]
    private static partial Regex Unfinished();
}
