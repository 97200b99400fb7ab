namespace Playhouse.Games.Cars;

/// <summary>Shows one car after the other in the same place. Each drops in from a little above.</summary>
public sealed class CarList : Component
{
    internal SceneObject[] cars = [];

    /// <summary>The index of the one that is shown.</summary>
    internal int current;

    private const float DropHeight = 3;

    public void ChangeCar()
    {
        var last = cars[current];
        last.Active = false;
        current = (current + 1) % cars.Length;
        var next = cars[current];
        next.Active = true;
        next.Transform.Position = last.Transform.Position + new Vector3(0, DropHeight);
        next.Transform.Rotation = last.Transform.Rotation;
    }
}
