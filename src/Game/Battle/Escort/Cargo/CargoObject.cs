using ActionKit;

namespace Game;

/// <summary>What the robot escorts: an ally that enemies go for, and that moves only along its path.</summary>
public sealed class CargoObject : Script
{
    const int MostHits = 8;

    /// <summary>The cargo moves on with the robot this near.</summary>
    public const float DetectRadius = 7.5f;

    public Character Character = null!;

    /// <summary>Shows its health on the HUD, besides the bar that floats over it.</summary>
    public CharacterHealthBar? HealthBar;

    /// <summary>Turned along the path.</summary>
    public Transform ModelTransform = null!;

    /// <summary>The circle on the ground in which the robot must stand.</summary>
    public EntityDetectionIndicatorInitializer IndicatorInitializer = null!;

    readonly Collider[] playerHits = new Collider[MostHits];

    public Health Health => Character.Health!;

    public bool HasPlayerAround()
    {
        int count = Physics.InSphere(Transform.Position, DetectRadius, GameLayers.Players, playerHits);
        for (int i = 0; i < count; i++)
            if (playerHits[i].InParents<Character>() is { Kind: CharacterKind.Player }) return true;
        return false;
    }

    public void SetIndicatorRadiusState(bool isShown) => IndicatorInitializer.Initialize(isShown ? DetectRadius : 0);

    public void SetRotation(Quaternion rotation) => ModelTransform.Rotation = rotation;
}
