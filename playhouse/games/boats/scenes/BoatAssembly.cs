/*
 * Turns a BoatModel into a finished boat. Make loads the drawing as the hull, gets one scale from
 * the width of its paint, and hangs the hull on an unscaled root that carries the body, the joint
 * and the components that steer it. Since the root isn't scaled, keel, rig and balance are
 * multiplied by that scale in code to match the hull. One Animator on the hull serves course,
 * animation, voice and taps, so it has to exist before they are added.
 */
namespace Playhouse.Games.Boats;

/// <summary>Builds a boat of its drawing: the body that floats, and on it the hull with all that is seen.</summary>
internal static class BoatAssembly
{
    /// <summary>The length of every hull at sea.</summary>
    private const float Length = 4.5f;

    /// <summary>Where the hero's head is, from his hips, as shares of his own size.</summary>
    private static readonly Vector2 _headAboveHips = (0.3f, 3.73f);

    /// <summary>Units a second; from the upper edge of the picture a boat falls as fast.</summary>
    private const float FrighteningFall = 11;

    /// <summary>What is behind the hero.</summary>
    private const int BehindHero = -30;

    public static SceneObject Make(BoatModel model)
    {
        var hull = Content.Figure($"boats/{model.Drawing}");
        hull.Name = "Hull";
        var figure = hull.Get<Figure>()!;
        var body = figure.Part("paint").Get<SpriteRenderer>()!;
        // A paint 9 wide gives 4.5 / 9 = 0.5, and a keel point at (4, -1) then lands at (2, -0.5).
        var scale = Length / body.Sprite!.Shape.Width;
        hull.Transform.Scale = new Vector3(scale, scale, 1);
        PutBehindHero(hull, figure.Part("seat"));

        var boat = new SceneObject(model.Name, new SortingGroup { Order = ConstantsBoat.behindDoorOrder }) 
        {
            Tag = ConstantsBoat.boatTag,
            Layer = Layers.Draggables,
        };
        boat.Add(hull);
        var keel = Scaled(model.Keel, scale);
        boat.Add(new Body { Mass = model.Mass, AngularDrag = 1 });
        boat.Add(new PolygonCollider { Points = keel, Friction = 0.1f });
        boat.Add(new TargetJoint { Enabled = false, Frequency = 10 });
        // The hero's place hangs on the seat and so moves with it. The center of mass lies as low
        // as the keel's lowest point, which is scaled already, while Balance still needs the
        // factor.
        boat.Add(new BoatDrag
        {
            hasMotor = model.HasMotor,
            hasDome = model.HasDome,
            heroPosition = figure.Part("seat").Add("Hero's place", at: _headAboveHips * HeroTemplates.Scale).Transform,
            _centerOfMass = boat.Add("Center of mass", at: (model.Balance * scale, keel.Min(point => point.Y))).Transform,
        });
        var rig = new PolygonCollider { Points = Scaled(model.Rig, scale), IsTrigger = true };
        boat.Add("Rig", rig, new BoatHandle()).Layer = Layers.Draggables;
        boat.Add(new BoatRotation());
        boat.Add(new DragForceController());
        boat.Add(new DragFrequencyRegulator());
        // garageScale takes a hull from 4.5 to the slipway's length; PlaceFor gets the product of
        // both scales, which leads from the drawing's own size to that length.
        boat.Add(new BoatView
        {
            _hull = hull.Transform,
            _bodySprite = body,
            _boatMast = rig,
            garageScale = Slipway.HullLength / Length,
            paintingScenePosition = Slipway.PlaceFor(body, scale * Slipway.HullLength / Length),
        });
        var animator = hull.Add(new Animator(model.Moves));
        boat.Add(new BoatCourse { _animator = animator });
        boat.Add(new BoatsAnimation
        {
            boatsAnimator = animator,
            parametrFastMoving = BoatMoves.FastMoving,
            parametrReverse = BoatMoves.Reverse,
            parametrBottom = BoatMoves.Bottom,
            parametrAir = BoatMoves.Air,
            parametrMoving = BoatMoves.Moving,
            parametrAirFast = BoatMoves.AirFast,
            parametrLowMoving = BoatMoves.LowMoving,
            velocityForHeroFrightening = FrighteningFall,
        });
        boat.Get<BoatDrag>()!._onClick.Add(() => animator.Set(BoatMoves.Tap));
        boat.Get<BoatDrag>()!._onClick.Add(static () => Hero.instance?.AnswerTap());
        BoatSpray.AddTo(boat, figure, scale);
        foreach (var (part, stream) in model.Cloths)
            figure.Part(part).Add(new Cloth { _stream = stream });
        model.Voice.AddTo(boat, animator);
        // Comes last, so that the extras find the components added above already on the boat.
        model.Extras?.Invoke(boat);
        return boat;
    }

    private static Vector2[] Scaled(Vector2[] line, float scale) => Array.ConvertAll(line, point => point * scale);

    private static void PutBehindHero(SceneObject hull, SceneObject seat)
    {
        foreach (var part in hull.Transform.Children)
        {
            // The order of the children decides: those before the seat go behind the hero, the
            // seat and those after it keep their order. If the seat weren't a direct child of the
            // hull, all would go behind.
            if (part == seat.Transform)
                return;
            foreach (var renderer in part.SceneObject.GetAllBelow<Renderer>(Search.All))
                renderer.Order = BehindHero;
        }
    }
}
