namespace Playhouse.Games.Boats;

/// <summary>Turns a place into the same place at night.</summary>
public sealed class NightMode : Component
{
    internal RecolorSprites[] changes = [];

    /// <summary>What is there by day alone.</summary>
    internal SceneObject[] switchedObjects = [];

    /// <summary>What is there at night alone.</summary>
    internal SceneObject[] _lights = [];

    public void Switch()
    {
        foreach (var (color, sprites) in changes)
            foreach (var sprite in sprites)
                sprite.Color = color;
        foreach (var thing in switchedObjects)
            thing.Active = false;
        foreach (var light in _lights)
            light.Active = true;
    }

    /// <param name="color">What they are tinted with at night.</param>
    internal sealed record RecolorSprites(Color color, SpriteRenderer[] sprites);
}
