namespace Game;

/// <summary>A row of tabs of which one is chosen, and the page of each, if they have pages.</summary>
public sealed class Tabs : Component
{
    /// <summary>Each stands beside a <see cref="Button"/>.</summary>
    public List<TabLook> Looks = [];

    public List<SceneObject> Pages = [];

    /// <summary>The tab that it opens on.</summary>
    public int First;

    int? selected;

    /// <summary>Another tab was chosen, by the player or by code.</summary>
    public Signal<int> Changed { get; } = new();

    public int Selected
    {
        get => selected ?? First;
        set
        {
            if (value == Selected || !Looks.InRange(value)) return;
            selected = value;
            ShowSelected();
            Changed.Raise(value);
        }
    }

    /// <summary>The mark of news on a tab.</summary>
    public NewItemsIndicator IndicatorOf(int tab) => Looks[tab].Object.InChildren<NewItemsIndicator>(inactiveToo: true)!;

    /// <summary>Something on its page waits to be taken, so the keys go on to it after other gifts.</summary>
    public void SetGift(int tab, bool waits) => Looks[tab].Require<Button>().Gives = waits;

    protected override void OnCreated()
    {
        foreach (var (index, look) in Looks.Index()) look.Require<Button>().Clicked.AddFixed(() => Selected = index);
        ShowSelected();
    }

    void ShowSelected()
    {
        foreach (var (index, look) in Looks.Index()) look.IsChosen = index == Selected;
        foreach (var (index, page) in Pages.Index()) page.Active = index == Selected;

        // Where no button of the page is the main one, keys begin on the tab that is open.
        if (Pages.Count > 0 && InParents<FocusScope>() is { } scope && (scope.First is null || scope.First.Get<TabLook>() is not null))
            scope.First = Looks[Selected].Require<Button>();
    }
}
