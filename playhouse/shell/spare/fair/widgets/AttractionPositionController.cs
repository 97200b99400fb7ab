namespace Playhouse.Shell;

/// <summary>Works out where a ride would stand if it kept its distance while it grows. It moves nothing.</summary>
public sealed class AttractionPositionController : Component
{
    /// <summary>The distance from the middle, in world units, within which a ride grows.</summary>
    private const float SCALING_RANGE = 13;
    private const float ShortestStep = 0.1f;
    private const float GrowingFactor = 1.12f;
    private const float ShrinkingFactor = 1.05f;

    /// <summary>Writes the scaled position into the log. For a developer, to set on the one ride that is examined.</summary>
    internal bool isThis;

    private float _lastPositionX;

    public float positionX { get; private set; }

    protected override void OnFrame()
    {
        var x = Transform.Position.X;
        if (MathF.Abs(x - _lastPositionX) < ShortestStep || x == 0 || MathF.Abs(x) >= SCALING_RANGE)
            return;
        _lastPositionX = x;
        positionX = x * (x < 0 ? GrowingFactor : ShrinkingFactor);
        if (!isThis)
            return;
        var way = x < 0 ? "up" : "down";
        Log.Info($"Scaling {way} position: {x}");
        Log.Info($"Scaling {way} position multiplied: {positionX}");
    }
}
