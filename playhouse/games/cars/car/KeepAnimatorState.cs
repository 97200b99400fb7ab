namespace Playhouse.Games.Cars;

/// <summary>Lets the animator on its object hear commands while it is switched off, and begin anew whenever it is switched on or off.</summary>
public sealed class KeepAnimatorState : Component
{
    protected override void OnWake() => Get<Animator>()!.KeepsState = true;

    protected override void OnEnable() => Get<Animator>()!.Reset();

    protected override void OnDisable() => Get<Animator>()!.Reset();
}
