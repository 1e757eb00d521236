namespace Game;

/// <summary>Carries the state of its object into a saved battle and back.</summary>
public interface IStateRestorer
{
    void Restore(string dataJson);
    string GetData();
}
