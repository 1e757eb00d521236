using ActionKit;

namespace Game;

/// <summary>Shows one of a projectile's models; the first, unless its weapon chooses another.</summary>
public sealed class MultipleModelStatesProjectile : Script, IReusable
{
    public SceneObject[] ModelStates = [];

    int shown = -1;

    /// <summary>The nearest model stands for an index outside the list.</summary>
    public void SetState(int state)
    {
        if (ModelStates.Length == 0) return;
        shown = Math.Clamp(state, 0, ModelStates.Length - 1);
        for (int i = 0; i < ModelStates.Length; i++) ModelStates[i].Active = i == shown;
    }

    public void OnTaken() => SetState(0);

    protected override void OnCreated() => SetState(shown);
}
