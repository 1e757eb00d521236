using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvalt;

/// <summary>Brings Raylib's warnings into our log, and ends the program in good order when no window can be had.</summary>
static unsafe class RaylibLog
{
    /// <summary>
    /// GLFW's codes for: no OpenGL, too old an OpenGL, no suitable pixel format; and how it begins when Windows refuses all OpenGL.
    /// </summary>
    static readonly string[] NoGraphics = ["Error: 65542", "Error: 65543", "Error: 65545", "WGL: Failed"];

    /// <summary>GLFW's code for "no window system", and Raylib's words when GLFW gave up for another reason.</summary>
    static readonly string[] NoDisplay = ["Error: 65550", "Failed to initialize", "Failed to determine Monitor"];

    /// <summary>Raylib only warns of these, and draws on with a wrong picture.</summary>
    static readonly string[] BrokenShader = ["Failed to compile", "Failed to link"];

    static bool opening;

    /// <summary>
    /// Raylib warns that it has no window and then uses it all the same. Nothing can be thrown through its frames,
    /// so the warning is the last moment at which a crash can be turned into a sentence.
    /// </summary>
    public static void Watch(Action openWindow)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Receive);
        opening = true;
        openWindow();
        opening = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Receive(int level, sbyte* format, sbyte* arguments)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (opening && NoGraphics.Any(text.Contains)) GiveUp("Graphics: expected a driver with OpenGL 3.3", text);
        if (opening && NoDisplay.Any(text.Contains)) GiveUp("Display: expected a screen to open the window on", text);

        // GLFW calls every remark an error, also that a desktop has no window icons. A machine without sound plays on in silence.
        if (text.StartsWith("GLFW: Error", StringComparison.Ordinal)) Log.Warning($"GLFW: {Description(text)}");
        else if (level >= (int)TraceLogLevel.Error || BrokenShader.Any(text.Contains)) Log.Error(text);
        else if (!text.StartsWith("AUDIO:", StringComparison.Ordinal)) Log.Warning(text);
    }

    static void GiveUp(string expected, string reason)
    {
        string line = $"{expected} ({Description(reason)}).";
        Log.Error(line);
        Notice.Show("start.noGraphics");
        Environment.Exit(ExitCode.Failed);
    }

    static string Description(string text) => text.Split("Description: ")[^1].TrimEnd(' ', '.');
}
