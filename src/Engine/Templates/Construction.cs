/*
 * Runs a builder as the current construction, during which Takes collects objects and Wire queues
 * steps instead of running them. Once the builder returns, the steps run. Run then admits the
 * survivors and refreshes activation, which Specimen leaves out; a throw destroys what was made.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Holds back the callbacks of all that a builder makes until the whole of it stands.</summary>
sealed class Construction
{
    static Construction? current;

    readonly List<SceneObject> made = [];
    readonly Queue<(SceneObject Target, Action<SceneObject> Step)> wiring = [];

    /// <summary>A builder that runs inside another one becomes part of it.</summary>
    public static T Run<T>(Func<T> build)
    {
        if (current is not null) return build();

        var construction = new Construction();
        var result = construction.Assemble(build);
        construction.Release();
        return result;
    }

    public static SceneObject Specimen(Func<SceneObject> build)
    {
        var specimen = new Construction().Assemble(build);
        if (specimen.Parent is null) specimen.Detach();
        return specimen;
    }

    public static bool Takes(SceneObject fresh)
    {
        current?.made.Add(fresh);
        return current is not null;
    }

    public static void Wire(SceneObject target, Action<SceneObject> step)
    {
        if (current is null) step(target);
        else current.wiring.Enqueue((target, step));
    }

    T Assemble<T>(Func<T> build)
    {
        var outer = current;
        current = this;
        try
        {
            // Steps run while this is still current, so whatever they wire in turn joins the queue
            // and is drained too.
            var result = build();
            while (wiring.TryDequeue(out var wire)) wire.Step(wire.Target);
            return result;
        }
        catch
        {
            Destruction.Now([.. Tops()]);
            throw;
        }
        finally
        {
            // A specimen may be built inside a running builder, which must then go on collecting
            // its own objects.
            current = outer;
        }
    }

    void Release()
    {
        var tops = Tops();
        // No construction is current here, so objects made during admission do not change the list
        // being walked.
        foreach (var fresh in made)
            if (!fresh.IsDestroyed) Objects.Admit(fresh);
        Activation.Refresh(CollectionsMarshal.AsSpan(tops));
    }

    List<SceneObject> Tops() => made.FindAll(o => !o.IsDestroyed && o.Parent is not { Held: true });
}
