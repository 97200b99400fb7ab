using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>What makes the ghost car one: its face, its lamps, and a little pumpkin on a springy wire.</summary>
internal static class GhostParts
{
    private const float WireLength = 1.6f;

    public static void AddTo(SceneObject car)
    {
        car.Get<CarAnimationBool>()!.DestroyComponentNow();
        car.Get<Animator>()!.Machine = GhostFaceAnimations.Machine;
        car.Add(new GhostCar());

        var lights = car.Get<Figure>()!.Part("lights");
        lights.Active = false;
        // No larger than they are seen: the body beside them is there to be painted.
        var lamps = car.Child("lamps")!;
        lamps.Add(new SortingGroup { Order = 2 });
        lamps.Add(new CircleCollider { Radius = 0.6f, IsTrigger = true });
        lamps.Add(new SoundSource { Clip = Content.Sound("cars/lantern-jingle") });
        lamps.Add(new DeactivatingLight { _lights = lights });
        AddAntenna(car);
    }

    private static void AddAntenna(SceneObject car)
    {
        var mount = car.Child("antenna")!;
        var aerial = CarAerial.AddSwaying(car, mount.Transform.LocalPosition, WireLength, new(Frequency: 1.9f, Damping: 0.1f));
        var pumpkin = aerial.Child(CarAerial.Top)!;
        pumpkin.Add(new SpriteRenderer { Sprite = Content.Art("cars/antenna-top"), Order = -3 });
        mount.Add(new LineRenderer { Width = 0.09f, Color = Color.Parse("#3b3f74"), Order = -4 });
        mount.Add(new AntennaBody { _top = pumpkin.Transform, _mount = mount.Transform });
        mount.Add(new BoxCollider { Size = (1.4f, 2.2f), Offset = (0, 1.3f), IsTrigger = true });
        mount.Add(new TouchReaction { _reaction = aerial.Get<LooseRod>()!.Sway, _sound = Content.Sound("cars/ghost-giggle") });
    }
}
