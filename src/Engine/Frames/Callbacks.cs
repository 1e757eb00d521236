/*
 * Finds by reflection which frequent callbacks a script class overrides, and keeps the answer per
 * type as combined flags.
 */
using System.Reflection;

namespace Engine;

/// <summary>The callbacks that come so often that only scripts which override them are called.</summary>
[Flags]
enum Callbacks
{
    None = 0,
    /// <summary>
    /// The scan looks for "On" plus this name, so renaming one side alone silently stops the calls.
    /// </summary>
    FixedStep = 1,
    Frame = 2,
    LateFrame = 4,
    TouchBegin = 8,
    TouchStay = 16,
    TouchEnd = 32,
    HitBegin = 64,
    HitStay = 128,
    HitEnd = 256,
}

static class CallbackScan
{
    static readonly Dictionary<Type, Callbacks> known = [];

    public static Callbacks Of(Type script)
    {
        if (known.TryGetValue(script, out var found)) return found;

        // A failed lookup left found at None, and trying None itself adds no bit.
        foreach (var callback in Enum.GetValues<Callbacks>())
            if (Overrides(script, $"On{callback}")) found |= callback;
        return known[script] = found;
    }

    /// <summary>
    /// Overrides inherited from a class between count too; a method that only hides Script's is its
    /// own base definition and doesn't.
    /// </summary>
    static bool Overrides(Type script, string name) => script
        .GetMember(name, MemberTypes.Method, BindingFlags.Instance | BindingFlags.NonPublic)
        .Cast<MethodInfo>()
        .Any(method => method.DeclaringType != typeof(Script) && method.GetBaseDefinition().DeclaringType == typeof(Script));
}
