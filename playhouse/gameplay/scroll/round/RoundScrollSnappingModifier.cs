namespace Playhouse.Gameplay;

/// <summary>Turns the current object of a wheel to the top.</summary>
public sealed class RoundScrollSnappingModifier : ScrollSnappingModifier
{
    public override void MoveToTargetById(int id, Ease ease, Action? onUpdate)
    {
        var child = _childObjects[id];
        var seconds = MathF.Abs(_scrollDirection.GetAngle(child) * _clampSpeedValue);
        Snap(_rootTransform.TurnTo(_rootTransform.Angles - child.Angles, seconds).Ease(ease), onUpdate);
    }
}
