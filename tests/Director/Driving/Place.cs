using Stage;

namespace Director;

/// <summary>Somewhere in the picture: a point, or the middle of an object by its name.</summary>
public readonly record struct Place(Vector2 Point, string? Name = null)
{
    public static implicit operator Place((float X, float Y) point) => new(point);

    public static implicit operator Place(Vector2 point) => new(point);

    public static implicit operator Place(string name) => new(default, name);

    public Vector2 OnScreen()
    {
        if (Name == null)
            return Point;
        var thing = Scenes.Find(Name) ?? Scenes.Find(Name + "(copy)")
            ?? throw new InvalidOperationException(
                $"Nothing here is called \"{Name}\". What answers a finger: {string.Join(", ", NamesOfAnswering())}");
        return Of(thing) ?? throw new InvalidOperationException($"\"{Name}\" is out of the picture, at {OnScreen(thing)}");
    }

    /// <summary>The middle of a thing; null when it is out of the picture.</summary>
    internal static Vector2? Of(SceneObject thing)
    {
        var point = OnScreen(thing);
        return Screen.All.Contains(point) ? point : null;
    }

    private static IEnumerable<string> NamesOfAnswering() => Scenes.FindAll<Component>()
        .Where(component => component is IPointerDown or IPointerClick or IDrag && Of(component.SceneObject) != null)
        .Select(component => component.SceneObject.Name)
        .Distinct()
        .Order();

    private static Vector2 OnScreen(SceneObject thing)
    {
        var canvas = thing.GetAbove<Canvas>()?.Root;
        return canvas?.IsOverlay == true ? MiddleOf(thing) : (canvas?.Camera ?? CameraOf(thing)).ToScreen(MiddleOf(thing));
    }

    /// <summary>The main one, unless it doesn't see the thing's layer.</summary>
    private static Camera CameraOf(SceneObject thing) =>
        thing.IsOnAny(Camera.Main!.Layers) ? Camera.Main : Scenes.FindAll<Camera>().Find(camera => thing.IsOnAny(camera.Layers))
            ?? Camera.Main;

    private static Vector3 MiddleOf(SceneObject thing)
    {
        if (Print.MiddleOf(thing) is { } printed)
            return printed;
        if (thing.GetBelow<Collider>() is { } collider)
            return collider.WorldBounds.Center;
        if (thing.Transform is LayoutRect rect)
            return rect.WorldBounds.Center;
        var pictures = thing.GetAllBelow<Renderer>();
        return pictures.Count == 0
            ? thing.Transform.Position
            : Bounds.Around(pictures.Select(p => p.WorldBounds)).Center;
    }
}
