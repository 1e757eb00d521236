using System.Reflection;

namespace Game;

/// <summary>A public field of a stored record, or a property that can be set.</summary>
sealed record StoredMember(MemberInfo Info, Type Type, Func<object, object?> Get, Action<object, object?> Set)
{
    const BindingFlags Stored = BindingFlags.Public | BindingFlags.Instance;

    public WithinAttribute? Bounds { get; } = Info.IsDefined(typeof(WithinAttribute)) ? Info.GetCustomAttribute<WithinAttribute>() : null;

    /// <summary>How far ahead of its time a date may have been written.</summary>
    public TimeSpan MostAhead { get; } =
        Info.IsDefined(typeof(EndsWaitAttribute)) ? Info.GetCustomAttribute<EndsWaitAttribute>()!.Longest : default;

    public static IEnumerable<StoredMember> AllOf(Type record) =>
    [
        .. record.GetFields(Stored).Select(field => new StoredMember(field, field.FieldType, field.GetValue, field.SetValue)),
        .. record.GetProperties(Stored).Where(property => property.CanWrite)
            .Select(property => new StoredMember(property, property.PropertyType, property.GetValue, property.SetValue)),
    ];
}
