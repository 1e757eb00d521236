namespace Game;

/// <summary>Shows what belongs to the edition for the RuStore app store, or what belongs to all other editions.</summary>
public sealed class RuStoreElement : Script
{
    public const bool IsRuStoreActive = false;

    public List<SceneObject> RuStoreObjects = [], NonRuStoreObjects = [];

    protected override void OnCreated()
    {
        SetObjectsActive(IsRuStoreActive, RuStoreObjects);
        SetObjectsActive(!IsRuStoreActive, NonRuStoreObjects);
    }

    static void SetObjectsActive(bool active, List<SceneObject> objects) => objects.ForEach(one => one.Active = active);
}
