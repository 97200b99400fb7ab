/*
 * Assembles a ball from parts that pass events to each other: the drag listener feeds the stack
 * piece, whose outcome decides whether the ball joins the stack or slides off. The body starts
 * switched off, and ConeFactory enables it once the ball and those below it have landed. A
 * separate child object carries the trigger that smears faces.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes balls of ice cream.</summary>
internal static class BallFactory
{
    /// <summary>Distance in units between two balls on the cone.</summary>
    public const float Step = 0.47f;

    /// <summary>
    /// The cream's circles are 1 unit across, so two balls 0.47 apart on a cone overlap by 0.53.
    /// </summary>
    private const float Radius = 0.5f;

    /// <summary>Height above the counter at which cream reaches a face. Lower down it would touch a tummy.</summary>
    private const float FaceHeight = 1.2f;

    // They are drawn upwards, as if they hung on the tower: only that holds it upright.
    private static readonly RigidBodyData _weight = new() { _mass = 1, _linearDrag = 6, _angularDrag = 40 };

    private static readonly ScaleData _lick = new() { _scales = [(1.12f, 1.12f), (0, 0)], _duration = 0.22f };

    /// <summary>
    /// Make runs only when the template calls the function, so a bucket can hold the template
    /// without a ball existing yet.
    /// </summary>
    public static Template Template(CafeId taste) => new($"Ball of {taste}", () => Make(taste));

    public static SceneObject MakePicture(CafeId taste)
    {
        var picture = Content.Figure("ball");
        var figure = picture.Get<Figure>()!;
        figure.Part("paint").Get<SpriteRenderer>()?.Color = Taste.Of(taste).Color;
        // Vanilla has no bits; any other taste needs a state in the figure called after its Taste
        // name.
        figure.Show(taste == CafeId.Vanilla ? "bits.none" : $"bits.{Taste.Of(taste).Name}");
        return picture;
    }

    private static SceneObject Make(CafeId taste)
    {
        var thing = new SceneObject("Ball", new SortingGroup { Order = IceCreamSortingOrders.Loose });
        var scoop = thing.Add(Content.Figure("scoop"), at: (0, -0.12f));
        // Orders -1 and 1 leave 0 free between the two halves, for what lies in the scoop.
        scoop.Get<Figure>()!.Part("far").Get<SpriteRenderer>()?.Order = -1;
        scoop.Get<Figure>()!.Part("near").Get<SpriteRenderer>()?.Order = 1;
        var picture = thing.Add(MakePicture(taste));

        var rests = thing.Add(new DefaultFilter());
        var question = thing.Add(new DraggableMainObjectListener());
        question._isDragging.Add(rests.SetState);
        var fall = thing.Add(new Falling());
        var piece = thing.Add(new IceCreamOverlaidStackPiece
        {
            _correctIdentifiersData = CafeId.IceCream,
            _canAdditionalToStack = rests,
            _positionSetter = fall,
            circleRayCastTrigger = thing.AddLookDown(radius: 0.6f),
        });
        thing.Add(new ObjectIdentifier { _identifiersData = taste });
        thing.Add(new CounterDispatcher());
        thing.Add(new ObjectListener())._currentObjectDispatched.Add(() => Squash(picture.Transform));
        thing.Add(new BounceScaler { _selfTransform = picture.Transform, _scaleData = _lick });

        // Off until the ball has settled, as physics would otherwise pull against the tweens that
        // carry it.
        thing.Add(new Body { Enabled = false, GravityFactor = -40, Inertia = 1 });
        // The anchor lies one step below the centre and meets the centre of the ball underneath,
        // which keeps the two 0.47 apart.
        thing.Add(new HingeJoint { Anchor = (0, -Step), ConnectedAnchor = default });
        thing.Add(new JointConfigurator());
        thing.Add(new RigidBodyParametersSetter { _parameters = _weight });

        var ball = thing.Add(new Ball
        {
            _taste = taste,
            _scoop = scoop,
            _question = question,
            _piece = piece,
            _fall = fall,
            _toFinger = thing.Add(new SmoothDisplacement { _speed = 0.06f }),
            _cream = AddCream(thing),
        });
        piece._correctBehaviour.Add(piece.SetToStack);
        piece._wrongBehaviour.Add(ball.Miss);
        // SlideOff waits for the landing, so a ball too many still touches the top before it falls
        // 1.7 units to one side.
        piece._overflowed.Add(ball.SlideOff);
        return thing;
    }

    public static void Squash(Transform picture)
    {
        // The next one begins from its own size again.
        Tweens.Finish(picture);
        // Opposite signs make it wider as it gets flatter, at first about 1.14 by 0.86.
        picture.PunchScale((0.14f, -0.14f), 0.4f, swings: 6);
    }

    /// <summary>What smears faces. It lies beside the ball's own object, as loose balls are no place to put others on.</summary>
    private static SceneObject AddCream(SceneObject ball)
    {
        var cream = ball.Add("Cream", new CircleCollider { Radius = Radius, IsTrigger = true });
        var smear = cream.Add(new CreamFaceReactionDispatcher { _identifier = ball.Get<IObjectIdentifier>()! });
        var isAtFace = cream.Add(new DefaultFilter());
        var stay = cream.Add(new TriggerStay { _filters = [isAtFace] });
        // Judged for each guest by its own height: with a guest at y -2 the cream has to be above
        // -0.8, and exactly -0.8 does not count.
        stay._conditionSettingEvent.Add(guest => isAtFace.SetState(cream.Transform.Position.Y > guest.Transform.Position.Y + FaceHeight));
        stay._stay.Add(smear.React);
        cream.Add(new TriggerStayProxy())._stay.Add(stay.OnStay);
        return cream;
    }
}
