using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A star on the way, which the plane takes along.</summary>
public sealed class StarOnRoad : RotatingStar, ITriggerEnter
{
    /// <summary>It also goes up and down.</summary>
    internal bool canMove;

    /// <summary>Hears that it was caught.</summary>
    internal readonly SceneEvent _catched = new();

    private const float Rise = 1;
    private const float PopSize = 0.7f;
    private const float PopSeconds = 0.2f;
    private const float SparkleSeconds = 3;

    private Sound? _soundPlayer;
    private float _defaultYPosition;
    private bool _isCatched;
    private bool _isAnimate = true;
    private bool _isInitStar;

    protected override void OnEnable()
    {
        if (!_isAnimate)
        {
            RotateAnimation();
            ScaleAnimation();
        }
        else if (!_isInitStar)
        {
            InitStar();
            _isInitStar = true;
        }
    }

    protected override void OnDisable()
    {
        KillTweens();
        // Otherwise it would grow with each visit.
        star.Transform.Scale = Vector3.One * _scaleValue;
        _isAnimate = false;
    }

    public override void InitStar()
    {
        _isCatched = false;
        _soundPlayer = Get<Sound>();
        _defaultYPosition = Transform.LocalPosition.Y;
        base.InitStar();
        ScaleAnimation();
    }

    public override void RotateAnimation()
    {
        if (canMove)
        {
            Transform.LocalPosition = Transform.LocalPosition with { Y = _defaultYPosition };
            Transform.MoveLocalYTo(_defaultYPosition + Rise, _time * 3).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
        }
        _isAnimate = true;
        base.RotateAnimation();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            InteractionAnimation();
    }

    /// <summary>Caught: it pops, and is gone when its sparkles are.</summary>
    public void InteractionAnimation()
    {
        if (_isCatched)
            return;
        _isCatched = true;
        _soundPlayer?.PlaySound();
        KillTweens();
        particle?.Play();
        var size = star.Transform.Scale.X;
        star.Transform.ScaleTo((size + PopSize, size + PopSize, size), PopSeconds).Ease(Ease.InSine).OnDone(() => star.Active = false);
        Tweens.Call(SparkleSeconds, SceneObject.Destroy).InRealTime().BoundTo(this);
        _catched.Raise();
    }

    private void KillTweens()
    {
        Tweens.Kill(star.Transform);
        Tweens.Kill(Transform);
    }
}
