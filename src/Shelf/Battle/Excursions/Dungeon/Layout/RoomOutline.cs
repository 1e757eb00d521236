namespace Game;

/// <summary>Stands on the root of a room template, at the south-west corner of its plan.</summary>
public sealed class RoomOutline : Component
{
    public RoomPlan Plan = null!;

    /// <summary>For each doorway of the plan, what stands there when it leads somewhere, and the wall when it does not.</summary>
    public List<(SceneObject Passage, SceneObject Wall)> Doorways = [];

    /// <summary>Round the whole plan, on the ground.</summary>
    public Bounds Bounds
    {
        get
        {
            var corner = Transform.Position;
            return Bounds.Between(corner, corner + new Vector3(Plan.Size.X, 0, Plan.Size.Y) * RoomPlan.CellSize);
        }
    }

    public bool Covers(Vector3 point) => Plan.Covers(point - Transform.Position);

    public void SetDoorway(int index, bool isOpen) =>
        (Doorways[index].Passage.Active, Doorways[index].Wall.Active) = (isOpen, !isOpen);
}
