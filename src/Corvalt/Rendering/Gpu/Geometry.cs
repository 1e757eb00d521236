/*
 * Uploads a mesh's corners and indices once into buffers of its own and records their layout in a
 * vertex array. The factory methods choose the data and the attribute sizes, and Device.Draw later
 * binds the vertex array and streams the instances in.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>Indexed triangles on the graphics card, ready to be drawn in instances.</summary>
sealed class Geometry : IDisposable
{
    /// <summary>The sizes of the attributes of a <see cref="MeshVertex"/> and of a <see cref="HullVertex"/>.</summary>
    public static readonly int[] SurfaceCorner = [3, 3, 4, 1], HullCorner = [3, 3];

    readonly GL gl;
    readonly uint vertexBuffer, indexBuffer;

    Geometry(Device device, ReadOnlySpan<byte> vertices, ReadOnlySpan<int> indices, params ReadOnlySpan<int> attributes)
    {
        gl = device.Gl;
        VertexArray = gl.GenVertexArray();
        // Bound before the index buffer, because a vertex array remembers the index buffer that is
        // bound while it is current.
        gl.BindVertexArray(VertexArray);
        indexBuffer = gl.NewBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        vertexBuffer = gl.NewBuffer(BufferTargetARB.ArrayBuffer, vertices);
        // Describes the buffer bound last, so the corners must still be bound. SurfaceCorner gives
        // locations 0 to 3 and a stride of 11 floats, 44 bytes; instances begin at location 4.
        gl.Attributes(0, perInstance: false, attributes);
        device.AttachInstances();
        IndexCount = indices.Length;
    }

    public uint VertexArray { get; }
    public int IndexCount { get; }

    public static Geometry SurfaceOf(Device device, Mesh mesh) =>
        new(device, MemoryMarshal.AsBytes(mesh.Vertices.Span), mesh.Indices.Span, SurfaceCorner);

    public static Geometry HullOf(Device device, Mesh mesh) =>
        new(device, MemoryMarshal.AsBytes(mesh.Hull.Span), mesh.HullIndices.Span, HullCorner);

    /// <summary>From -1 to 1 both ways.</summary>
    public static Geometry Square(Device device) =>
        new(device, MemoryMarshal.AsBytes<float>([-1, -1, -1, 1, 1, 1, 1, -1]), [0, 1, 2, 0, 2, 3], 2);

    /// <summary>
    /// The instance buffer stays, as it belongs to the Device.
    /// </summary>
    public void Dispose()
    {
        gl.DeleteVertexArray(VertexArray);
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
    }
}
