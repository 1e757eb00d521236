using ActionKit;

namespace Game;

/// <summary>Decides how long a damage spot lives, when it may hit and whom.</summary>
public interface IDamageSpotBehaviour
{
    /// <summary>Seconds.</summary>
    float Duration { get; }

    /// <summary>Once for every target that its dealer reports.</summary>
    List<Action> OnDamaged { get; }

    /// <summary>For each new spot; the spots that already share it are reset with it.</summary>
    void Initialize(float damage);

    bool CanDamage();

    /// <summary>Hands the targets round that spot to its dealer, and lends them to the caller until the next hit.</summary>
    IReadOnlyList<Health> Damage(Transform spot);
}
