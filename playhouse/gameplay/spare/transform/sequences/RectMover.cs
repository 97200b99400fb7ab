namespace Playhouse.Gameplay;

/// <summary>Takes a rectangle of the interface through the places of its data, between its anchors.</summary>
public class RectMover(SequenceData sequenceData, LayoutRect selfTransform, SceneEvent onMoved)
    : Mover(sequenceData, selfTransform, onMoved)
{
    protected override Tween Step(Vector3 place, float seconds) =>
        selfTransform.MoveAnchoredTo(place, seconds).Ease(Data.EaseType);
}
