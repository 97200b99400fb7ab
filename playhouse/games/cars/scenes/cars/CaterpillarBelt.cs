namespace Playhouse.Games.Cars;

/// <summary>Builds the belt around the wheels of a car with caterpillars.</summary>
internal static class CaterpillarBelt
{
    private const float Thickness = 0.4f;

    /// <summary>Points around half a wheel. At each, the belt turns by less than 15 degrees, so that its picture goes on evenly.</summary>
    private const int PointsAroundWheel = 15;

    public static void AddTo(SceneObject car)
    {
        var drive = car.Get<CarWheel>()!;
        Transform front = drive.wheels[0].Connected!.Transform, rear = drive.wheels[^1].Connected!.Transform;
        var line = new LineRenderer
        {
            Sprite = Content.Art("cars/track-belt"),
            RepeatsSprite = true,
            HasRoundEnds = false,
            Width = Thickness,
            Order = 3,
        };
        var belt = car.Add("Belt", line);

        // Clockwise from the road between the wheels: the upper edge of its picture is the outer one.
        var (start, end) = (belt.Add("Start").Transform, belt.Add("End").Transform);
        var (behind, ahead) = (PointsAround(rear, belt, from: -90), PointsAround(front, belt, from: 90));
        belt.Add(new FixTrack { isLocal = true, point1 = behind[0], point2 = ahead[^1], startPoint = start, endPoint = end });
        belt.Add(new BeltLine { _points = [start, .. behind, .. ahead, end] });
        car.Add(new MoveTrack { tracks = [line], trackMaterial = new Material(Shaders.Sprite), wheels = drive.wheels, moveOffset = 0.5f });

        LiftCar(drive, belt.Add(new FixSizeTrack
        {
            trackAttributeses =
            [
                new(WheelPosition.Rear, behind, belt.Add("Pivot").Transform, rear),
                new(WheelPosition.Front, ahead, belt.Add("Pivot").Transform, front),
            ],
            lineRendererOfBgPoints = AddFilling(belt, rear, front),
            thickness = Thickness,
        }));
    }

    private static Transform[] PointsAround(Transform wheel, SceneObject belt, float from)
    {
        var points = new Transform[PointsAroundWheel];
        for (var i = 0; i < points.Length; i++)
        {
            var way = Quaternion.AboutZ(from - 180f * i / (points.Length - 1)) * Vector3.Right;
            points[i] = belt.Add("Point", at: wheel.LocalPosition + way * (TyreOf(wheel) + Thickness / 2)).Transform;
        }
        wheel.SceneObject.Add(new FixPositions { isLocal = true, _fixedObjects = points });
        return points;
    }

    /// <summary>Hides what lies behind the belt. It ends below the middle of the belt, whatever the wheels.</summary>
    private static LineRenderer AddFilling(SceneObject belt, Transform rear, Transform front)
    {
        var filling = new LineRenderer { Width = TyreOf(rear) * 2 + Thickness, Color = Color.Parse("#3b2a33"), Order = -3 };
        belt.Add("Filling", filling, new BeltLine { _points = [rear, front] });
        return filling;
    }

    /// <summary>Lifts the car onto the belt, on which it stands.</summary>
    private static void LiftCar(CarWheel drive, FixSizeTrack belt)
    {
        foreach (var joint in drive.wheels)
        {
            var wheel = joint.Connected!;
            wheel.Get<CircleCollider>()!.Radius += Thickness / wheel.Transform.Scale.X;
            wheel.Get<WheelDropCell>()!.fixSizeTrack = belt;
        }
        foreach (var smoke in drive.smokeParticles)
            smoke.Transform.LocalPosition -= new Vector3(0, Thickness);
    }

    private static float TyreOf(Transform wheel) => wheel.Get<CircleCollider>()!.Radius * wheel.Scale.X;
}
