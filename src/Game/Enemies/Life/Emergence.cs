using ActionKit;

namespace Game;

/// <summary>An enemy that appears where the player sees it makes an entrance, as out of the ground, and fights once that is over.</summary>
public sealed class Emergence : Component
{
    public required FeedbackPlayer Show;

    Character character = null!;

    public void ShowIfSeen()
    {
        if (!IsRunning || !character.CanMove || !SpawnSearch.IsInView(Transform.Position)) return;
        character.Condition.Change(CharacterCondition.Paused);
        Show.Play();
    }

    protected override void OnCreated()
    {
        character = Require<Character>();
        Show.Completed.Add(() =>
        {
            if (character.Condition.Current == CharacterCondition.Paused) character.Condition.Change(CharacterCondition.Normal);
        });
    }
}
