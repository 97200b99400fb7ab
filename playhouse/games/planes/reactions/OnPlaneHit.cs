namespace Playhouse.Games.Planes;

/// <summary>Tells its scene when the plane bumps into its solid object.</summary>
public sealed class OnPlaneHit : Component, IContactEnter
{
    internal SceneEvent _onPlaneHit = new();

    /// <summary>After a hit it feels no other for <see cref="_delay"/> seconds.</summary>
    internal bool _hitDelay;
    internal float _delay = 1.5f;

    private bool _canInvoke = true;

    protected override void OnEnable() => _canInvoke = true;

    protected override void OnDisable() => CancelDelays(FeelAgain);

    public void OnContactEnter(Contact contact)
    {
        if (!_canInvoke || !contact.Other.IsPlane())
            return;
        if (_hitDelay)
        {
            _canInvoke = false;
            Delay(FeelAgain, _delay);
        }
        _onPlaneHit.Raise();
    }

    private void FeelAgain() => _canInvoke = true;
}
