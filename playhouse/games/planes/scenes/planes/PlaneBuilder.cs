using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Builds a plane from its drawing: what flies, and below it the body with all that is seen.</summary>
internal static class PlaneBuilder
{
    /// <summary>From the middle of a plane down to the road on which its wheels stand, in units of its drawing.</summary>
    public const float WheelDepth = 3.4f;

    /// <summary>The height above the road from which it can land, in units.</summary>
    private const float LandingReach = 2;

    /// <summary>Seconds until it rolls upright: the pilot never hangs down for long.</summary>
    private const float UpsideDown = 0.12f;

    /// <summary>The radius of a wheel in flight, in world units.</summary>
    private const float WheelRadius = 0.2f;

    /// <summary>The scale of a plane's drawing in flight.</summary>
    public const float Scale = 1 / 3f;

    /// <summary>The height of the road's middle line before the first take-off.</summary>
    public const float Road = -3 - WheelDepth * Scale;

    /// <summary>The places of the birds that follow, on both sides behind the tail.</summary>
    private static readonly Vector2[] _birdPlaces = [(-2.6f, 0.9f), (-2.7f, -0.9f), (-3.6f, 1.7f), (-3.7f, -0.1f), (-3.8f, -1.8f)];

    public static SceneObject Make(PlaneModel model)
    {
        var plane = new SceneObject(model.Name, new SortingGroup()) { Tag = ConstantsPlanes.player };
        var body = plane.Add("Body");
        var figure = AddFigure(body, model);
        var paint = figure.Part("paint").Get<SpriteRenderer>()!;
        var animator = body.Add(new Animator(model.StateMachine()));
        var behaviour = new PlaneBehaviour { animator = animator, _changeDirectionDelay = UpsideDown };
        var steering = new PlaneManualModeController();
        plane.Add(new SceneSortingGroupSetter());
        plane.Add(new PlaneController
        {
            heroPosition = figure.Part("seat").Transform,
            hookTransform = figure.Part("hook").Transform,
            rotatingBody = body.Transform,
            anchorPoint = AddBirdPlaces(plane),
        });
        model.Trail.AddTo(plane, figure);
        plane.Add(behaviour);
        plane.Add(steering);
        plane.Add(new PlaneTakeoffController { _plane = behaviour, _manualModeController = steering });
        plane.Add(new PlaneAnimatorSync { _animator = animator, _plane = behaviour });
        plane.Add(new PlaneView
        {
            _hull = figure.Transform,
            _bodySprite = paint,
            garageScale = model.SizeInGarage / Scale,
            paintingScenePosition = PlaneTrolley.PlaceFor(paint, model.SizeInGarage),
            planesScenePosition = (0, behaviour._minY),
        });
        plane.Add("Camera's operator", new PlaneCameraOperator());
        PlaneVoice.AddTo(plane, body, model.Voice);
        PlanePuffs.AddTo(plane, figure);
        AddColliders(plane, behaviour, steering);
        figure.Part("seat").Add(PilotTemplate.Make(model.Hat));
        model.Extras?.Invoke(plane, figure);
        return plane;
    }

    /// <summary>Adds the drawing below an object that turns it to the other side.</summary>
    private static Figure AddFigure(SceneObject body, PlaneModel model)
    {
        var drawing = body.Add(PlaneStateMachine.Facing).Add(Content.Figure($"planes/{model.Drawing}", Scale));
        var figure = drawing.Get<Figure>()!;
        drawing.Name = PlaneStateMachine.Drawing;
        foreach (var wheel in (string[])["wheel-front", "wheel-rear"])
            figure.Part(wheel).Add(new RollingWheel { _radius = WheelRadius });
        figure.PutBehindHero();
        return figure;
    }

    private static Transform AddBirdPlaces(SceneObject plane)
    {
        var places = plane.Add("Bird places");
        foreach (var place in _birdPlaces)
            places.Add("Bird place", at: place);
        return places.Transform;
    }

    private static void AddColliders(SceneObject plane, PlaneBehaviour behaviour, PlaneManualModeController steering)
    {
        var hit = plane.Add("Hit trigger", new Body { Kind = BodyKind.Kinematic, UsesContinuousCollision = true },
            new BoxCollider { Size = (3.2f, 1.6f) }, new PlaneHitTrigger { planeBehaviour = behaviour });
        hit.Add(new TouchGesture { Touched = new SceneEvent(() => behaviour.animator!.Set(PlaneStateMachine.Tap)) });
        hit.Tag = ConstantsPlanes.player;
        hit.Layer = Layers.Planes;
        // Round: a plane that flies to the left is turned by half a circle.
        plane.Add("Landing trigger", new CircleCollider { Radius = LandingReach, IsTrigger = true },
            new PlaneLandingController { _plane = behaviour, _manualModeController = steering }).Layer = Layers.Runway;
    }
}
