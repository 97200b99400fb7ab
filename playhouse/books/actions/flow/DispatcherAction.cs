namespace Playhouse.Books;

/// <summary>Passes on what senders call, while it is switched on.</summary>
public sealed class DispatcherAction : BaseAction
{
    internal bool active;

    public override void Awake()
    {
        base.Awake();
        // Before anything starts, so that it misses nothing.
        active |= autoStart;
    }

    public override void Start()
    {
        base.Start();
        active = true;
    }

    public override void StopPlaying() => active = false;

    public void Dispatch()
    {
        if (active)
            InvokeRelations("Out");
    }
}
