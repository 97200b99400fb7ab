namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class Shape : CascadingComponent, ITouchEntity
{
    public const string Tag = "Shape";

    internal SpriteRenderer? mSprite;
    internal SortingGroup? mDrawOrderGroup;
    internal Body? mBody;
    internal float mApearDuration = 0.5f;
    internal float mReturnDuration = 0.5f;
    internal float mDisappearDuration = 0.5f;
    internal SoundClip? mClip;

    public ShapeMode Mode { get; private set; }
    public float Scale { get; set; } = 1;
    public float LocalScale => Transform.Scale.X;
    public Color Color { get; set; }
    public Vector2 Direction { get; set; }
    public float Speed { get; set; }
    public string SizeId { get; set; } = "";
    public string ColorId { get; set; } = "";
    public string FormId { get; set; } = "";
    public Hole? Hole { get; set; }
    public Trail? Trail { get; set; }
    public float SnapeRange { get; set; } = 0.1f;
    public int RenderOrder { set => _ = value; }
    public EventHandlers<Shape, Hole> FixingEvent { get; } = new();
    public EventHandlers<Shape> FixedEvent { get; } = new();
    public EventHandlers<Shape> AppearEvent { get; } = new();
    public EventHandlers<Shape> DisappearEvent { get; } = new();

    public bool Appear() => false;

    public bool Fly() => false;

    public bool Disappear() => false;

    public void Pause() { }

    public void Continue() { }

    public void OnPointerDown(Vector2 position) { }

    public void OnPointerDrag(Vector2 position) { }

    public void OnPointerUp(Vector2 position) { }
}
