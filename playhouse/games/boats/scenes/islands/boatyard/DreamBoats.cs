using static Playhouse.Games.Boats.PartName;

namespace Playhouse.Games.Boats;

/// <summary>The finished boats of which the fox dreams. Together they have all parts.</summary>
internal static class DreamBoats
{
    // The room in the cloud.
    private static readonly Vector2 _room = (2.25f, 1.5f);
    private static readonly Vector2 _middle = (0.03f, 0.05f);

    /// <summary>A hull, what stands on it, its drive, and something nice.</summary>
    public static PartName[][] All { get; } =
    [
        [BodyBoat, MastSail, Wheel, Flag],
        [BodyRaceBoat, MastWing, AllPropellerMain, Police],
        [BodySub, MastCabine, PropellerMain, Balloon],
    ];

    public static SpriteRenderer Draw(PartName[] parts)
    {
        var hull = Content.Figure(BoatPart.Of(parts[0]).Drawing);
        foreach (var name in parts[1..])
            hull.Get<Figure>()!.Part(PlaceOf(name)).Add(Content.Figure(BoatPart.Of(name).Drawing), at: BoatPart.Of(name).Foot);
        var picture = new SpriteRenderer();
        var boat = new SceneObject("Dream", picture);
        Flatten(hull, Vector2.Zero, boat);
        var bounds = boat.PictureBounds();
        var scale = MathF.Min(_room.X / bounds.Size.X, _room.Y / bounds.Size.Y);
        boat.Transform.Scale = new Vector3(scale, scale, 1);
        boat.Transform.LocalPosition = _middle - scale * (Vector2)bounds.Center;
        return picture;
    }

    private static string PlaceOf(PartName part) => BoatPart.Of(part).Type switch
    {
        PartType.Mast => "mast",
        PartType.Upgrades => "upgrades",
        _ => part == AllPropellerMain ? "propeller-big" : "propeller",
    };

    /// <summary>A thought fades picture by picture, so that they all lie side by side.</summary>
    private static void Flatten(SceneObject part, Vector2 at, SceneObject boat)
    {
        if (!part.Active)
            return;
        if (part.Get<SpriteRenderer>()?.Sprite is { } sprite)
            boat.Add(part.Name, at: at, new SpriteRenderer { Sprite = sprite });
        foreach (var child in part.Transform.Children)
            Flatten(child.SceneObject, at + (Vector2)child.LocalPosition, boat);
    }
}
