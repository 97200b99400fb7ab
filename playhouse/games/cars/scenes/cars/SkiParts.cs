using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>What makes the ski car one: skis beside wheels that nobody sees, and a trolley with presents.</summary>
internal static class SkiParts
{
    /// <summary>How high a ski's upper edge is above the ground.</summary>
    private const float SkiHeight = 0.7f;

    /// <summary>How far the springs give way to the car's weight.</summary>
    private const float Sag = 0.1f;

    public static void AddTo(SceneObject car)
    {
        car.Get<CarView>()!.isSkiingCar = true;
        var drive = car.Get<CarWheel>()!;
        foreach (var joint in drive.wheels)
        {
            LaySki(car, joint.Connected!.SceneObject);
            // Hard: a body that comes down on its struts would be seen to sink through the skis.
            joint.Suspension = new(Frequency: 9, Damping: 1);
        }
        AddSpray(car, drive);
        AddTrolley(car);
        car.GetBelow<CarSoundVolume>()!._audio.Clip = Content.Sound("cars/ski-slide");
    }

    /// <summary>The ski takes over the wheel's name and its place in the garage.</summary>
    private static void LaySki(SceneObject car, SceneObject wheel)
    {
        var rise = wheel.Get<CircleCollider>()!.Radius - SkiHeight;
        var ski = car.Add(wheel.Name, at: wheel.Transform.LocalPosition,
            new SpriteRenderer { Sprite = wheel.Get<SpriteRenderer>()!.Sprite, Order = 3 },
            // No higher than it is seen: an upgrade would stick in the air above it.
            new BoxCollider { Size = (SkiTemplates.Size.X, SkiHeight), Offset = (0, -SkiHeight / 2), IsTrigger = true },
            new WheelDropCell { wheelPosition = wheel.Get<WheelDropCell>()!.wheelPosition },
            new Ski { _wheel = wheel.Transform, _height = -rise });
        (ski.Tag, ski.Layer) = (wheel.Tag, wheel.Layer);

        wheel.Name = wheel.Name == ConstantsCars.FrontWheelName ? "WheelUnderFront" : "WheelUnderRear";
        wheel.Transform.LocalPosition += new Vector3(0, rise - Sag);
        wheel.Get<WheelDropCell>()!.DestroyComponentNow();
        wheel.Get<SpriteRenderer>()!.DestroyComponentNow();
    }

    /// <summary>Lets the skis spray, in place of the dust that wheels raise.</summary>
    private static void AddSpray(SceneObject car, CarWheel drive)
    {
        var spray = drive.smokeParticles;
        drive.smokeParticles = [];
        foreach (var (emitter, joint) in spray.Zip(drive.wheels))
        {
            var wheel = joint.Connected!;
            emitter.Transform.LocalPosition = wheel.Transform.LocalPosition - new Vector3(1.2f, wheel.Get<CircleCollider>()!.Radius);
            emitter.Emits = false;
            emitter.RatePerUnit = 0.8f;
            emitter.Velocity = ((-6, -2), (2, 5));
        }
        car.Add(new OnRoadParticles { _particles = spray, _isSkids = true });
    }

    private static void AddTrolley(SceneObject car)
    {
        var trolley = Content.Figure("cars/trolley");
        (trolley.Name, trolley.Transform.LocalPosition) = ("Trolley", car.Child("hitch")!.Transform.LocalPosition);
        SceneObject sledge = trolley.Child("sledge")!, drawbar = trolley.Child("drawbar")!;
        sledge.Add(new TrolleyReset());
        sledge.Add(new TouchReaction { _sound = Content.Sound("cars/ski-jingle") });
        trolley.Add(new SortingGroup { Order = -3 });
        trolley.Add(new Trolley { _sledge = sledge.Transform, _drawbar = drawbar.Transform, _hold = (1, 0.65f) });
        car.Add(trolley);
    }
}
