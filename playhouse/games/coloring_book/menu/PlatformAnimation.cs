namespace Playhouse.Games.ColoringBook;

/// <summary>Keeps a section's platform alive while it is seen, and moves it in and out of the picture.</summary>
internal sealed class PlatformAnimation : Component
{
    internal Animator animator = null!;
    internal ParticleEmitter[] particles = [];

    /// <summary>Leans as the platform slides.</summary>
    internal Transform title = null!;
    internal SceneObject[] flyingObjects = [];
    internal SceneObject[] scalingObjects = [];
    internal SceneObject[] rotatingObjects = [];

    /// <summary>The least and the most by which a flying object rises, in units.</summary>
    internal Vector2 offsetY = (0.2f, 0.5f);

    /// <summary>The fewest and the most seconds of one way.</summary>
    internal Vector2 duration = (2, 5);
    internal float scaleCoefficient = 1.5f;
    internal Vector2 durationScale = (1.5f, 2);

    /// <summary>Angle of one turn.</summary>
    internal Vector3 rotateAngle = (0, 0, -360);
    internal float durationRotate = 10;

    /// <summary>Seconds of an entrance or an exit.</summary>
    internal float animationTime = 0.5f;
    internal float _outerBorderX = 15;
    internal float _outerBorderY = 10;
    internal float _zPosition = -0.1f;

    private const Ease CurveDown = Ease.InBack;
    private const Ease CurveUp = Ease.OutBack;
    private const float ReturnTime = 0.5f;
    private const float LeanPerUnit = -10;

    private static readonly NameId IsAnimationFinished = nameof(IsAnimationFinished);

    private float[] _rates = [];
    private Vector3[] _places = [];
    private Vector3[] _scales = [];
    private Tween?[] _flights = [];
    private Tween?[] _pulses = [];
    private Tween?[] _turns = [];

    protected override void OnWake()
    {
        _rates = [.. particles.Select(emitter => emitter.Rate)];
        _places = [.. flyingObjects.Select(thing => thing.Transform.LocalPosition)];
        _scales = [.. scalingObjects.Select(thing => thing.Transform.Scale)];
        _flights = new Tween?[_places.Length];
        _pulses = new Tween?[_scales.Length];
        _turns = new Tween?[rotatingObjects.Length];
        animator.KeepsState = true;
    }

    protected override void OnEnable() => SetPlatformState(true);

    protected override void OnLateFrame() => title.Angles = (0, 0, LeanPerUnit * Transform.Position.X);

    protected override void OnDisable() => SetPlatformState(false);

    protected override void OnDestroy()
    {
        foreach (var tween in (Tween?[])[.. _flights, .. _pulses, .. _turns])
            tween?.Kill();
    }

    /// <summary>Moves it from beyond that edge to where it stands, or from there beyond the edge.</summary>
    public void AnimationPlatformToDirection(AnimationOfDirection side, bool isEntrance, Action? done)
    {
        Tweens.Kill(Transform);
        var place = Transform.Position;
        if (isEntrance)
            Transform.Position = (place + WayOut(side)).WithZ(0);
        var end = isEntrance ? place : side switch
        {
            AnimationOfDirection.Up or AnimationOfDirection.Down => WayOut(side).WithX(place.X),
            _ => (place + WayOut(side)).WithY(0),
        };
        Transform.MoveTo(end.WithZ(_zPosition), animationTime).Ease(isEntrance ? CurveUp : CurveDown).OnDone(done);
    }

    /// <summary>Starts or stops what flies, pulses and turns.</summary>
    public void ChangeAnimationState(bool isAlive)
    {
        if (isAlive)
            StartDecorations();
        else
            StopDecorations();
    }

    private void SetPlatformState(bool isAlive)
    {
        animator.Set(IsAnimationFinished, isAlive);
        foreach (var (emitter, rate) in particles.Zip(_rates))
            emitter.Rate = isAlive ? rate : 0;
        ChangeAnimationState(isAlive);
    }

    private void StartDecorations()
    {
        foreach (var (i, thing) in flyingObjects.Index())
        {
            var top = thing.Transform.LocalPosition.Y + Chance.Range(offsetY.X, offsetY.Y);
            Replace(ref _flights[i], thing.Transform.MoveLocalYTo(top, Chance.Range(duration.X, duration.Y))
                .Ease(Ease.InOutFlash).Endless(Loop.BackAndForth));
        }
        foreach (var (i, thing) in scalingObjects.Index())
        {
            var size = thing.Transform.Scale * scaleCoefficient;
            Replace(ref _pulses[i], thing.Transform.ScaleTo(size, Chance.Range(durationScale.X, durationScale.Y))
                .Ease(Ease.InOutFlash).Endless(Loop.BackAndForth));
        }
        foreach (var (i, thing) in rotatingObjects.Index())
            Replace(ref _turns[i], thing.Transform.TurnBy(rotateAngle, durationRotate).Ease(Ease.Linear).Endless());
    }

    private void StopDecorations()
    {
        foreach (var (i, thing) in flyingObjects.Index())
            Replace(ref _flights[i], thing.Transform.MoveLocalTo(_places[i], ReturnTime).Ease(Ease.InOutSine));
        foreach (var (i, thing) in scalingObjects.Index())
            Replace(ref _pulses[i], thing.Transform.ScaleTo(_scales[i], ReturnTime).Ease(Ease.InOutSine));
        foreach (var turn in _turns)
            turn?.Kill();
    }

    private static void Replace(ref Tween? running, Tween next)
    {
        running?.Kill();
        running = next;
    }

    private Vector3 WayOut(AnimationOfDirection side) => side switch
    {
        AnimationOfDirection.Left => (-_outerBorderX, 0),
        AnimationOfDirection.Right => (_outerBorderX, 0),
        AnimationOfDirection.Up => (0, _outerBorderY),
        _ => (0, -_outerBorderY),
    };
}
