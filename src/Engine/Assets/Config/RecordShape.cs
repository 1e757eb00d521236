using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What authored data can say about one type and how it gets in: by constructor, field or property.</summary>
sealed class RecordShape
{
    const BindingFlags Visible = BindingFlags.Instance | BindingFlags.Public;

    static readonly Dictionary<Type, RecordShape> shapes = [];
    static readonly NullabilityInfoContext nullability = new();

    readonly Type type;

    /// <summary>Only for a type without a parameterless one, such as a positional record.</summary>
    readonly ConstructorInfo? constructor;

    readonly List<string> parameters = [];

    /// <param name="Set">None for a parameter of the constructor.</param>
    public sealed record Member(
        string Name, Type Type, bool MayBeNull, bool IsRequired, Action<object, object?>? Set, bool IsStepwise = false);

    RecordShape(Type type)
    {
        this.type = type;
        foreach (var field in type.GetFields(Visible)) Add(field, nullability.Create(field), field.SetValue);
        foreach (var property in type.GetProperties(Visible))
        {
            // Not a private setter: a copy of the record would lose what was written through it.
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters() is [])
                Add(property, nullability.Create(property), property.SetValue);
        }

        if (type.GetConstructor(Visible | BindingFlags.NonPublic, Type.EmptyTypes) is not null) return;
        constructor = type.GetConstructors().MaxBy(candidate => candidate.GetParameters().Length);
        foreach (var parameter in constructor?.GetParameters() ?? [])
        {
            bool mayBeNull = nullability.Create(parameter).WriteState != NullabilityState.NotNull;
            string name = NameOf(parameter);
            Members[name] = new Member(name, parameter.ParameterType, mayBeNull, !parameter.IsOptional, Set: null);
            parameters.Add(name);
        }
    }

    public Dictionary<string, Member> Members { get; } = [];

    public static RecordShape Of(Type type) => shapes.TryGetValue(type, out var shape) ? shape : shapes[type] = new RecordShape(type);

    public object Create(Dictionary<string, object?> values)
    {
        object record = constructor?.Invoke([.. parameters.Select(name => values.GetValueOrDefault(name, Type.Missing))])
            ?? Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var (name, value) in values) Members[name].Set?.Invoke(record, value);
        return record;
    }

    void Add(MemberInfo member, NullabilityInfo info, Action<object, object?> set)
    {
        bool isRequired = member.IsDefined(typeof(RequiredMemberAttribute));
        bool mayBeNull = info.WriteState != NullabilityState.NotNull, isStepwise = member.IsDefined(typeof(StepwiseAttribute));
        Members.TryAdd(member.Name, new Member(member.Name, info.Type, mayBeNull, isRequired, set, isStepwise));
    }

    // The data spells a parameter like the member that it fills.
    string NameOf(ParameterInfo parameter) =>
        type.GetMember(parameter.Name!, MemberTypes.Field | MemberTypes.Property, Visible | BindingFlags.IgnoreCase) is [var member, ..]
            ? member.Name
            : parameter.Name!;
}
