namespace Game;

/// <summary>First phase of a start: moves data of earlier versions into the profile.</summary>
public interface ISaveMigratable
{
    Task MigrateAsync(CancellationToken token);
}

/// <summary>Second phase of a start: sets itself up from the profile and its configuration.</summary>
public interface IAsyncInitializable
{
    Task InitializeAsync();
}

/// <summary>Third phase of a start: may rely on all the others of its set.</summary>
public interface IPostInitializable
{
    Task PostInitializeAsync();
}

/// <summary>Survives when the other managers are rebuilt.</summary>
public interface INonReinitializable
{
    /// <summary>Whether a live one is registered already, so that no second one is made.</summary>
    bool HasInstance();
}

/// <summary>Is called once the tutorial is passed: at the start, or when it ends.</summary>
public interface IAfterTutorialInitializable
{
    void Initialize();
}

/// <summary>Is told to let go of the others when the game quits.</summary>
public interface IDeinitializable
{
    void Deinitialize();
}
