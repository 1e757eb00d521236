namespace Game;

/// <summary>Gives the whole game what is authored for a kind of enemy.</summary>
public sealed class EnemyCollectionManager : Script, IAsyncInitializable
{
    public EnemyCollectionConfig Config = new();

    Dictionary<ConcreteEnemyType, IConfigStatsProvider> providers = [];

    public Task InitializeAsync()
    {
        providers = Config.TypeConfigPairs.ToDictionary(pair => pair.Type, pair => pair.Config);
        return Task.CompletedTask;
    }

    public IConfigStatsProvider GetConfigProvider(ConcreteEnemyType type) => providers.GetValueOrDefault(type)
        ?? throw new ContentException($"{nameof(EnemyCollectionConfig)}, {nameof(Config.TypeConfigPairs)}: expected an entry for {type}.");
}
