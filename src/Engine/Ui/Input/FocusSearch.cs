namespace Engine;

/// <summary>Chooses where the focus may rest and where it goes next.</summary>
public static class FocusSearch
{
    /// <summary>How much more a pixel beside the line of travel counts than one along it.</summary>
    const float SidewaysCost = 4;

    /// <summary>
    /// To the side, what stands in the same row wins over what is nearer but above or below, by this share of the screen.
    /// </summary>
    const float LeavingRowCost = 0.35f;

    /// <summary>How much further aside than ahead a step may lead: beyond the last of a row there is nothing.</summary>
    const float WidestTurn = 6, WidestTurnToSide = 2;

    /// <summary>Of two controls in the line of travel, the better centred one wins.</summary>
    const float OffCentreCost = 0.05f;

    /// <summary>What a step up or down costs more when it leaves a grid, as a part of the screen's height.</summary>
    const float OutOfGrid = 0.1f;

    /// <summary>A share of another control's area: less is a side button, as the "i" in the corner of a card.</summary>
    const float SmallShare = 0.11f;

    /// <summary>A share of the area of what stands behind it. With more, it is no side button but stands in a row of its own.</summary>
    const float LesserShare = 0.25f;

    /// <summary>So many times nearer, a side button is what the step was meant for.</summary>
    const float MuchNearer = 2;

    /// <summary>How far a neighbour may be that takes the place of a control that is gone, as a part of the screen's height.</summary>
    const float Neighbourhood = 0.25f;

    public static bool CanHold(Control control) =>
        control is { Focusable: true, TakesTouches: true, Reacts: true }
        && control.InParents<FocusScope>() is { Enabled: true }
        && (control.IsReachable || CanBeScrolledTo(control));

    /// <summary>
    /// Where the focus appears on what lies on top: where it was, or at what stands there now, or on the main button, or at the top left;
    /// on something in view if there is anything. Whoever has taken something goes on to the next that can be taken. By itself the focus
    /// goes neither to a neighbour that closes the page, nor, while there is another, to what <see cref="Control.IsOnlyByChoice"/>.
    /// </summary>
    public static Control? Start() => Best(default(Vector2), static (control, _) =>
    {
        const float Unwelcome = 1e7f, OutOfView = 1e6f, Away = 1e5f;
        var scope = control.InParents<FocusScope>();
        if (scope is null || !control.Reacts) return float.PositiveInfinity;

        if (scope.IsTaking && Offers(control)) return WayToGift(control, scope) - Away;

        float hidden = (control.IsReachable ? 0 : OutOfView) + (scope.Welcomes(control) ? 0 : Unwelcome);
        if (scope.Last == control) return hidden;
        float gap = DistanceTo(control, scope.Place);
        float reach = scope.Last is { } last && !scope.Welcomes(last) ? Away : Screen.Height * Neighbourhood;
        if (scope.Last is not null && scope.Exit != control && gap < reach && control.Object.IsWithin(scope.Remains)) return hidden + gap;
        if (scope.First == control) return hidden + Away;
        var fromCorner = Vector2.Abs(control.UiRect.ScreenCentre - new Vector2(0, Screen.Height));
        return hidden + (scope.Exit == control ? 3 : 2) * Away + fromCorner.X + fromCorner.Y * SidewaysCost;
    });

    /// <summary>Something can be taken there, or on the page of that tab.</summary>
    public static bool Offers(Control control) =>
        control is { Gives: true, Reacts: true } && control.Get<TabLook>() is not { IsChosen: true };

    /// <summary>
    /// For a focus that has taken something: the next gift, once that is no gift any more. From a tab it goes into the page.
    /// </summary>
    public static Control? NextGift(Control current) =>
        current.InParents<FocusScope>() is not { IsTaking: true } scope || Offers(current) || scope.Last is { } last && Offers(last) ? null
        : Best(scope, static (control, scope) =>
            Offers(control) && control.InParents<FocusScope>() == scope && !(IsTab(control) && IsTab(scope.Last))
                ? WayToGift(control, scope) : float.PositiveInfinity);

    /// <summary>For a focus that came by itself: what was meant has come back, or something has moved into its place.</summary>
    public static Control? Better(Control current)
    {
        if (current.InParents<FocusScope>() is not { } scope || (scope.IsTaking && Offers(current))) return null;
        if ((scope.Last ?? scope.First) is { IsReachable: true } meant && scope.Welcomes(meant) && CanHold(meant)) return meant;
        return scope.Last is not null && Touches.ControlAt(scope.Place) is { Focusable: true } heir && heir.InParents<FocusScope>() == scope
            && heir.Object.IsWithin(scope.Remains) && scope.Welcomes(heir) && CanHold(heir) ? heir : null;
    }

    /// <summary>The main button of what lies on top: the one that is named so, or the only one there is beside the way out.</summary>
    public static Control? Obvious() => OnlyMeant() is { IsOnlyByChoice: false } obvious ? obvious : null;

    static Control? OnlyMeant()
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

    /// <summary>
    /// A small button that stands before a larger one is passed by, unless it is much nearer: then the step was meant for it.
    /// </summary>
    public static Control? Next(Control from, Vector2 direction)
    {
        var next = Best((from, direction), static (control, move) => Cost(move.from, control, move.direction));
        if (next is null || !IsLess(next, from, SmallShare)) return next;

        float reach = MuchNearer * Cost(from, next, direction);
        return Best((from, direction, next, reach), static (control, move) =>
            !IsLess(control, move.from, SmallShare) && IsSideButton(move.next, control)
            && GapAside(move.next, control, move.direction) == 0
            && Cost(move.from, control, move.direction) is var cost && cost < move.reach ? cost : float.PositiveInfinity) ?? next;
    }

