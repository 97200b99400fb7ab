namespace Playhouse.Games.Boats;

/// <summary>What a boat has for others: a hold for loose things, a stern to tie a rope to, a place for a gull, and bubbles below.</summary>
internal static class BoatFittings
{
    /// <summary>From the water line up to what is held over the deck.</summary>
    private static readonly Vector2 _reach = (4.4f, 2.6f);

    /// <summary>Nearer to a finger than the boat itself.</summary>
    private const float HoldDepth = -0.3f;

    private static readonly Template _bubble = new("Bubble", static () =>
        new SceneObject("Bubble", new SpriteRenderer { Sprite = Content.Art("bubble-small"), Order = SeaOrders.Water - 1 }, new WaterBubble()));

    public static void AddTo(SceneObject boat, BoatModel model, Figure figure, float scale)
    {
        var drag = boat.Get<BoatDrag>()!;
        drag.ropePosition = figure.Part("stern").Transform;
        drag.birdPlace = boat.Add("Gull's place", at: boat.Transform.ToLocal(figure.Part("stern").Transform.Position)).Transform;
        var hold = model.Hold * scale;
        drag.drop = new DropToBoat { boat = boat.Get<Body>()!, _dropTransform = boat.Add("Things", at: (hold.X, hold.Y, HoldDepth)).Transform };
        boat.Add("Hold", new BoxCollider { Size = _reach, Offset = (0, _reach.Y / 2 - 0.2f), IsTrigger = true }, drag.drop);
        drag.bubbles = new PoolingWaterBubbles { _bubbleTemplate = _bubble, rectangle = (3, 0.5f) };
        boat.Add("Bubbles", at: (0, -0.6f), drag.bubbles);
    }
}
