namespace Playhouse.Games.Planes;

/// <summary>
/// Clears the land where the pilot is seen best, in his plane before the flight and beside it afterwards: nothing bright is right behind
/// him, and no chimney grows out of his cap.
/// </summary>
internal sealed class CalmBackdrop : Component
{
    internal SceneObject _blocks = null!;

    // To both sides of their middle.
    private const float Plane = 1.9f;
    private const float Head = 1.1f;

    /// <summary>The height above the ground up to which things may stay, such as flowers.</summary>
    private const float Low = 1;

    /// <summary>The depth up to which things are as large and bright as the plane.</summary>
    private const float Near = 20;

    /// <summary>The depth up to which things are still out of sight when the plane touches down.</summary>
    private const float Far = 30;

    /// <summary>The distance along the road beyond which nothing needs to be measured.</summary>
    private const float Reach = 35;

    private PlaneBehaviour? _plane;

    protected override void OnStart()
    {
        if (PlaneData.instance is not { currentPlaneView: { } view } holder)
            return;
        var start = view.planesScenePosition.X + PlaneGarageController.WayOut;
        ClearBehind(start, camera: start, Plot.Deepest);
        _plane = holder.currentPlaneBehaviour;
        ListenUntilDestroyed(_plane?.FlightStatusChanged, ClearWhereItWillStand);
    }

    /// <summary>The place is still out of sight when the plane touches down.</summary>
    private void ClearWhereItWillStand()
    {
        if (_plane!.FlightStatus)
            return;
        var side = _plane.GetPlaneDirection();
        var seat = _plane.Transform.Position.X + side * PlaneLandingController.BrakingLength;
        var pilot = seat + side * PlaneLandingController.JumpLength;
        ClearBehind(pilot, Calc.Lerp(seat, pilot, PlaneLandingController.PilotsShare), Far);
    }

    /// <param name="pilot">Along the road, as the camera is.</param>
    private void ClearBehind(float pilot, float camera, float depth)
    {
        foreach (var thing in _blocks.GetAllBelow<Figure>())
        {
            var place = thing.Transform.Position;
            if (place.Z <= 0 || place.Z > depth || MathF.Abs(place.X - camera) > Reach)
                continue;
            var bounds = Bounds.Around(thing.SceneObject.GetAllBelow<Renderer>().Select(static part => part.WorldBounds));
            var nearness = PlaneCameraRig.Distance / (PlaneCameraRig.Distance + place.Z);
            var halfWidth = place.Z < Near ? Plane : Head;
            var left = camera + (bounds.Min.X - camera) * nearness;
            var right = camera + (bounds.Max.X - camera) * nearness;
            if (bounds.Max.Y > FarLand.Ground + Low && left < pilot + halfWidth && right > pilot - halfWidth)
                thing.SceneObject.Active = false;
        }
    }
}
