using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class PhysicsBlockTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_trigger_tells_of_the_colliders_with_the_right_tag()
    {
        var (enter, exit, comparer) = (new TriggerEnter(), new TriggerExit(), new ColliderTagComparer { _targetTag = "food" });
        var (entering, exiting, transforms) = (new TriggerEnterProxy(), new TriggerExitProxy(), new TriggerTransformTransmitter());
        _host.Root.Add("mouth", new BoxCollider { IsTrigger = true }, enter, exit, comparer, entering, exiting, transforms);
        entering._entered.Add(enter.Enter);
        enter._conditionSettingEvent.Add(comparer.SetCondition);
        enter._filters = [comparer];
        enter._entered.Add(other => _heard.Add($"{other.SceneObject.Name} in"));
        exiting._exited.Add(exit.Exit);
        exit._exited.Add(transforms.Transmit);
        transforms._transmittedTransform.Add(thing => _heard.Add($"{thing.SceneObject.Name} out"));

        foreach (var (name, tag) in ((string, string)[])[("apple", "food"), ("ball", "toy")])
        {
            var thing = _host.Root.Add(name, at: (5, 0), new BoxCollider());
            thing.Tag = tag;
            foreach (var x in (float[])[5, 0, 5])
            {
                thing.Transform.Position = (x, 0);
                _host.Play(0.1f);
            }
        }
        Assert.Equal(["apple in", "apple out", "ball out"], _heard);
    }

    [Fact]
    public void Contacts_are_told_while_all_filters_permit_and_none_is_asked_behind_a_refusal()
    {
        var (enter, exit, last) = (new CollisionEnter(), new CollisionExit(), new Asked());
        var (entering, exiting) = (new CollisionEnterProxy(), new CollisionExitProxy());
        var floor = _host.Root.Add("floor", new BoxCollider { Size = (9, 1) }, entering, exiting);
        entering._entered.Add(enter.Enter);
        enter._entered.Add(contact => _heard.Add($"{contact.Other.SceneObject.Name} lands"));
        exiting._exited.Add(exit.Exit);
        exit._exited.Add(contact => _heard.Add($"{contact.Other.SceneObject.Name} leaves"));
        var body = new Body();
        var types = new RigidbodyTypeSetter { _rigidbody = body };
        _host.Root.Add("ball", at: (0, 2), new CircleCollider(), body, types);
        _host.Play(1);
        body.Position = (0, 3);
        types.SetBodyKinematic();
        _host.Play(1);
        Assert.Equal(["ball lands", "ball leaves"], _heard);

        enter._filters = [new ToggledFilter(), last];
        types.SetBodyDynamic();
        _host.Play(1);
        Assert.Equal((2, 0), (_heard.Count, last.Times));
    }

    [Fact]
    public void A_body_that_is_reset_stands_still_and_is_as_easy_to_turn_as_any()
    {
        var body = new Body { Mass = 20, GravityFactor = 0 };
        var reset = _host.Root.Add("ball", new CircleCollider(), body).Add(new RigidbodyReset { _rigidbody2D = body });
        body.Velocity = (3, 4);
        _host.Play(0.5f);
        reset.ResetRigid();
        var place = body.Position;
        _host.Play(0.5f);
        Assert.Equal((place, 1), (body.Position, body.Inertia));
    }

    [Fact]
    public void A_flat_circle_finds_what_it_covers_the_nearest_objects_first_and_without_garbage()
    {
        var data = new CircleRayCastData { _defaultRaycastHitArraySize = 4, _raycastHitLayerMask = 1 };
        var cast = new CircleRayCastTrigger { _circleRayCastData = data };
        var cook = _host.Root.Add("cook", at: (1, 0), new BoxCollider(), cast);
        for (var x = 60; x > 0; x--)
            _host.Root.Add($"{x}", at: (1 + x * 0.1f, 0), new BoxCollider());
        _host.Root.Add("hidden", at: (1, 0), new BoxCollider()).Layer = 3;

        Assert.Equal(["1", "2", "3"], cast.RayCastDetect(cook.Transform).Select(found => found.SceneObject.Name));
        Assert.Equal(0, Garbage.Of(() => cast.RayCastDetect(cook.Transform)));

        // Turned aside, it looks one way.
        cook.Transform.LocalAngles = (0, 90, 0);
        data._maxRayRadius = 0.1f;
        var origin = _host.Root.Add("origin", at: (-5, 0)).Transform;
        Assert.Equal(["1", "2", "3", "4"], cast.RayCastDetect(origin).Select(found => found.SceneObject.Name));
        origin.Position = (15, 0);
        Assert.Empty(cast.RayCastDetect(origin));
    }

    private sealed class Asked : IFilterBehaviour
    {
        public int Times { get; private set; }

        public bool IsPermitted() => ++Times > 0;
    }
}
