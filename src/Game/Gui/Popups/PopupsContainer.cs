/*
 * Gives GUIPopupManager the template to load for a type.
 */
namespace Game;

/// <summary>The template of each popup.</summary>
[Shared]
public sealed class PopupsContainer
{
    public Dictionary<PopupType, AssetRef<Template>> Popups = [];

    /// <summary>
    /// False when the type has no entry; no popup then opens.
    /// </summary>
    public bool TryGetReference(PopupType type, out AssetRef<Template> reference) => Popups.TryGetValue(type, out reference);
}
