namespace Playhouse.Games.Cars;

/// <summary>How a stretch of track looks, and where its two strips run.</summary>
internal sealed record SleighTrackSegmentDescriptor
{
    /// <summary>The object that leaves the track.</summary>
    public Transform Container { get; private set; } = null!;
    public Material TrailMaterial { get; private set; } = null!;
    public float MaxTrackWidth { get; private set; } = 1;
    public Color BackgroundTrailColor { get; private set; } = Color.White;
    public Color ForegroundTrailColor { get; private set; } = Color.White;
    public int BackgroundTrailSortingOrder { get; private set; }
    public int ForegroundTrailSortingOrder { get; private set; }
    public Transform ForwardFrontPos { get; private set; } = null!;
    public Transform ForwardBackPos { get; private set; } = null!;
    public Transform BackwardFrontPos { get; private set; } = null!;
    public Transform BackwardBackPos { get; private set; } = null!;

    public SleighTrackSegmentDescriptor SetContainer(Transform container)
    {
        Container = container;
        return this;
    }

    public SleighTrackSegmentDescriptor SetMaterial(Material material)
    {
        TrailMaterial = material;
        return this;
    }

    public SleighTrackSegmentDescriptor SetTrackWidth(float width)
    {
        MaxTrackWidth = width;
        return this;
    }

    public SleighTrackSegmentDescriptor SetColors(Color backgroundTrailColor, Color foregroundTrailColor)
    {
        (BackgroundTrailColor, ForegroundTrailColor) = (backgroundTrailColor, foregroundTrailColor);
        return this;
    }

    public SleighTrackSegmentDescriptor SetForwardPoints(Transform front, Transform back)
    {
        (ForwardFrontPos, ForwardBackPos) = (front, back);
        return this;
    }

    public SleighTrackSegmentDescriptor SetBackwardPoints(Transform front, Transform back)
    {
        (BackwardFrontPos, BackwardBackPos) = (front, back);
        return this;
    }

    public SleighTrackSegmentDescriptor SetSortingOrder(int backgroundTrailSortingOrder, int foregroundTrailSortingOrder)
    {
        (BackgroundTrailSortingOrder, ForegroundTrailSortingOrder) = (backgroundTrailSortingOrder, foregroundTrailSortingOrder);
        return this;
    }
}
