namespace Playhouse.Games.Cars;

/// <summary>
/// Joins two strands into a band across the road. Stretched too far it tears, and both halves hang on as strands of their own.
/// </summary>
public sealed class GooConnector : Component
{
    /// <summary>Its start is one end of the band, and its end the joint.</summary>
    internal GooSegment _SegmentA = null!;

    /// <summary>Its start is the joint, and its end the band's other end.</summary>
    internal GooSegment _SegmentB = null!;
    internal float _breakDistance = 20;

    /// <summary>The halves of a torn band are thinner by this factor.</summary>
    internal float _widthDivisionFactor = 2;
    internal Template? _unstickParticle;

    public float distance { get; private set; }

    public bool isBreaked { get; private set; }

    private Transform Start => _SegmentA._startStickTrigger.Transform;

    private Transform End => _SegmentB._endStickTrigger.Transform;

    protected override void OnWake()
    {
        _SegmentA.resetSignalAction = _ => Rejoin(_SegmentB);
        _SegmentB.resetSignalAction = _ => Rejoin(_SegmentA);
    }

    protected override void OnLateFrame()
    {
        if (isBreaked)
            return;
        var middle = (Start.Position + End.Position) / 2;
        Transform.Position = middle;
        _SegmentA._endStickTrigger.Transform.Position = _SegmentB._startStickTrigger.Transform.Position = middle;
        distance = Vector3.Distance(Start.Position, End.Position);
        if (distance >= _breakDistance)
            Tear();
    }

    private void Tear()
    {
        isBreaked = true;
        var (a, b) = (_SegmentA, _SegmentB);
        a._endStickTrigger.SceneObject.SetParent(a._startStickTrigger.SceneObject.Parent);
        b._startStickTrigger.SceneObject.SetParent(b._endStickTrigger.SceneObject.Parent);
        a.ToStartPoint(() =>
        {
            a.IsConnected = false;
            a.EndStickTriggerActive = true;
            a.StartStickTriggerActive = false;
            a.Break();
            a.stickTrigger!.targetStickObject = StickToObjects.RearWheel;
        });
        b.ToEndPoint(() =>
        {
            b.IsConnected = false;
            b.Break();
            b.EndStickTriggerActive = true;
            b.StartStickTriggerActive = false;
            b.stickTrigger!.targetStickObject = StickToObjects.Road;
        });
        a.Width /= _widthDivisionFactor;
        b.Width /= _widthDivisionFactor;
        _unstickParticle?.Make(Transform.Position, parent: Scenes.Active.Root);
    }

    private void Rejoin(GooSegment other)
    {
        other.ResetSegment();
        isBreaked = false;
    }
}
