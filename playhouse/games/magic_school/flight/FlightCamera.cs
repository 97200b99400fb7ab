namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lets the school's camera rise and sink a little with the raccoon, and tremble when that is hit. Its own object goes along.
/// </summary>
public sealed class FlightCamera : Component
{
    internal Transform _target = null!;

    /// <summary>Only y counts: the lowest place of the camera. Were it lower, the bar would cover the highest food.</summary>
    internal Vector2 _minLimit = (0, -0.6f);

    /// <summary>Only y counts: the highest place of the camera.</summary>
    internal Vector2 _maxLimit = (0, 0.6f);

    /// <summary>
    /// From the target's height to the camera's, both with 0 at the lower limit and 1 at the upper one. The target goes farther than the
    /// camera, so the line begins before 0 and ends behind 1.
    /// </summary>
    internal Curve _curveY = Curve.Line((-3, 0), (4, 1));

    /// <summary>Seconds.</summary>
    internal float _shakeOnHitDuration = 1;
    internal float _shakeOnHitStrength = 0.3f;

    private Transform _cameraTransform = null!;
    private SceneObject? _scrollPanel;
    private Sequence? _shake;

    protected override void OnStart()
    {
        _cameraTransform = MSMainCamera.instance!.cameraTransform;
        InitializeScrollPanel();
        ListenUntilDestroyed(FlightEvents.instance!.HitObstacle, ShakeCameraHit);
    }

    protected override void OnLateFrame()
    {
        var height = (_target.Position.Y - _minLimit.Y) / (_maxLimit.Y - _minLimit.Y);
        var y = Calc.Lerp(_minLimit.Y, _maxLimit.Y, _curveY.At(height));
        _cameraTransform.Position = _cameraTransform.Position.WithY(y);
        Transform.Position = Transform.Position.WithY(y);
    }

    protected override void OnDestroy() => _shake?.Kill();

    public void ShakeCameraHit()
    {
        _shake?.Kill();
        SwitchScrollPanelState(false);
        _shake = new Sequence()
            .Append(_cameraTransform.Shake(_shakeOnHitStrength, _shakeOnHitDuration))
            .Join(_cameraTransform.ShakeTurn(_shakeOnHitStrength, _shakeOnHitDuration))
            .Join(_cameraTransform.ShakeScale(_shakeOnHitStrength, _shakeOnHitDuration))
            .OnKill(CalmDown);
    }

    /// <summary>The panel of elements hangs below the camera, and would tremble with it.</summary>
    public void SwitchScrollPanelState(bool value) => _scrollPanel?.Active = value;

    public void InitializeScrollPanel() => _scrollPanel = _cameraTransform.Children is [var first, ..] ? first.SceneObject : null;

    /// <summary>Gives back the camera and the panel, also when the room is left in the middle: they belong to the whole school.</summary>
    private void CalmDown()
    {
        MSMainCamera.instance?.ResetCamera();
        SwitchScrollPanelState(true);
    }
}
