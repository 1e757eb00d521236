/*
 * Sends XP and BigXP items flying to the picker through their movers; SetTarget ignores the call
 * for one already following a live target.
 */
using ActionKit;

namespace Game;

/// <summary>Calls all the experience on the field.</summary>
public sealed class MagnetPickable : PickableItem
{
    public static void CallExperience(Transform to)
    {
        // Without a type marker the comparison gets null, so that mover is skipped.
        foreach (var mover in Objects.All<PickableObjectMover>())
            if (mover.Get<PickableItemTypeMarker>()?.Type is PickableItemType.XP or PickableItemType.BigXP)
                mover.SetTarget(to);
    }

    protected override void Pick(SceneObject picker) => CallExperience(picker.Transform);
}
