namespace Playhouse.Books;

/// <summary>
/// A strip of small pictures, one for each page, that a finger or the mouse wheel moves along; a tap opens a page. It is as long as the
/// mask that it stands in, or as the screen.
/// </summary>
public sealed partial class PagesPanelComponent : MeshComponent
{
    /// <summary>The pages have changed since it was laid out.</summary>
    internal bool updateRequired;

    /// <summary>It keeps to its side of a screen that is wider or narrower than the page.</summary>
    internal bool anchored;

    /// <summary>The size of a picture, in units.</summary>
    internal Vector2 size;

    /// <summary>From the middle of one picture to that of the next.</summary>
    internal Vector2 step;

    internal Vector2 start;

    /// <summary>Whether the pictures lie in a row, and not in a column from below.</summary>
    internal bool horizontal;

    /// <summary>All pictures, in the order of the book.</summary>
    internal PagesPanelItem[] items = [];

    /// <summary>What moves with all pictures.</summary>
    internal Transform scroller = null!;

    /// <summary>The scene that it has marked as open.</summary>
    internal Scene? currentScene;

    private Mesh? _area;

    public override int RendererSortingOrder
    {
        get => base.RendererSortingOrder;
        set
        {
            base.RendererSortingOrder = value;
            foreach (var item in items)
                item.SetRenderSortingOrder(value);
        }
    }

    private protected override Mesh? Shape => _area;

    private int Shown => items.Count(static item => item.SceneObject.Active);

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        anchored = data.Get("anchored", false);
        size = data.Get("size", Vector2.Zero);
        var gap = data.Get("step", Vector2.Zero);
        horizontal = MathF.Abs(gap.X) > MathF.Abs(gap.Y);
        if (gap == Vector2.Zero)
            start = size / 2;
        else
            (start, step) = horizontal
                ? (new Vector2(size.X / 2 + gap.X, 0), new Vector2(size.X + gap.X, 0))
                : (new Vector2(0, size.Y / 2 + gap.Y), new Vector2(0, size.Y + gap.Y));

        scroller = SceneObject.Add("scroller").Transform;
        items = [.. node!.project.data.GetTables("scenes").Where(IsListed).Select((record, i) => CreateThumbnail(i, record.GetId()))];
        SceneObject.SetLayerBelow(SceneObject.Layer);
        node.player.assetsManager.Register<Texture>(this, data.Get("image", ""), frame =>
        {
            foreach (var item in items)
                item.ButtonTexture = frame;
        });
        var room = Vector2.Min((100, 100), step * 2 * Math.Max(20, items.Length));
        _area = BookMesh.Rectangle(Vector2.Zero, size + room + (2, 2));
    }

    public override void Reset()
    {
        base.Reset();
        if (anchored)
        {
            var spare = AnchorComponent.SpareLength(AnchorComponent.GetSafeArea());
            Transform.Position += new Vector3(Transform.Position.X < 0 ? -spare : spare, 0);
        }
        ColliderReferenceCount = 1;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        updateRequired = true;
    }

    protected override void OnFrame()
    {
        if (updateRequired || node!.player.CurrentScene != currentScene)
            Arrange();
        Scroll();
    }

    public override void UpdateVisibility(bool visible, float opacity)
    {
        base.UpdateVisibility(visible, opacity);
        scroller.SceneObject.Active = visible && opacity != 0;
        foreach (var item in items)
            item.meshRenderer.Color = color;
    }

    /// <summary>Makes the picture of a scene.</summary>
    /// <param name="index">How many lie before it.</param>
    public PagesPanelItem CreateThumbnail(int index, int sceneId)
    {
        var item = new PagesPanelItem { node = node!, sceneId = sceneId, panelComponent = this };
        scroller.SceneObject.Add($"Scene-{sceneId}", at: start + step * index, item);
        item.Initialize(size.X, size.Y);
        node!.player.assetsManager.Register<Texture>(this, $"screen-{sceneId}", page => item.ImageTexture = page);
        return item;
    }

    private static bool IsListed(Table scene) =>
        scene.Get("has_thumbnail", false) && scene.Get("type", "") is not ("mainmenu" or "popup" or "contents" or "hud");

    /// <summary>Lines up the pages to which the reader's way through the book leads.</summary>
    private void Arrange()
    {
        var project = node!.project;
        (currentScene, updateRequired) = (node.player.CurrentScene, false);
        var shown = 0;
        foreach (var item in items)
        {
            var scene = project.Find<Scene>(item.sceneId);
            var isPage = scene is { isEnabled: true } && project.pages.Contains(scene);
            item.SceneObject.Active = isPage;
            item.Active = isPage && scene == currentScene;
            if (isPage)
                item.Transform.LocalPosition = start + step * shown++;
        }
        BringCurrent();
    }
}
