namespace Stage;

/// <summary>
/// Water seen from the side: what falls in splashes, floats and makes waves, which rock all else. Its object stands on the middle
/// of the resting surface. Without a collider of its own it gets a trigger as large as the water.
/// </summary>
public partial class WaterSurface : Renderer, ITriggerEnter, ITriggerExit
{
    private const float ColumnWidth = 0.25f;
    private const float SplashSeconds = 2;

    private readonly List<FloatingBody> _floating = [];
    private WaterColumns? _columns;
    private double _time;

    public WaterSurface() => Color = Color.Parse("#4fb3dd");

    /// <summary>Width and depth.</summary>
    public Vector2 Size { get; set; } = (20, 5);

    /// <summary>How high the water moves by itself.</summary>
    public float Swell { get; set; } = 0.05f;

    /// <summary>What floats would carry this many times its own weight: at 2 it lies half in the water. 0 is for waters that only look like some.</summary>
    public float Lift { get; set; } = 2;

    /// <summary>Heavier bodies dive.</summary>
    public float HeaviestFloating { get; set; } = 2;

    /// <summary>Made where something breaks through the surface fast enough, below this object.</summary>
    public Template? Splash { get; set; }

    /// <summary>From the point on the surface.</summary>
    public Vector3 SplashOffset { get; set; }

    /// <summary>Null leaves the layer and order of the template.</summary>
    public string? SplashLayer { get; set; }

    public int SplashOrder { get; set; }

    public SoundClip? SplashSound { get; set; }

    /// <summary>Units a second; slower things slip in.</summary>
    public float SplashSpeed { get; set; } = 2;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<FloatingBody> Floating => _floating;

    /// <summary>Of the resting surface, in the world.</summary>
    public float Line => Transform.Position.Y;

    private float Left => Transform.Position.X - Size.X / 2;

    private WaterColumns Columns =>
        _columns is { } columns && columns.Count == ColumnCount ? columns : _columns = new WaterColumns(ColumnCount, ColumnWidth);

    private int ColumnCount => Math.Max(2, (int)MathF.Round(Size.X / ColumnWidth) + 1);

    /// <summary>Of the surface in the world; null beside the water.</summary>
    public float? HeightAt(float x)
    {
        var place = PlaceOf(x);
        return place < 0 || place > Columns.Count - 1 ? null : Line + Columns.At(place) + SwellAt(x, _time);
    }

    /// <summary>Raises a wave; depth and height of the point don't matter.</summary>
    public void Wave(Vector3 at, float width, float speed) => Columns.Push(PlaceOf(at.X), MathF.Max(1, width / 2 / ColumnWidth), speed);

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsTrigger || other.Body is not { Kind: BodyKind.Dynamic } body)
            return;
        var floating = _floating.Find(f => f.Body == body);
        if (floating == null)
            _floating.Add(floating = new FloatingBody(body));
        floating.Touching++;
        if (-body.Velocity.Y >= SplashSpeed)
            Strike(floating, other.WorldBounds);
    }

    public void OnTriggerExit(Collider other)
    {
        var at = _floating.FindIndex(f => f.Body == other.Body);
        if (at >= 0 && --_floating[at].Touching == 0)
            _floating.RemoveAt(at);
    }

    /// <summary>Something broke through the surface here.</summary>
    protected virtual void MakeSplash(FloatingBody body, Vector3 at) => MakeSplash(at);

    /// <inheritdoc cref="MakeSplash(FloatingBody, Vector3)"/>
    protected virtual void PlaySplash(FloatingBody body, Vector3 at) => SplashSound?.PlayOnce();

    internal override void Enter()
    {
        base.Enter();
        if (Get<Collider>() == null && Lift > 0)
            SceneObject.Add(new BoxCollider { IsTrigger = true, Size = Size, Offset = (0, -Size.Y / 2) });
    }

    internal override void Leave()
    {
        base.Leave();
        _floating.Clear();
    }

    protected internal override void OnStep()
    {
        _time += Clock.FrameTime;
        Columns.Step(Clock.FrameTime);
        for (var i = _floating.Count - 1; i >= 0; i--)
        {
            if (_floating[i].Body.Alive() is { IsRunning: true } && _floating[i].Shape.Count > 0)
                Carry(_floating[i]);
            else
                _floating.RemoveAt(i);
        }
    }

    private void Strike(FloatingBody floating, in Bounds bounds)
    {
        Wave(bounds.Center, bounds.Size.X * 1.5f, floating.Body.Velocity.Y * 0.4f);
        var at = new Vector3(bounds.Center.X, Line, Transform.Position.Z);
        if (!floating.SplashMade && Splash != null)
        {
            floating.SplashMade = true;
            MakeSplash(floating, at);
        }
        if (floating.SoundPlayed || SplashSound == null)
            return;
        floating.SoundPlayed = true;
        PlaySplash(floating, at);
    }

    private void MakeSplash(Vector3 at)
    {
        if (Splash == null)
            return;
        var splash = Splash.Make(at + SplashOffset, parent: SceneObject);
        if (SplashLayer != null)
            foreach (var part in splash.GetAllBelow<ISorted>())
                (part.SortingLayer, part.Order) = (SplashLayer, SplashOrder);
        splash.Destroy(SplashSeconds);
    }

    private float PlaceOf(float x) => (x - Left) / ColumnWidth;

    /// <summary>Two slow waves that never meet twice alike.</summary>
    private float SwellAt(float x, double time) =>
        Swell * (0.6f * MathF.Sin(x * 0.9f + (float)(time * 1.3 % Math.Tau)) + 0.4f * MathF.Sin(x * 0.37f - (float)(time * 0.8 % Math.Tau)));
}
