/*
 * Sends one request to a server, retries it while no accepted HTTP code comes back, and reports
 * the outcome through callbacks. Process stores the settings and starts MakeRequest as a routine,
 * which builds and sends a fresh message for each attempt. An accepted answer goes to Receive,
 * which parses it, sets the server's clock and picks the success or the error callback. Subclasses
 * supply the address, the method and the body. The count of attempts lives in the object and is
 * not reset, so each sending needs a new request object.
 */
using System.Collections;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using OrvennaGames.PlexaCore;
using OrvennaGames.PlexaJson;
using Scheme;
using Verb = System.Net.Http.HttpMethod;

namespace OrvennaGames.PlexaNet;

/// <summary>
/// Post and PostJson both go out as HTTP POST and differ in the body: form fields or JSON bytes.
/// </summary>
public enum HttpMethod { Get = 0, Post = 1, PostJson = 2 }

/// <summary>One request to the publisher's server. It is processed once, and ends in exactly one callback on the main thread.</summary>
public abstract class BaseRequest<T> where T : BaseResponse
{
    /// <summary>Seconds of game time: the wait grows by a step with each attempt, up to the longest.</summary>
    const uint WaitStep = 2, LongestWait = 10;

    const uint DefaultTimeoutSeconds = 30;

    /// <summary>
    /// While this is null, the default server is used, as it stands when the request asks for it.
    /// </summary>
    Server? server;
    Action<T>? handler;
    Action? failHandler, errorResponseHandler;
    bool waitInternetConnectivityBeforeRetry;
    uint retryAttempts, currentTry, timeoutSeconds = DefaultTimeoutSeconds;

    public virtual HttpMethod Method => HttpMethod.Get;

    /// <summary>Relative to the server's base address.</summary>
    public virtual string Url => "";

    /// <summary>
    /// Called anew for each attempt with an empty form, so an override must be able to run several
    /// times. The same holds for PrepareJson.
    /// </summary>
    public virtual void PreparePost(WebForm form) { }
    public virtual byte[]? PrepareJson() => null;

    public void UseServer(Server? chosen) => server = chosen;
    public Server? GetServer() => server ?? Server.instance;

    /// <param name="handler">A reply came and its status is 200.</param>
    /// <param name="failHandler">No attempt was answered with one of the server's success codes.</param>
    /// <param name="errorResponseHandler">A reply came with another status, or cannot be read.</param>
    /// <param name="retryAttempts">Attempts after the first.</param>
    /// <exception cref="InvalidOperationException">There is no server to send it to.</exception>
    public void Process(
        Action<T>? handler = null, Action? failHandler = null, Action? errorResponseHandler = null, uint retryAttempts = 0,
        bool waitInternetConnectivityBeforeRetry = false, uint timeoutSeconds = DefaultTimeoutSeconds)
    {
        // Checked here so that a missing server throws to the caller, before the routine starts.
        RequireServer();
        this.handler = handler;
        this.failHandler = failHandler;
        this.errorResponseHandler = errorResponseHandler;
        this.retryAttempts = retryAttempts;
        this.waitInternetConnectivityBeforeRetry = waitInternetConnectivityBeforeRetry;
        this.timeoutSeconds = timeoutSeconds;
        AsyncUtils.StartRoutine(MakeRequest());
    }

    public IEnumerator MakeRequest()
    {
        // Taken once, so a change of the default server does not redirect later attempts.
        var target = RequireServer();
        string error = "The request has used up its attempts.";
        // currentTry counts the finished attempts: with retryAttempts 2 the loop runs at 0, 1 and
        // 2, which makes three attempts.
        while (currentTry <= retryAttempts)
        {
            // Passed as a function because an HttpRequestMessage can be sent only once. An
            // exception while building also ends up as an attempt without an answer, and is
            // retried.
            var sending = Transport.Send(() => Build(target), timeoutSeconds);
            // The routine must resume only after the task has ended, or reading Result below would
            // block the main loop.
            yield return sending;
            currentTry++;

            var attempt = sending.Result;
            if (attempt.Code is { } code && target.successCodes.Contains(code))
            {
                Receive(target, attempt);
                yield break;
            }
            error = attempt.Error;
            // Leaves before the wait, so that the last failure is reported at once.
            if (currentTry > retryAttempts) break;

            // Waits 2, 4, 6, 8 and then 10 seconds after successive failures. The connectivity
            // loop that follows has no limit and uses up no attempts.
            yield return Wait.Seconds(Math.Min(WaitStep * currentTry, LongestWait));
            while (waitInternetConnectivityBeforeRetry && !InternetChecker.IsInternetConnected()) yield return Wait.Seconds(1);
        }
        Log.Error($"[Server] Error while sending request! Url: {Url} Error: {error}");
        failHandler?.Invoke();
    }

    static ByteArrayContent Body(byte[] bytes, string mediaType) =>
        new(bytes) { Headers = { ContentType = new MediaTypeHeaderValue(mediaType) } };

    Server RequireServer() => GetServer()
        ?? throw new InvalidOperationException($"Request \"{Url}\": expected a server; call UseServer or Server.SetDefault.");

    HttpRequestMessage Build(Server target)
    {
        var request = new HttpRequestMessage(Method == HttpMethod.Get ? Verb.Get : Verb.Post, target.baseUrl + Url);
        string logged = "";
        if (Method == HttpMethod.PostJson)
        {
            byte[] json = PrepareJson() ?? [];
            request.Content = Body(json, "application/json");
            logged = $" Json:{Encoding.UTF8.GetString(json)}";
        }
        else if (Method == HttpMethod.Post)
        {
            var form = new WebForm();
            PreparePost(form);
            request.Content = Body(Encoding.UTF8.GetBytes(form.Encode()), "application/x-www-form-urlencoded");
            logged = $" Form:{Server.DecodeForm(form)}";
        }
        if (target.logEnabled) Log.Info($"[Server] >> {Url}{logged}");
        // Runs last, so the headers factory sees the request with its content in place.
        target.AddHeaders(request);
        return request;
    }

    void Receive(Server target, Attempt attempt)
    {
        if (target.logEnabled) Log.Info($"[Server] << {Url}: {attempt.Body}");
        T reply;
        try
        {
            reply = JsonUtils.FromJsonString<T>(attempt.Body) ?? throw new JsonException("Expected an object, found null.");
            // Done before the status is looked at, so a refused reply sets the clock as well. A
            // timestamp outside the range of dates throws, and the reply then counts as
            // unreadable.
            target.SetServerTime(reply.timestamp);
        }
        catch (Exception error) when (error is JsonException or ArgumentOutOfRangeException or NotSupportedException)
        {
            Refuse($"The reply is no {typeof(T).Name}: {error.Message}");
            return;
        }

        // Stands outside the try, so an exception from the handler is not mistaken for an
        // unreadable reply.
        if (reply.IsSuccess()) handler?.Invoke(reply);
        else Refuse(attempt.Error);
    }

    void Refuse(string error)
    {
        Log.Error($"[Server] Error response from server! Url: {Url} Error: {error}");
        errorResponseHandler?.Invoke();
    }
}

/// <summary>Asks for the player's country.</summary>
public sealed class GeoInfoRequest : BaseRequest<GeoInfoResponse>
{
    public override string Url => "geo/country";
}
