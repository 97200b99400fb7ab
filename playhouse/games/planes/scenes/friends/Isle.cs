namespace Playhouse.Games.Planes;

/// <summary>The little island on which a friend stands in the sky. Each world has its own.</summary>
internal static class Isle
{
    public const string Name = "Isle";

    /// <summary>Behind all that stands on it. Its middle is on the ground.</summary>
    public static SceneObject Make() =>
        new(Name, new SpriteRenderer { Sprite = Content.Art($"{PlaneWorlds.Of(ReadyPlane.World).Name}-isle"), Order = -1 });
}
