namespace Playhouse.Books;

/// <summary>Tells when the hero of a maze comes to a piece, and when it leaves.</summary>
public sealed class MazeOnCollisionAction : BaseAction
{
    internal bool isActive;

    public override void Start()
    {
        base.Start();
        isActive = true;
    }

    public override void StopPlaying()
    {
        isActive = false;
        base.StopPlaying();
    }
}
