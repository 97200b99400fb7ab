namespace Playhouse.Gameplay;

/// <summary>Takes something along the ways of its data, each from where the last one has led.</summary>
public class OffsetMover(SequenceData sequenceData, Transform selfTransform, SceneEvent onMoved)
    : Mover(sequenceData, selfTransform, onMoved)
{
    protected override Tween Step(Vector3 place, float seconds) => Thing.MoveLocalTo(place, seconds).Relative();
}
