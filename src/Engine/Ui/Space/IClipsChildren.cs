namespace Engine;

/// <summary>While such a component is enabled, nothing below its object is seen or touched outside the object's rectangle.</summary>
public interface IClipsChildren
{
    bool Enabled { get; }
}
