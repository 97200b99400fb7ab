namespace Playhouse.Games.Cars;

/// <summary>A loose ball that the car kicks, and which lets the car through at the finish.</summary>
public sealed class Basketball : Component, IContactEnter
{
    private const float Deep = -50;
    private const float Quicker = 1.3f;
    private const float Leap = 8;

    protected override void OnEnable() => ListenUntilDisabled(EndOfRace.DisableComponents, IgnoreCar);

    protected override void OnLateFrame()
    {
        if (Transform.Position.Y < Deep)
            SceneObject.Destroy();
    }

    /// <summary>
    /// The car kicks it once, and drives on through it. Otherwise it would push it along for the rest of the race, and one that is
    /// caught between a wheel and the body would lift the car.
    /// </summary>
    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Tag != ConstantsCars.Car || CarWheel.instance is not { } car)
            return;
        // Its own piece of the road is soon switched off.
        SceneObject.SetParent(Scenes.Active.Root);
        IgnoreCar();
        Get<Body>()!.Velocity = car.rb2d.Velocity * Quicker + (0, Leap);
    }

    private void IgnoreCar() => Get<Collider>()?.IgnoreCar();
}
