namespace Playhouse.Games.Boats;

/// <summary>An area that a thing enters again when a finger takes it up in there.</summary>
public abstract class RTrigger : Component, ITriggerEnter, ITriggerStay
{
    public virtual void OnTriggerEnter(Collider other)
    {
        if (other.Alive()?.Get<ITriggerReenter>() is { CanReenterTrigger: true } thing)
            thing.CanReenterTrigger = false;
    }

    public void OnTriggerStay(Collider other)
    {
        if (other.Alive()?.Get<ITriggerReenter>() is { CanReenterTrigger: true })
            OnTriggerEnter(other);
    }
}
