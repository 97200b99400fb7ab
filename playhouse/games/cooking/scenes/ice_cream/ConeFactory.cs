using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes cones.</summary>
internal static class ConeFactory
{
    public const int MaxBalls = 7;

    // A ball lies this high above the foot.
    private const float Seat = 2.12f;

    // So heavy that a full tower hardly lifts it.
    private const float Mass = 100;

    private static readonly ScaleData _lastBite = new() { _scales = [(1.1f, 1.1f), (0, 0)], _duration = 0.3f };

    // Without balls.
    private static BoxCollider Shape => new() { Size = (1.35f, 2.1f), Offset = (0, -0.6f), IsTrigger = true };

    /// <param name="foot">Where the cone stands.</param>
    /// <param name="lacksBalls">Called as an empty one is let go.</param>
    public static Cone AddTo(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot, Action lacksBalls)
    {
        // Its first step up leads to its seat.
        var place = foot + (0, Seat - BallFactory.Step);
        var hand = room.Add("Hand on the cone", at: place, Shape);
        var thing = new SceneObject("Cone", Shape, new BoxColliderConfigurator(), new SortingGroup { Order = IceCreamSortingOrders.Cone });
        // The last bite shrinks it towards the mouth above.
        var brim = thing.Add("Brim", at: (0, BallFactory.Step));
        var picture = brim.Add(Content.Figure("cone"), at: (0, -Seat));
        picture.Add(new PopInOnEnable());

        var dish = thing.AddDish(cafe, serving, CafeId.IceCream, pulled: hand.Transform);
        var lastBite = new BounceScaler { _selfTransform = brim.Transform, _scaleData = _lastBite };
        lastBite._onScaleComplete.Add(thing.Destroy);
        lastBite._onScaleComplete.Add(hand.Destroy);
        var stack = dish.AddPile(MaxBalls, BallFactory.Step, lastBite);
        AddSway(thing, hand);
        var identifier = thing.Get<ObjectIdentifier>()!;
        stack._onPieceAddedToStack.Add(_ =>
        {
            var balls = stack.GetObjectsStack().Select(static piece => piece.GetMainObject().Get<Ball>()!);
            identifier.List([CafeId.IceCream, .. balls.Select(static ball => ball._taste)]);
        });

        var isFilled = hand.Add(new ObjectStackFilter { _objectStack = stack });
        var cone = thing.Add(new Cone
        {
            _stack = stack,
            _dish = dish,
            _delivery = thing.Add(new Delivery { _dish = dish, _hand = hand.Draggable(isFilled) }),
            _picture = picture.Transform,
            _licks = thing.Get<SequencedDelayedAnimationPlayer>()!,
            _reaction = thing.Add(new StackReactionDispatcher { _mealId = identifier, _objectStack = stack }),
        });
        thing.Add(new ObjectListener())._currentObjectDispatched.Add(cone.Wiggle);
        var top = thing.Add(new LastObjectCaller { _configurableObjects = stack });
        hand.OnTap(_ => top.DispatchLastObject());
        hand.OnClick(_ => cone._delivery.FlyToGuest(), isFilled);
        hand.Add(new PointerUpProxy())._pointerUp.Add(_ =>
        {
            if (cone.IsEmpty)
                lacksBalls();
        });
        room.Add(thing, at: place);
        return cone;
    }

    /// <summary>The hand leads the cone, and each ball hangs on the one below as soon as it has landed.</summary>
    private static void AddSway(SceneObject cone, SceneObject hand)
    {
        cone.Add(new Body { Mass = Mass, GravityFactor = 0, Frozen = BodyAxes.Rotation });
        cone.Add(new Leash { _joint = cone.Add(new TargetJoint { Frequency = 9, MaxForce = 1e6f }), _hand = hand.Transform });
        var tower = cone.Add(new StackAdder());
        var grip = hand.Get<BoxCollider>()!;
        var stack = cone.Get<ConfigurableObjectsStack>()!;
        var growth = stack._overlaidObjectsParametersData;
        stack._onPieceAddedToStack.Add(ball =>
        {
            (grip.Size, grip.Offset) = (grip.Size + growth.ColliderAdditionalSize, grip.Offset + growth.ColliderAdditionalOffset);
            ball.Get<Ball>()!._fall._landed.Add(() => SettleLanded(stack, tower));
        });
    }

    /// <summary>
    /// Settles the balls from the lowest up. One that fell from high above may land after the next one, which then waits for it.
    /// </summary>
    private static void SettleLanded(ConfigurableObjectsStack stack, StackAdder tower)
    {
        foreach (var piece in stack.GetObjectsStack())
        {
            var ball = piece.GetMainObject();
            if (!ball.Get<Falling>()!.HasLanded)
                return;
            if (!ball.Get<Body>()!.Enabled)
                Settle(ball, tower);
        }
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
