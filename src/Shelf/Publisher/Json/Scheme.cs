namespace Scheme;

/// <summary>The envelope of every reply of the publisher's server.</summary>
public class BaseResponse
{
    const int Ok = 200;

    public int status;
    public string? version;

    /// <summary>The server's clock, in milliseconds since 1970 UTC.</summary>
    public long timestamp;

    public bool IsSuccess() => status == Ok;
}

public sealed class GeoInfoResponse : BaseResponse
{
    public GeoInfo? data;
}

public sealed class GeoInfo
{
    public string? country;
}

public class VersionedConfig
{
    public int version;
}
