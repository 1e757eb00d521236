using System.Net;

namespace OrvennaGames.PlexaNet;

/// <summary>Where requests go, and what time it is there.</summary>
public sealed class Server(string baseUrl, Action<HttpRequestMessage>? headersFactory = null)
{
    /// <summary>Requests and replies are logged, with their bodies.</summary>
    public bool logEnabled = true;

    /// <summary>A request's own address follows it directly, without a separator.</summary>
    public string baseUrl = baseUrl;

    public Action<HttpRequestMessage>? headersFactory = headersFactory;

    /// <summary>The HTTP status codes that count as received; any other is retried.</summary>
    public List<long> successCodes = [(long)HttpStatusCode.OK];

    /// <summary>The server's clock minus this machine's.</summary>
    public TimeSpan diff;

    /// <summary>Serves the requests that name no server.</summary>
    public static Server? instance { get; private set; }

    public static void SetDefault(Server? server) => instance = server;

    /// <summary>The form's body as a person would read it.</summary>
    public static string DecodeForm(WebForm form) => WebUtility.UrlDecode(form.Encode());

    public void SetSuccessCodes(List<long> codes) => successCodes = codes;
    public void AddHeaders(HttpRequestMessage request) => headersFactory?.Invoke(request);

    public DateTime GetTime() => Clock.Utc + diff;

    /// <summary>Whole seconds since 1970.</summary>
    public long GetTimestamp() => (GetTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public void SetServerTime(long milliseconds) => SetServerTime(DateTimeOffset.FromUnixTimeMilliseconds(milliseconds).UtcDateTime);
    public void SetServerTime(DateTime time) => diff = time - Clock.Utc;
}
