using ActionKit;

namespace Game;

/// <summary>Points for the battle's buildings.</summary>
public sealed class PointsPickable : PickableItem
{
    public int Points = 1;

    protected override void Pick(SceneObject picker) => LevelBus.Raise(new PointsEvent(Points));
}
