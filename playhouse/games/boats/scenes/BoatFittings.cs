namespace Playhouse.Games.Boats;

/// <summary>What a boat has for others: a hold for loose things, a stern to tie a rope to, a place for a gull, and bubbles below.</summary>
internal static class BoatFittings
{
    // The hold takes what is let go over the hull or beside the hero, but nothing that is held at his mouth.
    private const float HoldHalf = 2.2f;
    private const float HoldBottom = -0.6f;
    private const float HoldTop = 2.4f;

    /// <summary>The corner of the hold beside the hero, from the middle of his head.</summary>
    private static readonly Vector2 _cornerFromHead = (1.35f, -0.95f);

    /// <summary>The z of what lies in the hold: nearer to a finger than the boat itself.</summary>
    private const float HoldDepth = -0.3f;

    /// <summary>The mass of an overloaded boat: the water reaches its rail, and yet it sails.</summary>
    private const float OverloadedMass = 2.5f;

    /// <summary>Makes a bubble, which is drawn behind all that floats.</summary>
    private static readonly Template _bubble = new("Bubble", static () => new SceneObject("Bubble",
        new SpriteRenderer { Sprite = Content.Art("boats/bubble-small"), Order = ConstantsBoat.onSceneOrder - 1 },
        new WaterBubble { startScale = 0.15f }));

    public static void AddTo(SceneObject boat, BoatModel model, Figure figure, float scale)
    {
        var drag = boat.Get<BoatDrag>()!;
        drag.ropePosition = figure.Part("stern").Transform;
        drag.birdPlace = boat.Add("Gull's place", at: model.Perch * scale).Transform;
        AddHold(boat, drag, model.Hold * scale);
        drag.bubbles = MakeBubbles();
        boat.Add("Bubbles", at: (0, -0.6f), drag.bubbles);
    }

    /// <summary>The bubbles that rise from below a keel.</summary>
    public static PoolingWaterBubbles MakeBubbles() => new() { _bubbleTemplate = _bubble, rectangle = (3, 0.7f), frequency = 16 };

    private static void AddHold(SceneObject boat, BoatDrag drag, Vector2 place)
    {
        Vector2 head = boat.Transform.ToLocal(drag.heroPosition.Position);
        var (beside, below) = head + _cornerFromHead;
        drag.drop = new DropToBoat
        {
            boat = boat.Get<Body>()!,
            _dropTransform = boat.Add("Things", at: (place.X, place.Y, HoldDepth)).Transform,
            _OverencumberedMass = OverloadedMass,
        };
        drag.drop.OnDropIn.Add(static () => Content.Sound("thing-lands").PlayOnce());
        drag.drop._onOverload.Add(static () => Content.Sound("hold-creak").PlayOnce());
        boat.Add("Hold", drag.drop, new OcclusionNudge { _boat = boat.Get<Body>()! }, new PolygonCollider
        {
            Points =
            [
                (-HoldHalf, HoldBottom), (HoldHalf, HoldBottom), (HoldHalf, HoldTop),
                (beside, HoldTop), (beside, below), (-HoldHalf, below),
            ],
            IsTrigger = true,
        });
    }
}
