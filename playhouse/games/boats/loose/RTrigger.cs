namespace Playhouse.Games.Boats;

/// <summary>An area that greets a thing anew when it is taken up inside of it.</summary>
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
