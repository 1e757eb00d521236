/*
 * Starts the real program against a sound server that is silent, or that dies and returns, and
 * checks that it still ends with a good exit code. Each test has a temporary folder that serves as
 * data folder and runtime directory, so program and server meet there and not at the user's own
 * server. Log lines tell the tests when to take the next step.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Corvalt.Tests;

/// <summary>Linux's sound server does what it likes, and the game goes on.</summary>
public sealed class SoundServerTests : IDisposable
{
    const string Server = "/usr/bin/pulseaudio";

    readonly string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;

    string Data => Path.Combine(folder, "data");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_server_that_never_answers_holds_up_neither_the_start_nor_the_end()
    {
        using var display = new OwnDisplay();
        Assert.SkipUnless(NativeLibrary.TryLoad("libpulse.so.0", out _), "Needs the library of the server's clients.");
        // It listens but never accepts: a client can connect, then waits for an answer that does
        // not come. The path is where clients look under XDG_RUNTIME_DIR.
        using var silent = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        silent.Bind(new UnixDomainSocketEndPoint(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "pulse")).FullName, "native")));
        silent.Listen();

        using var program = Start(display.Name, "--seconds", "0.2");

        var (code, _, complaints) = program.End();
        Assert.Equal((ExitCode.Good, 2), (code, complaints.Count(line => line.Contains("The sound card does not answer"))));
    }

    [Fact]
    public void Sound_comes_back_with_its_server_and_the_game_closes_without_one()
    {
        using var display = new OwnDisplay();
        Assert.SkipUnless(File.Exists(Server), "Needs a sound server of its own.");
        var server = StartServer();
        using var program = Start(display.Name);
        RunningProgram.AwaitLine(Data, "The game is loaded");

        // Each wait makes sure that the program has noticed the last change before the next one.
        // The final kill has no wait, so the program is told to close with its server gone.
        server.Kill();
        RunningProgram.AwaitLine(Data, "play no more");
        server = StartServer();
        RunningProgram.AwaitLine(Data, "play again");
        server.Kill();
        program.Send("TERM");

        Assert.Equal(ExitCode.Good, program.End().Code);
    }

    RunningProgram Start(string display, params string[] options) =>
        new(["--data", Data, .. options], ("DISPLAY", display), ("XDG_RUNTIME_DIR", folder));

    Process StartServer()
    {
        // The null sink takes the sound without needing a card.
        string[] modules = ["--load=module-null-sink", "--load=module-native-protocol-unix"];
        var start = new ProcessStartInfo(Server, ["-n", "--daemonize=no", "--exit-idle-time=-1", "--disable-shm=yes", .. modules])
        {
            RedirectStandardError = true,
            Environment = { ["XDG_RUNTIME_DIR"] = folder, ["HOME"] = folder },
        };
        var server = Process.Start(start)!;
        // The redirected error stream has to be drained, or a full pipe would block the server.
        server.ErrorDataReceived += (_, _) => { };
        server.BeginErrorReadLine();
        RunningProgram.WaitUntil(() => File.Exists(Path.Combine(folder, "pulse", "native")));
        return server;
    }
}
