using System.Text.Json;
using OrvennaGames.PlexaJson;

namespace OrvennaGames.PlexaCalendar;

/// <summary>A moment is its formula as a JSON string.</summary>
public sealed class CalendarTimeFormatter : JsonFormatter<CalendarTime>
{
    public static readonly CalendarTimeFormatter Default = new();

    protected override void Serialize(Utf8JsonWriter writer, CalendarTime value, JsonSerializerOptions resolver) =>
        writer.WriteStringValue(value.ToString());

    protected override CalendarTime Deserialize(ref Utf8JsonReader reader, JsonSerializerOptions resolver) =>
        CalendarTime.FromString(reader.GetString()!);
}

/// <summary>A span is its short form as a JSON string.</summary>
public sealed class CalendarSpanFormatter : JsonFormatter<CalendarSpan>
{
    public static readonly CalendarSpanFormatter Default = new();

    protected override void Serialize(Utf8JsonWriter writer, CalendarSpan value, JsonSerializerOptions resolver) =>
        writer.WriteStringValue(value.ToString());

    protected override CalendarSpan Deserialize(ref Utf8JsonReader reader, JsonSerializerOptions resolver) =>
        CalendarSpan.FromString(reader.GetString()!);
}
