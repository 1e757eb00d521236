namespace Engine;

/// <summary>Presses the control beside it with keys of its own, which then don't press what is in focus.</summary>
public interface IHotkeys
{
    bool Answers(Key key);
}
