using Game;

namespace Content;

/// <summary>Keeps a part out of sight while a boss is presented: the camera comes close then, and would see little else.</summary>
sealed class BossCourtesy : Script
{
    public required SceneObject Part;

    GameplayStatesManager? states;

    protected override void OnActivated() => states = Objects.First<GameplayStatesManager>();
    protected override void OnFrame(float dt) => Part.Active = !(states?.GetPopupsCountByType(GameplayStatesType.BossFight) > 0);
}
