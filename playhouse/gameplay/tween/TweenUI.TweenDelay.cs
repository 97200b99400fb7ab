namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Only waits. A delay of its start adds to its time, and finishing it early doesn't complete it.</summary>
    public class TweenDelay : Base
    {
        public override void Update()
        {
            if (paused)
                return;
            runningTime += FrameTime;
            if (runningTime >= time)
                Complete();
        }
    }
}
