namespace Engine;

/// <summary>The top of a UI tree: fills the window and lies above all 3D. Inside another canvas it can lift or hide its subtree.</summary>
public sealed class Canvas : LayoutPart
{
    static readonly List<Canvas> awake = [], layers = [];

    /// <summary>Higher lies on top; of equals, the one that woke later.</summary>
    public int Order;

    /// <summary>Inside another canvas: the subtree is drawn and touched by <see cref="Order"/>, free of the masks above it.</summary>
    public bool Lifted;

    /// <summary>The area that always fits into the window; one side is longer when the shapes differ.</summary>
    [field: Authored]
    public Vector2 ReferenceSize { get; set => Set(ref field, value); } = new(1080, 1920);

    /// <summary>The running top and lifted canvases, lowest first. The list is reused by the next call.</summary>
    public static IReadOnlyList<Canvas> InDrawingOrder
    {
        get
        {
            layers.Clear();
            foreach (var canvas in awake)
            {
                if (!canvas.Lifted && !canvas.IsTop) continue;
                int place = layers.Count;
                while (place > 0 && layers[place - 1].Order > canvas.Order) place--;
                layers.Insert(place, canvas);
            }
            return layers;
        }
    }

    public bool IsTop => Outer is null;
    public Canvas Top => Outer?.Top ?? this;

    /// <summary>Pixels per canvas unit.</summary>
    public float Scale => Outer?.Scale ?? MathF.Min(Screen.Width / ReferenceSize.X, Screen.Height / ReferenceSize.Y);

    /// <summary>The window in canvas units.</summary>
    public Vector2 Size => Screen.Size / Scale;

    /// <summary>Whoever walks down from the canvas above stops here: the subtree has its own turn, or is switched off.</summary>
    public bool LeavesOuter => Lifted || !Enabled;

    Canvas? Outer => Object.Parent?.InParents<Canvas>();

    public Vector2 FromScreen(Vector2 point) => (point - Screen.Size / 2) / Scale;

    internal static void OnScreenResized()
    {
        foreach (var canvas in awake) Layout.Queue(canvas.UiRect);
    }

    protected override void OnActivated()
    {
        awake.Add(this);
        if (!IsCounted) Layout.Now(UiRect);
    }

    protected override void OnDeactivated()
    {
        awake.Remove(this);
        base.OnDeactivated();
    }
}
