/*
 * Moves its particle object to the point of contact and shows it for a time, while the shared
 * _current keeps other components from starting theirs.
 */
namespace Playhouse.Games.Planes;

/// <summary>Shows an effect where the plane bumps into something, one at a time in the whole sky.</summary>
public sealed class PlayParticlesOnCollisionPoint : Component, IContactEnter
{
    internal SceneObject _particle = null!;

    private const float Seconds = 2.5f;

    private static readonly PerRun<PlayParticlesOnCollisionPoint?> _current = new();

    protected override void OnDisable() => End();

    public void OnContactEnter(Contact contact)
    {
        if (!contact.Other.IsPlane() || _current.Value.Alive() != null)
            return;
        _current.Value = this;
        _particle.Transform.Position = (Vector3)contact.Point;
        _particle.Active = true;
        Delay(End, Seconds);
    }

    private void End()
    {
        if (_current.Value != this)
            return;
        // After an early end by OnDisable, the waiting call would otherwise cut short a later
        // effect of this component.
        CancelDelays(End);
        _current.Value = null;
        _particle.Alive()?.Active = false;
    }
}
