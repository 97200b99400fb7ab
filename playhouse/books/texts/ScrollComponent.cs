namespace Playhouse.Books;

/// <summary>A picture that is higher than the window in which it shows, or a part of the scroll bar beside it.</summary>
public sealed class ScrollComponent : ScrolledComponent
{
    public enum Type
    {
        /// <summary>The picture.</summary>
        Scroll,

        /// <summary>The bar.</summary>
        ScrollPanel,

        /// <summary>The thumb on the bar.</summary>
        ScrollButton,
    }

    private static readonly NameId _scroll = "_Scroll";
    private static readonly NameId _clipRect = "_ScrollTextClipRect";
    private static readonly NameId _fade = "_ScrollFade";

    /// <summary>Units on which the picture fades, where it goes on behind an edge of the window.</summary>
    private const float LongestFade = 1.2f;

    /// <summary>Units by which the box in which fingers find the thin thumb is larger.</summary>
    private const float Around = 1.5f;

    internal Type type;

    /// <summary>The width of the window.</summary>
    internal float width;

    /// <summary>The height of the window, or the length of the thumb's way.</summary>
    internal float height;

    /// <summary>The height of the picture, as a multiple of the window's.</summary>
    internal float heightScale = 1;

    internal ScrollButtonComponent? scrollButton;

    private Mesh? _touchShape;

    /// <summary>How far the picture is moved.</summary>
    private float _offset;

    private protected override Mesh? Shape => _touchShape ?? base.Shape;

    public override void Initialize(Table data)
    {
        type = data.Get("type", "") switch
        {
            "UIScrollPanel" => Type.ScrollPanel,
            "UIScrollButton" => Type.ScrollButton,
            _ => Type.Scroll,
        };
        width = data.GetFloat("width", 0);
        height = data.GetFloat("height", 0);
        heightScale = data.GetFloat("height_scale", 1);
        base.Initialize(data);
        if (type == Type.Scroll)
        {
            _touchShape = BookMesh.Rectangle(Vector2.Zero, (width, height));
            Overflow = height * MathF.Max(heightScale - 1, 0);
        }
        else if (type == Type.ScrollButton && GetMesh() is { } thumb)
        {
            _touchShape = BookMesh.Rectangle(thumb.Bounds.Center, (Vector2)thumb.Bounds.Size + (Around, Around));
        }
    }

    public override void Reset()
    {
        base.Reset();
        if (type != Type.Scroll)
            return;
        SetProgress(0);
        ColliderReferenceCount = 1;
        UpdateScrollVisibility();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (type == Type.Scroll)
            Place();
    }

    protected override void OnLateFrame()
    {
        if (type != Type.Scroll)
            return;
        base.OnLateFrame();
        Place();
    }

    public void UpdateScrollVisibility() => scrollButton?.ShowBar(CanScroll);

    /// <summary>Runs in every frame, since the materials lose these numbers whenever their picture is loaded.</summary>
    private void Place()
    {
        foreach (var material in MaterialsClone)
        {
            material.SetNumber(_scroll, _offset);
            material.SetVector(_clipRect, (-width / 2, -height / 2, width / 2, height / 2));
            material.SetVector(_fade, (FadeBefore(Overflow / 2 - _offset), FadeBefore(Overflow / 2 + _offset), 0, 0));
        }
    }

    private protected override void ShowProgress(float progress)
    {
        var shown = BookMath.Stretch(progress, 1, 1 / 2f);
        _offset = Overflow * (shown - 0.5f);
        scrollButton?.SetProgress(shown);
    }

    /// <param name="left">Of the picture behind that edge, in units.</param>
    private static float FadeBefore(float left) => Calc.Clamp(left, 0, LongestFade);

    private protected override string GetShaderName(Table data) =>
        type == Type.Scroll ? data.Get("shader", "ScrollText") + PopupEnding : base.GetShaderName(data);

    private protected override MeshLook[] CreateMesh(Table data)
    {
        // Its own width is that of the window: pictures for each language have theirs in records of their own.
        var looks = data.ContainsKey("default") ? [ReadLook(data)] : base.CreateMesh(data);
        if (type == Type.Scroll)
            foreach (var look in looks)
                foreach (ref var vertex in look.Mesh.Vertices)
                {
                    vertex.Position.Y *= heightScale;
                    vertex.SecondUv = vertex.Position;
                }
        return looks;
    }
}
