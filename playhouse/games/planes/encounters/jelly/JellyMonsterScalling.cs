namespace Playhouse.Games.Planes;

/// <summary>Stretches the stalk until the mouth is as high as the plane, and draws it in again.</summary>
public sealed class JellyMonsterScalling : JellyMonsterBehaviour, IJellyMonsterReceiver, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal Transform _mouth = null!;

    /// <summary>Its height is that of the stalk.</summary>
    internal Transform _jellyScale = null!;

    /// <summary>Seconds from one end to the other.</summary>
    internal float _duration = 0.6f;

    /// <summary>Seconds until it gives up.</summary>
    internal float _delay = 0.05f;

    /// <summary>The area in which it feels the plane.</summary>
    internal Collider _collider = null!;

    /// <summary>How much longer it takes with a plane inside.</summary>
    private const float Heavy = 1.5f;

    private const float _minScaleY = 0;
    private const float _maxScaleY = 20;

    /// <summary>How near the mouth comes to the plane's height, in units.</summary>
    private const float _offsetToStopScale = 1.5f;

    private bool _checkHeroPosition;
    private Tween? _scaleTweener;

    protected override void OnEnable()
    {
        _jellyScale.Scale = (1, 0, 1);
        _collider.Enabled = true;
    }

    protected override void OnDisable()
    {
        _collider.Enabled = _checkHeroPosition = false;
        _scaleTweener?.Kill();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<PlaneHitTrigger>() != null)
            _checkHeroPosition = true;
    }

    public void OnTriggerStay(Collider other)
    {
        if (!_checkHeroPosition || other.Get<PlaneHitTrigger>() == null)
            return;
        _scaleTweener?.Kill();
        var way = other.Transform.Position.Y - _mouth.Position.Y;
        if (MathF.Abs(way) < _offsetToStopScale)
            return;
        var height = _jellyScale.Scale.Y;
        var goal = way > 0 ? _maxScaleY : _minScaleY;
        _jellyScale.Scale = (1, height + (goal - height) * Calc.Clamp01(Clock.FrameTime / _duration), 1);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_checkHeroPosition && other.Get<PlaneHitTrigger>() != null)
            ScaleTo(_minScaleY, _duration, _delay);
    }

    /// <summary>The plane is eaten.</summary>
    public void Notify()
    {
        _collider.Enabled = _checkHeroPosition = false;
        ScaleTo(_minScaleY, Heavy * _duration, _delay, canTouch: true);
    }

    /// <param name="canTouch">Taps count once it is done.</param>
    private void ScaleTo(float height, float duration, float delay = 0, bool canTouch = false)
    {
        _scaleTweener?.Kill();
        _scaleTweener = _jellyScale.ScaleYTo(height, duration).Ease(Ease.Linear).Delay(delay).OnDone(() =>
        {
            _checkHeroPosition = true;
            if (canTouch)
                Send(JellyMonsterAction.Touch_On);
            else if (height > _minScaleY)
                ScaleTo(_minScaleY, _duration);
        });
    }
}
