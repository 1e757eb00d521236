using ZElvoGames.Services.Updates.UpdatesManagerWrappers;

namespace ZElvoGames.Services.Updates;

/// <summary>
/// Asks the store once, in the lobby, whether there is a newer version. The player is never told the answer.
/// The desktop game comes from no store, so no set of managers lists this one.
/// </summary>
public sealed class ApplicationVersionUpdateManager : Script, IAsyncInitializable
{
    AndroidUpdatesWrapper updatesManager = null!;

    /// <summary>None until this manager has asked.</summary>
    internal Task<UpdateResult>? Check { get; private set; }

    public Task InitializeAsync()
    {
        updatesManager = GetUpdatesManager();
        updatesManager.Initialize();
        AskInLobby().Forget();
        return Task.CompletedTask;
    }

    public bool CanCheckForUpdate() => Check is null;

    public void RequestUpdate()
    {
        if (!CanCheckForUpdate()) return;
        Check = updatesManager.RequestUpdateAsync(LifeToken);
        Check.Forget();
    }

    async Task AskInLobby()
    {
        await Tasks.Until(static () => Objects.First<LobbyScreen>() is not null, LifeToken);
        RequestUpdate();
    }

    static AndroidUpdatesWrapper GetUpdatesManager() => new(new GooglePlayUpdatesManagerWrapper(new NoStore()));
}
