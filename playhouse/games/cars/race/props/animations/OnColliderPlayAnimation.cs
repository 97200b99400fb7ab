namespace Playhouse.Games.Cars;

/// <summary>Moves while the car is beside it, or from the moment when it comes.</summary>
public sealed class OnColliderPlayAnimation : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>A bool of its animator that is true while the car is there.</summary>
    internal string boolParameterValue = "";

    /// <summary>It rests until the car comes for the first time.</summary>
    internal bool isPlayOnce;

    private Animator? _animator;

    private bool IsParameter => Enabled && !isPlayOnce;

    protected override void OnWake()
    {
        _animator = Get<Animator>();
        Enabled = _animator != null && (isPlayOnce || boolParameterValue != "");
        if (isPlayOnce)
            DisableAnimator();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!Enabled || other.Get<CarWheel>() == null)
            return;
        EnableAnimator();
        if (IsParameter)
            _animator!.Set(boolParameterValue, true);
        else
            Get<Collider>()?.Enabled = false;
    }

    public void OnTriggerExit(Collider other)
    {
        if (IsParameter && other.Get<CarWheel>() != null)
            _animator!.Set(boolParameterValue, false);
    }

    public void EnableAnimator() => _animator?.Enabled = true;

    public void DisableAnimator() => _animator?.Enabled = false;
}
