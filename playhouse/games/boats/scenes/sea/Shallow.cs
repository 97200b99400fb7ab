namespace Playhouse.Games.Boats;

/// <summary>A sandbank that reaches up to the keels: a boat scrapes over it with more push.</summary>
internal static class Shallow
{
    public static SceneObject Make(string drawing)
    {
        var sand = Content.Art(drawing);
        var shallow = new SceneObject("Shallow", new SpriteRenderer { Sprite = sand, Order = SeaOrders.Shallows }) { Tag = ConstantsBoat.sandTag };
        shallow.Add(new PolygonCollider { Friction = 0.2f });
        shallow.Add("More push", at: (0, sand.Shape.Top), new BoxCollider { Size = (sand.Shape.Width * 0.7f, 6), IsTrigger = true },
            new ChangeBoatSpeed { _forceFactor = 30, _onSandForceFactor = 45 });
        return shallow;
    }
}
