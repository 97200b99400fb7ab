namespace Playhouse.Games.Vehicles;

/// <summary>Lets a thing in the scenery drift and sway for ever, and starts its own movements.</summary>
public sealed class OnSelectionSceneAnimation : Component
{
    internal Animator?[] _animators = [];

    /// <summary>The names of the animators' parameters that start a movement: a bool is turned over, a trigger is set.</summary>
    internal string[] _parameters = [];
    internal Vector2 _moveOffset;

    /// <summary>Seconds for one way; 0 to stay where it is.</summary>
    internal float _moveTime;
    internal Ease _moveEaseType = Ease.Linear;
    internal Loop _moveLoopType = Loop.BackAndForth;

    /// <summary>How far it sways to both sides, in degrees.</summary>
    internal Vector3 _rotation;

    /// <summary>Seconds for one way; 0 to stay upright.</summary>
    internal float _rotationTime;
    internal Ease _rotationEaseType = Ease.OutQuad;
    internal Loop _rotationLoopType = Loop.BackAndForth;

    private (Vector3 Position, Vector3 Angles)? _start;
    private Tween? _moveTween;
    private Tween? _rotateTween;

    protected override void OnEnable()
    {
        _start ??= (Transform.LocalPosition, Transform.LocalAngles);
        Transform.LocalAngles -= _rotation;
        if (_rotationTime > 0)
            Rotate();
        if (_moveTime > 0)
            Move();
        SetAnimatorsState(true);
    }

    protected override void OnDisable()
    {
        KillAllTweens();
        ResetTransform();
    }

    public void Rotate()
    {
        _rotateTween?.Kill();
        _rotateTween = Transform.TurnLocalTo(_rotation, _rotationTime).Ease(_rotationEaseType).Endless(_rotationLoopType);
    }

    public void Move()
    {
        _moveTween?.Kill();
        var end = _start!.Value.Position + (_moveOffset.X, _moveOffset.Y, 0);
        _moveTween = Transform.MoveLocalTo(end.WithZ(0), _moveTime).Ease(_moveEaseType).Endless(_moveLoopType);
    }

    public void SetAnimatorsState(bool value)
    {
        foreach (var animator in _animators)
        {
            if (animator.Alive() == null)
            {
                Log.Info($"Animator not found. Script disabled: {SceneObject.Name}");
                Enabled = false;
                return;
            }
            animator!.Enabled = value;
            StartAnimation(animator);
        }
    }

    public void StartAnimation(Animator animator)
    {
        for (var i = 0; i < animator.Parameters.Count; i++)
            if (_parameters.Contains(animator.Parameters[i].Name))
                SetParameter(animator, i);
    }

    public void SetParameter(Animator animator, int index)
    {
        var parameter = animator.Parameters[index];
        if (parameter.Kind == ParameterKind.Bool)
            animator.Set(parameter.Id, parameter.Default == 0);
        else if (parameter.Kind == ParameterKind.Trigger)
            animator.Set(parameter.Id);
    }

    /// <summary>Puts it back as it was put into its scene.</summary>
    public void ResetTransform() => (Transform.LocalPosition, Transform.LocalAngles) = _start!.Value;

    public void KillAllTweens()
    {
        _moveTween?.Kill();
        _rotateTween?.Kill();
    }
}
