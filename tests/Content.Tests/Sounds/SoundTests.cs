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
        foreach (var take in Assets.Load<AudioClip>(address).Takes)
        {
            float[] samples = Render(take);

            Assert.InRange(samples.Max(MathF.Abs), 0.04f, 0.95f);
            Assert.Equal(0, samples.Average(), 0.002f);
            Assert.All([samples[0], samples[1], samples[^2], samples[^1]], sample => Assert.Equal(0, sample, 0.002f));
        }
    }

    /// <summary>The fourth section of a song is one of the full ones.</summary>
    [Theory]
    [MemberData(nameof(Under), "music")]
    public void Music_lasts_minutes_leaves_room_for_the_effects_and_rings_out(string address)
    {
        var clip = Assets.Load<AudioClip>(address);
        float[] samples = Render(clip.Takes[0].Next?.Next?.Next ?? clip.Takes[0]);

        if (address != "music/result") Assert.InRange(clip.Length, 120, 180);
        Assert.InRange(samples.Max(MathF.Abs), 0.1f, 0.7f);
        Assert.InRange(10 * MathF.Log10(samples.Average(sample => sample * sample)), -28, -20);
        Assert.All(samples[^2000..], sample => Assert.Equal(0, sample, 0.003f));
    }

    /// <summary>All layers together.</summary>
    static float[] Render(Section section) =>
        section.Layers.Select(layer => layer.Render()).Aggregate((sum, layer) => [.. sum.Zip(layer, (a, b) => a + b)]);
}
