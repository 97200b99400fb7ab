using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Builds a boat from its drawing: the body that floats, and on it the hull with all that is seen.</summary>
internal static class BoatBuilder
{
    /// <summary>The length of every hull at sea.</summary>
    private const float Length = 4.5f;

    /// <summary>The place of the hero's head above his hips, for a hero of size 1.</summary>
    private static readonly Vector2 _headAboveHips = (0.3f, 3.73f);

    /// <summary>Units a second, as fast as a boat falls from the upper edge of the picture.</summary>
    private const float FrighteningFall = 11;

    public static SceneObject Make(BoatModel model)
    {
        var boat = new SceneObject(model.Name, new SortingGroup { Order = ConstantsBoat.behindDoorOrder })
        {
            Tag = ConstantsBoat.boatTag,
            Layer = Layers.Draggables,
        };
        var figure = AddHull(boat, model.Drawing);
        var paint = PaintOf(figure);
        var scale = figure.Transform.Scale.X;
        AddBody(boat, model, figure, scale);
        var rig = new PolygonCollider { Points = Scaled(model.Rig, scale), IsTrigger = true };
        boat.Add("Rig", rig, new BoatHandle()).Layer = Layers.Draggables;
        boat.Add(new BoatView
        {
            _hull = figure.Transform,
            _bodySprite = paint,
            _boatMast = rig,
            garageScale = model.LengthInBoathouse / Length,
            paintingScenePosition = Slipway.PlaceFor(paint, scale * model.LengthInBoathouse / Length),
        });
        var animator = AddMoves(boat, model, figure);
        BoatSpray.AddTo(boat, figure, scale);
        model.Voice.AddTo(boat, animator);
        model.Extras?.Invoke(boat);
        return boat;
    }

    private static Figure AddHull(SceneObject boat, string drawing)
    {
        var hull = boat.Add(Content.Figure($"boats/{drawing}"));
        hull.Name = "Hull";
        var figure = hull.Get<Figure>()!;
        var scale = Length / PaintOf(figure).Sprite!.Shape.Width;
        hull.Transform.Scale = new Vector3(scale, scale, 1);
        figure.PutBehindHero();
        return figure;
    }

    /// <summary>What is painted: a crossed box as long as it isn't drawn.</summary>
    private static SpriteRenderer PaintOf(Figure hull)
    {
        var part = hull.Part("paint");
        return part.Get<SpriteRenderer>() ?? part.Add(new SpriteRenderer { Sprite = hull.Data!.Picture("paint") });
    }

    private static void AddBody(SceneObject boat, BoatModel model, Figure figure, float scale)
    {
        var keel = Scaled(model.Keel, scale);
        boat.Add(new Body { Mass = model.Mass, AngularDrag = 3 });
        boat.Add(new PolygonCollider { Points = keel, Friction = 0.1f });
        boat.Add(new TargetJoint { Enabled = false, Frequency = 10 });
        boat.Add(new BoatDrag
        {
            hasMotor = model.HasMotor,
            hasDome = model.HasDome,
            heroPosition = figure.Part("seat").Add("Hero's place", at: _headAboveHips * HeroTemplates.Scale).Transform,
            _centerOfMass = boat.Add("Center of mass", at: (model.Balance * scale, keel.Min(point => point.Y))).Transform,
        });
        BoatFittings.AddTo(boat, model, figure, scale);
        boat.Add(new BoatRotation());
        boat.Add(new DragForceController());
        boat.Add(new BoatBrake());
        boat.Add(new IslandMooring());
        boat.Add(new DragFrequencyRegulator());
    }

    private static Animator AddMoves(SceneObject boat, BoatModel model, Figure figure)
    {
        var animator = figure.SceneObject.Add(new Animator(model.StateMachine()));
        boat.Add(new BoatAnimatorSync { _animator = animator });
        boat.Add(new BoatsAnimation
        {
            boatsAnimator = animator,
            parametrMoving = BoatStateMachine.Moving,
            parametrLowMoving = BoatStateMachine.LowMoving,
            parametrFastMoving = BoatStateMachine.FastMoving,
            parametrReverse = BoatStateMachine.Reverse,
            parametrAir = BoatStateMachine.Air,
            parametrAirFast = BoatStateMachine.AirFast,
            parametrBottom = BoatStateMachine.Bottom,
            velocityForHeroFrightening = FrighteningFall,
        });
        boat.Get<BoatDrag>()!._onClick.Add(() => animator.Set(BoatStateMachine.Tap));
        boat.Get<BoatDrag>()!._onClick.Add(static () => Hero.instance?.AnswerTap());
        foreach (var (part, stream) in model.Cloths)
            figure.Part(part).Add(new Cloth { _stream = stream });
        return animator;
    }

    private static Vector2[] Scaled(Vector2[] line, float scale) => Array.ConvertAll(line, point => point * scale);
}
