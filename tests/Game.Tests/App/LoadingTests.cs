/*
 * Checks how the loading bar counts tasks, how loaded sprites are shared and how an image waits
 * for its sprite. The constructor puts a small sprite in the catalogue under Dot for the asset and
 * image tests, while the bar test builds its own slider and label.
 */
namespace Game.Tests;

public class LoadingTests : EngineTest
{
    static readonly AssetRef<Sprite> Dot = "dot";

    public LoadingTests() => Assets.Catalogue.Add(Dot.Address, () => new Sprite(Vector2.One, (_, _) => { }));

    [Fact]
    public void Added_tasks_share_out_what_is_left_of_the_bar()
    {
        var bar = Objects.New<UiRect>("Bar").With(new Slider()).As(out Slider slider).With(new Label()).As(out Label percent)
            .Add(new LoadingScreenSlider { Slider = slider, LoadingText = percent });
        // The bar has to move even while game time stands still.
        Clock.Scale = 0;
        bar.ResetSlider(4);
        bar.CompleteTask();
        bar.CompleteTask();
        Play(1.1f);
        Assert.Equal("50%", percent.Text);

        // Two of four tasks made 50%. Three more leave five to share the other 50%, so each is
        // worth 10% and the next brings 60%.
        bar.AddRemainingTasks(3);
        bar.CompleteTask();
        Play(1.1f);
        Assert.Equal("60%", percent.Text);

        bar.CompleteTask();
        bar.ResetSlider(4);
        Play(1.1f);
        Assert.Equal("0%", percent.Text);
    }

    [Fact]
    public void An_asset_is_shared_until_all_are_released()
    {
        var first = Finish(AssetLoaderService.GetSpriteAssetAsync(Dot));
        Assert.True(AssetLoaderService.GetSpriteAssetAsync(Dot).IsCompleted);
        Assert.Same(first, AssetLoaderService.GetSpriteAsset(Dot));

        AssetLoaderService.ReleaseAllAssets();
        Assert.NotSame(first, AssetLoaderService.GetSpriteAsset(Dot));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_image_waits_hidden_for_its_sprite_unless_nobody_wants_it_any_more(bool cancelled)
    {
        var image = Objects.New<UiRect>("Picture").Add<Image>();
        Dot.SetLoadedSpriteAndEnable(image, new CancellationToken(cancelled));
        Assert.False(image.Enabled);
        Step(2);
        // With a token cancelled from the start, the image stays hidden and gets no sprite.
        Assert.Equal((!cancelled, !cancelled), (image.Enabled, image.Sprite is not null));
    }
}
