namespace Playhouse.Games.Cars;

/// <summary>What every race in the snow has above its road: falling snow, and a place for Santa beside the car.</summary>
internal static class WinterAir
{
    // He is always late: at full speed he flies 12 units ahead of the car.
    private static readonly Vector3 _besideCar = (40, 15.5f);

    /// <param name="car">Where it stands at the start.</param>
    public static void AddTo(SceneObject root, Vector3 car)
    {
        var place = new SceneObject("Santa's place");
        place.Transform.LocalPosition = _besideCar;
        root.Add("Beside the car", at: car, place, new FollowPoint { followPoint = place.Transform });
        root.Add(Snowfall.Make(root.Child("Camera")!.Transform));
    }
}
