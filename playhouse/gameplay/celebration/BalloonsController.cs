namespace Playhouse.Gameplay;

/// <summary>Makes popped balloons whole again, when the clip that carries them has taken them out of sight.</summary>
internal sealed class BalloonsController : Component
{
    internal Animator _mainAnimator = null!;
    internal BalloonsAnimatorRebind[] _balloonsAnimatorRebinds = [];

    protected override void OnWake() => _mainAnimator.KeepsState = true;

    public void RebindBalloonsById(int id)
    {
        foreach (var balloon in _balloonsAnimatorRebinds[id]._balloonAnimators)
        {
            if (!balloon.GetBool("Boom"))
                continue;
            balloon.Set("Boom", false);
            balloon.Play("balloonRestart", blend: 0);
        }
    }
}
