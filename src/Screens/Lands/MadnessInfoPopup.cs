namespace Screens;

/// <summary>Explains madness, from the map.</summary>
public sealed class MadnessInfoPopup : GUIPopup
{
    public override void CloseButton_OnClick() => HideWithClick();
}
