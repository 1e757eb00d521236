using System.Reflection;

namespace Engine;

/// <summary>The classes that can stand for an interface or a base class in authored data, by their short names.</summary>
static class Kinds
{
    static readonly Dictionary<(Type Declared, string Name), Type> found = [];
    static readonly Dictionary<Assembly, Contents> assemblies = [];

    /// <summary>None when no class has the name, or more than one.</summary>
    public static Type? Find(Type declared, string name)
    {
        if (found.TryGetValue((declared, name), out var known)) return known;
        var named = Reaching(declared).SelectMany(assembly => assembly.Types[name]);
        return named.Where(type => Fits(type, declared)).ToList() is [var only] ? found[(declared, name)] = only : null;
    }

    public static IEnumerable<Type> Of(Type declared) =>
        Reaching(declared).SelectMany(assembly => assembly.Types).SelectMany(named => named).Where(type => Fits(type, declared));

    static bool Fits(Type type, Type declared) =>
        type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsAssignableTo(declared);

    static IEnumerable<Contents> Reaching(Type declared) => AppDomain.CurrentDomain.GetAssemblies()
        .Select(assembly => assemblies.GetValueOrDefault(assembly) ?? (assemblies[assembly] = new(assembly)))
        .Where(assembly => assembly.Knows(declared.Assembly));

    /// <summary>What is asked of an assembly for every kind, read only once.</summary>
    sealed class Contents(Assembly assembly)
    {
        static readonly string? EngineName = typeof(Kinds).Assembly.GetName().Name;

        readonly HashSet<string?> uses = [.. assembly.GetReferencedAssemblies().Select(used => used.Name)];

        public ILookup<string, Type> Types => field ??= assembly.GetTypes().ToLookup(type => type.Name);

        public bool Knows(Assembly other) => assembly == other || uses.Contains(EngineName) || uses.Contains(other.GetName().Name);
    }
}
