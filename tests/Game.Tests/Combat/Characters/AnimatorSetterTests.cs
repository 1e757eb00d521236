/*
 * Checks that two spiders of the same tier get one and the same parameter set from the animator
 * setter, and that another tier gets its own.
 */
using ActionKit;

namespace Game.Tests;

public class AnimatorSetterTests : EffectsTest
{
    [Fact]
    public void Enemies_of_one_kind_and_tier_share_their_animator_parameters()
    {
        Objects.New("Setter").Add<CharacterAnimatorSetter>();
        var sets = Array.ConvertAll([TierType.Tier1, TierType.Tier1, TierType.Tier2], tier =>
        {
            var enemy = Cast.Spawn(() => Content.CommonSpider.Body()
                .With(new EnemyTypeMarker { Tier = tier }).With(new EnemyAnimationKeyContainer()));
            enemy.ExternalAnimatorSet = true;
            enemy.Health!.Revive();
            return enemy.AnimatorParameters!;
        });
        // Same compares references, so an equal copy would not pass.
        Assert.Same(sets[0], sets[1]);
        Assert.NotSame(sets[0], sets[2]);
        Assert.Contains(AnimatorKeys.Walking, sets[2]);
    }
}
