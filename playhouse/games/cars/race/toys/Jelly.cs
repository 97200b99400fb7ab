namespace Playhouse.Games.Cars;

/// <summary>Throws up a car that comes down on it, but none that a finger carries.</summary>
public sealed class Jelly : Bouncer, ITriggerEnter
{
    /// <summary>The impulse that throws the car up, which weighs 20 without its wheels.</summary>
    internal float force = 400;

    public void OnTriggerEnter(Collider other)
    {
        var isCar = other.SceneObject.Tag == ConstantsCars.Car || other.SceneObject.IsOfCar();
        if (!isCar || CarWheel.instance is not { } car || (car.isDragging && car.isPressedInCamera))
            return;
        StopFall(car);
        car.rb2d.AddImpulse((0, force));
        Bounce();
    }
}
