namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class Hole : CascadingComponent
{
    public const string Tag = "Hole";

    internal SpriteRenderer? mSprite;
    internal SortingGroup? mDrawOrderGroup;
    internal float mApearDuration = 0.5f;
    internal float mDisappearDuration = 0.5f;
    internal SoundClip? mClip;

    public HoleMode Mode { get; private set; }
    public float Scale { get; set; } = 1;
    public float LocalScale => Transform.Scale.X;
    public Color Color { get; set; }
    public Vector2 Direction { get; set; }
    public float Speed { get; set; }
    public string SizeId { get; set; } = "";
    public string ColorId { get; set; } = "";
    public string FormId { get; set; } = "";
    public Shape? Shape { get; set; }
    public int RenderOrder { set => _ = value; }
    public EventHandlers<Hole> AppearEvent { get; } = new();
    public EventHandlers<Hole> DisappearEvent { get; } = new();

    public bool Appear() => false;

    public bool Fly() => false;

    public bool Stop() => false;

    public bool Disappear() => false;

    public void Pause() { }

    public void Continue() { }
}
