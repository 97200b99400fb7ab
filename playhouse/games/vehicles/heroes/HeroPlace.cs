namespace Playhouse.Games.Vehicles;

/// <summary>The place "seat" in a vehicle's drawing. A hero sits there at the order -5.</summary>
public static class HeroPlace
{
    private const int BehindHero = -30;

    /// <summary>Sorts all that is drawn before the seat behind him: his back rest, and the far side.</summary>
    public static void PutBehindHero(this Figure vehicle)
    {
        var seat = vehicle.Part("seat").Transform;
        foreach (var part in vehicle.Transform.Children)
        {
            if (part == seat)
                return;
            foreach (var renderer in part.SceneObject.GetAllBelow<Renderer>(Search.All))
                renderer.Order = BehindHero;
        }
    }
}
