namespace Playhouse.Games.Planes;

/// <summary>Something in a row that can be chosen, and shows that it is.</summary>
public sealed class SelectionScrollingPanelItem : Component
{
    /// <summary>Its place in the row.</summary>
    public int platfromIndex { get; set; }

    /// <summary>It was tapped.</summary>
    public Action<SelectionScrollingPanelItem>? onItemClick { get; set; }

    private static readonly NameId _isActive = "IsActive";
    private static readonly PerRun<List<SelectionScrollingPanelItem>> _lastSelectedItems = new(static () => []);

    private Button _button = null!;
    private Animator? _animator;

    public static List<SelectionScrollingPanelItem> lastSelectedItems => _lastSelectedItems.Value;

    protected override void OnWake()
    {
        _animator = Get<Animator>();
        _button = Get<Button>() ?? SceneObject.Add<Button>();
    }

    protected override void OnStart() => _button.Clicked.Add(() => onItemClick?.Invoke(this));

    protected override void OnDestroy() => lastSelectedItems.Remove(this);

    public void Select()
    {
        _animator?.Set(_isActive, true);
        lastSelectedItems.Add(this);
    }

    /// <summary>Forgets which one was chosen.</summary>
    public static void Deselect()
    {
        foreach (var item in lastSelectedItems)
            item._animator?.Set(_isActive, false);
        lastSelectedItems.Clear();
    }
}
