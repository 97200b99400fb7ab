namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps a door shut while the raccoon answers an element.</summary>
public sealed class ColliderDisabler : Component
{
    private Collider _collider = null!;

    protected override void OnWake() => _collider = Get<Collider>()!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ToggleDoorsStateSignal>(), ToggleColliderState);

    public void ToggleColliderState(bool state) => _collider.Enabled = state;
}
