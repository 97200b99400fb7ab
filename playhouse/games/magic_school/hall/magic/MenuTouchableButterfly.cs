namespace Playhouse.Games.MagicSchool;

/// <summary>Flies along a path through the air, and flutters off when it is touched.</summary>
public sealed class MenuTouchableButterfly : MenuTouchableObject
{
    /// <summary>The angle of its head while it isn't turned.</summary>
    private const float Upwards = 90;

    /// <summary>What flies.</summary>
    internal SceneObject _butterflyBody = null!;

    /// <summary>Seconds for the whole path.</summary>
    internal float _animationDuration = 10;

    /// <summary>Units that it flies off when it is touched.</summary>
    internal float _onTapDistanceMultiplier = 50;

    /// <summary>Seconds in which it flies off.</summary>
    internal float _onTapMovementDuration = 5;

    /// <summary>Each time it takes any one of them.</summary>
    internal LineRenderer[] _pathLines = [];

    private Vector3 _initialScale;
    private Vector3[] _pathPoints = [];
    private Tween? _moveAnimationSequence;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableButterfliesSignal>();

    protected override void OnStart()
    {
        base.OnStart();
        _initialScale = _butterflyBody.Transform.Scale;
    }

    public override void InitObject()
    {
        base.InitObject();
        _pathPoints = Chance.Pick(_pathLines).PointsInWorld();
        _butterflyBody.Transform.Position = _pathPoints[0];
        _butterflyBody.Transform.Scale = Vector3.Zero;
        StartAnimation();
    }

    public override void StartAnimation()
    {
        _moveAnimationSequence?.Kill();
        _moveAnimationSequence = new Sequence()
            .Append(_butterflyBody.Transform.ScaleTo(_initialScale, 1).Ease(Ease.InOutSine))
            .Join(_butterflyBody.Transform.MoveAlong(_pathPoints.AsSpan(1), _animationDuration).TurnedAlong(Upwards).Ease(Ease.Linear));
    }

    public override void OnTapAction()
    {
        base.OnTapAction();
        _moveAnimationSequence?.Kill();
        var body = _butterflyBody.Transform;
        _moveAnimationSequence =
            body.MoveTo(body.Position + body.Up * _onTapDistanceMultiplier, _onTapMovementDuration).Ease(Ease.Linear);
    }

    protected override void Hide()
    {
        base.Hide();
        _moveAnimationSequence?.Kill();
    }
}
