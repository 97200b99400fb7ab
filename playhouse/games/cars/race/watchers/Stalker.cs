using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>
/// Chases the car for some seconds once it has come by, then hides. It waits at home again when its piece of the road was switched off.
/// </summary>
public sealed class Stalker : Component, ITriggerEnter
{
    internal float _huntTime = 4;

    /// <summary>The share of the way to the car that it makes up in a second.</summary>
    internal float _maxDistanceDelta = 0.5f;

    /// <summary>The state of its animator in which it hides.</summary>
    internal string _hideAnimation = "";

    private const float Behind = 5;

    private Transform? _car;
    private Animator? _hunterAnimator;
    private Collider? _hunterCollider;
    private SceneObject? _lastParent;
    private Vector3 _home;
    private Vector3 _startEulerAngles;
    private float _huntTimeDelta;
    private bool _isHunt;

    protected override void OnWake()
    {
        _hunterAnimator = Get<Animator>();
        _hunterCollider = Get<Collider>();
    }

    protected override void OnStart()
    {
        _car = CarWheel.instance?.Transform;
        _lastParent = SceneObject.Parent;
        _home = Transform.LocalPosition;
        _startEulerAngles = Transform.Angles;
        _huntTimeDelta = _huntTime;
        // The car outlives the scene, and would take it along.
        ListenUntilDestroyed(GlobalSceneManager.Instance?.AnySceneLoadStarted, ReturnHome);
    }

    protected override void OnDisable()
    {
        if (_isHunt || _lastParent == null)
            return;
        Transform.LocalPosition = _home;
        _huntTimeDelta = _huntTime;
        _hunterCollider?.Enabled = true;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car || _isHunt || _car.Alive() is not { } car)
            return;
        _hunterCollider?.Enabled = false;
        SceneObject.SetParent(car.SceneObject);
        _isHunt = true;
    }

    protected override void OnStep()
    {
        if (!_isHunt)
            return;
        _huntTimeDelta -= Clock.FrameTime;
        if (_huntTimeDelta <= 0)
        {
            _hunterAnimator?.Play(_hideAnimation);
            ReturnHome();
        }
        Follow();
    }

    private void Follow()
    {
        if (_car.Alive() is not { } car)
            return;
        var goal = new Vector3(car.Position.X - Behind, car.Position.Y);
        Transform.Position = Calc.Lerp(Transform.Position, goal, _maxDistanceDelta * Clock.FrameTime) with { Z = 0 };
        Transform.Angles = new Vector3(_startEulerAngles.X, _startEulerAngles.Y, 0);
    }

    private void ReturnHome()
    {
        if (!_isHunt)
            return;
        _isHunt = false;
        SceneObject.SetParent(_lastParent);
    }
}
