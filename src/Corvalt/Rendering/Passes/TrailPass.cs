using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Draws all trails as ribbons that face the camera: one call for those that cover, one for those that glow.</summary>
sealed class TrailPass(Device device) : IDisposable
{
    readonly Shader shader = new(device.Gl, "Ribbon");
    readonly Geometry square = Geometry.Square(device);
    readonly List<Instance> pieces = [];

    public void Draw(in View view)
    {
        view.Use(shader);
        DrawThose(glowing: false, view.Eye);
        DrawThose(glowing: true, view.Eye);
    }

    public void Dispose()
    {
        shader.Dispose();
        square.Dispose();
    }

    // Taken from both neighbours, so that two pieces meet without a gap in a bend.
    static Vector3 SideAt(ReadOnlySpan<TrailPoint> points, int i, Vector3 eye)
    {
        var along = points[Math.Min(i + 1, points.Length - 1)].Position - points[Math.Max(i - 1, 0)].Position;
        return Vector3.Cross(along, eye - points[i].Position).Normalized * (points[i].Width / 2);
    }

    void DrawThose(bool glowing, Vector3 eye)
    {
        pieces.Clear();
        for (int i = 0; i < Trail.Running.Count; i++)
            if (Trail.Running[i].Glows == glowing) AddPieces(Trail.Running[i].Points, eye);
        shader.Set("glows", glowing ? 1f : 0f);
        device.Draw(square, square.IndexCount, CollectionsMarshal.AsSpan(pieces));
    }

    void AddPieces(ReadOnlySpan<TrailPoint> points, Vector3 eye)
    {
        for (int i = 1; i < points.Length; i++)
        {
            var (from, to, side) = (points[i - 1], points[i], SideAt(points, i, eye));
            pieces.Add(new(
                new(from.Position, side.X), new(to.Position, side.Y), new(SideAt(points, i - 1, eye), side.Z),
                from.Colour, to.Colour.AsVector()));
        }
    }
}
