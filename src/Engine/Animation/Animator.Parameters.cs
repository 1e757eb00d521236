namespace Engine;

// By name or by its StableHash. One that the graph does not have is passed over, so the same code can drive every character.
public sealed partial class Animator
{
    float[]? values;

    public IReadOnlyList<AnimatorParameter> Parameters => Graph.Parameters;

    float[] Values => values ??= [.. Parameters.Select(parameter => parameter.Initial)];

    public void SetFloat(string name, float value) => SetFloat(StableHash.Of(name), value);
    public void SetInt(string name, int value) => SetFloat(name, value);
    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);
    public void SetTrigger(string name) => SetBool(name, true);

    public void SetInt(int hash, int value) => SetFloat(hash, value);
    public void SetBool(int hash, bool value) => SetFloat(hash, value ? 1 : 0);
    public void SetTrigger(int hash) => SetBool(hash, true);

    public void SetFloat(int hash, float value)
    {
        CatchUp();
        if (Graph.PlaceOf(hash) is >= 0 and var place) Values[place] = value;
    }

    /// <summary>Flags and triggers read as 0 or 1, an unknown parameter as 0.</summary>
    public float GetFloat(string name) => Graph.PlaceOf(StableHash.Of(name)) is >= 0 and var place ? Values[place] : 0;
}
