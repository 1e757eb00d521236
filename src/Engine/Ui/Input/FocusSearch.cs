namespace Engine;

/// <summary>Chooses where the focus may rest and where it goes next.</summary>
public static class FocusSearch
{
    /// <summary>How much more a pixel beside the line of travel counts than one along it.</summary>
    const float SidewaysCost = 4;

    /// <summary>Of two controls in the line of travel, the better centred one wins.</summary>
    const float OffCentreCost = 0.05f;

    public static bool CanHold(Control control) =>
        control is { Focusable: true, TakesTouches: true, Reacts: true }
        && control.InParents<FocusScope>() is { Enabled: true }
        && (control.IsReachable || CanBeScrolledTo(control));

    public static Control? Start() => Best(default(Vector2), static (control, _) =>
    {
        var scope = control.InParents<FocusScope>();
        if (control == scope?.Last) return -2;
        if (control == scope?.First) return -1;
        var centre = Vector2.Abs(control.UiRect.ScreenCentre - new Vector2(0, Screen.Height));
        return centre.X + centre.Y * SidewaysCost;
    });

    /// <summary>The main button of what lies on top: the one that is named so, or the only one there is beside the way out.</summary>
    public static Control? Obvious()
    {
        (Control? Other, Control? Exit, int Others) found = default;
        foreach (var control in UiInput.Running)
        {
            if (!control.Focusable || control.InParents<FocusScope>() is not { } scope || !CanHold(control)) continue;
            if (scope.IsOpenChoice) return null;
            if (control == scope.First) return control;
            if (control == scope.Exit) found.Exit = control;
            else found = (control, found.Exit, found.Others + 1);
        }
        return found.Others switch { 0 => found.Exit, 1 => found.Other, _ => null };
    }

    public static Control? Next(Control from, Vector2 direction) =>
        Best((from, direction), static (control, move) => Cost(move.from, control, move.direction));

    static float Cost(Control from, Control to, Vector2 direction)
    {
        var between = to.UiRect.ScreenCentre - from.UiRect.ScreenCentre;
        var (fromSize, toSize) = (Pixels(from.UiRect), Pixels(to.UiRect));
        var (along, across) = direction.X != 0 ? (0, 1) : (1, 0);
        float ahead = Vector2.Dot(between, direction), aside = MathF.Abs(between[across]);
        bool isAhead = ahead > MathF.Max(fromSize[along], toSize[along]) / 2;
        if (to == from || !isAhead || IsPastEdge(to, along)) return float.PositiveInfinity;

        float detour = LeavesList(from, to) || DropsOffBar(from, to, along) ? Screen.Size[along] : 0;
        return ahead + detour + MathF.Max(0, aside - (fromSize[across] + toSize[across]) / 2) * SidewaysCost + aside * OffCentreCost;
    }

    /// <summary>Across the way that it scrolls, a list offers only what it shows: a step down must not wind it back by three pages.</summary>
    static bool IsPastEdge(Control to, int axis) =>
        to.InParents<ScrollView>() is { } list && list != to && !Scrolls(list, axis) && !list.Window.ContainsScreen(to.UiRect.ScreenCentre);

    /// <summary>A list is walked to its end before the focus leaves it for the bar that hides its next entry.</summary>
    static bool LeavesList(Control from, Control to) => from.InParents<ScrollView>() is { } list && !to.Object.IsWithin(list.Object);

    /// <summary>A bar that floats over a list is walked to its end too, whichever entry happens to be passing beneath it.</summary>
    static bool DropsOffBar(Control from, Control to, int axis) =>
        to.InParents<ScrollView>() is { } list && !Scrolls(list, axis)
        && !from.Object.IsWithin(list.Object) && list.Window.ContainsScreen(from.UiRect.ScreenCentre);

    static bool Scrolls(ScrollView list, int axis) => axis == 0 ? list.Horizontal : list.Vertical;

    static Vector2 Pixels(UiRect rect) => rect.WorldArea.Size * (rect.Canvas?.Scale ?? 1);

    static Control? Best<T>(T state, Func<Control, T, float> cost)
    {
        (Control? Control, float Cost) best = (null, float.PositiveInfinity);
        foreach (var control in UiInput.Running)
            if (control.Focusable && cost(control, state) is var price && price < best.Cost && CanHold(control)) best = (control, price);
        return best.Control;
    }

    static bool CanBeScrolledTo(Control control)
    {
        if (!UiGroup.LetsTouch(control.Object)) return false;
        bool isHidden = false;
        for (var outer = control.Outer; outer is not null; outer = outer.Outer)
        {
            if (outer is not ScrollView { Reacts: true } list) continue;
            isHidden |= !list.Window.ContainsScreen(control.UiRect.ScreenCentre);
            if (isHidden && Touches.TopAt(list.Window.ScreenCentre)?.IsWithin(list.Object) == true) return true;
        }
        return false;
    }
}
