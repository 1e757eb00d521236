/*
 * Sends requests to a real local server and checks what arrives there, what is logged and which
 * callback ends them. Send starts a request whose callbacks add a word to Heard, and AssertEndsIn
 * waits for that word and checks that it is the only one. The network works in real time while
 * retry waits follow game time, so tests step frames without time until an attempt has failed and
 * only then let time pass.
 */
namespace Shelf.Tests;

using OrvennaGames.PlexaNet;
using Scheme;

public sealed class RequestTests : LibraryTest
{
    const string Good = """{"data":{"country":"NZ"},"status":200,"timestamp":5000}""";
    const string Failed = "Error while sending request!", Refused = "Error response from server!";

    readonly LoopbackServer web = new() { Answer = (200, Good) };
    readonly Server server;

    /// <summary>
    /// The hook adds a header to the request; the server notes its value, which is the 7 in the
    /// expected lines.
    /// </summary>
    public RequestTests() => Server.SetDefault(server = new Server(web.Address, request => request.Headers.Add("X-Player", "7")));

    /// <summary>
    /// Counts the log lines written for each sending, which appear as soon as a retry starts and
    /// not only when it arrives.
    /// </summary>
    int Attempts => Lines.Count(line => line.Text.StartsWith("[Server] >> ", StringComparison.Ordinal));

    /// <summary>
    /// The form is percent-encoded on the wire but logged in readable form.
    /// </summary>
    [Theory]
    [InlineData(HttpMethod.Get, "GET /scores 7", "")]
    [InlineData(HttpMethod.Post, "POST /scores 7 application/x-www-form-urlencoded name=a%26b+%C3%A9&n=3", " Form:name=a&b é&n=3")]
    [InlineData(HttpMethod.PostJson, "POST /scores 7 application/json [1]", " Json:[1]")]
    public void Each_method_arrives_as_it_should_and_the_reply_sets_the_clock(HttpMethod method, string asked, string logged)
    {
        Send(new Scores(method));
        AssertEndsIn("NZ");
        Assert.Equal([asked], web.Asked);
        Assert.Equal([$"[Server] >> scores{logged}", $"[Server] << scores: {Good}"], Lines.Select(line => line.Text));
        // The reply's timestamp of 5000 reads back as 5, thus milliseconds become seconds.
        Assert.Equal(5, server.GetTimestamp());
    }

    /// <summary>
    /// A status code outside the accepted list ends in "failed", whatever the body says. An
    /// accepted code with an unusable body ends in "refused". The huge timestamp still fits a
    /// 64-bit integer, yet it is refused too and does not escape as an exception.
    /// </summary>
    [Theory]
    [InlineData(201, Good, "NZ", null)]
    [InlineData(202, Good, "failed", Failed)]
    [InlineData(404, Good, "failed", "Error: HTTP 404")]
    [InlineData(200, """{"status":500}""", "refused", Refused)]
    [InlineData(200, "<html>", "refused", Refused)]
    [InlineData(200, "null", "refused", Refused)]
    [InlineData(200, """{"status":200,"timestamp":9000000000000000000}""", "refused", Refused)]
    public void Every_reply_ends_in_one_callback(int code, string body, string outcome, string? error)
    {
        web.Answer = (code, body);
        server.SetSuccessCodes([200, 201]);
        Send(new GeoInfoRequest());
        AssertEndsIn(outcome, error);
    }

    [Fact]
    public void Silence_a_closed_port_and_a_wrong_address_fail_and_no_server_at_all_is_an_error()
    {
        web.Answer = null;
        Send(new GeoInfoRequest(), timeout: 1);
        AssertEndsIn("failed", "Request timeout");
        // One address has a port where nobody listens, the other is no URL at all; both end in the
        // callback, not in an exception.
        foreach (string address in new[] { LoopbackServer.UnusedAddress(), "nowhere" })
        {
            server.baseUrl = address;
            Send(new GeoInfoRequest());
            AssertEndsIn("failed", Failed);
        }
        Server.SetDefault(null);
        // Without a server the error is thrown straight from Process, and no callback tells of it.
        Assert.Throws<InvalidOperationException>(() => new GeoInfoRequest().Process());
    }

