/*
 * Turns a model's drawing into a drivable car in one pass. PaintedBody makes the paint the root's
 * own picture and shifts the other parts to suit, Wheel equips each wheel part, and Make then adds
 * smoke, physics, joints, voice and drive. The order counts: the aerial and the joints need bodies
 * that are already there, and the drive takes the finished joints and smoke. The drawing must have
 * an exhaust, paint, back, seat and details.
 */
namespace Playhouse.Games.Cars;

/// <summary>Builds a car of its drawing: the painted body is the object itself, and all else hangs on it.</summary>
internal static class CarBuilder
{
    /// <summary>
    /// The car's body and its wheels share this factor, so gravity pulls them down equally fast.
    /// </summary>
    private const float GravityFactor = 2;

    // Under harder brakes the wheels only slide: they need more grip too, with which cars also get faster.
    private const float BrakeTorque = 450;
    private const float WheelGrip = 1.2f;

    // From front to rear, as the drive counts its wheels.
    private static readonly (string Part, string Name, WheelPosition Position)[] _axles =
    [
        ("wheel-front", ConstantsCars.FrontWheelName, WheelPosition.Front),
        ("wheel-middle", ConstantsCars.MiddleRearWheelName, WheelPosition.MiddleRear),
        ("wheel-rear", ConstantsCars.RearWheelName, WheelPosition.Rear),
    ];

    public static SceneObject Make(CarModel model)
    {
        var car = PaintedBody(model);
        // A wheel part that the drawing lacks is skipped: without wheel-middle the array holds
        // front and rear, in that order. Smoke and joints are made from this array, so an index
        // means the same wheel in all three.
        var wheels = _axles.Where(axle => car.Child(axle.Part) != null).Select(axle => Wheel(car.Child(axle.Part)!, axle, model)).ToArray();
        car.Add(ConstantsCars.Upgrades);
        var smoke = wheels.Select(wheel => car.Add(CarSmoke.UnderWheel(wheel)).Get<ParticleEmitter>()!).ToArray();
        CarSmoke.FromExhaust(car.Child("exhaust")!);
        car.SetLayerBelow(ObjectLayers.Find(CarParts.Layer));

        // Without the drag it would turn on in the air until it lands on its nose.
        car.Add(new Body { Mass = 20, GravityFactor = GravityFactor, AngularDrag = 1.5f });
        car.Add(new PolygonCollider { Friction = 0.2f });
        if (model.Aerial is { } foot)
            CarAerial.AddTo(car, foot);
        var joints = wheels.Select(wheel => car.Add(new WheelJoint
        {
            Connected = wheel.Get<Body>(),
            Suspension = new(Frequency: 5, Damping: 1),
        })).ToArray();
        car.Add(CarVoice.Make(model));
        // The centre of mass sits at the car's own x, level with the middle of the first wheel, so
        // the drawing needs at least one wheel.
        car.Add(new CarWheel
        {
            driveUnit = model.Drive,
            wheels = joints,
            maxSpeed = model.MaxSpeed,
            motorTorque = model.Torque,
            speedUp = 14,
            breakTorque = BrakeTorque,
            smokeParticles = smoke,
            centerOfMass = car.Add("CenterOfMass", at: (0, wheels[0].Transform.LocalPosition.Y)).Transform,
        });
        car.Add(new CarView());
        // One lean serves both ways with opposite signs: a Lean of 30 gives -30 forwards and 30
        // back.
        car.Add(new CarMovementSimulator { garageForwardTorque = -model.Lean, garageBackTorque = model.Lean });
        // Runs last, so that it finds the other components in place.
        model.Extras?.Invoke(car);
        return car;
    }

    /// <summary>The drawing with its paint as the object's own picture, and the paint's middle as its origin.</summary>
    private static SceneObject PaintedBody(CarModel model)
    {
        var car = Content.Figure($"cars/{model.Drawing}");
        (car.Name, car.Tag) = (model.Name, ConstantsCars.Car);
        var paint = car.Child("paint")!;
        car.Add(new SpriteRenderer { Sprite = paint.Get<SpriteRenderer>()!.Sprite });
        var middle = paint.Transform.LocalPosition;
        // Goes before the loop, so that only the remaining parts are shifted. They keep their
        // place relative to the paint: with its middle at (1, 2), a wheel at (4, 0) moves to (3,
        // -2).
        paint.DestroyNow();
        foreach (var part in car.Transform.Children)
            part.LocalPosition -= middle;

        car.Add(new SortingGroup());
        car.Add(new SceneSortingGroupSetter());
        Layer(car.Child("back")!, "Back", order: -2);
        Layer(car.Child("seat")!, ConstantsCars.Hero, order: -1);
        Layer(car.Child("details")!, "Details", order: 2);
        car.Add(new Animator(CarFaceAnimations.Machine));
        car.Add(new KeepAnimatorState());
        car.Add(new CarVelocityAnimation { maxVelocity = 40 });
        car.Add(new CarAnimationBool());
        return car;
    }

    private static void Layer(SceneObject part, string name, int order)
    {
        part.Name = name;
        part.Add(new SortingGroup { Order = order });
    }

    private static SceneObject Wheel(SceneObject wheel, (string Part, string Name, WheelPosition Position) axle, CarModel model)
    {
        (wheel.Name, wheel.Tag) = (axle.Name, ConstantsCars.Car);
        wheel.Transform.Scale = new Vector3(model.WheelScale, model.WheelScale, model.WheelScale);
        wheel.Add(new SpriteRenderer { Sprite = Content.Art($"cars/{model.Wheels}"), Order = 3 });
        wheel.Add(new CircleCollider { Radius = 1.2f, Friction = WheelGrip });
        wheel.Add(new Body { Mass = 2, GravityFactor = GravityFactor });
        wheel.Add(new GetOnRoad());
        wheel.Add(CarVoice.OfWheel());
        wheel.Add(new WheelDropCell { wheelPosition = axle.Position, defaultWheelScale = model.WheelScale });
        return wheel;
    }
}
