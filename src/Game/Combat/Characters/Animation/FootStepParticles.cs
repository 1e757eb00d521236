using ActionKit;

namespace Game;

/// <summary>Answers the steps of a walk on two legs.</summary>
public sealed class FootStepParticles : Component
{
    public ParticleEffect? Left, Right;
    public FeedbackPlayer? StepFeedback;

    /// <param name="foot">0 is the left one.</param>
    public void FootStepEvent(int foot)
    {
        (foot == 0 ? Left : Right)?.Play();
        StepFeedback?.Play();
    }
}

/// <summary>Answers the steps of a walk on four legs.</summary>
public sealed class SpiderFootStepParticles : Component
{
    public ParticleEffect? BackLeft, BackRight, FrontLeft, FrontRight;
    public FeedbackPlayer? StepFeedback;

    public void SpiderFootStepEvent(int foot)
    {
        (foot switch { 1 => BackLeft, 2 => BackRight, 3 => FrontLeft, 4 => FrontRight, _ => null })?.Play();
        StepFeedback?.Play();
    }
}
