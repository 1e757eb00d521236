namespace Game;

/// <summary>The parts of a damage spot that are as large as its reach.</summary>
public sealed class VisualResizablesContainer : Script
{
    public List<ResizableElement> Elements = [];

    public void Resize(IVisualsResizer resizer) => resizer.ResizeTargets(Elements);
}

/// <summary>A part, and its scale for each unit of reach.</summary>
public sealed class ResizableElement
{
    public required Transform Target;
    public float Multiplier = 1;
}

/// <summary>A behaviour with a size that can be shown.</summary>
public interface IVisualsResizer
{
    void ResizeTargets(List<ResizableElement> elements);
}
