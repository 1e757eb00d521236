namespace Engine;

/// <summary>A component that knows how much room its content needs. It calls <see cref="Layout.SizeChanged"/> when that changes.</summary>
public interface IPreferredSize
{
    bool Enabled { get; }

    /// <summary>With nothing wrapped.</summary>
    float PreferredWidth { get; }

    float PreferredHeightAt(float width);
}
