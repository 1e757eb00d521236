namespace Game;

/// <summary>A set of manager templates, in the order in which they are made and started.</summary>
[Shared]
public sealed class ManagersContainer(params IEnumerable<AssetRef<Template>> managers)
{
    public IReadOnlyList<AssetRef<Template>> Managers { get; } = [.. managers];

    public Task<Template[]> LoadTemplates() => Task.WhenAll(Managers.Select(AssetLoaderService.GetSceneObjectAssetAsync));
}
