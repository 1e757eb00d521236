namespace Screens;

/// <summary>Keeps an arrow at the edge of its rectangle for every pointed object that the camera does not see.</summary>
public sealed class PointersController : Script
{
    /// <summary>Kept free at each edge: the pointers keep clear of the bars above and of the buttons below.</summary>
    float up, right, bottom, left;

    readonly Dictionary<PointedObject, Pointer> spawned = [];
    readonly List<(PointType Type, Pointer Pointer)> spare = [];

    public static SceneObject Build() => Ui.Box("Pointers").Stretched()
        .With(new PointersController { up = 170, bottom = SkillHud.Height, left = 10, right = 10 });

    /// <summary>Puts a pointer as near as it may go to a place in the viewport, or hides it when that place is in sight.</summary>
    public void Place(Pointer pointer, Vector2 viewport)
    {
        pointer.Object.Active = viewport.X is < 0 or > 1 || viewport.Y is < 0 or > 1;
        if (!pointer.Object.Active) return;

        var (area, half) = (UiRect.Size, pointer.UiRect.Size / 2);
        var lowest = (half + new Vector2(left, bottom)) / area;
        var highest = Vector2.One - (half + new Vector2(right, up)) / area;
        var held = Vector2.Max(lowest, Vector2.Min(viewport, highest));
        pointer.UiRect.AnchoredPosition = (held - new Vector2(0.5f)) * area;
        pointer.Rotate(float.RadiansToDegrees(MathF.Atan2(viewport.Y - held.Y, viewport.X - held.X)));
    }

    protected override void OnLateFrame(float dt)
    {
        if (Camera.Main is not { } camera || !ServiceLocator.TryGetManager(out PointersManager? manager)) return;
        for (int i = 0; i < manager.PointedObjects.Count; i++)
        {
            var target = manager.PointedObjects[i];
            if ((spawned.GetValueOrDefault(target) ?? SpawnPointer(manager, target)) is { } pointer)
                Place(pointer, camera.WorldToViewport(target.Transform.Position).XY);
        }
    }

    Pointer? SpawnPointer(PointersManager manager, PointedObject target)
    {
        if (manager.Config.GetPointerPrefabReference(target.PointType) is not { IsValid: true } template) return null;
        target.OnDisabled.Add(OnPointerDisabled);
        return spawned[target] = TakeSpare(target.PointType) ?? Objects.Create<Pointer>(Assets.Load(template), Object);
    }

    Pointer? TakeSpare(PointType type)
    {
        var entry = spare.Find(entry => entry.Type == type);
        spare.Remove(entry);
        return entry.Pointer;
    }

    void OnPointerDisabled(PointedObject target)
    {
        target.OnDisabled.Remove(OnPointerDisabled);
        if (!spawned.Remove(target, out var pointer) || !pointer.IsLive()) return;
        pointer.Object.Active = false;
        spare.Add((target.PointType, pointer));
    }
}
