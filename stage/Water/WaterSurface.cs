namespace Stage;

/// <summary>
/// Water seen from the side: what falls in splashes, floats and makes waves, which rock all else. Its object stands on the middle
/// of the resting surface. Without a collider of its own it gets a trigger, as large as the water is when it wakes.
/// </summary>
public partial class WaterSurface : Renderer, ITriggerEnter, ITriggerExit
{
    private const float ColumnWidth = 0.25f;
    private const float SplashSeconds = 2;

    // As far away as it can be heard.
    private const float SplashReach = 40;

    private readonly List<FloatingBody> _floating = [];
    private WaterColumns? _columns;
    private double _time;

    public WaterSurface() => Color = Color.Parse("#4fb3dd");

    /// <summary>Width and depth.</summary>
    public Vector2 Size { get; set; } = (20, 5);

    /// <summary>How high the water moves by itself.</summary>
    public float Swell { get; set; } = 0.05f;

    /// <summary>
    /// What floats would carry this many times its own weight: at 2 it lies half in the water. 0 is for waters that only look like some.
    /// </summary>
    public float Buoyancy { get; set; } = 2;

    /// <summary>Heavier bodies dive.</summary>
    public float MaxFloatingMass { get; set; } = 2;

    /// <summary>Made where something breaks through the surface fast enough, below this object.</summary>
    public Template? Splash { get; set; }

    /// <summary>Where a splash is made, counted from the point where the surface was broken.</summary>
    public Vector3 SplashOffset { get; set; }

    /// <summary>Null leaves the layer and order of the template.</summary>
    public string? SplashLayer { get; set; }

    public int SplashOrder { get; set; }

    public SoundClip? SplashSound { get; set; }

    /// <summary>How fast something must fall in to splash, in units a second.</summary>
    public float SplashSpeed { get; set; } = 2;

    /// <summary>All bodies in the water, in the order in which they came; also those that are carried or held just now.</summary>
    public IReadOnlyList<FloatingBody> Floating => _floating;

    /// <summary>The height of the resting surface in the world.</summary>
    public float Line => Transform.Position.Y;

    private float Left => Transform.Position.X - Size.X / 2;

    private WaterColumns Columns =>
        _columns is { } columns && columns.Count == ColumnCount ? columns : _columns = new WaterColumns(ColumnCount, ColumnWidth);

    private int ColumnCount => Math.Max(2, (int)MathF.Round(Size.X / ColumnWidth) + 1);

    /// <summary>The height of the surface in the world, with its waves; null beside the water.</summary>
    public float? HeightAt(float x)
    {
        var place = PlaceOf(x);
        return place < 0 || place > Columns.Count - 1 ? null : Line + Columns.At(place) + SwellAt(x, _time);
    }

    /// <summary>Raises a wave; how high or deep the point lies doesn't matter.</summary>
    /// <param name="width">Of its crest.</param>
    /// <param name="speed">With which the water rises. Raised in every step, a wave grows no faster and can wander.</param>
    public void Wave(Vector3 at, float width, float speed) => Columns.Push(PlaceOf(at.X), MathF.Max(1, width / 2 / ColumnWidth), speed);

    /// <summary>Makes a <see cref="Splash"/> anywhere, such as under a finger.</summary>
    /// <param name="speed">Of its fastest drops; null leaves the one that they have.</param>
    public void SplashAt(Vector3 place, float? speed = null)
    {
        if (Splash == null)
            return;
        var splash = Splash.Make(place, parent: SceneObject);
        if (speed is { } fastest)
            foreach (var emitter in splash.GetAllBelow<ParticleEmitter>())
                emitter.Speed = (fastest / 2, fastest);
        if (SplashLayer != null)
            foreach (var part in splash.GetAllBelow<ISorted>())
                (part.SortingLayer, part.Order) = (SplashLayer, SplashOrder);
        splash.Destroy(SplashSeconds);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsTrigger || other.Body is not { } body)
            return;
        var floating = _floating.Find(f => f.Body == body);
        if (floating == null)
            _floating.Add(floating = new FloatingBody(body));
        floating.Touching.Add(other);
    }

    public void OnTriggerExit(Collider other)
    {
        foreach (var floating in _floating)
            floating.Touching.Remove(other);
    }

    /// <summary>Something broke through the surface here.</summary>
    protected void MakeSplash(Vector3 at) => SplashAt(at + SplashOffset);

    /// <inheritdoc cref="MakeSplash"/>
    protected virtual void PlaySplash(Vector3 at) => SplashSound?.PlayOnceAt(at, SplashReach);

    internal override void Enter()
    {
        base.Enter();
        if (Get<Collider>() == null && Buoyancy > 0)
            SceneObject.Add(new BoxCollider { IsTrigger = true, Size = Size, Offset = (0, -Size.Y / 2) });
    }

    protected internal override void OnStep()
    {
        _time += Clock.FrameTime;
        Columns.Step(Clock.FrameTime);
        for (var i = _floating.Count - 1; i >= 0; i--)
        {
            var floating = _floating[i];
            if (floating.Body.IsGone || floating.Bounds is not { } bounds || (floating.Touching.Count == 0 && !IsOnCrest(bounds)))
                _floating.RemoveAt(i);
            else if (floating.Body is { IsRunning: true, Kind: BodyKind.Dynamic })
                ApplyBuoyancy(floating, bounds);
        }
    }

    private void Strike(FloatingBody floating, in Bounds bounds)
    {
        Wave(bounds.Center, bounds.Size.X * 1.5f, floating.Body.Velocity.Y * 0.2f);
        var at = new Vector3(bounds.Center.X, Line, Transform.Position.Z);
        if (!floating.SplashMade && Splash != null)
        {
            floating.SplashMade = true;
            MakeSplash(at);
        }
        if (floating.SoundPlayed || SplashSound == null)
            return;
        floating.SoundPlayed = true;
        PlaySplash(at);
    }

    private float PlaceOf(float x) => (x - Left) / ColumnWidth;

    /// <summary>Two slow waves that never meet twice alike.</summary>
    private float SwellAt(float x, double time) =>
        Swell * (0.6f * MathF.Sin(x * 0.9f + (float)(time * 1.3 % Math.Tau))
            + 0.4f * MathF.Sin(x * 0.37f - (float)(time * 0.8 % Math.Tau)));
}
