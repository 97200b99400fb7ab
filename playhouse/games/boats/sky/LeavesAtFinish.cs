namespace Playhouse.Games.Boats;

/// <summary>Climbs out of the picture at the end of the way, since the photo belongs to the port.</summary>
internal sealed class LeavesAtFinish : Component
{
    private const float Speed = 2;

    protected override void OnFrame()
    {
        if (Finish.isFinish)
            Transform.LocalPosition += (0, Speed * Clock.FrameTime, 0);
    }
}
