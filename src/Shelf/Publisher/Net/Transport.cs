using System.Net;

namespace OrvennaGames.PlexaNet;

/// <summary>How one attempt ended.</summary>
/// <param name="Code">None when no HTTP answer came.</param>
/// <param name="Error">Empty unless there was no answer, or one with an error code.</param>
sealed record Attempt(long? Code, string Body, string Error);

/// <summary>The wire under all requests. Begun on the main loop, an attempt also ends there.</summary>
static class Transport
{
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Attempts that have not ended yet.</summary>
    public static int Pending { get; private set; }

    /// <summary>Never throws: a request that cannot even be built is an attempt without an answer.</summary>
    /// <param name="timeoutSeconds">Real seconds for the whole exchange; 0 for no limit.</param>
    public static async Task<Attempt> Send(Func<HttpRequestMessage> build, uint timeoutSeconds)
    {
        using var patience = new CancellationTokenSource();
        Pending++;
        try
        {
            if (timeoutSeconds > 0) patience.CancelAfter(TimeSpan.FromSeconds(timeoutSeconds));
            using var request = build();
            using var reply = await client.SendAsync(request, patience.Token);
            long code = (long)reply.StatusCode;
            string error = reply.StatusCode >= HttpStatusCode.BadRequest ? $"HTTP {code} {reply.ReasonPhrase}" : "";
            return new Attempt(code, await reply.Content.ReadAsStringAsync(), error);
        }
        catch (Exception error)
        {
            return new Attempt(null, "", patience.IsCancellationRequested ? "Request timeout" : error.Message);
        }
        finally
        {
            Pending--;
        }
    }
}
