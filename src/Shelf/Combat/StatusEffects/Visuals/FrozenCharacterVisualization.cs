using ActionKit;

namespace Game;

/// <summary>A visual that travels with a character until it dies, and then goes home and hides.</summary>
public sealed class FrozenCharacterVisualization : Script
{
    SceneObject? home;
    Health? watched;

    public void SetCharacter(Character character)
    {
        Watch(character.Health);
        Object.SetParent(character.Object, keepWorld: true);
    }

    protected override void OnCreated() => home = Object.Parent;
    protected override void OnDeactivated() => Watch(null);

    void Watch(Health? health)
    {
        watched?.Died.Remove(GoHome);
        (watched = health)?.Died.Add(GoHome);
    }

    void GoHome(Health dead)
    {
        Object.SetParent(home.Live(), keepWorld: true);
        Object.Active = false;
    }
}
