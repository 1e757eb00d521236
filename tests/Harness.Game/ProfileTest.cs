using Game;

namespace Harness;

/// <summary>A fresh engine with a new player's profile, loaded from the test's data folder, and no manager.</summary>
public abstract class ProfileTest : EngineTest
{
    protected ProfileTest() : this(new Catalogue()) { }

    protected ProfileTest(Catalogue catalogue) : base(catalogue) => Profile = LoadProfile();

    protected PlayerProfile Profile { get; private set; }

    /// <summary>Ask again after a restart: the controllers are new then.</summary>
    protected static T Controller<T>() where T : class => PlayerProfile.GetModelController<T>();

    /// <summary>Puts a manager on an object of its own and registers it, as the start of the game does.</summary>
    protected static T AddManager<T>(T manager) where T : Script
    {
        ServiceLocator.Register(Objects.New(typeof(T).Name).Add(manager), overwrite: true);
        return manager;
    }

    protected static string FileOf<TModel>() where TModel : Model => PathHelper.ModelSavePath(typeof(TModel));

    /// <summary>Quits as a player does, which saves, and starts again.</summary>
    protected void RestartProfile()
    {
        Profile.ApplicationFocus(false);
        Profile.ApplicationQuit();
        KillAndRestart();
    }

    /// <summary>Starts again on whatever has reached the disk.</summary>
    protected void KillAndRestart()
    {
        Restart();
        Profile = LoadProfile();
    }

    /// <summary>Starts again with this text as the model's file.</summary>
    protected void RestartWith<TModel>(string json) where TModel : Model
    {
        Directory.CreateDirectory(PathHelper.ModelsFolder);
        File.WriteAllText(FileOf<TModel>(), json);
        KillAndRestart();
    }

    static PlayerProfile LoadProfile()
    {
        ServiceLocator.Clear();
        var profile = new PlayerProfile();
        Finish(profile.InitializeAsync());
        return profile;
    }
}
