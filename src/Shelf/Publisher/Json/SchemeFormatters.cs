/*
 * Gives the serialiser hand-written formatters for the server's reply and configuration types. The
 * serialiser asks the factory whether it can convert a type and then for the converter, and both
 * questions go through one cache to the same lookup. Each formatter fills its table of keys in its
 * constructor, and the replies share the keys of their envelope.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Scheme;

namespace OrvennaGames.PlexaJson;

/// <summary>Hands out the formatters of the wire types. Any other type goes on to the serialiser's own rules.</summary>
public sealed class GeneratedResolver : JsonConverterFactory
{
    /// <summary>
    /// Null is remembered too, so a type without a formatter is not looked up again.
    /// </summary>
    readonly System.Collections.Concurrent.ConcurrentDictionary<Type, JsonConverter?> answers = [];

    public override bool CanConvert(Type typeToConvert) => FormatterOf(typeToConvert) is not null;
    public override JsonConverter? CreateConverter(Type typeToConvert, JsonSerializerOptions options) => FormatterOf(typeToConvert);

    JsonConverter? FormatterOf(Type type) => answers.GetOrAdd(type, GeneratedResolverGetFormatterHelper.GetFormatter);
}

public static class GeneratedResolverGetFormatterHelper
{
    /// <summary>
    /// Types are compared exactly. A subclass of BaseResponse that is not named here gets null, not
    /// the formatter of its base.
    /// </summary>
    public static JsonConverter? GetFormatter(Type type) =>
        type == typeof(BaseResponse) ? new BaseResponseFormatter()
        : type == typeof(GeoInfoResponse) ? new GeoInfoResponseFormatter()
        : type == typeof(GeoInfo) ? new GeoInfoFormatter()
        : type == typeof(VersionedConfig) ? new VersionedConfigFormatter()
        : null;
}

public abstract class ResponseFormatter<T> : ObjectFormatter<T> where T : BaseResponse, new()
{
    /// <summary>
    /// Called by the subclass and not by a constructor here, so that the subclass decides where the
    /// envelope stands among its own keys.
    /// </summary>
    protected void EnvelopeKeys()
    {
        Key("status", reply => reply.status, (reply, value) => reply.status = value);
        Key("version", reply => reply.version, (reply, value) => reply.version = value);
        Key("timestamp", reply => reply.timestamp, (reply, value) => reply.timestamp = value);
    }
}

public sealed class BaseResponseFormatter : ResponseFormatter<BaseResponse>
{
    public BaseResponseFormatter() => EnvelopeKeys();
}

public sealed class GeoInfoResponseFormatter : ResponseFormatter<GeoInfoResponse>
{
    public GeoInfoResponseFormatter()
    {
        // Comes before the envelope, so the output runs data, status, version, timestamp. Reading
        // accepts any order.
        Key("data", reply => reply.data, (reply, value) => reply.data = value);
        EnvelopeKeys();
    }
}

public sealed class GeoInfoFormatter : ObjectFormatter<GeoInfo>
{
    public GeoInfoFormatter() => Key("country", info => info.country, (info, value) => info.country = value);
}

public sealed class VersionedConfigFormatter : ObjectFormatter<VersionedConfig>
{
    public VersionedConfigFormatter() => Key("version", config => config.version, (config, value) => config.version = value);
}
