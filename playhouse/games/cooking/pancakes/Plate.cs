using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A plate from its first pancake to the last bite.</summary>
internal sealed class Plate : Component
{
    internal ConfigurableObjectsStack _stack = null!;
    internal Dish _dish = null!;
    internal Delivery _delivery = null!;
    internal ObjectIdentifier _identifier = null!;
    internal Transform _picture = null!;

    /// <summary>The collider that drops hit on top of the pile.</summary>
    internal SceneObject _surface = null!;
    internal SequencedDelayedAnimationPlayer _wave = null!;
    internal StackReactionDispatcher _reaction = null!;

    /// <summary>Raised as some of a topping lands, with whether it is new to the plate.</summary>
    internal readonly SceneEvent<bool> _topped = new();

    /// <summary>Offset from the plate's own place to its foot.</summary>
    internal Vector2 _toFoot;

    /// <summary>Distance in units from the mouth down to the pancake that is bitten.</summary>
    private const float BelowMouth = 0.5f;

    /// <summary>Most seconds for one pancake, and for a whole pile, since the guest chews no longer.</summary>
    private const float LongestBite = 0.15f, LongestMeal = 0.9f;

    /// <summary>How far behind the counter's edge the guest holds the plate, in units, so that it doesn't seem to hover.</summary>
    private const float Depth = 0.25f;

    private static readonly ScaleData _bite = new() { _scales = [(1.05f, 1.15f), (0, 0)], _duration = 2 * Pancake.BiteTime };

    public bool IsEmpty => _stack.GetObjectsStack().Count == 0;

    /// <summary>The middle of what a drop would hit.</summary>
    public Vector2 Top => Transform.Position + (0, PancakeFactory.Step * _stack.GetObjectsStack().Count + PancakeFactory.Surface);

    protected override void OnWake()
    {
        _delivery._hand._pickedUp.Add(Bounce);
        _dish._served.Add(BeEaten);
    }

    protected override void OnStart()
    {
        _picture.LocalPosition = _toFoot + new Vector2(0, 0.8f);
        _picture.MoveLocalTo(_toFoot, 0.2f).Ease(Ease.InQuad).OnDone(() =>
        {
            Content.Sound("plate-down").PlayOnce();
            Bounce();
        });
    }

    /// <summary>Lets drops hit the pile only while the plate is at home.</summary>
    protected override void OnFrame() => _surface.Active = _delivery.IsAtHome;

    /// <summary>Lists the toppings on the plate, by which guests choose how to eat.</summary>
    public void ListToppings()
    {
        var before = _identifier.Identifiers.Count;
        var toppings = SceneObject.GetAllBelow<Decal>()
            .Select(static decal => (CafeId)decal.Get<IObjectIdentifier>()!.Identifiers[0]).Distinct();
        _identifier.List([CafeId.Pancakes, .. toppings]);
        _topped.Raise(_identifier.Identifiers.Count > before);
    }

    public void Bounce()
    {
        _wave.EndScaling();
        _wave.BeginScale();
    }

    /// <summary>Raises the surface for a new pancake, and bounces as that touches down.</summary>
    public void Grow(SceneObject pancake)
    {
        _surface.Transform.Position = Top;
        pancake.Get<Pancake>()!._landing._completed.Add(() =>
        {
            Content.Sound("pancake-land").PlayOnce();
            Bounce();
        });
    }

    /// <summary>Comes up from behind the counter as the pile gets lower, so that the mouth is always at its top.</summary>
    private void BeEaten(SceneObject guest)
    {
        _reaction.EatStack(guest);

        var pieces = _stack.GetObjectsStack();
        var bite = MathF.Min(LongestBite, LongestMeal / pieces.Count);
        var mouth = guest.Get<Figure>()!.Part("mouth-place").Transform;
        foreach (var (above, piece) in pieces.Reverse().Index())
        {
            var pancake = piece.GetMainObject();
            pancake.Get<BounceScaler>()!._scaleData = _bite;
            Delay(() => pancake.Get<Pancake>()!.LeapInto(mouth), bite * (above + 1));
        }
        _wave.EndScaling();
        _wave._scaleData = new ScalingBehaviourData { _oncePieceScaleDuration = bite };
        _wave.BeginScale();

        var onCounter = CafePlaces.CounterTop - _toFoot.Y - Depth;
        var height = MathF.Min(onCounter, mouth.Position.Y - BelowMouth - PancakeFactory.Step * pieces.Count);
        new Sequence()
            .Append(Transform.MoveTo((guest.Transform.Position.X, height), 0.15f))
            .Append(Transform.MoveYTo(onCounter, bite * pieces.Count).Ease(Ease.Linear))
            .Append(Transform.MoveYTo(CafePlaces.CounterTop - 1, 0.35f).Ease(Ease.InBack))
            .OnDone(SceneObject.Destroy)
            .BoundTo(this);
    }
}
