namespace Playhouse.Games.Boats;

/// <summary>Lets its object climb out of the picture at the finish, before the photo is taken.</summary>
internal sealed class FinishExit : Component
{
    private const float Speed = 2;

    protected override void OnFrame()
    {
        if (Finish.isFinish)
            Transform.LocalPosition += (0, Speed * Clock.FrameTime, 0);
    }
}
