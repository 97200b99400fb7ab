namespace Playhouse.Games.Cars;

/// <summary>A loose ball, which lets the car through at the finish.</summary>
public sealed class Basketball : Component, IContactEnter
{
    private const float Deep = -50;
    private const float Quicker = 1.3f;
    private const float Leap = 8;

    protected override void OnEnable() => EndOfRace.DisableComponents += IgnoreCar;

    protected override void OnLateFrame()
    {
        if (Transform.Position.Y < Deep)
            SceneObject.Destroy();
    }

    protected override void OnDisable() => EndOfRace.DisableComponents -= IgnoreCar;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Tag != ConstantsCars.Car)
            return;
        // The car pushes it on, to where its own piece of the road has long been switched off.
        SceneObject.SetParent(Scenes.Active.Root);
        if (contact.Other.Get<CarWheel>() == null)
            LeapFromWheel();
    }

    /// <summary>Caught between a wheel and the body it would lift the car.</summary>
    private void LeapFromWheel()
    {
        IgnoreCar();
        if (CarWheel.instance is { } car)
            Get<Body>()!.Velocity = car.rb2d.Velocity * Quicker + (0, Leap);
    }

    private void IgnoreCar()
    {
        if (CarWheel.instance is not { } car || Get<Collider>() is not { } ball)
            return;
        ball.Ignore(car.Get<Collider>()!);
        foreach (var joint in car.wheels)
            ball.Ignore(joint.Connected!.Get<Collider>()!);
    }
}
