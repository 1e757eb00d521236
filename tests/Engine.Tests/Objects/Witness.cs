namespace Engine.Tests;

/// <summary>Writes each of its callbacks into a shared diary as "name.what", and does what a test planned for it.</summary>
sealed class Witness(Diary diary, string name) : Script
{
    readonly Dictionary<string, Action> plans = [];

    public Witness On(string what, Action<Witness> plan)
    {
        plans[what] = () => plan(this);
        return this;
    }

    protected override void OnCreated() => See("created");
    protected override void OnActivated() => See("on");
    protected override void OnStarted() => See("started");
    protected override void OnFrame(float dt) => See("frame");
    protected override void OnDeactivated() => See("off");
    protected override void OnDestroyed() => See("destroyed");
    protected override void OnAppPause(bool paused) => See(paused ? "pause" : "resume");
    protected override void OnAppFocus(bool focused) => See(focused ? "focus" : "blur");
    protected override void OnAppQuit() => See("quit");

    void See(string what)
    {
        diary.Note($"{name}.{what}");
        plans.GetValueOrDefault(what)?.Invoke();
    }
}

/// <summary>What happened, in order.</summary>
sealed class Diary
{
    readonly List<string> notes = [];

    public void Note(string what) => notes.Add(what);

    public Witness Witness(string name) => new(this, name);

    /// <summary>An object with a witness of the same name.</summary>
    public SceneObject Object(string name) => Objects.New(name).With(Witness(name));

    public void Clear() => notes.Clear();

    /// <summary>Asserts all that was noted since the last look.</summary>
    public void Shows(string expected)
    {
        Assert.Equal(expected, string.Join(' ', notes));
        Clear();
    }
}
