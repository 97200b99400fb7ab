namespace Playhouse.Books;

/// <summary>While it is on, a piece of a maze can be touched and bars the way.</summary>
public sealed class MazeToggleCollisionAction : BaseAction
{
    public override void Start()
    {
        Switch(on: true);
        base.Start();
    }

    public override void Stop()
    {
        Switch(on: false);
        base.Stop();
    }

    private void Switch(bool on) => targetNode?.mazeComponent?.mazeCollisionEnabled = on;
}
