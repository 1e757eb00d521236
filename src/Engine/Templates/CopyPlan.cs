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
        bool isCollection = HasConstructor && IsLibraryCollection(type);
        if (isCollection)
            Append = type.GetMethods().FirstOrDefault(m => m.Name is "Add" or "AddLast" or "Enqueue" or "Push" && TakesItem(m));

        Keeps = type.IsValueType
            ? !HoldsReferences(type)
            : type.IsAssignableTo(typeof(ILive)) || type.IsDefined(typeof(SharedAttribute))
                || (IsForeign(type) && !isCollection && !type.IsArray);

        // What no constructor can set up again (a struct, a positional record) is taken whole.
        Fields = [.. FieldsOf(type).Where(f => !HoldsListeners(f) && (!HasConstructor || IsAuthored(f)))];
    }

    /// <summary>A copy refers to the same value.</summary>
    public bool Keeps { get; }

    public bool HasConstructor { get; }
    public FieldInfo[] Fields { get; }

    /// <summary>How a list, set, queue or stack takes an item.</summary>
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

    static bool HoldsListeners(FieldInfo field) =>
        field.FieldType.IsAssignableTo(typeof(Delegate)) || field.FieldType.BaseType?.Name == typeof(SignalBase<>).Name;

    /// <summary>Also a class of ours that derives from one.</summary>
    static bool IsLibraryCollection(Type? type) =>
        type is not null && type.IsAssignableTo(typeof(IEnumerable)) && (IsForeign(type) || IsLibraryCollection(type.BaseType));

    static bool TakesItem(MethodInfo method) =>
        method.GetParameters() is [var item] && method.DeclaringType!.GenericTypeArguments.Contains(item.ParameterType);

    static bool IsForeign(Type type) => type.Namespace?.Split('.')[0] is "System" or "SkiaSharp";

    static bool HoldsReferences(Type type) => type != typeof(string) && !type.IsPrimitive && !type.IsEnum
        && (!type.IsValueType || type.GetFields(Declared).Any(f => HoldsReferences(f.FieldType)));
}
