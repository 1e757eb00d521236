using Corvalt;
using SkiaSharp;

namespace Tour;

/// <summary>A folder of numbered photographs of the running game, world and UI, at full quality.</summary>
sealed class Album(string folder, int width, int height) : IDisposable
{
    readonly Display display = new((width, height), Quality.Full);
    readonly Dictionary<string, (int Number, int Worth)> taken = [];

    /// <summary>Gives the running engine a screen of the photographs' size.</summary>
    public void FitScreen() => Screen.Resize(width, height);

    /// <summary>One that the album does not keep.</summary>
    public SKBitmap Photograph() => display.Photograph();

    /// <summary>Of the photographs of one name it keeps the first of the greatest worth.</summary>
    public void Take(string name, int worth = 0)
    {
        bool isKnown = taken.TryGetValue(name, out var earlier);
        if (isKnown && earlier.Worth >= worth) return;
        int number = isKnown ? earlier.Number : taken.Count + 1;
        taken[name] = (number, worth);

        using var picture = display.Photograph();
        picture.SavePng(folder, $"{number:00}-{name}");
    }

    /// <summary>A whole field at once.</summary>
    public void TakeFromAbove(string name, Vector3 middle = default)
    {
        const float Height = 150;
        var air = Atmosphere.Current;
        var (fog, shadows) = (air.Fog, air.ShadowDistance);
        (air.Fog, air.ShadowDistance) = (Colour.Clear, 2 * Height);
        TakeThrough(Objects.New("Overhead").At(middle.X, Height, middle.Z - Height / 4).Turned(76, 0, 0)
            .With(new Camera { FieldOfView = 26, Near = Height / 2 }), name);
        (air.Fog, air.ShadowDistance) = (fog, shadows);
    }

    /// <summary>Through a camera that is only there for this picture.</summary>
    public void TakeThrough(SceneObject eye, string name)
    {
        Take(name);
        eye.Active = false;
    }

    public void Dispose() => display.Dispose();
}
