using System.Runtime.InteropServices;
using OrvennaGames.PlexaCore;

namespace PlexaDevices;

/// <summary>Answers for a desktop, at the next tick. It has no advertising identifiers, and its own is a stored random one.</summary>
static class DesktopDevicePlugin
{
    const string NotSet = "notset", Package = "corvalt", Yes = "true", No = "false";

    public static void GetInfo(IDeviceInfoCallback callback, bool collectOAID, bool limitedIdentifiersEnabled)
    {
        string platform = App.Platform.ToString().ToLowerInvariant();
        string processor = RuntimeInformation.OSArchitecture.ToString().ToLowerInvariant();
        string?[] identifiers = limitedIdentifiersEnabled
            ? [null, null, null, null]
            : [App.DeviceId, NotSet, collectOAID ? NotSet : null, null];
        string?[] fields =
        [
            .. identifiers,
            No, limitedIdentifiersEnabled ? Yes : No, null, No, No,
            processor, null, RuntimeInformation.OSDescription, Package, null, null,
            platform, null, Environment.OSVersion.Version.ToString(), null, "desktop",
            App.SystemCulture.TwoLetterISOLanguageName, App.Region, null, null, null,
            Milliseconds(Directory.GetCreationTimeUtc(AppContext.BaseDirectory)),
            Milliseconds(Directory.GetLastWriteTimeUtc(AppContext.BaseDirectory)),
            $"{Package}/{App.Version} ({platform}; {processor})",
        ];
        string reply = string.Join(DeviceInfo.Separator, fields.Select(field => field ?? DeviceInfo.Nothing));
        DelayedCall.Once(() => callback.Complete(reply));
    }

    static string Milliseconds(DateTime utc) => new DateTimeOffset(utc).ToUnixTimeMilliseconds().ToString();
}
