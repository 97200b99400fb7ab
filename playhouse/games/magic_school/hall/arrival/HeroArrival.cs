namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lets the raccoon arrive as soon as it is shown while its animator's layer for that is switched on. If the child goes to another room
/// in the middle of it, everyone hears all the same that it has arrived.
/// </summary>
internal sealed class HeroArrival : Component
{
    private Animator _animator = null!;
    private int _layer;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        _layer = _animator.LayerIndex(HeroStateMachine.ArrivalLayer);
    }

    protected override void OnEnable()
    {
        if (_animator.Layers[_layer].Weight > 0)
            _animator.Play(HeroStateMachine.Arriving, _layer, blend: 0);
    }

    protected override void OnStart() => ListenUntilDestroyed(MSScenesManager.instance?.LoadSceneStarted, BreakOff);

    private void BreakOff()
    {
        if (_animator.Layers[_layer].StateName == HeroStateMachine.Waiting)
            return;
        _animator.Reset();
        Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
    }
}
