using Playhouse.Games.Cooking;
using Stage;

namespace Bench.Fixtures;

/// <summary>The café, from the first moment in which a trolley can be tapped.</summary>
internal sealed class CafeStage : PlayedScene
{
    public CafeStage()
        : base(CookingGame.Module, "Cooking")
    {
        while (IsCovered)
            Frame();
    }

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => null;
}
