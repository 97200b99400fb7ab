using Playhouse.Games.Boats;
using Stage;

namespace Bench.Limits;

/// <summary>A scene of the boats' game under a finger.</summary>
internal sealed class BoatsStage(string name) : PlayedScene(BoatsGame.Module, ConstantsBoat.GetScenePathByName(name))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => BoatData.instance?.CurrentBoatView?.BodySprite.Sprite?.Texture;
}
