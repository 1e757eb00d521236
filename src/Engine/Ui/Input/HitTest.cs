/*
 * Searches canvases from the last drawn to the first, and children from last to first before their
 * parent, so the first hit is the topmost. At starts one walk per canvas; Within judges a node and
 * recurses through AmongChildren. A null from either sends the search on to what lies beneath.
 */
namespace Engine;

/// <summary>Finds what a touch lands on, by walking the UI against its drawing order.</summary>
static class HitTest
{
    public static SceneObject? At(Vector2 screenPoint)
    {
        if (!Screen.SafeArea.Contains(screenPoint)) return null;
        var layers = Canvas.InDrawingOrder;
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            var canvas = layers[i];
            if (!UiGroup.LetsTouch(canvas.Object)) continue;
            if (Within(canvas.Object, canvas.FromScreen(screenPoint), screenPoint) is { } hit) return hit;
        }
        return null;
    }

    static SceneObject? Within(SceneObject node, Vector2 point, Vector2 screenPoint, bool isInner = false)
    {
        bool takes = false, clips = false;
        ITouchFilter? filter = null;
        foreach (var component in node.ComponentList)
        {
            // Tested before IsRunning, so even a stopped canvas of this kind ends the walk here;
            // as the start node it is searched.
            if (isInner && component is Canvas { LeavesOuter: true }) return null;
            if (!component.IsRunning) continue;
            if (component is UiGroup { TakesTouches: false }) return null;
            takes |= component is Graphic { TakesTouches: true } or Control { TakesTouches: true };
            clips |= component is IClipsChildren;
            filter ??= component as ITouchFilter;
        }

        // A node that neither takes nor clips is not measured, and its children can be hit outside
        // its rectangle.
        bool inside = (takes || clips) && node.Transform is UiRect rect && rect.ContainsWorld(point);
        if (clips && !inside) return null;

        var hit = AmongChildren(node, point, screenPoint) ?? (takes && inside ? node : null);
        // Only a hit is put to the filter; a refusal discards a child's hit too.
        return hit is null || filter is null || Allows(filter, screenPoint) ? hit : null;
    }

    static SceneObject? AmongChildren(SceneObject node, Vector2 point, Vector2 screenPoint)
    {
        for (int i = node.ChildList.Count - 1; i >= 0; i--)
        {
            var child = node.ChildList[i];
            if (child.ActiveInScene && Within(child, point, screenPoint, isInner: true) is { } hit) return hit;
        }
        return null;
    }

    static bool Allows(ITouchFilter filter, Vector2 screenPoint)
    {
        try
        {
            return filter.Takes(screenPoint, Camera.Main);
        }
        catch (Exception error)
        {
            Log.Exception(error, filter);
            // A filter that throws counts as consent, so the hit stands.
            return true;
        }
    }
}
