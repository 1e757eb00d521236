/*
 * Converts vectors and rotations, nullable ones included, by way of a Vector4. AxesOf decides
 * which types are handled and how many numbers are written. ReadJson collects the numbers in a
 * Numbers object, and Of narrows them to the wanted type.
 */
using Newtonsoft.Json;

namespace Engine;

/// <summary>Vectors and rotations as objects of x, y, z and w, as many as they have.</summary>
class VectorConverter : JsonConverter
{
    static readonly string[] axes = ["x", "y", "z", "w"];

    public override bool CanConvert(Type objectType) => AxesOf(objectType) > 0;

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        var numbers = value switch
        {
            Vector2 flat => flat.AsVector4(),
            Vector3 vector => vector.AsVector4(),
            Quaternion rotation => rotation.AsVector4(),
            _ => (Vector4)value!,
        };
        writer.WriteStartObject();
        // Vector3 (1, 2, 3) was widened to (1, 2, 3, 0); counting the axes of its own type keeps
        // the padding out of the text.
        for (int axis = 0; axis < AxesOf(value.GetType()); axis++)
        {
            writer.WritePropertyName(axes[axis]);
            writer.WriteValue(numbers[axis]);
        }
        writer.WriteEndObject();
    }

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Keys match the fields whatever their case, and a missing one stays 0. A JSON null gives
        // no Numbers at all, and the existing value is returned.
        var read = serializer.Deserialize<Numbers>(reader);
        return read is null ? existingValue : Of(objectType, new Vector4(read.X, read.Y, read.Z, read.W));
    }

    /// <summary>0 for a type that is no vector.</summary>
    public static int AxesOf(Type type) => (Nullable.GetUnderlyingType(type) ?? type) switch
    {
        var plain when plain == typeof(Vector2) => 2,
        var plain when plain == typeof(Vector3) => 3,
        var plain when plain == typeof(Vector4) || plain == typeof(Quaternion) => 4,
        _ => 0,
    };

    /// <summary>
    /// IsAssignableFrom also accepts a nullable Quaternion, which plain equality would miss and
    /// return as a Vector4.
    /// </summary>
    public static object Of(Type type, Vector4 numbers) => AxesOf(type) switch
    {
        2 => numbers.AsVector2(),
        3 => numbers.AsVector3(),
        _ when type.IsAssignableFrom(typeof(Quaternion)) => numbers.AsQuaternion(),
        _ => numbers,
    };

    sealed class Numbers
    {
        public float X = 0, Y = 0, Z = 0, W = 0;
    }
}
