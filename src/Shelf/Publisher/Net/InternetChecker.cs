namespace OrvennaGames.PlexaNet;

// Inside the namespace, so that Signal is the library's and not the engine's.
using OrvennaGames.PlexaCore;

/// <summary>Looks once a second whether the network can be reached, and announces each change.</summary>
public static class InternetChecker
{
    public static readonly Signal onInternetChanged = new();

    static bool lastInternetStatus = true;

    /// <summary>Pretends that there is no connection.</summary>
    public static bool debugDisconnect { get; set; }

    public static void Init() => Ticker.onEverySecond.Add(UpdateInternetStatus);

    public static bool IsInternetConnected() => !debugDisconnect && App.NetworkReachable;

    public static void UpdateInternetStatus()
    {
        if (IsInternetConnected() == lastInternetStatus) return;
        lastInternetStatus = !lastInternetStatus;
        onInternetChanged.Fire();
    }
}
