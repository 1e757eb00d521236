namespace Game;

/// <summary>The battle scene of each game mode.</summary>
[Shared]
public sealed class ScenesContainer
{
    public Dictionary<GameModeType, AssetRef<SceneDefinition>> SceneReferenceByMode = [];

    public bool TryGetSceneReference(GameModeType mode, out AssetRef<SceneDefinition> scene) =>
        SceneReferenceByMode.TryGetValue(mode, out scene);
}
