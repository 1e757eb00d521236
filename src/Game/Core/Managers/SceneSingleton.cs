namespace Game;

/// <summary>Exists once and is reached by its class. One that no scene holds is made on demand and survives scene loads.</summary>
public abstract class SceneSingleton<T> : Script where T : SceneSingleton<T>, new()
{
    const string RootName = "AutoSingletons";

    static T? instance;
    static int living;
    static int? endedInLaunch;

    /// <summary>Null once the last one was destroyed: whoever asks during a teardown must not bring it back.</summary>
    public static T? Instance => instance = InstanceIfExist ?? (endedInLaunch == App.Launch ? null : Create());

    public static T? InstanceIfExist => instance.Live();
    public static bool HasFoundInstance => instance.IsLive();

    /// <summary>False for a component of the class that is not to count as the one.</summary>
    [Dormant] public virtual bool IsSingletonObject => true;

    protected override void OnCreated()
    {
        if (!IsSingletonObject) return;
        if (++living > 1) CustomDebug.LogWarning($"Singleton {typeof(T).Name} has been created more than once");
        else instance = (T)this;
    }

    protected override void OnDestroyed()
    {
        if (!IsSingletonObject) return;
        if (living == 0) CustomDebug.LogWarning($"Singleton {typeof(T).Name} has been destroyed more than once");
        else if (--living == 0) (instance, endedInLaunch) = (null, App.Launch);
    }

    static T Create()
    {
        var root = Objects.Named(RootName) ?? Objects.New(RootName);
        root.SurviveLoads();
        CustomDebug.LogWarning($"Create singleton : {typeof(T).Name}");
        return Objects.New(typeof(T).Name, root).Add<T>();
    }
}
