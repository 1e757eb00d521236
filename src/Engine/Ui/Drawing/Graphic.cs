namespace Engine;

/// <summary>Whatever is drawn into a UI rectangle.</summary>
public abstract class Graphic : Component
{
    public Colour Colour = Colour.White;

    /// <summary>Off: touches go to what lies beneath.</summary>
    public bool TakesTouches = true;

    public float Alpha { get => Colour.A; set => Colour = Colour.WithAlpha(value); }

    internal abstract void Paint(in Brush brush);
}
