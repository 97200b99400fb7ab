namespace Playhouse.Games.Cars;

/// <summary>Recognizes a car and its parts, and lets the car drive through things.</summary>
internal static class CarParts
{
    /// <summary>The layer of a car and all its parts. In races its upgrades lie on one of their own.</summary>
    public const string Layer = "Cars";

    public static bool IsOfCar(this SceneObject thing) => thing.Layer == ObjectLayers.Find(Layer);

    public static bool IsWheel(this SceneObject thing) => thing.Name.Contains(ConstantsCars.Wheel, StringComparison.Ordinal);

    /// <summary>Lets the car drive on through it.</summary>
    public static void IgnoreCar(this Collider thing)
    {
        if (CarWheel.instance is not { } car)
            return;
        foreach (var part in car.SceneObject.GetAllBelow<Collider>())
            thing.Ignore(part);
    }

    /// <summary>Lets the car roll over it on its wheels alone: its body could come to lie on it, with its wheels in the air.</summary>
    public static void IgnoreBody(this Collider thing)
    {
        if (CarWheel.instance is not { } car)
            return;
        foreach (var part in car.SceneObject.GetAllBelow<Collider>())
            if (part.Body == car.rb2d)
                thing.Ignore(part);
    }
}
