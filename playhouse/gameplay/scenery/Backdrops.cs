namespace Playhouse.Gameplay;

/// <summary>Scenery that answers.</summary>
internal static class Backdrops
{
    /// <summary>A drawing that fills the picture, behind everything. Its parts can be made to answer with <see cref="Ticklish"/>.</summary>
    public static Figure AddBackdrop(this SceneObject root, string drawing)
    {
        var backdrop = root.Add(Content.Figure(drawing));
        backdrop.Add(new SortingGroup { Order = Orders.Backdrop });
        return backdrop.Get<Figure>()!;
    }

    /// <summary>Lets a piece of scenery answer a touch, and move by itself now and then if it has a pastime.</summary>
    public static SceneObject Ticklish(this SceneObject thing, Clip movement, string sound, Clip? pastime = null)
    {
        var bounds = thing.GetAllBelow<SpriteRenderer>().Select(picture => picture.WorldBounds).Aggregate((all, next) => all.With(next));
        var (from, to) = (thing.Transform.ToLocal(bounds.Min), thing.Transform.ToLocal(bounds.Max));
        thing.Add(new BoxCollider { Offset = (from + to) / 2, Size = (MathF.Abs(to.X - from.X), MathF.Abs(to.Y - from.Y)) });
        thing.Add(new Tickles { _movement = movement, _sound = Content.Sound(sound), _pastime = pastime });
        return thing;
    }
}
