namespace Engine;

/// <summary>Presses the control beside it with keys of its own, unless the ring lies on another and takes them.</summary>
public interface IHotkeys
{
    bool Answers(Key key);
}
