using ActionKit;

namespace Content;

/// <summary>Short words for feedback: the sounds and bursts with which a template answers a hit, a shot or a death.</summary>
public static class Feedbacks
{
    /// <summary>Adds a player of these effects to the object and hands it back, for the field that is to play it.</summary>
    public static FeedbackPlayer Playing(this SceneObject target, params Feedback[] effects) => target.Add(new FeedbackPlayer(effects));

    /// <summary>Heard from where it happens.</summary>
    public static SoundFeedback Sound(string name, float volume = 1, float pitch = 1) =>
        new($"sounds/{name}") { Positioned = true, Volume = volume, Pitch = pitch };

    public static BurstFeedback Burst(AssetRef<Template> effect, Colour tint, float scale = 1, float height = 0) =>
        new(effect) { Tint = tint, Scale = scale, Offset = Vector3.Up * height };
}
