using static Playhouse.Games.Boats.PartName;

namespace Playhouse.Games.Boats;

/// <summary>The finished boats of which the fox dreams. Together they have all parts.</summary>
internal static class DreamBoats
{
    private const float Size = 0.45f;

    /// <summary>The hull's deck, from the middle of the cloud.</summary>
    private static readonly Vector2 _deck = (0, -0.2f);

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
        boat.Transform.LocalPosition = _deck;
        boat.Transform.Scale = new Vector3(Size, Size, 1);
        Flatten(hull, Vector2.Zero, boat);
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
