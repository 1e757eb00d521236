namespace Game;

/// <summary>The same under the name by which a scene may hold a second pair of feedbacks.</summary>
public sealed class PlayFeedbackOnBoss : BossFeedbacks;
