using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Offers a wheel. When a child takes it, the platform fetches another one of its kind.</summary>
public sealed class WheelPlatform : SinkingPlatform
{
    private const float SkiScale = 0.6f;
    private const float SkiAngle = 30;

    /// <param name="wheel">The one that was taken, still on its place.</param>
    /// <param name="reference">The key of its template.</param>
    public void CreateNewWheel(Transform wheel, string reference)
    {
        var place = wheel.LocalPosition;
        Templates.Request(reference, SceneObject).Completed += made =>
        {
            if (made.Result is not { } next)
                return;
            next.Transform.LocalPosition = place;
            if (CarView.instance is { isSkiingCar: true })
                LayDown(next.Transform);
            Bring(next);
        };
    }

    /// <summary>Leans a ski on its platform.</summary>
    internal static void LayDown(Transform ski)
    {
        ski.Scale = new Vector3(SkiScale, SkiScale, 1);
        ski.Angle = SkiAngle;
    }
}
