namespace Screens;

// The merge itself: the items are exchanged at once, and then fly together before their result is shown.
public partial class MergeView
{
    const float ShakeStrength = 20, ShakeSeconds = 0.4f, FlightSeconds = 0.3f, FusionSeconds = 0.2f;

    /// <summary>Seconds before the result's popup takes a press.</summary>
    const float PopupDelay = 0.1f;

    /// <summary>The button was pressed; nothing in the ring can be changed until <see cref="OnMerged"/>.</summary>
    public Signal OnMergeStarted { get; } = new();

    /// <summary>With the id of the new item, once its popup is up.</summary>
    public Signal<string> OnMerged { get; } = new();

    public bool IsMerging { get; private set; }

    protected virtual PopupType ResultPopup => PopupType.EquipmentMergePopup;

    internal void OnMergeButtonClicked()
    {
        if (MergeData.State != MergeState.Filled || IsMerging) return;
        if (Loss is not { } loss) Merge();
        else GUIManager.ShowPopupOnce<IQuestion>(PopupType.ConfirmPopup,
            popup => popup.Initialize($"{Style.Term}.sure", loss, Merge, null));
    }

    protected override void OnActivated() => Listen(MergeButton.Clicked, OnMergeButtonClicked);

    /// <returns>The id of the new item; none when the inventory refuses.</returns>
    protected virtual string? Exchange(IReadOnlyList<ForgeIndex> items) =>
        Equipment.MergeItems(MergeData.EquipmentId, MergeData.EquipmentType, items.Select(item => item.Index));

    /// <summary>What becomes of an icon that has reached the centre.</summary>
    protected virtual Tween Fuse(CircularHolder holder, float seconds) =>
        holder.Element.TweenScale(CenterpieceElement.Element.Height / holder.Element.Height, seconds);

    /// <summary>The items are exchanged here and now. The animation only shows it, so nothing is lost if that is cut short.</summary>
    void Merge()
    {
        if (!IsRunning || MergeData.State != MergeState.Filled || IsMerging) return;
        if (Exchange([.. Chosen]) is not { } resultId)
        {
            ClearAllElements();
            OnElementClicked.Raise();
            return;
        }

        IsMerging = true;
        MergeButton.Interactable = false;
        OnMergeStarted.Raise();
        PlayMergeAnimation().OnComplete(() => OnMergeAnimationFinished(resultId).Forget());
    }

    /// <summary>What the robot would stand without afterwards; the player is asked first. A merge equips its result instead.</summary>
    protected virtual string? Loss => null;

    /// <summary>The term of what the button gives, where the centre cannot show it.</summary>
    protected virtual string? Promise => null;

    Sequence PlayMergeAnimation()
    {
        Audio.Play(Style.WorkSound);
        var sequence = Tweens.Sequence();
        foreach (var holder in MergeElements)
        {
            holder.DisableMask();
            sequence.Insert(0, holder.Element.ShakePosition(ShakeStrength, ShakeSeconds))
                .Insert(ShakeSeconds, holder.Element.TweenPosition(CenterpieceElement.Element.Position, FlightSeconds))
                .Insert(ShakeSeconds + FlightSeconds, Fuse(holder, FusionSeconds));
        }
        return sequence.BindTo(this);
    }

    async Task OnMergeAnimationFinished(string resultId)
    {
        // The ring is cleared only behind the popup, so the centre is not seen empty while that loads.
        foreach (var holder in MergeElements) holder.Element.Object.Active = false;
        try
        {
            var shown = GUIPopupManager.InstanceIfExist is { } popups ? await popups.ShowPopup(ResultPopup, PopupDelay) : null;
            shown?.ToFill<EquipmentMergePopup>()?.Initialize(MergeData.EquipmentId, resultId);
        }
        finally
        {
            IsMerging = false;
            if (this.IsLive()) OnMerged.Raise(resultId);
        }
    }
}
