namespace Playhouse.Games.Cars;

/// <summary>
/// A stretch of track: a strip before its owner, and one behind it. While it is laid it goes along; released, it stays until the owner
/// is far away.
/// </summary>
public sealed class SleighTrackSegment : Component
{
    private const float PointDistance = 0.4f;

    private static readonly PerRun<int> _segmentsCounter = new();

    private SceneObject _FrontPointTrack = null!;
    private SceneObject _BackPointTrack = null!;
    private SleighTrackSegmentDescriptor _descr = null!;
    private Action<SleighTrackSegment>? _OnAway;
    private Coroutine? _distanceCheckRoutine;

    /// <param name="OnAway">Told once the owner is far from a released stretch.</param>
    internal void CreateSegment(SleighTrackSegmentDescriptor descr, Action<SleighTrackSegment> OnAway)
    {
        (_descr, _OnAway) = (descr, OnAway);
        SceneObject.Name = $"TrackSegment_{_segmentsCounter.Value++}";
        Transform.Position = descr.Container.Position;
        _FrontPointTrack = AddStrip("FrontLine", descr.ForegroundTrailColor, descr.ForegroundTrailSortingOrder);
        _BackPointTrack = AddStrip("BackLine", descr.BackgroundTrailColor, descr.BackgroundTrailSortingOrder);
        var furrow = _BackPointTrack.Get<TrailRenderer>()!;
        SnowMask.Set(furrow.Material!, SnowMask.Behind);
        // It runs deep below the snow: of a round end, only a wedge before the wheel would show.
        furrow.HasRoundEnds = false;
    }

    public void ForwardMove() => Follow(_descr.ForwardFrontPos, _descr.ForwardBackPos);

    public void BackwardMove() => Follow(_descr.BackwardFrontPos, _descr.BackwardBackPos);

    /// <summary>Releases the stretch, which goes once its owner is far away.</summary>
    public void DestroyWhenAway(float distance, Transform from) => _distanceCheckRoutine ??= StartCoroutine(CheckDistance(distance, from));

    /// <summary>The owner may turn back: it must be far from the whole stretch.</summary>
    public IEnumerator<Wait> CheckDistance(float distance, Transform from)
    {
        var near = _FrontPointTrack.Get<TrailRenderer>()!.WorldBounds;
        near.Size += Vector3.One * distance * 2;
        do
            yield return Wait.Seconds(Chance.Range(3f, 7));
        while (near.Contains(from.Position));
        _OnAway?.Invoke(this);
    }

    private SceneObject AddStrip(string name, Color color, int order) => SceneObject.Add(name, new TrailRenderer
    {
        PointDistance = PointDistance,
        Life = float.PositiveInfinity,
        Material = new Material(_descr.TrailMaterial),
        Masking = Masking.Inside,
        Color = color,
        Width = _descr.MaxTrackWidth,
        Order = order,
    });

    private void Follow(Transform front, Transform back)
    {
        _FrontPointTrack.Transform.Position = front.Position;
        _BackPointTrack.Transform.Position = back.Position;
    }
}
