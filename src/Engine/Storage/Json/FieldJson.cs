/*
 * Turns objects into JSON text and back by their public instance fields. Write runs a serializer
 * whose PublicFields resolver gives every field a FieldValue accessor, while ShortNumbers formats
 * the floating-point values. Read hands the same settings to ProfileJson.Read, which turns stray
 * conversion errors into JsonSerializationException. With nullAsEmpty, null strings, arrays and
 * lists are written empty instead of being left out.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Engine;

/// <summary>What <see cref="CompactJson"/> and <see cref="RecordJson"/> share: public fields, own before inherited.</summary>
sealed class FieldJson(bool nullAsEmpty)
{
    /// <summary>
    /// Replace makes reading build new lists; otherwise it would add to one that a constructor has
    /// filled, or to the empty one that FieldValue shares between objects.
    /// </summary>
    readonly JsonSerializerSettings settings = new()
    {
        ContractResolver = new PublicFields(nullAsEmpty),
        Converters = [new VectorConverter()],
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    public string Write(object? value)
    {
        var text = new StringWriter(CultureInfo.InvariantCulture);
        using (var writer = new ShortNumbers(text)) JsonSerializer.Create(settings).Serialize(writer, value);
        return text.ToString();
    }

    public T? Read<T>(string text) => ProfileJson.Read<T>(text, settings);

    sealed class PublicFields(bool nullAsEmpty) : DefaultContractResolver
    {
        protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
            [.. objectType.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(field => !field.FieldType.IsAssignableTo(typeof(Delegate)))];

        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            var field = (FieldInfo)member;
            // A readonly field would otherwise count as unwritable and be skipped on reading.
            property.Writable = true;
            property.ValueProvider = new FieldValue(field, nullAsEmpty ? EmptyOf(field.FieldType) : null);
            return property;
        }

        /// <summary>
        /// Arrays are ILists too but have no parameterless constructor, so their case must come
        /// first. Other types, dictionaries among them, give null and stay out of the text when
        /// null.
        /// </summary>
        static object? EmptyOf(Type type) =>
            type == typeof(string) ? ""
            : type.IsArray ? Array.CreateInstanceFromArrayType(type, 0)
            : type.IsAssignableTo(typeof(IList)) ? Activator.CreateInstance(type)
            : null;
    }

    sealed class FieldValue(FieldInfo field, object? whenNull) : IValueProvider
    {
        public object? GetValue(object target) => field.GetValue(target) ?? whenNull;
        public void SetValue(object target, object? value) => field.SetValue(target, value);
    }

    /// <summary>Writes 1 where the library would write 1.0.</summary>
    sealed class ShortNumbers(TextWriter text) : JsonTextWriter(text)
    {
        public override void WriteValue(float value) => WriteNumber(value);
        public override void WriteValue(double value) => WriteNumber(value);
        /// <summary>
        /// The library's nullable overloads format the digits themselves, so they need overriding
        /// too.
        /// </summary>
        public override void WriteValue(float? value) => WriteOptional(value);
        public override void WriteValue(double? value) => WriteOptional(value);

        void WriteOptional<T>(T? value) where T : struct, INumber<T>
        {
            if (value is { } number) WriteNumber(number);
            else WriteNull();
        }

        void WriteNumber<T>(T value) where T : INumber<T>
        {
            // R gives the shortest digits that read back as the same value: 1f becomes 1, 0.1f
            // becomes 0.1. NaN and the infinities are no JSON numbers, so they go out as quoted
            // strings.
            string digits = value.ToString("R", CultureInfo.InvariantCulture);
            if (T.IsFinite(value)) WriteRawValue(digits);
            else WriteValue(digits);
        }
    }
}
