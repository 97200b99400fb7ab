namespace Playhouse.Games.Planes;

/// <summary>Clears the land behind the pilot's head where the plane stands, before the flight and after it: no chimney grows out of his cap.</summary>
internal sealed class CalmBackdrop : Component
{
    internal SceneObject _blocks = null!;

    /// <summary>To both sides of the head's middle.</summary>
    private const float HalfWidth = 1.1f;

    /// <summary>Above the ground: what is lower doesn't reach up to the head.</summary>
    private const float Low = 1.5f;

    /// <summary>What is farther away is small and pale, and would be seen to go.</summary>
    private const float Far = 30;

    /// <summary>Farther from the head, along the road, nothing needs to be measured.</summary>
    private const float Reach = 30;

    private PlaneBehaviour? _plane;

    protected override void OnStart()
    {
        if (PlaneData.instance is not { currentPlaneView: { } view } holder)
            return;
        var start = view.planesScenePosition.X + PlaneGarageController.StepLength + PlaneGarageController.RollLength;
        Clear(start, camera: start);
        _plane = holder.currentPlaneBehaviour;
        _plane?.FlightStatusChanged.Add(ClearWhereItWillStand);
    }

    protected override void OnDestroy() => _plane.Alive()?.FlightStatusChanged.Remove(ClearWhereItWillStand);

    /// <summary>The place is still out of sight when the plane touches down.</summary>
    private void ClearWhereItWillStand()
    {
        if (_plane!.FlightStatus)
            return;
        var side = _plane.GetPlaneDirection();
        var seat = _plane.Transform.Position.X + side * PlaneLandingController.BrakingLength;
        var pilot = seat + side * PlaneLandingController.JumpLength;
        var camera = Calc.Lerp(seat, pilot, PlaneLandingController.PilotsShare);
        Clear(seat, camera);
        Clear(pilot, camera);
    }

    /// <param name="head">Along the road, as the camera is.</param>
    private void Clear(float head, float camera)
    {
        foreach (var thing in _blocks.GetAllBelow<Figure>())
        {
            var place = thing.Transform.Position;
            if (place.Z is <= 0 or > Far || MathF.Abs(place.X - head) > Reach)
                continue;
            var bounds = Bounds.Around(thing.SceneObject.GetAllBelow<Renderer>().Select(static part => part.WorldBounds));
            var nearness = FlightCamera.Distance / (FlightCamera.Distance + place.Z);
            var left = camera + (bounds.Min.X - camera) * nearness;
            var right = camera + (bounds.Max.X - camera) * nearness;
            if (bounds.Max.Y > FarLand.Ground + Low && left < head + HalfWidth && right > head - HalfWidth)
                thing.SceneObject.Active = false;
        }
    }
}
