namespace Engine;

/// <summary>Decides each touch on its object and below it; a refused one goes to what lies beneath.</summary>
public interface ITouchFilter
{
    bool Takes(Vector2 screenPoint, Camera? camera);
}
