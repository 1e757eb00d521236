using System.Globalization;
using System.Reflection;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Engine;

/// <summary>The JSON of saved battles: public fields only, own before inherited, and none that is null.</summary>
public static class CompactJson
{
    static readonly JsonSerializerSettings settings = new()
    {
        ContractResolver = new PublicFields(),
        Converters = [new VectorReader()],
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    /// <summary>Kept for the next text: a battle's save has one for every enemy and crystal, and a new writer outweighs them.</summary>
    static Pen? idle;

    public static string Write(object? value)
    {
        // One that an exception has left in the middle of an object is never put back.
        var pen = Interlocked.Exchange(ref idle, null) ?? new(JsonSerializer.Create(settings), new(new(CultureInfo.InvariantCulture)));
        pen.Serializer.Serialize(pen.Writer, value);
        string text = pen.Writer.TakeText();
        idle = pen;
        return text;
    }

    /// <summary>An empty text reads as none.</summary>
    /// <exception cref="JsonException">The text is broken or holds something else.</exception>
    public static T? Read<T>(string? text) => string.IsNullOrWhiteSpace(text) ? default : ProfileJson.Read<T>(text, settings);

    sealed record Pen(JsonSerializer Serializer, ShortNumbers Writer);

    sealed class PublicFields : DefaultContractResolver
    {
        protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
            [.. objectType.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(field => !field.FieldType.IsAssignableTo(typeof(Delegate)))];

        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            property.Writable = true;
            property.ValueProvider = new FieldValue((FieldInfo)member);
            if (VectorConverter.AxesOf(member.DeclaringType!) > 0) property.PropertyName = member.Name.ToLowerInvariant();
            return property;
        }
    }

    /// <summary>Vectors are written field by field: a converter that writes costs more memory than an enemy's whole record.</summary>
    sealed class VectorReader : VectorConverter
    {
        public override bool CanWrite => false;
    }

    sealed class FieldValue(FieldInfo field) : IValueProvider
    {
        public object? GetValue(object target) => field.GetValue(target);
        public void SetValue(object target, object? value) => field.SetValue(target, value);
    }

    /// <summary>Writes 1 where the library would write 1.0.</summary>
    sealed class ShortNumbers(StringWriter text) : JsonTextWriter(text)
    {
        readonly StringBuilder written = text.GetStringBuilder();

        public string TakeText()
        {
            string taken = written.ToString();
            written.Clear();
            return taken;
        }

        public override void WriteValue(float value) => WriteNumber(value);
        public override void WriteValue(double value) => WriteNumber(value);
        public override void WriteValue(float? value) => WriteOptional(value);
        public override void WriteValue(double? value) => WriteOptional(value);

        void WriteOptional<T>(T? value) where T : struct, INumber<T>
        {
            if (value is { } number) WriteNumber(number);
            else WriteNull();
        }

        void WriteNumber<T>(T value) where T : INumber<T>
        {
            if (!T.IsFinite(value))
            {
                WriteValue(value.ToString("R", CultureInfo.InvariantCulture));
                return;
            }

            // The library writes what stands before a value; the digits follow without a text of their own.
            WriteRawValue("");
            written.Append(CultureInfo.InvariantCulture, $"{value:R}");
        }
    }
}
