/*
 * Opens a scene of the planes game with a chosen plane and can bring it into steered flight. The
 * base class gets a copy of the game's module in which each scene's PrepareAlone chooses the
 * plane.
 */
using Playhouse.Games.Planes;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>A scene of the planes' game under a finger.</summary>
internal sealed class PlanesScene(string name, string plane = "Propeller") : PlayedScene(GameWith(plane), ConstantsPlanes.KeyOf(name))
{
    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => PlaneData.instance?.currentPlaneView?.BodySprite.Sprite?.Texture;

    public static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    /// <summary>The plane in the air, steered by a finger that is held.</summary>
    public static PlanesScene InFlight(string plane = "Propeller")
    {
        var flight = new PlanesScene(ConstantsPlanes.planesScene, plane);
        // The takeoff controller is checked first, as Plane throws while there is no PlaneData.
        flight.PlayUntil(static () => PlaneData.instance?.currentPlaneTakeoffController is { Enabled: true } && Plane.Mode == PlaneMode.None);
        flight.Tap((1200, 500));
        flight.PlayUntil(static () => Plane.Mode == PlaneMode.Autopilot);
        // The finger is still down when the flight is returned, so the caller's frames are
        // steered.
        flight.Press((1800, 540));
        return flight;
    }

    private static GameModule GameWith(string plane)
    {
        var game = PlanesGame.Module;
        return game with { Scenes = [.. game.Scenes.Select(scene => scene with { PrepareAlone = () => ReadyPlane.Choose(plane) })] };
    }
}
