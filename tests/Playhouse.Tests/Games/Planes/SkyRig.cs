using Playhouse.Games.Garage;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>A camera before an empty sky, and a plane without a drawing that stays where it is put.</summary>
internal sealed class SkyRig : IDisposable
{
    private readonly TestHost _host = new();

    public SkyRig(int birdPlaces = 5)
    {
        Camera = _host.Root.Add("Camera", at: (0, 0, -10),
            new Camera { IsPerspective = true, FieldOfView = 50 }, new FollowingCamera(),
            new PlaneCamera { mMinPosition = (0, -3), mMaxPosition = (0, 104) });
        _host.Root.Add(new SoundsPlayer());
        Plane = new PlaneBehaviour();
        var places = new SceneObject("Bird places");
        for (var i = 0; i < birdPlaces; i++)
            places.Add("Bird place", at: (-3, i));
        var plane = _host.Root.Add("Plane",
            Plane, places,
            new PlaneController { anchorPoint = places.Transform, rotatingBody = places.Transform },
            new PlaneView { _bodySprite = places.Add(new SpriteRenderer()) });
        plane.Add("Hit trigger", new Body { Kind = BodyKind.Kinematic }, new BoxCollider(), new PlaneHitTrigger { planeBehaviour = Plane })
            .Tag = ConstantsPlanes.player;
        Plane.Enabled = false;
        var holder = _host.Root.Add(new PlaneData());
        holder.SetPlaneInMemory(plane);
        holder.ShowPlane();
    }

    public SceneObject Root => _host.Root;

    public SceneObject Camera { get; }

    public PlaneBehaviour Plane { get; }

    /// <summary>What the sky feels of the plane.</summary>
    public Collider PlaneCollider => PlaneData.instance!.currentPlaneHitTrigger!.hitTriggerCollider;

    public void Dispose() => _host.Dispose();

    public void Play(float seconds) => _host.Play(seconds);

    public void Frame() => _host.Frame();

    /// <summary>Lets the camera stand there, and a frame go by.</summary>
    public void LookFrom(float x, float y)
    {
        Camera.Transform.Position = (x, y, -10);
        _host.Play(0.04f);
    }
}
