namespace Playhouse.Shell;

/// <summary>Lets a ride grow, and rise, the nearer it comes to the middle of the fair.</summary>
public sealed class AttractionScaleContoller : Component
{
    /// <summary>The distance from the middle, in world units, from which on a ride has its smallest size.</summary>
    private const float SCALING_RANGE = 13;

    /// <summary>What is smaller isn't seen.</summary>
    private const float SmallestScale = 20;
    private const float Unseen = 0.01f;

    internal Attraction attraction = null!;
    internal float maxScaleMultiplier = 1.5f;

    /// <summary>How much higher it stands in the middle.</summary>
    internal float deltaY;

    /// <summary>Its height in the world at its smallest.</summary>
    internal float _minY;

    /// <summary>It keeps to these heights.</summary>
    internal bool normalize;

    private bool _isMinSize;
    private float _minScale;
    private float _deltaScale;

    protected override void OnWake()
    {
        _minScale = Transform.Scale.X;
        _deltaScale = _minScale * (maxScaleMultiplier - 1);
    }

    protected override void OnFrame()
    {
        var x = attraction.Transform.Position.X;
        var nearness = 1 - MathF.Abs(x) / SCALING_RANGE;
        if (nearness <= 0)
        {
            Rest(x);
            return;
        }
        _isMinSize = false;
        var scale = _minScale + _deltaScale * nearness;
        if (scale < SmallestScale)
            scale = Unseen;
        Transform.Scale = Calc.Lerp((scale, scale, 1), Transform.Scale, Clock.FrameTime);
        if (normalize)
            Transform.Position = Calc.Lerp((x, _minY + nearness * deltaY, 0), Transform.Position, Clock.FrameTime);
    }

    private void Rest(float x)
    {
        if (_isMinSize)
            return;
        _isMinSize = true;
        Transform.Scale = (_minScale, _minScale, 1);
        if (normalize)
            Transform.Position = (x, _minY, 0);
    }
}
