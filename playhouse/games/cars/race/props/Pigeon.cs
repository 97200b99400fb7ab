namespace Playhouse.Games.Cars;

/// <summary>A pigeon that sits again once it has flown off.</summary>
public sealed class Pigeon : Component
{
    private Animator _animator = null!;

    protected override void OnStart()
    {
        _animator = Get<Animator>()!;
        _animator.Reset();
    }

    /// <summary>Called at the end of its flight.</summary>
    public void Reset() => _animator.SwitchOff();
}
