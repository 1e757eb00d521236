namespace ActionKit;

public partial class Weapon
{
    /// <summary>Degrees by which it points above its aim, to lob.</summary>
    public float Elevation;

    /// <summary>What it turns to and shoots at; written by its handler or its own auto-aim. Without one it stays as it is.</summary>
    public Aim Aim { get; set; }

    void TurnToAim()
    {
        if (Aim.From(Transform.Position) is var direction && direction != Vector3.Zero)
            Transform.Rotation = Quaternion.FromEuler(-Elevation, direction.Yaw, 0);
    }
}
