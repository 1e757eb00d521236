namespace Screens;

/// <summary>Presents equipment that has just been won, over the popup that gave it.</summary>
public sealed class EquipSplash : Component
{
    public FeedbackPlayer[] ShowFeedbacks = [], HideFeedbacks = [];
    public SceneObject ContentRoot = null!;

    /// <summary>Carries an <see cref="EquippedEquipmentElement"/>.</summary>
    public Template CellTemplate = null!;

    public void Initialize(IReadOnlyList<IEquipment> items, CancellationToken token)
    {
        foreach (var (cell, item) in ContentRoot.KeepChildren<EquippedEquipmentElement>(items.Count, CellTemplate).Zip(items))
        {
            cell.Initialize(item, token);
            cell.SetHasNewItems(0);
        }
        foreach (var player in ShowFeedbacks) player.Play();
    }

    public void Hide()
    {
        foreach (var player in HideFeedbacks) player.Play();
    }
}
