namespace Playhouse.Games.Cars;

/// <summary>What every race in the snow has above its road: falling snow, and a place for Santa beside the car.</summary>
internal static class WinterAir
{
    // Above the road ahead, with his reindeer still in the picture. How high, the picture tells.
    private const float AheadOfCar = 12;

    // He comes from beyond the edge, and so is soon in the picture up to his reindeer's nose.
    private const float BeforeEdge = 15;

    /// <param name="car">Where it stands at the start.</param>
    public static void AddTo(SceneObject root, Vector3 car)
    {
        var place = new SceneObject("Santa's place",
            new LeadingPoint { distance = AheadOfCar, room = BeforeEdge, lateness = 1 / SantaController.FollowShare });
        root.Add("Beside the car", at: car, place, new FollowPoint { followPoint = place.Transform });
        root.Add(Snowfall.Make(root.Child("Camera")!.Transform));
    }
}
