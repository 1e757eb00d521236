using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Engine;

/// <summary>The library's choice of members, but a null in a file never reaches one that is declared never to be null.</summary>
sealed class ProfileMembers : DefaultContractResolver
{
    /// <summary>Whether the object has keys, and the type knows none of them.</summary>
    public bool IsForeign(string json, Type type)
    {
        var known = ((JsonObjectContract)ResolveContract(type)).Properties;
        using var reader = new JsonTextReader(new StringReader(json));
        bool hasKeys = false;
        while (reader.Read())
        {
            if (reader is not { TokenType: JsonToken.PropertyName, Depth: 1, Value: string key }) continue;
            if ((known.GetClosestMatchProperty(key) ?? Misspelt(known, key)) is not null) return false;
            hasKeys = true;
        }
        return hasKeys;
    }

    // One wrong byte in a key must not cost all that stands under it. Whether it was a wrong byte shows only at the object's end: the right
    // key may stand beside it.
    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        var (known, strays) = (contract.Properties, new ConditionalWeakTable<object, List<(string Key, object? Value)>>());
        contract.ExtensionDataSetter = (target, key, value) =>
        {
            if (known.GetClosestMatchProperty(key) is null) strays.GetOrCreateValue(target).Add((key, value));
        };
        contract.OnDeserializedCallbacks.Add((target, reading) =>
        {
            if (!strays.TryGetValue(target, out var found)) return;
            strays.Remove(target);
            var read = ((KeyedReader)reading.Context!).LastKeys.Select(known.GetClosestMatchProperty).ToHashSet();
            foreach (var (key, value) in found)
                if (Misspelt(known, key) is { } member && !read.Contains(member)) Recover(target, member, value);
        });
        return contract;
    }

    // An empty place in a list has no default to fall back on, and would fail every start.
    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        contract.OnDeserializedCallbacks.Add(static (list, _) =>
        {
            if (((IEnumerable)list).Cast<object?>().Contains(null)) throw new JsonSerializationException("Expected no null in a list.");
        });
        return contract;
    }

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new MemberValue(member);

    /// <summary>The only member whose name differs from the key in a single character.</summary>
    static JsonProperty? Misspelt(JsonPropertyCollection known, string key)
    {
        var alike = known.Where(member => member.PropertyName is { } name && name.Length == key.Length
            && name.Zip(key).Count(pair => pair.First != pair.Second) == 1).Take(2).ToList();
        return alike is [var member] ? member : null;
    }

    static void Recover(object target, JsonProperty member, object? value)
    {
        if (member is not { Writable: true, ValueProvider: { } access, PropertyType: { } type }) return;
        try
        {
            access.SetValue(target, ProfileJson.Read(JsonConvert.SerializeObject(value), type));
        }
        catch (JsonException)
        {
            // It only looked like a key that we know.
        }
    }

    /// <summary>By plain reflection: compiling an accessor, as the library would, costs more than all its uses in a session.</summary>
    sealed class MemberValue(MemberInfo member) : IValueProvider
    {
        readonly ReflectionValueProvider access = new(member);

        NullabilityInfo Nullability => member is FieldInfo stored
            ? new NullabilityInfoContext().Create(stored)
            : new NullabilityInfoContext().Create((PropertyInfo)member);

        public object? GetValue(object target) => access.GetValue(target);

        public void SetValue(object target, object? value)
        {
            if (value is not null || Nullability.WriteState != NullabilityState.NotNull) access.SetValue(target, value);
        }
    }
}
