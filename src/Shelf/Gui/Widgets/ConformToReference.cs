namespace Game;

/// <summary>Keeps the lower edge of a panel on that of another rectangle.</summary>
public sealed class ConformToReference : Script
{
    public UiRect BottomRef = null!;

    /// <summary>The edge is measured in this one's space.</summary>
    public UiRect PopupRt = null!;

    /// <summary>If there is one, the edge follows its changes.</summary>
    public SafeAreaManager? SafeArea;

    public void UpdateBottom() => UiRect.OffsetMin = new(0, PopupRt.ToLocal(BottomRef.ToWorld(BottomRef.Area.Min)).Y);

    protected override void OnActivated() => SafeArea?.OnUpdated.Add(UpdateBottom);

    protected override void OnDeactivated() => SafeArea?.OnUpdated.Remove(UpdateBottom);
}
