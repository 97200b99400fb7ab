namespace Playhouse.Books;

/// <summary>The small picture of a page in a frame. A tap opens the page.</summary>
public sealed class PagesPanelItem : Component, IPhysicsRaycastable, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>Pixels that a finger may move in a tap.</summary>
    private const float LongestWay = 20;

    /// <summary>Seconds that a tap may take: small children press slowly.</summary>
    private const float LongestPress = 0.6f;

    /// <summary>The scale of the picture under a finger.</summary>
    private const float Pressed = 0.94f;

    private static readonly NameId _mainTexture = "_MainTex";
    private static readonly NameId _buttonTexture = "_ButtonTex";
    private static readonly NameId _active = "_Active";

    /// <summary>The node of its panel.</summary>
    internal Node node = null!;

    internal int sceneId;
    internal PagesPanelComponent panelComponent = null!;
    internal Material material = null!;
    internal Mesh mesh = null!;
    internal MeshRenderer meshRenderer = null!;
    internal bool active;

    /// <summary>When the finger came down, in real seconds.</summary>
    internal float pressTime;

    internal Vector2 pressPosition;

    /// <summary>Its page is open, or a finger has just come down on it.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            material.SetNumber(_active, value ? 1 : 0);
        }
    }

    /// <summary>The texture of the frame.</summary>
    public Texture? ButtonTexture { set => material.SetTexture(_buttonTexture, value); }

    /// <summary>The texture of the page.</summary>
    public Texture? ImageTexture { set => material.SetTexture(_mainTexture, value); }

    public void Initialize(float width, float height)
    {
        material = new Material(BookShaders.Find("PagesPanelItem")!);
        mesh = BookMesh.Rectangle(Vector2.Zero, (width, height));
        meshRenderer = SceneObject.Add(new MeshRenderer { Mesh = mesh, Materials = [material] });
        SceneObject.Add(new MeshCollider { Mesh = mesh, TakesPointers = false });
    }

    public Scene GetScene() => node.scene;

    /// <summary>Above the panel itself, which feels whatever the pictures don't.</summary>
    public int GetSortingOrder() => panelComponent.RendererSortingOrder + 1;

    public bool IsOpenAt(Vector3 point) => panelComponent.IsOpenAt(point);

    public void SetRenderSortingOrder(int order) => meshRenderer.Order = order;

    /// <param name="sides">Left, bottom, right and top, in the world; null for all.</param>
    internal void SetMask(Vector4? sides) => MeshLook.SetMask(material, sides);

    protected override void OnFrame() => Active = node.player.CurrentScene?.id == sceneId;

    protected override void OnDisable() => LetGo();

    public void OnPointerDown(PointerEvent pointer)
    {
        Active = true;
        Transform.Scale = (Pressed, Pressed, 1);
        (pressPosition, pressTime) = (pointer.Position, Clock.UnscaledTime);
    }

    public void OnPointerUp(PointerEvent pointer) => LetGo();

    public void OnPointerEnter(PointerEvent pointer) => Active = false;

    public void OnPointerExit(PointerEvent pointer) => LetGo();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Vector2.Distance(pointer.Position, pressPosition) > LongestWay || Clock.UnscaledTime - pressTime > LongestPress)
            return;
        if (node.project.Find<Scene>(sceneId) is not { } scene)
            return;
        node.player.PlayClick();
        node.player.SwitchToScene(scene);
    }

    private void LetGo()
    {
        Active = false;
        Transform.Scale = Vector3.One;
    }
}
