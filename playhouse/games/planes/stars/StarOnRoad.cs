namespace Playhouse.Games.Planes;

/// <summary>A star on the way, which the plane takes along.</summary>
public sealed class StarOnRoad : CaughtStar
{
    /// <summary>Raised when it is caught.</summary>
    internal readonly SceneEvent _catched = new();

    private const float SparkleSeconds = 3;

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

    public override void RotateAnimation()
    {
        _isAnimate = true;
        base.RotateAnimation();
    }

    /// <summary>Destroys it once its sparkles are gone.</summary>
    private protected override void OnCaught()
    {
        Tweens.Call(SparkleSeconds, SceneObject.Destroy).InRealTime().BoundTo(this);
        _catched.Raise();
    }

    private protected override void Hide() => star.Active = false;
}
