using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>What the <see cref="Copier"/> takes from one type, worked out once.</summary>
sealed class CopyPlan
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, CopyPlan> plans = [];

    CopyPlan(Type type)
    {
        HasConstructor = !type.IsValueType && type.GetConstructor(Declared, Type.EmptyTypes) is not null;
        bool isCollection = IsForeign(type) && HasConstructor && type.IsAssignableTo(typeof(IEnumerable));
        if (isCollection) Append = type.GetMethods().FirstOrDefault(m => m.Name is "Add" or "Enqueue" && m.GetParameters().Length == 1);

        Keeps = type.IsValueType
            ? !HoldsReferences(type)
            : type.IsAssignableTo(typeof(ILive)) || type.IsDefined(typeof(SharedAttribute)) || (IsForeign(type) && !isCollection && !type.IsArray);

        // What no constructor can set up again (a struct, a positional record) is taken whole.
        Fields = isCollection ? [] : [.. FieldsOf(type).Where(f => !IsDelegate(f) && (!HasConstructor || IsAuthored(f)))];
    }

    /// <summary>A copy refers to the same value.</summary>
    public bool Keeps { get; }

    public bool HasConstructor { get; }
    public FieldInfo[] Fields { get; }

    /// <summary>How a list, set or queue takes an item.</summary>
    public MethodInfo? Append { get; }

    public static CopyPlan Of(Type type) => plans.TryGetValue(type, out var plan) ? plan : plans[type] = new CopyPlan(type);

    static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null ? [] : FieldsOf(type.BaseType).Concat(type.GetFields(Declared));

    static bool IsAuthored(FieldInfo field) =>
        field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)) || BacksRecordProperty(field);

    // The properties of a component are its run-time state; those of a plain record that anyone may set are its data.
    static bool BacksRecordProperty(FieldInfo field) =>
        field.Name.EndsWith(">k__BackingField", StringComparison.Ordinal)
        && !field.DeclaringType!.IsAssignableTo(typeof(Component))
        && field.DeclaringType.GetProperty(field.Name[1..field.Name.IndexOf('>')], Declared)?.SetMethod is { IsPublic: true };

    static bool IsDelegate(FieldInfo field) => field.FieldType.IsAssignableTo(typeof(Delegate));

    static bool IsForeign(Type type) => type.Namespace?.Split('.')[0] is "System" or "SkiaSharp";

    static bool HoldsReferences(Type type) => type != typeof(string) && !type.IsPrimitive && !type.IsEnum
        && (!type.IsValueType || type.GetFields(Declared).Any(f => HoldsReferences(f.FieldType)));
}
