namespace Engine;

/// <summary>A value that code hands to an animator; flags and triggers are 0 or 1.</summary>
public readonly record struct AnimatorParameter(string Name, int Hash, float Initial);

/// <summary>
/// Which clip plays when. Later lines win over earlier ones, and naming a parameter declares it.
/// <code>
/// new AnimationGraph(idle).While("Walking", walk).On("Attack", bite).While(When.Not("Alive"), collapse)
///     .Layer().On("Shoot", recoil)
/// </code>
/// </summary>
[Shared]
public sealed class AnimationGraph
{
    static readonly AnimationClip Rest = AnimationClip.Once("Rest", 0.1f).BlendedIn(0.1f);

    readonly List<AnimatorParameter> parameters = [];

    /// <param name="idle">Plays when nothing else does; without one the bones rest.</param>
    public AnimationGraph(AnimationClip? idle = null) => Layer(idle);

    public IReadOnlyList<AnimatorParameter> Parameters => parameters;

    /// <summary>The states of each layer, the idle one first.</summary>
    internal List<List<AnimationState>> Layers { get; } = [];

    internal List<(string Name, BoneChannels Channels)> Bones { get; } = [];
    internal HashSet<int> Triggers { get; } = [];

    /// <summary>What follows plays beside what came before, and its movements are added to those.</summary>
    public AnimationGraph Layer(AnimationClip? idle = null)
    {
        Layers.Add([]);
        return State(idle ?? Rest);
    }

    /// <summary>Plays the clip for as long as the condition holds.</summary>
    public AnimationGraph While(When when, AnimationClip clip)
    {
        var condition = Condition(when);
        NewState(clip).While = condition;
        return this;
    }

    /// <summary>Plays the clip once each time the trigger is set. Only a later <see cref="While"/> that holds prevents it.</summary>
    public AnimationGraph On(string trigger, AnimationClip clip)
    {
        NewState(clip).On = Condition(When.Triggered(trigger));
        return this;
    }

    /// <summary>A state for <see cref="Animator.Play"/>, left by a transition, a trigger or a later <see cref="While"/>.</summary>
    public AnimationGraph State(AnimationClip clip)
    {
        StateOf(clip);
        return this;
    }

    /// <summary>From one state to another when the condition holds or, without one, when the first has run through.</summary>
    public AnimationGraph Transition(AnimationClip from, AnimationClip to, When? when = null)
    {
        var condition = when is null ? null : Condition(when);
        StateOf(from).Transitions.Add((condition, StateOf(to)));
        return this;
    }

    /// <summary>Gives a parameter another first value than 0, or than the usual one of a pace.</summary>
    public AnimationGraph StartingWith(string parameter, float value)
    {
        int at = Declare(parameter, value);
        parameters[at] = parameters[at] with { Initial = value };
        return this;
    }

    /// <summary>-1 when it has no such parameter.</summary>
    internal int PlaceOf(int hash)
    {
        for (int i = 0; i < parameters.Count; i++)
            if (parameters[i].Hash == hash) return i;
        return -1;
    }

    AnimationCondition Condition(When when)
    {
        int parameter = Declare(when.Parameter, 0);
        if (when.IsTrigger) Triggers.Add(parameter);
        return new(when, parameter);
    }

    int Declare(string name, float initial)
    {
        int hash = StableHash.Of(name);
        if (PlaceOf(hash) < 0) parameters.Add(new(name, hash, initial));
        return PlaceOf(hash);
    }

    AnimationState StateOf(AnimationClip clip) => Layers[^1].Find(state => state.Clip == clip) ?? NewState(clip);

    // Each rule has a state of its own, so that one clip may serve several.
    AnimationState NewState(AnimationClip clip)
    {
        int pace = clip.Pace is var (parameter, usual) ? Declare(parameter, usual) : -1;
        var state = new AnimationState(clip, Layers[^1].Count, [.. clip.Bones.Select(PlaceOfBone)], pace);
        Layers[^1].Add(state);
        return state;
    }

    int PlaceOfBone((string Name, BoneChannels Channels) bone)
    {
        int at = Bones.FindIndex(known => known.Name == bone.Name);
        if (at < 0) Bones.Add(bone);
        else Bones[at] = (bone.Name, Bones[at].Channels | bone.Channels);
        return at < 0 ? Bones.Count - 1 : at;
    }
}
