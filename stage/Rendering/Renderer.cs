namespace Stage;

/// <summary>
/// Something visible, at its place in the one order of drawing: sorting layer, order, depth (farther first), then the tree.
/// Sprites, texts and interface elements are all renderers.
/// </summary>
public abstract class Renderer : Component, ISorted
{
    private bool _ownsMaterial;
    private NearestAncestor<UiGroup> _group;

    /// <summary>Higher ones are drawn over lower ones.</summary>
    public int Order { get; set; }

    /// <summary>Name of the sorting layer, which counts before <see cref="Order"/>.</summary>
    [NotCopied]
    public string SortingLayer
    {
        get => SortingLayers.NameOf(SortingLayerId);
        set => SortingLayerId = SortingLayers.IdOf(value);
    }

    public int SortingLayerId { get; set; }

    /// <summary>Multiplied with what it shows, alpha included.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Adds its light to what lies behind, for glows.</summary>
    public bool IsAdditive { get; set; }

    /// <summary>Whether masks cut it, or it is one itself; see also <see cref="MaskingExtensions.SetMaskingBelow"/>.</summary>
    public Masking Masking
    {
        get;
        set
        {
            if (field == value)
                return;
            if (IsAttached && (field == Masking.Mask || value == Masking.Mask))
                SceneObject.Host.Painter.Sorting.MasksChanged();
            field = value;
        }
    }

    /// <summary>Null for the plain picture. Changes to it show on all who share it.</summary>
    [NotCopied]
    public Material? Material
    {
        get;
        set
        {
            field = value;
            _ownsMaterial = false;
        }
    }

    /// <summary>A material that nobody else has: a copy of the shared one, made when first asked for.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (!_ownsMaterial)
            {
                Material = Material == null ? new Material(Shaders.Sprite) : new Material(Material);
                _ownsMaterial = true;
            }
            return Material!;
        }
    }

    /// <summary>What it covers in the world, for cameras to skip it and code to ask.</summary>
    public abstract Bounds WorldBounds { get; }

    /// <summary>True when a camera saw it in the last picture.</summary>
    public bool IsVisible => IsRunning && SceneObject.Host.Painter.IsLatest(SeenIn);

    /// <summary>Raised after the picture in which a camera sees it, when none did before. Listen with +=.</summary>
    public SceneEvent? Appeared
    {
        get;
        set
        {
            field = value;
            Watch();
        }
    }

    /// <summary>Raised after the first picture in which no camera sees it any more.</summary>
    public SceneEvent? Disappeared
    {
        get;
        set
        {
            field = value;
            Watch();
        }
    }

    /// <summary>Somebody listens to its coming and going.</summary>
    internal bool IsWatched { get; set; }

    internal bool WasVisible { get; set; }

    /// <summary>See <see cref="Material.Queue"/>.</summary>
    internal virtual int Queue => Material?.Queue ?? Material.DefaultQueue;

    /// <summary>The picture in which a camera saw it last.</summary>
    internal int SeenIn { get; set; }

    /// <summary>Its place in the whole order of drawing, from back to front.</summary>
    internal int Place { get; set; }

    /// <summary>The one camera that sees it; null for all of them.</summary>
    internal Camera? OnlyCamera { get; set; }

    internal ClipRect? ClippedBy { get; set; }

    /// <summary>The sorting has it on its list.</summary>
    internal bool IsListed { get; set; }

    /// <summary>The nearest group around it, whose fading and closing it shares.</summary>
    internal UiGroup? Group => SceneObject.Host.Ui.HasGroups ? _group.From(SceneObject) : null;

    /// <summary>Its color as vertices want it: premultiplied, faded with its groups.</summary>
    protected Color32 Tint => Premultiply(Color);

    /// <summary>Hands its quads or triangles to the painter; called for each camera that sees it.</summary>
    protected internal abstract void Paint(Painter painter);

    /// <summary>Any color of its own, faded with its groups.</summary>
    protected Color32 Premultiply(Color color)
    {
        var alpha = color.A * (Group?.TotalAlpha ?? 1);
        return new Color(color.R * alpha, color.G * alpha, color.B * alpha, IsAdditive ? 0 : alpha);
    }

    internal override void Enter()
    {
        SceneObject.Host.Painter.Sorting.Add(this);
        Watch();
    }

    internal override void Leave() => SceneObject.Host.Painter.Sorting.Remove(this);

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        var renderer = (Renderer)source;
        Material = renderer._ownsMaterial ? new Material(renderer.Material!) : renderer.Material;
        _ownsMaterial = renderer._ownsMaterial;
    }

    private void Watch()
    {
        if ((Appeared ?? Disappeared) != null && IsAttached && !IsWatched)
            SceneObject.Host.Painter.Watched.Add(this);
    }
}