    [Fact]
    public void Retries_wait_longer_each_time_up_to_ten_seconds()
    {
        web.Answer = (503, "");
        Send(new GeoInfoRequest(), retries: 7);
        var waits = new List<float>();
        for (int attempt = 1; attempt <= 7; attempt++)
        {
            AwaitFailedAttempt(attempt);
            // Measures the game time from the failure to the next sending. The 20 second limit in
            // the loop ends it if no retry comes. Steps of 0.25 are exact in binary, so the sums
            // can be compared without a tolerance.
            float since = Clock.Now;
            while (Attempts == attempt && Clock.Now < since + 20) Tick(0.25);
            waits.Add(Clock.Now - since);
        }
        AssertEndsIn("failed", Failed);
        // Each wait is twice the attempt's number, capped at ten: attempt 3 waits 6 seconds,
        // attempt 6 waits 10 and not 12.
        Assert.Equal([2, 4, 6, 8, 10, 10, 10], waits);
        // The first attempt and seven retries, which together were told as one failure.
        Assert.Equal(8, web.Asked.Count);
    }

    [Fact]
    public void A_retry_can_wait_for_the_network_whose_changes_are_announced()
    {
        InternetChecker.Init();
        InternetChecker.onInternetChanged.Once(Says("changed"));
        web.Answer = (503, "");
        App.NetworkReachable = false;
        Send(new GeoInfoRequest(), retries: 1, waitsForNetwork: true);
        AwaitFailedAttempt(1);
        // Twenty seconds, well beyond the longest retry wait, so only the missing network can be
        // holding the retry back.
        for (int i = 0; i < 200; i++) Tick(0.1);
        AssertHeard("changed");
        Assert.Equal(1, Attempts);

        web.Answer = (200, Good);
        App.NetworkReachable = true;
        for (int i = 0; i < 10; i++) Tick(0.1);
        // The network's return is a change as well, but the listener was added with Once, so only
        // the reply is heard.
        AssertEndsIn("NZ");
    }

    public override void Dispose()
    {
        web.Dispose();
        base.Dispose();
    }

    /// <summary>Game time stands still until the answer has reached the loop, so that the wait after it can be measured.</summary>
    void AwaitFailedAttempt(int attempt)
    {
        // The request is noted before its answer is sent, so the count alone would be too early;
        // the transport must have nothing pending either.
        AwaitOutside(() => web.Asked.Count == attempt && Transport.Pending == 0);
        Step(2, 0);
    }

    void Send(BaseRequest<GeoInfoResponse> request, uint retries = 0, bool waitsForNetwork = false, uint timeout = 30)
    {
        int main = Environment.CurrentManagedThreadId;
        // A callback on another thread leaves a different word, which makes the check of the
        // outcome fail.
        void Tell(string? word) => Heard.Add(Environment.CurrentManagedThreadId == main ? word! : "on another thread");
        request.Process(reply => Tell(reply.data!.country), () => Tell("failed"), () => Tell("refused"), retries, waitsForNetwork, timeout);
    }

    void AssertEndsIn(string outcome, string? error = null)
    {
        AwaitOutside(() => Heard.Count > 0);
        // Plays on after the first word, so that a second callback or a late retry would be heard
        // too.
        Play(15, 0.1f);
        AssertHeard(outcome);
        if (error is not null) ExpectError(error);
    }

    sealed class Scores(HttpMethod method) : BaseRequest<GeoInfoResponse>
    {
        public override HttpMethod Method => method;
        public override string Url => "scores";

        public override byte[] PrepareJson() => "[1]"u8.ToArray();

        public override void PreparePost(WebForm form)
        {
            // Contains a separator, a space and a letter outside ASCII, each of which needs
            // encoding.
            form.AddField("name", "a&b é");
            form.AddField("n", 3);
        }
    }
}
