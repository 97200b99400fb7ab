using Stage;

namespace Director;

/// <summary>Somewhere in the picture: a point, or the middle of an object by its name.</summary>
public readonly record struct Place(Vector2 Point, string? Name = null)
{
    public static implicit operator Place((float X, float Y) point) => new(point);

    public static implicit operator Place(string name) => new(default, name);

    public Vector2 OnScreen()
    {
        if (Name == null)
            return Point;
        var thing = Scenes.Find(Name) ?? throw new InvalidOperationException($"Nothing here is called \"{Name}\"");
        var middle = MiddleOf(thing);
        return thing.GetAbove<Canvas>()?.Root switch
        {
            // Over everything, the world's units are the picture's pixels.
            { Camera: null, IsInWorld: false } => middle,
            { Camera: { } camera } => camera.ToScreen(middle),
            _ => Camera.Main!.ToScreen(middle),
        };
    }

    private static Vector3 MiddleOf(SceneObject thing)
    {
        if (thing.GetBelow<Collider>() is { } collider)
            return collider.WorldBounds.Center;
        var pictures = thing.GetAllBelow<Renderer>();
        return pictures.Count == 0
            ? thing.Transform.Position
            : pictures.Select(p => p.WorldBounds).Aggregate((all, next) => all.With(next)).Center;
    }
}
