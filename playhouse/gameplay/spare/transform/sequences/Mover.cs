namespace Playhouse.Gameplay;

/// <summary>Takes something through the places of its data, relative to the parent.</summary>
public class Mover(SequenceData sequenceData, Transform selfTransform, SceneEvent onMoved) : IMover
{
    private Sequence? _moveSequence;

    protected SequenceData Data => sequenceData;

    protected Transform Thing => selfTransform;

    public void Begin()
    {
        End();
        _moveSequence = new Sequence();
        Move();
        _moveSequence.Ease(Data.EaseType).Loops(Data.LoopsCount, Data.LoopingType).OnDone(onMoved.Raise).BoundTo(Thing);
    }

    /// <summary>Leaves it where it is and tells nobody.</summary>
    public void End() => _moveSequence?.Kill();

    public void Move()
    {
        foreach (var place in Data.Vector3Values)
            _moveSequence?.Append(Step(place, Data.Duration / Data.Vector3Values.Count));
    }

    protected virtual Tween Step(Vector3 place, float seconds)
    {
        var step = Thing.MoveLocalTo(place, seconds).Ease(Data.EaseType);
        return Data.IsRelative ? step.Relative() : step;
    }
}
