using System.Collections;

namespace OrvennaGames.PlexaCore;

/// <summary>Runs the routines of whoever has no script of their own, across scene changes.</summary>
public sealed class AsyncUtils : Script
{
    static AsyncUtils? instance;

    public static AsyncUtils Init()
    {
        if (instance.IsLive()) return instance;

        instance = Objects.New(nameof(AsyncUtils)).Add<AsyncUtils>();
        instance.Object.SurviveLoads();
        return instance;
    }

    public static Routine StartRoutine(IEnumerator routine) => Init().Run(routine);
    public static void StopRoutine(Routine? routine) => Init().Stop(routine);
}
