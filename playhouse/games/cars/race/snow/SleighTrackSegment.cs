namespace Playhouse.Games.Cars;

/// <summary>
/// A stretch of track: a strip before its owner, and one behind it. While it is laid it goes along; released, it stays until the owner
/// is far away.
/// </summary>
public sealed class SleighTrackSegment : Component
{
    private const string StencilMask = "_StencilMask";
    private const int BackMask = 1;
    private const float PointDistance = 0.4f;

    private static readonly PerRun<int> _segmentsCounter = new();

    private SceneObject _FrontPointTrack = null!;
    private SceneObject _BackPointTrack = null!;
    private Constraint _parentConstraint = null!;
    private SleighTrackSegmentDescriptor _descr = null!;
    private Action<SleighTrackSegment>? _OnAway;
    private Routine? _distanceCheckRoutine;

    /// <param name="OnAway">Told once the owner is far from a released stretch.</param>
    internal void CreateSegment(SleighTrackSegmentDescriptor descr, Action<SleighTrackSegment> OnAway)
    {
        (_descr, _OnAway) = (descr, OnAway);
        SceneObject.Name = $"TrackSegment_{_segmentsCounter.Value++}";
        var owner = descr.Container;
        (Transform.Position, Transform.Rotation, Transform.Scale) = (owner.Position, owner.Rotation, owner.Scale);
        _parentConstraint = SceneObject.Add(new Constraint(owner));
        _FrontPointTrack = AddStrip("FrontLine", descr.ForwardFrontPos, descr.ForegroundTrailColor, descr.ForegroundTrailSortingOrder);
        _BackPointTrack = AddStrip("BackLine", descr.ForwardBackPos, descr.BackgroundTrailColor, descr.BackgroundTrailSortingOrder);
        _BackPointTrack.Get<TrailLine>()!.Material!.SetNumber(StencilMask, BackMask);
    }

    public void ForwardMove() => Follow(_descr.ForwardFrontPos, _descr.ForwardBackPos);

    public void BackwardMove() => Follow(_descr.BackwardFrontPos, _descr.BackwardBackPos);

    /// <summary>Releases it.</summary>
    public void DestroyWhenAway(float distance, Transform from)
    {
        if (_distanceCheckRoutine != null)
            return;
        _parentConstraint.Enabled = false;
        _distanceCheckRoutine = StartRoutine(CheckDistance(distance, from));
    }

    public IEnumerator<Wait> CheckDistance(float distance, Transform from)
    {
        do
            yield return Wait.Seconds(Chance.Range(3f, 7));
        while (_OnAway == null || Vector3.Distance(Transform.Position, from.Position) <= distance);
        _OnAway(this);
    }

    private SceneObject AddStrip(string name, Transform point, Color color, int order) =>
        SceneObject.Add(name, at: point.LocalPosition, new TrailLine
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
        _FrontPointTrack.Transform.LocalPosition = front.LocalPosition;
        _BackPointTrack.Transform.LocalPosition = back.LocalPosition;
    }
}
