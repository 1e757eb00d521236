/*
 * Checks that a FeedbackPlayer animates the right object, restores it afterwards and comes to an
 * end under all conditions tried here. Victim builds a model with scale, flash and tint feedbacks,
 * and LookOf reads those three values back so that the look before and after can be compared as
 * one. Other tests build small players of their own to try overlapping punches, failing feedbacks,
 * stopped time and bursts that outlive their source.
 */
namespace ActionKit.Tests;

public class FeedbackPlayerTests : EngineTest
{
    static SceneObject Victim()
    {
        // A resting scale of 2 tells a true restoration from a plain reset to 1.
        var model = Objects.New("Model").Scaled(2).With(new MeshView()).As(out MeshView mesh);
        return Objects.New("Victim").Holding(model).With(new FeedbackPlayer(
            new PunchFeedback(model.Transform),
            new FlickerFeedback(model),
            new TintFeedback { Target = mesh, From = Colour.Black }));
    }

    /// <summary>
    /// Inactive objects are searched too, since one case reads the look after the victim was
    /// deactivated.
    /// </summary>
    static (Vector3, float, Colour) LookOf(SceneObject victim) => victim.InChildren<MeshView>(inactiveToo: true) is { } mesh
        ? (mesh.Transform.LocalScale, mesh.Material.Flash, mesh.Material.Tint)
        : default;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_plays_on_its_own_model_and_leaves_it_as_it_was(bool deactivated)
    {
        var original = Objects.Build(Victim);
        // The feedbacks were built with references to the original's model, so the copy has to
        // point them at its own.
        var copy = Objects.Copy(original);
        var (rest, player) = (LookOf(original), copy.Require<FeedbackPlayer>());

        player.Play();
        Step(3);
        // Played again in mid-swing, the player must not take the distorted look for the one to
        // return to.
        player.Play();
        Step(2);
        Assert.NotEqual(rest, LookOf(copy));
        Assert.Equal(rest, LookOf(original));

        if (deactivated) copy.Active = false;
        else Play(0.5f);
        Assert.Equal(rest, LookOf(copy));
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void Punches_of_two_players_do_not_leave_each_other_s_swing_behind()
    {
        var thing = Objects.New("Thing");
        for (int i = 0; i < 2; i++)
        {
            thing.Add(new FeedbackPlayer(new PunchFeedback(thing.Transform))).Play();
            // Two steps leave the first punch unfinished, so the second player starts on a scale
            // that is already displaced.
            Step(2);
        }
        Play(1);
        Assert.Equal(Vector3.One, thing.Transform.LocalScale);
    }

    [Fact]
    public void Empty_inactive_and_broken_players_all_come_to_an_end_after_the_call()
    {
        FeedbackPlayer[] players =
        [
            Objects.New("Empty").Add<FeedbackPlayer>(),
            Objects.New("Inactive").Inactive().Add(new FeedbackPlayer(new ScaleFeedback { Seconds = 9 })),
            Objects.New("Broken").Add(new FeedbackPlayer(new InvokeFeedback(_ => throw new InvalidOperationException("broken")))),
        ];
        int completed = 0;
        foreach (var player in players)
        {
            player.Play();
            // Listening starts after Play, so a completion raised inside Play would be missed. The
            // inactive player must finish within three steps despite its 9 seconds, and the broken
            // one despite its exception.
            player.Completed.Add(() => completed++);
        }
        Step(3);

        Assert.Equal(3, completed);
        Assert.DoesNotContain(players, player => player.IsPlaying);
        ExpectError("broken");
    }

    [Fact]
    public void Only_an_unscaled_player_goes_on_while_time_stands_still_and_it_plays_back_and_resets()
    {
        var popup = Objects.New("Popup");
        var player = popup.Add(new FeedbackPlayer(new ScaleFeedback { Target = popup.Transform, From = new(0.8f), To = new(2) }));
        Clock.Scale = 0;
        player.Play();
        // At scale 0 the player holds its starting value of 0.8; once unscaled, the same run goes
        // on to 2.
        Play(1);
        Assert.Equal(new(0.8f), popup.Transform.LocalScale);

        player.Unscaled = true;
        Play(1);
        Assert.Equal(new(2), popup.Transform.LocalScale);

        player.PlayReverse();
        Play(1);
        Assert.Equal(new(0.8f), popup.Transform.LocalScale);

        player.Reset();
        // Reset goes back to the scale from before the first Play, not to From.
        Assert.Equal(Vector3.One, popup.Transform.LocalScale);
    }

    [Fact]
    public void The_pieces_of_the_dead_fly_on_out_of_one_shared_effect()
    {
        Assets.Catalogue.AddTemplate("pop", () => Objects.New("Pop").With(new ParticleEffect { BurstCount = 5 }));
        FeedbackPlayer death = new(new BurstFeedback("pop"));
        var specimen = Objects.Build(() => Cast.Enemy().With(death).With(new HealthFeedbacks { Death = death }));
        foreach (var enemy in new[] { specimen, Objects.Copy(specimen) })
        {
            enemy.Require<Health>().Kill();
            Assert.False(enemy.Active);
        }
        Step(2);
        // Two deaths with 5 particles each end up in one effect, which lives on although both
        // enemies are inactive.
        Assert.Equal(10, Assert.Single(Objects.All<ParticleEffect>()).Count);
    }
}
