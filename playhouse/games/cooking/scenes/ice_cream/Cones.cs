using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes cones.</summary>
internal static class Cones
{
    /// <summary>Seconds for each ball.</summary>
    public const float LickTime = 0.16f;

    private const int MostBalls = 7;

    // A ball lies this high on a cone that stands at its foot.
    private const float Seat = 2.12f;

    // So heavy that a full tower hardly lifts it.
    private const float Mass = 100;

    private static readonly OverlaidObjectParametersData _steps = new()
    {
        _additionalOffsetPosition = (0, Balls.Step),
        _colliderAdditionalOffset = (0, Balls.Step / 2),
        _colliderAdditionalSize = (0, Balls.Step),
    };

    private static readonly ScalingBehaviourData _licks = new() { _oncePieceScaleDuration = LickTime };

    private static readonly ScaleData _lastBite = new() { _scales = [(1.1f, 1.1f), (0, 0)], _duration = 0.3f };

    /// <param name="foot">Where it stands.</param>
    /// <param name="lacksBalls">Called as an empty one is let go.</param>
    public static Cone Add(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot, Action lacksBalls)
    {
        // The first step up from the cone's own place leads to its seat.
        var toFoot = new Vector2(0, Balls.Step - Seat);
        var place = foot - toFoot;
        var (size, middle) = (new Vector2(1.35f, 2.1f), new Vector2(0, -0.6f));

        var hand = room.Add("Hand on the cone", at: place, new BoxCollider { Size = size, Offset = middle, IsTrigger = true });
        var thing = new SceneObject("Cone", new SortingGroup { Order = IceCreamOrders.Cone }, new BoxColliderConfigurator(),
            new BoxCollider { Size = size, Offset = middle, IsTrigger = true });
        // The last bite shrinks it towards the mouth above.
        var brim = thing.Add("Brim", at: (0, Balls.Step));
        var picture = brim.Add(Content.Figure("cone"), at: (0, -Seat));
        picture.Add(new PopsIn());

        var body = thing.Add(new Body { Mass = Mass, GravityFactor = 0, Frozen = BodyAxes.Rotation });
        thing.Add(new Leash { _joint = thing.Add(new TargetJoint { Frequency = 9, MaxForce = 1e6f }), _hand = hand.Transform });

        var stack = thing.Add(new ConfigurableObjectsStack { _maxStackSize = MostBalls, _overlaidObjectsParametersData = _steps });
        var order = thing.Add(new StackSortingAppender { _sortingGroup = thing.Get<SortingGroup>()! });
        var tower = thing.Add(new StackAdder { _rigidbody = body });
        var news = thing.Add(new SetToMainStackSignalDispatcher());
        var licks = thing.Add(new SequencedDelayedAnimationPlayer { _scaleData = _licks });
        var lastBite = thing.Add(new BounceScaler { _selfTransform = brim.Transform, _scaleData = _lastBite });
        var top = thing.Add(new LastObjectCaller { _configurableObjects = stack });
        var piece = thing.Add(new IceCreamOverlaidStackPiece());

        var dish = thing.AddDish(cafe, serving, CafeId.IceCream, pulled: hand.Transform);
        thing.Add(new DraggableMainObject { _draggable = dish._hold });
        var identifier = thing.Get<ObjectIdentifier>()!;

        var isFilled = hand.Add(new ObjectStackFilter { _objectStack = stack });
        hand.Tapped(_ => top.DispatchLastObject());
        var carriable = hand.Carriable(isFilled);
        thing.Add(new ObjectListener())._currentObjectDispatched.Add(() =>
        {
            Tweens.Finish(picture.Transform);
            picture.Transform.PunchTurn(9, 0.6f, swings: 6);
        });

        var cone = thing.Add(new Cone
        {
            _stack = stack,
            _piece = piece,
            _dish = dish,
            _hand = carriable,
            _picture = picture.Transform,
            _licks = licks,
            _reaction = thing.Add(new StackReactionDispatcher { _mealId = identifier, _objectStack = stack }),
        });
        hand.Clicked(_ => cone.FlyToGuest(), isFilled);
        hand.Add(new PointerUpProxy())._pointerUp.Add(_ =>
        {
            if (cone.IsEmpty)
                lacksBalls();
        });

        var grip = hand.Get<BoxCollider>()!;
        stack._onPieceAddedToStack.Add(order.SetOrder);
        stack._onPieceAddedToStack.Add(licks.SetValue);
        stack._onPieceAddedToStack.Add(ball =>
        {
            identifier.List([CafeId.IceCream, .. stack.GetObjectsStack().Select(piece => piece.GetMainObject().Get<Ball>()!._taste)]);
            (grip.Size, grip.Offset) = (grip.Size + _steps.ColliderAdditionalSize, grip.Offset + _steps.ColliderAdditionalOffset);
            news.Dispatch();
            ball.Get<Ball>()!._fall._landed.Add(() => Settle(ball, tower));
        });
        lastBite._onScaleComplete.Add(() =>
        {
            thing.Destroy();
            hand.Destroy();
        });

        room.Add(thing, at: place);
        licks.SetValue(thing);
        return cone;
    }

    private static void Settle(SceneObject ball, StackAdder tower)
    {
        ball.Get<RigidBodyParametersSetter>()!.Set();
        ball.Get<Body>()!.Enabled = true;
        tower.ConfigureAddedStack(ball);
        ball.Get<IObjectListener>()!.DispatchObject();
        Content.Sound("ball-land").PlayOnce();
    }
}
