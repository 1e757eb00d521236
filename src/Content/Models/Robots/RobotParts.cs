namespace Content;

/// <summary>What all robots are built with. Each has a "Body" that jumps as a whole and a "Top" that is turned to the aim.</summary>
static class RobotParts
{
    public const uint Steel = 0x8793B8, Glass = 0x141A33;

    /// <summary>Turns a round shape to lie from left to right.</summary>
    public static readonly Vector3 Across = new(0, 0, 90);

    /// <summary>Turns an outline to be seen from the side, with its x forwards.</summary>
    public static readonly Vector3 Profile = new(0, -90, 0);

    /// <summary>A round limb from one point to another.</summary>
    public static MeshBuilder Rod(
        this MeshBuilder m, Paint paint, Vector3 from, Vector3 to, float width, float taper = 1, int segments = 8) =>
        m.Cylinder(paint, (from + to) / 2, new(width, Vector3.Distance(from, to), width), Along(to - from), segments, taper: taper);

    /// <summary>The same, square and armoured.</summary>
    public static MeshBuilder Beam(this MeshBuilder m, Paint paint, Vector3 from, Vector3 to, float width, float taper = 1) =>
        m.Box(paint, (from + to) / 2, new(width, Vector3.Distance(from, to), width), Along(to - from), bevel: width / 5, taper: taper);

    /// <summary>A tube that points forwards.</summary>
    public static MeshBuilder Barrel(this MeshBuilder m, Paint paint, Vector3 at, float width, float length) =>
        m.Cylinder(paint, at, new(width, length, width), Rig.Forwards, segments: 12);

    public static SceneObject Figure(string name, AnimationGraph moves, params SceneObject[] parts) =>
        Objects.New(name).Holding(Objects.New("Body").Holding(parts)).With(new Animator { Graph = moves });

    public static SceneObject Top(float height, params SceneObject[] parts) => Objects.New("Top").At(0, height).Holding(parts);

    public static SceneObject Muzzle(string side, float z, float y = 0) => Objects.New($"Muzzle{side}").At(0, y, z);

    static Vector3 Along(Vector3 way) => Quaternion.FromTo(Vector3.Up, way.Normalized).Euler;
}
