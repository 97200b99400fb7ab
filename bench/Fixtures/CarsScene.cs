/*
 * Plays one scene of a cars game module at a steady frame time, and names the car body's texture
 * for upload once a car exists.
 */
using Playhouse.Games.Cars;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>A scene of the cars' game under a finger.</summary>
internal class CarsScene(GameModule game, string name) : PlayedScene(game, ConstantsCars.GetScenePathByName(name))
{
    public CarsScene(string name) : this(CarsGame.Module, name) { }

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => CarView.instance?.BodySprite.Sprite?.Texture;
}
