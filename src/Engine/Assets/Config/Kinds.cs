using System.Reflection;

namespace Engine;

/// <summary>The classes that can stand for an interface or a base class in authored data, by their short names.</summary>
static class Kinds
{
    static readonly Dictionary<(Type Declared, string Name), Type> found = [];

    /// <summary>None when no class has the name, or more than one.</summary>
    public static Type? Find(Type declared, string name)
    {
        if (found.TryGetValue((declared, name), out var known)) return known;
        return Of(declared).Where(type => type.Name == name).ToList() is [var only] ? found[(declared, name)] = only : null;
    }

    public static IEnumerable<Type> Of(Type declared) => AppDomain.CurrentDomain.GetAssemblies()
        .Where(assembly => assembly == declared.Assembly || Uses(assembly, declared.Assembly))
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsAssignableTo(declared));

    static bool Uses(Assembly user, Assembly used) =>
        user.GetReferencedAssemblies().Any(name => name.Name == used.GetName().Name || name.Name == typeof(Kinds).Assembly.GetName().Name);
}
