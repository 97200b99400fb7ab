namespace Playhouse.Gameplay;

/// <summary>Draws the current object of a row into the center, at an even speed.</summary>
public class ScrollSnappingModifier : BaseScrollModifier
{
    protected Transform _rootTransform = null!;
    protected float _clampSpeedValue;

    private Ease _animationEase;
    private Tween? _moveTween;

    /// <param name="clampValue">Seconds for each unit of the way.</param>
    public void SetSnappingModifierParameters(Transform rootTransform, float clampValue, Ease ease)
    {
        _rootTransform = rootTransform;
        _clampSpeedValue = clampValue;
        _animationEase = ease;
    }

    /// <summary>Gives way to another move.</summary>
    public void OnStartScroll() => _moveTween?.Kill();

    public void SnappingContent(int id, Action? onUpdate) => MoveToTargetById(id, _animationEase, onUpdate);

    public virtual void MoveToTargetById(int id, Ease ease, Action? onUpdate)
    {
        var position = _childObjects[id].Position;
        var seconds = _clampSpeedValue * MathF.Abs(Along(position));
        Snap(_rootTransform.MoveTo((_rootTransform.Position - position).WithZ(0), seconds).Ease(Ease.Linear), onUpdate);
    }

    // A new layout has put the current object into the center already.
    protected override void OnInitChilds() => _moveTween?.Kill();

    /// <summary>Makes a tween of the root the one snap that runs.</summary>
    protected void Snap(Tween move, Action? onUpdate)
    {
        _moveTween?.Kill();
        _moveTween = move.OnDone(onUpdate);
        move.Updated = onUpdate;
    }
}
