/*
 * Defines the steps that a tutorial stage can carry out, from gifts to scene loads. Initialize
 * stores the stage, Execute does the work, and Complete marks it done, either straight from
 * Execute when CompleteAfterExecute is set or by a separate call. Subclasses add their effect
 * around the base methods, and the order matters wherever Complete undoes or changes what Execute
 * did.
 */
using ActionKit;

namespace Game;

/// <summary>Something that a scene's own events let a tutorial do: a button, an animation. Once completed it stays so.</summary>
public abstract class TutorialAction : Script
{
    public bool CompleteAfterExecute, ExecuteOnReset;

    public bool Completed { get; set; }
    public bool Restored { get; set; }

    protected TutorialStage? Stage { get; private set; }

    public virtual void Initialize(TutorialStage stage) => Stage = stage;

    /// <summary>The player comes back to a stage that was begun earlier.</summary>
    public virtual void Restore()
    {
        // Runs before Restored is set, so on a first restore Execute still sees it as false.
        if (ExecuteOnReset) Execute();
        Restored = true;
    }

    public virtual void Execute()
    {
        // The call is virtual: a subclass's Complete runs inside its base.Execute().
        if (CompleteAfterExecute) Complete();
    }

    public virtual void Complete() => Completed = true;
}

/// <summary>Gives the player something. It counts as completed before that.</summary>
public abstract class GrantAction : TutorialAction
{
    public int Count;

    /// <summary>
    /// Built anew at each reading, so a grant uses the Count of that moment.
    /// </summary>
    protected abstract Prize Prize { get; }

    public override void Execute()
    {
        base.Execute();
        Prizes.Give(Prize);
    }
}

public sealed class AddCardsAction : GrantAction
{
    public RobotNameType Type = RobotNameType.Rocky;

    protected override Prize Prize => new Prize.Cards(Type, Count);
}

public sealed class AddGemsAction : GrantAction
{
    protected override Prize Prize => new Prize.Gems(Count);
}

public sealed class AddGoldAction : GrantAction
{
    protected override Prize Prize => new Prize.Coins(Count);
}

public sealed class EnableObjectAction : TutorialAction
{
    public SceneObject GameObject = null!;
    public bool EnabledByDefault, EnabledAfterComplete;

    public override void Initialize(TutorialStage stage)
    {
        base.Initialize(stage);
        GameObject.Active = EnabledByDefault;
    }

    public override void Execute()
    {
        // Must precede the base call, which may complete the action and apply
        // EnabledAfterComplete. The other way round the object would stay on.
        GameObject.Active = true;
        base.Execute();
    }

    public override void Complete()
    {
        GameObject.Active = EnabledAfterComplete;
        base.Complete();
    }
}

public sealed class LoadSceneAction : TutorialAction
{
    public string SceneName = "";

    public override void Execute()
    {
        // A scene already loaded is left alone, and the action goes on to complete by the same
        // rule.
        if (!Scenes.IsLoaded(SceneName)) SceneLoader.Load(SceneName);
        base.Execute();
    }
}

public sealed class PlayFeedbackAction : TutorialAction
{
    public FeedbackPlayer Feedbacks = null!;

    public override void Execute()
    {
        // Started before the base call, so that an immediate completion stops it again instead of
        // stopping first and leaving it playing.
        Feedbacks.Play();
        base.Execute();
    }

    public override void Complete()
    {
        Feedbacks.Stop();
        base.Complete();
    }
}
