/*
 * Stands between the equipment screen, its grid and the ring of a MergeView. Initialize has to
 * come first, because it stores the screen and grid that the other calls use. AddToMerge opens the
 * panel if need be, has the view fill a slot and marks the grid again; an item taken out comes
 * back through the view's OnElementClicked, which marks it too. After a merge the ring is emptied
 * before OnMerged is passed on.
 */
namespace Screens;

/// <summary>Opens and closes the merge panel, decides which items of the grid may join its ring, and marks them so.</summary>
public class MergeHandler : Script
{
    EquipmentScreen screen = null!;
    EquipmentGridFillableGroup grid = null!;

    public MergeHandler() : this(new()) { }

    protected MergeHandler(MergeView view) => MergeView = view;

    /// <inheritdoc cref="MergeView.OnMerged"/>
    public Signal<string> OnMerged { get; } = new();

    public MergeView MergeView { get; }

    /// <summary>The panel is open.</summary>
    public bool IsActiveView { get; private set; }

    bool IsEmpty => MergeView.MergeData.State == MergeState.Empty;
    public int ElementsCount => MergeView.ElementsCount;

    /// <summary>Takes the place of the robot while it is open.</summary>
    public SceneObject Build() => Ui.Box().Stretched().Holding(MergeView.Build().Inactive()).With(this);

    public void Initialize(EquipmentScreen owner, EquipmentGridFillableGroup items)
    {
        (screen, grid) = (owner, items);
        MergeView.Initialize();
    }

    /// <summary>
    /// Hide empties the slots without redrawing them, so the view is initialized again before it
    /// becomes visible.
    /// </summary>
    public void ShowView()
    {
        MergeView.Initialize();
        SetOpen(true);
    }

    /// <summary>
    /// Ignored during a merge, since the result's popup still reads the selection that this would
    /// throw away.
    /// </summary>
    public void Hide()
    {
        if (MergeView.IsMerging) return;
        MergeView.RemoveElements();
        SetOpen(false);
    }

    public void AddToMerge(string id, int index)
    {
        if (!IsActiveView) ShowView();
        MergeView.AddElement(id, index);
        UpdateMergeStateOnGridElements();
    }

    /// <summary>
    /// The grid is marked again through OnElementClicked, which the view raises only if it did
    /// remove something.
    /// </summary>
    public void Remove(string id, int index) => MergeView.RemoveElement(id, index);

    public bool IsInside(string id, int index) => MergeView.IsInsideMerge(id, index);

    /// <param name="availableCount">How many copies of it the grid lists.</param>
    public virtual bool CanMerge(string id, int index, int availableCount)
    {
        var selection = MergeView.MergeData;
        if (MergeView.UpgradeEquipmentRarity(id) is null || IsInside(id, index)) return false;
        // With three slots, an item listed twice is refused even by an empty ring, as it could not
        // fill it.
        if (selection.State == MergeState.Filled || availableCount < ElementsCount) return false;
        // The selection keeps its id after its last item is taken out, so an empty ring has to be
        // tested for first.
        return IsEmpty || selection.EquipmentId == id;
    }

    public void UpdateMergeStateOnGridElements()
    {
        foreach (var cell in grid.Elements)
        {
            var (id, index) = (cell.Id, cell.Index);
            // CanMerge is false both for an unsuitable item and for one already in the ring; the
            // slot number, -1 or 0 to 2, tells them apart.
            if (IsActiveView) cell.UpdateMergeState(CanMerge(id, index, screen.CountOf(id)), MergeView.FindIndexOfElement(id, index));
            else cell.HideMergeState();
        }
    }

    protected override void OnCreated()
    {
        MergeView.Object.Active = false;
        MergeView.OnMergeStarted.Add(() => screen.ChangeBlockFilterTypeButtons(true));
        MergeView.OnElementClicked.Add(UpdateMergeStateOnGridElements);
        MergeView.OnMerged.Add(ResetState);
    }

    void SetOpen(bool open)
    {
        // Set before the screen is told, so that it finds the new state when it asks.
        IsActiveView = MergeView.Object.Active = open;
        screen.OnPanelSwitched();
    }

    /// <summary>The screen answers by listing its items anew.</summary>
    void ResetState(string newItemId)
    {
        // Empties the ring first, so that listeners who mark the grid anew do not find the
        // consumed items still chosen.
        MergeView.Initialize();
        OnMerged.Raise(newItemId);
    }
}
