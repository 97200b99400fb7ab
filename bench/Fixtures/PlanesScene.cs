using Playhouse.Games.Planes;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>A scene of the planes' game under a finger.</summary>
internal sealed class PlanesScene(string name, string plane = "Propeller") : PlayedScene(GameWith(plane), ConstantsPlanes.KeyOf(name))
{
    /// <summary>In seconds, from the closed hangar to the tap that lets the plane take off.</summary>
    private const float RollOutTime = 4;

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => PlaneData.instance?.currentPlaneView?.BodySprite.Sprite?.Texture;

    public static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    /// <summary>The plane in the air, steered by a finger that is held.</summary>
    public static PlanesScene InFlight(string plane = "Propeller")
    {
        var flight = new PlanesScene(ConstantsPlanes.planesScene, plane);
        // Reading the drawings takes real time, however many frames go by.
        while (PlaneGarageController.instance == null)
            flight.Frame();
        flight.Play(RollOutTime);
        flight.Tap((1200, 500));
        flight.PlayUntil(static () => Plane.Mode == PlaneMode.Autopilot);
        flight.Press((1800, 540));
        return flight;
    }

    private static GameModule GameWith(string plane)
    {
        var game = PlanesGame.Module;
        return game with { Scenes = [.. game.Scenes.Select(scene => scene with { PrepareStandalone = () => DefaultPlane.Choose(plane) })] };
    }
}
