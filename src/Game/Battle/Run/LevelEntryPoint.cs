namespace Game;

/// <summary>Builds the battle of one game mode, once the scene's managers stand.</summary>
public abstract class LevelEntryPoint : Script
{
    /// <summary>Ends when the battle is built; an error leads back to the lobby.</summary>
    public abstract Task Enter();

    public abstract void PostEnter();
}
