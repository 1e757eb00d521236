namespace Engine;

/// <summary>Painted triangles, made by a <see cref="MeshBuilder"/> and never changed. Seen from outside they run clockwise.</summary>
public sealed class Mesh : Asset
{
    internal Mesh() { }

    public ReadOnlyMemory<MeshVertex> Vertices { get; internal init; }
    public ReadOnlyMemory<int> Indices { get; internal init; }

    /// <summary>The same shapes welded shut, with far fewer points: what outlines and shadows are drawn from.</summary>
    public ReadOnlyMemory<HullVertex> Hull { get; internal init; }

    /// <summary>The triangles of the hull: outlined shapes first, and among these the bulky ones before legs and horns.</summary>
    public ReadOnlyMemory<int> HullIndices { get; internal init; }

    public int BulkIndexCount { get; internal init; }
    public int OutlinedIndexCount { get; internal init; }
    public Bounds Bounds { get; internal init; }
    public int TriangleCount => Indices.Length / 3;
}

public readonly record struct MeshVertex(Vector3 Position, Vector3 Normal, Colour Colour, float Glow);

/// <summary>A corner, and the way it moves when its shape swells into an outline.</summary>
public readonly record struct HullVertex(Vector3 Position, Vector3 Outward);
