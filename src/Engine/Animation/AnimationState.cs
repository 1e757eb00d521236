namespace Engine;

/// <summary>A clip in a layer of a graph, with its names turned into places in the graph's lists.</summary>
sealed class AnimationState(AnimationClip clip, int rank, int[] bones, int paceParameter)
{
    BonePose[][]? samples;

    public AnimationClip Clip => clip;

    /// <summary>Its place in the layer.</summary>
    public int Rank => rank;

    public bool MovesBones => bones.Length > 0;

    /// <summary>The layer plays it for as long as this holds and nothing later does.</summary>
    public AnimationCondition? While { get; set; }

    /// <summary>The trigger that plays it once.</summary>
    public AnimationCondition? On { get; set; }

    /// <summary>The ways out that were drawn by hand; without a condition, one is taken when the clip has run through.</summary>
    public List<(AnimationCondition? Condition, AnimationState To)> Transitions { get; } = [];

    /// <summary>The share of the clip that passes in a second.</summary>
    public float Rate(float[] values) => (clip.Pace is { } pace ? MathF.Max(0, values[paceParameter] / pace.Usual) : 1) / clip.Seconds;

    /// <summary>Writes the poses of the bones that the clip moves.</summary>
    public void Sample(float time, Span<BonePose> poses)
    {
        samples ??= [.. clip.Bones.Select(bone => clip.Sample(bone.Name))];
        for (int i = 0; i < bones.Length; i++)
        {
            var row = samples[i];
            float place = time * (row.Length - 1);
            int before = Math.Min((int)place, row.Length - 2);

            // Whatever is gone in the next one is so at once: in slow motion it would be seen to shrink.
            bool goes = row[before + 1].Scale == Vector3.Zero && place < before + 1;
            poses[bones[i]] = goes ? row[before] : BonePose.Lerp(row[before], row[before + 1], place - before);
        }
    }
}

/// <summary>A <see cref="Engine.When"/> that knows where its parameter is kept.</summary>
sealed record AnimationCondition(When When, int Parameter)
{
    public bool Holds(float[] values) => When.Test(values[Parameter]);
}
