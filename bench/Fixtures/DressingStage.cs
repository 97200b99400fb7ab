using Playhouse.Games.Dressing;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Bench.Fixtures;

/// <summary>The dressing game's stage, from the first moment in which a hero can be picked.</summary>
internal sealed class DressingStage : PlayedScene
{
    public DressingStage()
        : base(MagicSchoolGame.Module, "DressingGame")
    {
        while (IsCovered || ScenesManagerDressing.instance is not { IsLoading: false })
            Frame();
    }

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => null;
}
