using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>What all passes share: the context, the buffer that instances stream through, and the count of draw calls.</summary>
sealed unsafe class Device : IDisposable
{
    /// <summary>After so many a software renderer is told to paint, which its other threads do while this one places the next.</summary>
    const int TrianglesForFlush = 12_000;

    readonly uint instances, noVertices;
    readonly Instance[] nothing = [default];
    int waitingTriangles;

    public Device()
    {
        instances = Gl.GenBuffer();
        noVertices = Gl.GenVertexArray();
        IsSoftware = Gl.IsSoftware();
        if (IsSoftware) NativeHeap.KeepFreedPages();
    }

    public GL Gl { get; } = OpenGl.Connect();
    public bool IsSoftware { get; }
    public int DrawCalls { get; set; }

    /// <summary>
    /// Drivers finish a shader only at its first use. While this holds, an empty draw uses it too, on a thing of no size.
    /// </summary>
    public bool IsRehearsing { get; set; } = true;

    /// <summary>Lets the bound vertex array read instances.</summary>
    public void AttachInstances()
    {
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        Instance.Attach(Gl, perInstance: true);
    }

    public void Draw(Geometry geometry, int indexCount, ReadOnlySpan<Instance> batch, int firstIndex = 0)
    {
        if (batch.IsEmpty && IsRehearsing) batch = nothing;
        if (batch.IsEmpty || indexCount == 0) return;
        Gl.BindVertexArray(geometry.VertexArray);
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances);
        Gl.BufferData(BufferTargetARB.ArrayBuffer, batch, BufferUsageARB.StreamDraw);
        DrawBound(indexCount, batch.Length, firstIndex);
    }

    /// <summary>With the vertex array and the buffers as they are.</summary>
    public void DrawBound(int indexCount, int instanceCount = 1, int firstIndex = 0)
    {
        void* first = (void*)(firstIndex * sizeof(uint));
        Gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedInt, first, (uint)instanceCount);
        DrawCalls++;
        waitingTriangles += indexCount / 3 * instanceCount;
        if (waitingTriangles >= TrianglesForFlush) Flush();
    }

    /// <summary>Lets a software renderer begin on what it has been given. A graphics card knows best when to.</summary>
    public void Flush()
    {
        waitingTriangles = 0;
        if (IsSoftware) Gl.Flush();
    }

    /// <summary>Runs the current program once for every pixel of the current target.</summary>
    public void Cover()
    {
        Gl.BindVertexArray(noVertices);
        Gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    public void Dispose()
    {
        Gl.DeleteBuffer(instances);
        Gl.DeleteVertexArray(noVertices);
        Gl.Dispose();
    }
}
