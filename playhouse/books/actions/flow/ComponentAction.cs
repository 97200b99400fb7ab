namespace Playhouse.Books;

/// <summary>Holds a piece of behaviour that is used as one: it begins at the entries inside, and completes at an exit there.</summary>
public sealed class ComponentAction : BaseAction
{
    internal bool stopOnComplete;

    protected override void ReadSettings(Table data)
    {
        stopOnComplete = data.Get("stop_on_complete", false);
    }

    public override void Start()
    {
        base.Start();
        foreach (var action in actions)
            if (action is ComponentInAction)
                action.InvokeRelations("Start");
    }

    public override void Stop()
    {
        base.Stop();
        StopBelow(this);
    }

    public override void Complete()
    {
        if (stopOnComplete)
            StopBelow(this);
        base.Complete();
    }

    private static void StopBelow(BaseAction outer)
    {
        foreach (var action in outer.actions)
        {
            action.StopPlaying();
            StopBelow(action);
        }
    }
}
