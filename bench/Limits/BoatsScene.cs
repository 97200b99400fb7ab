using Playhouse.Games.Boats;
using Stage;

namespace Bench.Limits;

/// <summary>A scene of the boats' game under a finger.</summary>
internal sealed class BoatsScene(string name) : PlayedScene(BoatsGame.Module, ConstantsBoat.GetScenePathByName(name))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => BoatData.instance?.CurrentBoatView?.BodySprite.Sprite?.Texture;

    /// <summary>Plays on until the boat has left her boathouse and obeys.</summary>
    public void SetOut()
    {
        while (BoatDrag.instance is not { isTouchable: true })
            Frame();
    }
}
