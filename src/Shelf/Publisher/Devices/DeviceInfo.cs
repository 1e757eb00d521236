namespace PlexaDevices;

/// <summary>Facts about the device and the installation, as the plug-in last reported them.</summary>
public static class DeviceInfo
{
    internal const string Separator = ":$:$:@@", Nothing = "null";

    const int FieldCount = 28;

    /// <summary>Positions of the identifiers, which stay out of the log.</summary>
    static readonly int[] Identifiers = [0, 1, 2, 3, 6, 24];

    /// <summary>For the owner to set; the library does not.</summary>
    public static bool isInited { get; set; }

#pragma warning disable CA2211 // The reply's fields, as the library's users know them.
    public static string? andi, aifa, oaid, asid, amid, fbAttributionId;
    public static bool isGooglePlayServicesAvailable, isLimitedTrackingEnabled;
    public static bool isAmazonAvailable, isAmazonLimitAdTrackingEnabled;
    public static string? abi, deviceBrand, deviceBuild, deviceManufacturer, deviceModel, deviceType, hardwareName;
    public static string? platform, buildProduct, osVersion, apiLevel, language, country;
    public static string? packageName, installSource, deviceUserAgent;
    public static long firstInstallTime, lastUpdateTime;
#pragma warning restore CA2211

    /// <summary>Returns at once; the fields are filled when the reply comes.</summary>
    public static void Init(bool collectOAID = true, bool limitedIdentifiersEnabled = false) =>
        DesktopDevicePlugin.GetInfo(new DeviceInfoCallback(), collectOAID, limitedIdentifiersEnabled);

    /// <exception cref="FormatException">The reply is too short. No field is changed.</exception>
    public static void WhenInfo(string data)
    {
        string[] fields = data.Split(Separator);
        if (fields.Length < FieldCount)
            throw new FormatException($"Device reply: expected {FieldCount} fields, found {fields.Length}.");
        Log.Info(string.Join(Separator, fields[..FieldCount].Select((field, at) => Identifiers.Contains(at) ? "***" : field)));

        var unread = new Queue<string>(fields);
        string? Text() => GetString(unread.Dequeue());
        bool Flag() => GetBool(unread.Dequeue());
        long Time() => long.TryParse(unread.Dequeue(), out long time) ? time : 0;

        andi = Text();
        aifa = Text();
        oaid = Text();
        asid = Text();
        isGooglePlayServicesAvailable = Flag();
        isLimitedTrackingEnabled = Flag();
        amid = Text();
        isAmazonAvailable = Flag();
        isAmazonLimitAdTrackingEnabled = Flag();
        abi = Text();
        deviceBrand = Text();
        deviceBuild = Text();
        packageName = Text();
        deviceManufacturer = Text();
        deviceModel = Text();
        platform = Text();
        buildProduct = Text();
        osVersion = Text();
        apiLevel = Text();
        deviceType = Text();
        language = Text();
        country = Text();
        hardwareName = Text();
        installSource = Text();
        fbAttributionId = Text();
        firstInstallTime = Time();
        lastUpdateTime = Time();
        deviceUserAgent = unread.Dequeue();
    }

    public static string? GetString(string text) => text == Nothing ? null : text;
    public static bool GetBool(string text) => text == "true";
}

/// <summary>What the plug-in answers to.</summary>
public interface IDeviceInfoCallback
{
    void Complete(string data);
}

public sealed class DeviceInfoCallback : IDeviceInfoCallback
{
    public void Complete(string data) => DeviceInfo.WhenInfo(data);
}
