/*
 * Lets request tests talk over real sockets. The constructor starts the listener and a background
 * thread, which takes one request at a time, notes it in Asked and then sends whatever Answer
 * holds at that moment. Tests read Asked from their own thread, hence the concurrent queue.
 * Dispose closes the listener, which ends the thread through an exception.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Shelf.Tests;

/// <summary>A real HTTP server on this machine that notes what it is asked and gives one fixed answer.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly HttpListener listener = new();

    public LoopbackServer()
    {
        listener.Prefixes.Add(Address);
        listener.Start();
        new Thread(Serve) { IsBackground = true }.Start();
    }

    /// <summary>
    /// Initialised before the constructor's body runs, which registers it as the listener's prefix.
    /// </summary>
    public string Address { get; } = UnusedAddress();
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>None to keep the client waiting.</summary>
    public (int Code, string Body)? Answer { get; set; }

    public static string UnusedAddress()
    {
        // Port 0 lets the system choose a free port. The probe is closed on return, so the port
        // can then be listened on or be left closed.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return $"http://{probe.LocalEndpoint}/";
    }

    public void Dispose() => listener.Close();

    void Serve()
    {
        try
        {
            while (true)
            {
                var exchange = listener.GetContext();
                var request = exchange.Request;
                string body = new StreamReader(request.InputStream).ReadToEnd();
                // Noted before the answer goes out, so a client that has its reply always finds
                // its request here.
                Asked.Enqueue($"{request.HttpMethod} {request.RawUrl} {request.Headers["X-Player"]} {request.ContentType} {body}".Trim());
                // Leaves the exchange open without an answer and goes on to the next request.
                if (Answer is not var (code, text)) continue;
                exchange.Response.StatusCode = code;
                exchange.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
            }
        }
        catch (Exception error) when (error is HttpListenerException or InvalidOperationException)
        {
            // The test has closed the listener.
        }
    }
}
