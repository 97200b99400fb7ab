namespace Playhouse.Games.Cars;

/// <summary>A loose ball, which lets the car through at the finish.</summary>
public sealed class Basketball : Component, IContactEnter
{
    private const float Deep = -50;

    protected override void OnEnable() => EndOfRace.DisableComponents += IgnoreCar;

    protected override void OnLateFrame()
    {
        if (Transform.Position.Y < Deep)
            SceneObject.Destroy();
    }

    protected override void OnDisable() => EndOfRace.DisableComponents -= IgnoreCar;

    /// <summary>The car pushes it on, to where its own piece of the road has long been switched off.</summary>
    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Tag == ConstantsCars.Car)
            SceneObject.SetParent(Scenes.Active.Root);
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
