namespace Playhouse.Books;

/// <summary>While it is on, a game that is won doesn't close its scene: this completes, and the book goes on from here.</summary>
public sealed class CustomCompleteAction : BaseAction
{
    internal bool isActive;

    public override void Start()
    {
        base.Start();
        isActive = true;
    }

    public override void Stop()
    {
        base.Stop();
        isActive = false;
    }

    public override void ResetAction()
    {
        base.ResetAction();
        isActive = false;
    }
}
