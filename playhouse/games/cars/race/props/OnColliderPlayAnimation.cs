namespace Playhouse.Games.Cars;

/// <summary>Moves while the car is beside it, or once when it comes.</summary>
public sealed class OnColliderPlayAnimation : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>A bool of its animator that is true while the car is there.</summary>
    internal string boolParameterValue = "";

    /// <summary>It rests until the car comes.</summary>
    internal bool isPlayOnce;

    private Animator? _animator;
    private bool _isParameter;

    protected override void OnWake()
    {
        _animator = Get<Animator>();
        if (_animator == null)
            Enabled = false;
        else if (isPlayOnce)
            _animator.Enabled = false;
        else
            Enabled = _isParameter = boolParameterValue != "";
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!Enabled || other.SceneObject.Tag != ConstantsCars.Car)
            return;
        EnableAnimator();
        if (_isParameter)
            _animator!.Set(boolParameterValue, true);
        else if (isPlayOnce)
            Get<Collider>()?.Enabled = false;
    }

    public void OnTriggerExit(Collider other)
    {
        if (Enabled && _isParameter && other.SceneObject.Tag == ConstantsCars.Car)
            _animator!.Set(boolParameterValue, false);
    }

    public void EnableAnimator() => _animator?.Enabled = true;

    public void DisableAnimator() => _animator?.Enabled = false;
}
