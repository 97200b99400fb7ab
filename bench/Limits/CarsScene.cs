using Playhouse.Games.Cars;
using Stage;

namespace Bench.Limits;

/// <summary>A scene of the cars' game under a finger.</summary>
internal class CarsScene(string name) : PlayedScene(CarsGame.Module, ConstantsCars.GetScenePathByName(name))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => CarView.instance?.MainTexture;
}
