namespace Screens;

/// <summary>Puts the wares on a shelf one by one: drawing all their pictures for the first time would be too much for a frame.</summary>
sealed class Stocking : Script
{
    /// <summary>The name of the pictures. They begin inactive.</summary>
    const string WareName = "Ware";

    /// <summary>The first frames are busy with the shelf itself.</summary>
    const int IdleFrames = 3;

    Queue<SceneObject> waiting = [];
    int frames;

    public static SceneObject Ware(AssetRef<Sprite> picture, float size) =>
        Ui.Icon(picture, size).Named(WareName).With(new Arrival { FromScale = 0.6f }).Inactive();

    protected override void OnCreated() => waiting = new(Object.AllInChildren<Image>(inactiveToo: true)
        .Select(image => image.Object).Where(picture => picture.Name == WareName));

    protected override void OnFrame(float dt)
    {
        if (++frames > IdleFrames && waiting.TryDequeue(out var ware)) ware.Active = true;
    }
}
