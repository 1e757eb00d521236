namespace Content.Tests;

public sealed class SoundTests() : EngineTest(GameContent.Catalogue())
{
    public static TheoryData<string> Under(string folder) =>
    [
        .. from entry in GameContent.Catalogue().Entries
           where entry.Address.StartsWith($"{folder}/", StringComparison.Ordinal)
           select entry.Address,
    ];

    [Theory]
    [MemberData(nameof(Under), "sounds")]
    public void A_sound_is_audible_unclipped_and_begins_and_ends_in_silence(string address)
    {
        float[] samples = Render(address);

        Assert.InRange(samples.Max(MathF.Abs), 0.05f, 0.95f);
        Assert.Equal(0, samples.Average(), 0.002f);
        Assert.All([samples[0], samples[1], samples[^2], samples[^1]], sample => Assert.Equal(0, sample, 0.002f));
    }

    [Theory]
    [MemberData(nameof(Under), "music")]
    public void Music_leaves_room_for_the_effects_and_loops_without_a_seam(string address)
    {
        float[] samples = Render(address);

        Assert.InRange(samples.Max(MathF.Abs), 0.1f, 0.7f);
        Assert.InRange(10 * MathF.Log10(samples.Average(sample => sample * sample)), -28, -20);

        // Drums that ring across the seam make steps of their own.
        float usualStep = Enumerable.Range(1, 200).Max(back => MathF.Abs(samples[^back] - samples[^(back + 2)]));
        Assert.Equal(samples[^2], samples[0], usualStep + 0.005f);
        Assert.Equal(samples[^1], samples[1], usualStep + 0.005f);
    }

    /// <summary>All layers together.</summary>
    static float[] Render(string address)
    {
        var clip = Assets.Load<AudioClip>(address);
        var sum = new float[2 * clip.Layers[0].Frames];
        foreach (float[] layer in clip.Layers.Select(layer => layer.Render()))
        {
            Assert.Equal(sum.Length, layer.Length);
            for (int i = 0; i < sum.Length; i++) sum[i] += layer[i];
        }
        return sum;
    }
}
