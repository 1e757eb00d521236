using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>
/// Draws many small meshes in one call: a call costs as much as copying their corners side by side, each with the numbers of its instance.
/// </summary>
sealed class Medley<TCorner> : IDisposable where TCorner : unmanaged
{
    /// <summary>The most corners, of all its instances together, with which a mesh is better off here than in a call of its own.</summary>
    const int Small = 600;

    readonly Device device;
    readonly uint vertexArray, cornerBuffer, instanceBuffer, indexBuffer;
    readonly List<TCorner> corners = [];
    readonly List<Instance> instances = [];
    readonly List<int> indices = [];

    /// <param name="attributes">The sizes of a corner's own attributes.</param>
    public Medley(Device device, params ReadOnlySpan<int> attributes)
    {
        this.device = device;
        var gl = device.Gl;
        vertexArray = gl.GenVertexArray();
        gl.BindVertexArray(vertexArray);
        indexBuffer = gl.NewBuffer<int>(BufferTargetARB.ElementArrayBuffer, []);
        cornerBuffer = gl.NewBuffer<TCorner>(BufferTargetARB.ArrayBuffer, []);
        gl.Attributes(0, perInstance: false, attributes);
        instanceBuffer = gl.NewBuffer<Instance>(BufferTargetARB.ArrayBuffer, []);
        Instance.Attach(gl, perInstance: false);
    }

    /// <summary>False for none and for what is too large.</summary>
    public bool TryAdd(ReadOnlySpan<TCorner> mesh, ReadOnlySpan<int> triangles, ReadOnlySpan<Instance> members, bool mirrored)
    {
        if (members.IsEmpty || mesh.Length * members.Length > Small) return false;
        foreach (ref readonly var member in members)
        {
            int first = corners.Count;
            corners.AddRange(mesh);
            Extend(instances, mesh.Length).Fill(member);
            var added = Extend(indices, triangles.Length);
            for (int i = 0; i < added.Length; i++) added[i] = first + triangles[i];
            if (mirrored) added.Reverse();
        }
        return true;
    }

    /// <summary>What has been added since the last time.</summary>
    public void Draw()
    {
        if (indices.Count == 0 && device.IsRehearsing) TryAdd([default], [0, 0, 0], [default], mirrored: false);
        if (indices.Count == 0) return;
        var gl = device.Gl;
        gl.FrontFace(FrontFaceDirection.CW);
        gl.BindVertexArray(vertexArray);
        Fill(cornerBuffer, corners);
        Fill(instanceBuffer, instances);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, CollectionsMarshal.AsSpan(indices), BufferUsageARB.StreamDraw);
        device.DrawBound(indices.Count);
        indices.Clear();
    }

    public void Dispose()
    {
        device.Gl.DeleteVertexArray(vertexArray);
        foreach (uint buffer in (ReadOnlySpan<uint>)[cornerBuffer, instanceBuffer, indexBuffer]) device.Gl.DeleteBuffer(buffer);
    }

    static Span<T> Extend<T>(List<T> list, int by)
    {
        CollectionsMarshal.SetCount(list, list.Count + by);
        return CollectionsMarshal.AsSpan(list)[^by..];
    }

    void Fill<T>(uint buffer, List<T> list) where T : unmanaged
    {
        device.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        device.Gl.BufferData<T>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(list), BufferUsageARB.StreamDraw);
        list.Clear();
    }
}
