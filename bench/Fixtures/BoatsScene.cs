using Playhouse.Games.Boats;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>A scene of the boats' game under a finger.</summary>
/// <param name="port">The world to whose port the boat sails.</param>
internal sealed class BoatsScene(string name, IslandType port = IslandType.BoatStandart)
    : PlayedScene(GameTo(port), ConstantsBoat.GetScenePathByName(name))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => BoatData.instance?.CurrentBoatView?.BodySprite.Sprite?.Texture;

    /// <summary>Plays on until the boat has left her boathouse and obeys.</summary>
    public void SetOut()
    {
        while (BoatDrag.instance is not { isTouchable: true })
            Frame();
    }

    private static GameModule GameTo(IslandType port)
    {
        var game = BoatsGame.Module;
        return game with { Scenes = [.. game.Scenes.Select(one => one with { PrepareStandalone = () => DefaultBoat.Choose(port: port) })] };
    }
}
