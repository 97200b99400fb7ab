namespace Playhouse.Games.Cars;

/// <summary>A light thing that flies off when the car hits it.</summary>
public sealed class OffPhysics : Component, IContactEnter
{
    private static readonly Vector2 _push = (1000, 100);

    private Collider _thisC2D = null!;

    protected override void OnStart() => _thisC2D = Get<Collider>()!;

    public void OnContactEnter(Contact contact)
    {
        var hit = contact.Other.SceneObject;
        if (hit.Tag != ConstantsCars.Car && !hit.IsWheel())
            return;
        var isForward = CarWheel.instance is not { } car || car.rb2d.Velocity.X >= 0;
        Get<Body>()!.AddForce(isForward ? _push : _push with { X = -_push.X });
        foreach (var collider in hit.GetAllBelow<Collider>())
            _thisC2D.Ignore(collider);
        if (hit.GetAbove<Collider>() is { } nearest)
            _thisC2D.Ignore(nearest);
    }
}
