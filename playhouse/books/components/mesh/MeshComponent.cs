namespace Playhouse.Books;

/// <summary>Shows a mesh, and feels fingers in its shape as long as somebody wants to hear of them.</summary>
public partial class MeshComponent : BaseComponent
{
    /// <summary>The opacity of the record, to which a reset returns.</summary>
    internal float initialOpacity = 1;

    internal float defaultOpacity = 1;

    /// <summary>The tint of the whole mesh, with the opacity of all nodes above as its alpha.</summary>
    internal Color32 color = new(255, 255, 255);

    /// <summary>It may be cut off by a <see cref="MaskComponent"/>.</summary>
    internal bool clipping;

    /// <summary>Null for kinds that draw nothing.</summary>
    internal MeshRenderer? meshRenderer;

    private MeshLook? _look;
    private bool _isVisible = true;
    private bool _isShownByNodes = true;

    /// <summary>From 0 to 1, multiplied with the opacity of the nodes. A change shows at their next update.</summary>
    public float DefaultOpacity
    {
        get => defaultOpacity;
        set => defaultOpacity = Calc.Clamp01(value);
    }

    /// <summary>Switches this mesh alone. It shows only if all nodes above are visible too.</summary>
    public bool Visible
    {
        get => _isVisible;
        set
        {
            if (_isVisible == value)
                return;
            _isVisible = value;
            ShowOrHide();
        }
    }

    public bool VisibleInHierarchy => node is { visible: true } && meshRenderer is { Enabled: true };

    public bool IsEmpty => GetMesh() is not { VertexCount: > 0 };

    /// <summary>The materials that it shows now, which other components may share.</summary>
    internal Material[] Materials => _look?.Shown ?? [];

    /// <summary>Copies of its materials that nobody else has.</summary>
    public Material[] MaterialsClone
    {
        get
        {
            var copies = _look?.Copies ?? [];
            meshRenderer?.Materials = copies;
            TakePainting();
            return copies;
        }
    }

    /// <summary>All that it can show, the first one at the start.</summary>
    private protected MeshLook[] Looks { get; private set; } = [];

    /// <summary>The ending of shader names in scenes over a page, whose shaders clip at the window; else empty.</summary>
    private protected string PopupEnding => node?.scene.type == Scene.Type.Popup ? "Popup" : "";

    private protected bool IsShown => _isVisible && _isShownByNodes && _look is { LacksPicture: false };

    public override void Initialize(Table data)
    {
        if (data.Count == 1 && data["original"] is MeshComponent source)
        {
            Initialize(source);
            return;
        }
        initialOpacity = defaultOpacity = data.GetFloat("opacity", 1);
        color = data.GetColor32("color", new Color32(255, 255, 255), defaultOpacity);
        clipping = data.Get("clipping", false);
        autoFill = data.GetTable("augmented_paint")?.Get("autofill", false) == true;
        renderOrder = SortingOrder = node?.data.Get("render_order", 0) ?? 0;
        Looks = CreateMesh(data);
        CreateRenderer();
        if (node != null)
            SceneObject.Layer = node.scene.ObjectLayer;
    }

    /// <summary>Makes it look like another component, with which it shares meshes and materials.</summary>
    public virtual void Initialize(MeshComponent source)
    {
        initialOpacity = defaultOpacity = source.initialOpacity;
        color = source.color;
        clipping = source.clipping;
        renderOrder = source.renderOrder;
        SortingOrder = source.SortingOrder;
        hierarchyIndex = source.hierarchyIndex;
        hierarchyIndexOverride = source.hierarchyIndexOverride;
        Looks = Array.ConvertAll(source.Looks, static look => look.Copy());
        CreateRenderer();
        SceneObject.Layer = source.SceneObject.Layer;
    }

    public override void Reset()
    {
        colliderReferenceCount = 0;
        meshCollider?.Enabled = false;
        hierarchyIndexOverride = -1;
        defaultOpacity = initialOpacity;
        RendererSortingOrder = renderOrder;
        foreach (var look in Looks)
            look.DropCopies();
        meshRenderer?.Materials = Materials;
        TakePainting();
    }

    public Scene? GetScene() => node?.scene;

    public Mesh? GetMesh() => _posed ?? _look?.Mesh;

    /// <summary>Takes over the visibility and opacity of all nodes above, whenever one of them changes.</summary>
    public virtual void UpdateVisibility(bool visible, float opacity)
    {
        _isShownByNodes = visible && opacity != 0;
        ShowOrHide();
        color.A = (byte)(int)(defaultOpacity * opacity * 255);
        // The tint of the whole mesh: its vertices stay as they are.
        ShowColor();
    }

    /// <param name="rectangle">Left, bottom, right and top, in the world.</param>
    public void SetMask(Vector4 rectangle)
    {
        if (clipping)
            Cut(rectangle);
    }

    public void RemoveMask() => Cut(null);

    private protected void Show(MeshLook look)
    {
        _look = look;
        Unpose();
        if (meshCollider != null && meshCollider.Mesh != Shape)
            meshCollider.Mesh = Shape;
        if (meshRenderer == null)
            return;
        meshRenderer.Mesh = look.Mesh;
        meshRenderer.Materials = look.Shown;
        TakePainting();
        ShowOrHide();
    }

    private protected virtual MeshLook[] CreateMesh(Table data)
    {
        if (!data.ContainsKey("width") || data.ContainsKey("vertices"))
            return data.Count > 0 ? [ReadLook(data)] : [];
        var size = new Vector2(data.GetFloat("width", 0), data.GetFloat("height", 0));
        var shader = GetShaderName(data);
        var material = new Material(BookShaders.Find(shader) ?? throw NoShader(shader));
        return [new MeshLook(BookMesh.Rectangle(data.Get("pivot", Vector2.Zero), size), [material])];
    }

    /// <summary>Out of a record with materials and triangles, or out of one that has such a record for each language.</summary>
    /// <param name="shader">Null for the record's own.</param>
    private protected MeshLook ReadLook(Table record, string? shader = null)
    {
        if (!record.ContainsKey("materials"))
            record = record.GetTable(node!.player.locale) ?? record.GetTable("default") ?? record;
        shader ??= GetShaderName(record);
        FindOnSheet(record);
        var look = new MeshLook(BookMesh.Read(record), [.. record.GetTables("materials").Select(material => Register(shader, material))]);
        BookMesh.Forget(record);
        return look;
    }

    private protected virtual string GetShaderName(Table data) =>
        data.Get("shader", "Default") + (PopupEnding == "" && data.ContainsKey("augmented_paint") ? PaintedShader : PopupEnding);

    private protected virtual void CreateRenderer()
    {
        if (Looks is not [var first, ..])
            return;
        if (first.Shared.Length > 0)
            meshRenderer = SceneObject.Add(new MeshRenderer { Color = color });
        Show(first);
    }

    private Material Register(string shader, Table record) =>
        node!.player.materialPool.Register(node, shader, record.Get("key", ""), record["key2"] as string, OnTexture)
        ?? throw NoShader(shader);

    private void OnTexture(Material material)
    {
        foreach (var look in Looks)
            look.Refresh(material);
        ShowOrHide();
    }

    private protected virtual void Cut(Vector4? sides)
    {
        foreach (var look in Looks)
            look.SetMask(sides);
        meshRenderer?.Materials = Materials;
    }

    private void ShowOrHide()
    {
        meshRenderer?.Enabled = IsShown;
        UpdateCollider();
    }

    private protected static FormatException NoShader(string name) => new($"books have no shader \"{name}\"");
}
