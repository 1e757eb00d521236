namespace Game;

/// <summary>A developer's tool that clears a holder of its inactive children.</summary>
public sealed class DisabledObjectsRemover : Script
{
    public Transform TransformRoot = null!;

    public void RemoveAll()
    {
        var inactive = TransformRoot.Object.Children.Where(child => !child.Active).ToList();
        CustomDebug.LogWarning($"Destroyed{inactive.Count} objects");
        inactive.ForEach(Objects.DestroyNow);
    }
}