    /// <summary>A page is emptied before its neighbour is opened.</summary>
    static float WayToGift(Control gift, FocusScope scope) =>
        DistanceTo(gift, scope.Place) + (gift.IsReachable ? 0 : Screen.Height) + (IsTab(gift) ? 2 * Screen.Width : 0);

    static bool IsTab(Control? control) => control?.Get<TabLook>() is not null;

    static float Cost(Control from, Control to, Vector2 direction)
    {
        var between = to.UiRect.ScreenCentre - from.UiRect.ScreenCentre;
        var (fromSize, toSize) = (Pixels(from.UiRect), Pixels(to.UiRect));
        var (along, across) = direction.X != 0 ? (0, 1) : (1, 0);
        float ahead = Vector2.Dot(between, direction), aside = MathF.Abs(between[across]), gapAside = GapAside(from, to, direction);
        float widestGap = ahead * (along == 0 ? WidestTurnToSide : WidestTurn);
        bool isAhead = ahead > MathF.Max(fromSize[along], toSize[along]) / 2 && gapAside < widestGap;
        if (to == from || !isAhead || IsPastEdge(to, along) || IsBehind(from, to, direction)) return float.PositiveInfinity;
        if (gapAside > 0 && DropsOffColumn(from, to, direction)) return float.PositiveInfinity;

        float detour = LeavesList(from, to) || DropsOffBar(from, to, along) ? Screen.Size[along] : 0;
        if (LeavesGrid(from, to, along)) detour += Screen.Height * OutOfGrid;
        if (along == 0 && gapAside > 0) detour += LeavingRowCost * Screen.Width;
        return ahead + detour + gapAside * SidewaysCost + aside * OffCentreCost;
    }

    /// <summary>How far it lies outside the lane that the control sweeps on its way.</summary>
    static float GapAside(Control from, Control to, Vector2 direction)
    {
        int across = direction.X != 0 ? 1 : 0;
        float aside = MathF.Abs((to.UiRect.ScreenCentre - from.UiRect.ScreenCentre)[across]);
        return MathF.Max(0, aside - (Pixels(from.UiRect)[across] + Pixels(to.UiRect)[across]) / 2);
    }

    internal static bool IsSideButton(Control control, Control beside) => IsLess(control, beside, LesserShare);

    static bool IsLess(Control control, Control beside, float share)
    {
        var (size, other) = (Pixels(control.UiRect), Pixels(beside.UiRect));
        return size.X * size.Y < other.X * other.Y * share;
    }

    /// <summary>
    /// Across the way that it scrolls, a list offers only what it shows: a step down must not wind it back by three pages.
    /// </summary>
    static bool IsPastEdge(Control to, int axis) =>
        to.InParents<ScrollView>() is { } list && list != to && !Scrolls(list, axis) && !list.Window.ContainsScreen(to.UiRect.ScreenCentre);

    /// <summary>What a list hides beyond its edge comes into view within the list, and that lies the other way.</summary>
    static bool IsBehind(Control from, Control to, Vector2 direction) =>
        to.InParents<ScrollView>() is { } list && !from.Object.IsWithin(list.Object)
        && !list.Window.ContainsScreen(to.UiRect.ScreenCentre) && !list.Window.ContainsScreen(from.UiRect.ScreenCentre)
        && Vector2.Dot(list.Window.ScreenCentre - from.UiRect.ScreenCentre, direction) <= 0;

    /// <summary>A list is walked to its end before the focus leaves it for the bar that hides its next entry.</summary>
    static bool LeavesList(Control from, Control to) => from.InParents<ScrollView>() is { } list && !to.Object.IsWithin(list.Object);

    /// <summary>A grid's last row comes before what lies beneath the grid, even if it is short and stands in the middle.</summary>
    static bool LeavesGrid(Control from, Control to, int axis) =>
        axis == 1 && from.InParents<Grid>() is { } grid && !to.Object.IsWithin(grid.Object);

    /// <summary>Down a column of tabs the last is the end: one step too many must not press on into the page beside it.</summary>
    static bool DropsOffColumn(Control from, Control to, Vector2 direction) =>
        direction.Y < 0 && from.InParents<Grid>() is { Columns: 1 } column && !to.Object.IsWithin(column.Object);

    /// <summary>A bar that floats over a list is walked to its end too, whichever entry happens to be passing beneath it.</summary>
    static bool DropsOffBar(Control from, Control to, int axis) =>
        to.InParents<ScrollView>() is { } list && !Scrolls(list, axis)
        && !from.Object.IsWithin(list.Object) && list.Window.ContainsScreen(from.UiRect.ScreenCentre);

    static bool Scrolls(ScrollView list, int axis) => axis == 0 ? list.Horizontal : list.Vertical;

    /// <summary>Almost nothing for the one that lies there.</summary>
    static float DistanceTo(Control control, Vector2 pixel)
    {
        var away = Vector2.Abs(control.UiRect.ScreenCentre - pixel);
        return Vector2.Max(away - Pixels(control.UiRect) / 2, default).Length() + away.Length() * OffCentreCost;
    }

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

            // Beyond the edge, or beneath a bar that floats over the list.
            var centre = control.UiRect.ScreenCentre;
            isHidden |= !list.Window.ContainsScreen(centre) || Touches.TopAt(centre)?.IsWithin(list.Object) != true;
            if (isHidden && Touches.TopAt(list.Window.ScreenCentre)?.IsWithin(list.Object) == true) return true;
        }
        return false;
    }
}
