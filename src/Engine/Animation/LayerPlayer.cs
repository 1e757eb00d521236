/*
 * Moves a single layer through its states and works out the pose of each bone. Choose picks the
 * next state from the parameters, TryPlay picks one by clip name, and both go through Enter, which
 * resets the clock and keeps the last poses as the start of the blend. Advance then moves the
 * clock, raises the events passed on the way, samples the state and mixes in the kept poses.
 */
namespace Engine;

/// <summary>Plays one layer of a graph for one animator.</summary>
sealed class LayerPlayer
{
    readonly Animator animator;
    readonly List<AnimationState> states;

    // A blend starts from the pose as it was shown, so a change in the middle of a blend makes no jump either.
    readonly BonePose[] blendedFrom;
    /// <summary>
    /// time counts passes of the clip, so 1 is its end whatever its length; the other two are in
    /// seconds.
    /// </summary>
    float time, blendSeconds, blended;
    /// <summary>
    /// nextEvent is an index into the events of the current clip. entries grows with each Enter, so
    /// that RaiseEvents can notice a change of state.
    /// </summary>
    int nextEvent, entries;
    bool ranThrough, shown;

    public LayerPlayer(Animator animator, List<AnimationState> states, int bones)
    {
        (this.animator, this.states, State) = (animator, states, states[0]);
        Poses = new BonePose[bones];
        blendedFrom = new BonePose[bones];
        Restart();
    }

    public AnimationState State { get; private set; }

    /// <summary>For each bone of the graph, the difference from its rest.</summary>
    public BonePose[] Poses { get; }

    /// <summary>It rests and adds nothing to the other layers.</summary>
    public bool IsEmpty => blended >= blendSeconds && !State.MovesBones;

    public void Restart()
    {
        // Must come before Enter, which copies Poses as the start of the blend.
        Array.Fill(Poses, BonePose.Unmoved);
        Enter(states[0], 0);
    }

    public bool TryPlay(string name, float? blend)
    {
        foreach (var state in states)
        {
            if (state.Clip.Name != name) continue;
            Enter(state, blend ?? state.Clip.Blend);
            return true;
        }
        return false;
    }

    /// <summary>Changes state if the parameters ask for it, and notes the triggers that it has used up.</summary>
    public void Choose(float[] values, List<int> used)
    {
        // The order is the precedence: a triggered state, then a transition, then the held state.
        // A transition that is not reached uses up no trigger.
        var held = Held(values);
        if ((Triggered(values, used, held) ?? Transition(values, used) ?? GivingWay(held)) is { } next) Enter(next, next.Clip.Blend);
    }

    /// <summary>False when the poses are as they were.</summary>
    public bool Advance(float dt, float[] values)
    {
        if (shown && ranThrough && !State.Clip.Loops && blended >= blendSeconds) return false;
        blended += dt;
        time += dt * State.Rate(values);
        // Before Poses is cleared: an event that leads to Enter must still find the poses last
        // shown, or the blend would start from rest.
        RaiseEvents();

        Array.Fill(Poses, BonePose.Unmoved);
        State.Sample(time, Poses);
        if (blended < blendSeconds)
        {
            float share = Maths.SmoothStep(0, 1, blended / blendSeconds);
            for (int i = 0; i < Poses.Length; i++) Poses[i] = BonePose.Lerp(blendedFrom[i], Poses[i], share);
        }
        return shown = true;
    }

    void Enter(AnimationState state, float blend)
    {
        Poses.CopyTo(blendedFrom, 0);
        (State, blendSeconds) = (state, blend);
        time = blended = nextEvent = 0;
        ranThrough = shown = false;
        entries++;
    }

    AnimationState Held(float[] values)
    {
        // Later states win, and the first is the fallback whose own While is not asked.
        for (int i = states.Count - 1; i > 0; i--)
            if (states[i].While?.Holds(values) == true) return states[i];
        return states[0];
    }

    AnimationState? Triggered(float[] values, List<int> used, AnimationState held)
    {
        AnimationState? next = null;
        // A trigger is used up even if its state ranks too low to play. Of those that outrank the
        // held state, the last in the list wins.
        foreach (var state in states)
        {
            if (state.On?.Holds(values) != true) continue;
            used.Add(state.On.Parameter);
            if (state.Rank > held.Rank) next = state;
        }
        return next;
    }

    AnimationState? Transition(float[] values, List<int> used)
    {
        foreach (var (condition, to) in State.Transitions)
        {
            // A transition without a condition waits until the clip has run through once.
            if (!(condition?.Holds(values) ?? ranThrough)) continue;
            if (condition is { When.IsTrigger: true }) used.Add(condition.Parameter);
            return to;
        }
        return null;
    }

    AnimationState? GivingWay(AnimationState held)
    {
        // A state with a While is done as soon as another is held; one with an On must first run
        // through and have no transitions. Any other yields only to a higher rank.
        bool isDone = State.While is not null || (State.On is not null && ranThrough && State.Transitions.Count == 0);
        return held != State && (isDone || held.Rank > State.Rank) ? held : null;
    }

    void RaiseEvents()
    {
        var events = State.Clip.Events;
        // A looping clip at time 2.3 with one event at 0.5 raises it at 2.3 and again at 1.3, then
        // stops at 0.3. The loop also ends when an event has led to Enter, since time and
        // nextEvent then belong to the new state.
        for (int entry = entries; entry == entries;)
        {
            if (nextEvent < events.Count && events[nextEvent].Time <= time)
            {
                var (_, name, argument) = events[nextEvent++];
                animator.Raise(name, argument);
            }
            else if (time >= 1 && State.Clip.Loops) (time, nextEvent, ranThrough) = (time - 1, 0, true);
            else
            {
                if (time >= 1) (time, ranThrough) = (1, true);
                return;
            }
        }
    }
}
