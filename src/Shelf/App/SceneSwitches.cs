namespace Game;

/// <summary>The way to a scene that no land leads to, such as that of a test.</summary>
public static class SceneSwitches
{
    extension(ApplicationManager application)
    {
        /// <summary>
        /// To a battle scene that belongs to no location. False when it was refused, or failed and led back to the lobby.
        /// </summary>
        public async Task<bool> SwitchToScene(AssetRef<SceneDefinition> scene)
        {
            if (application.RefusesSwitch()) return false;
            var arrival = application.SwitchOrRetreat(() => Scenes.LoadAsync(scene, activate: false));
            application.CurrentGameState = GameState.Game;
            return await arrival;
        }
    }
}
