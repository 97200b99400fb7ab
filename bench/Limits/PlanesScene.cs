using Playhouse.Games.Planes;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>The flight of one plane over its world.</summary>
internal sealed class PlanesScene(string plane) : PlayedScene(GameWith(plane), ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene))
{
    /// <summary>In seconds, from the closed hangar.</summary>
    private const float RollOutTime = 4;

    public Transform Plane => PlaneData.instance!.planeInMemory!.Transform;

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => null;

    /// <summary>Plays on until the plane waits on the road for a tap.</summary>
    public void RollOut()
    {
        while (PlaneGarageController.instance == null)
            Frame();
        Play(RollOutTime);
    }

    private static GameModule GameWith(string plane)
    {
        var game = PlanesGame.Module;
        return game with { Scenes = [.. game.Scenes.Select(scene => scene with { PrepareAlone = () => ReadyPlane.Choose(plane) })] };
    }
}
