namespace Playhouse.Games.Cars;

/// <summary>Pushes a slow car on that gets onto its trigger: thrown straight up, it would come down there again and again.</summary>
public sealed class PushOnward : Component, ITriggerEnter
{
    // In units a second: with it a car flies over the whole thing.
    private const float Speed = 8;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.SceneObject.IsOfCar() || CarWheel.instance is not { isDragging: false, rb2d: var body })
            return;
        if (MathF.Abs(body.Velocity.X) < Speed)
            body.Velocity = body.Velocity with { X = body.Velocity.X < -1 ? -Speed : Speed };
    }
}
