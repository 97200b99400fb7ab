namespace Stage;

/// <summary>A drawing as the tree of its parts, parents before their children, in drawing order.</summary>
public sealed class FigureData(IReadOnlyList<FigurePart> parts) : Asset
{
    /// <summary>In the names of parts that can be seen, but not touched.</summary>
    private static readonly string[] _airy = ["glow", "light", "rays", "shadow", "smoke", "steam"];

    public IReadOnlyList<FigurePart> Parts => parts;

    /// <summary>Width and height of the whole drawing, in logical pixels.</summary>
    public Vector2 Size { get; init; }

    /// <summary>The pivot of its first part, on which it stands when it is put into a place of another figure.</summary>
    public Vector2 Foot { get; } = parts.FirstOrDefault(p => p is { Parent: 0, IsContinuation: false })?.Position ?? default;

    /// <summary>
    /// Around all that can be touched of it, as it is drawn, in units from its root. Light, shadow and smoke count only in a drawing that
    /// has nothing else.
    /// </summary>
    public Rect Body => field is { Width: 0 } ? field = Measure(airy: false) ?? Measure(airy: true) ?? default : field;

    /// <summary>One part's picture, for what is built of single pictures, like a slider of its track and its knob.</summary>
    public Sprite Picture(string part)
    {
        foreach (var one in parts)
            if (one.Name == part && one.Sprite != null)
                return one.Sprite;
        var placeholders = Host.Current.Content.Names.Placeholders;
        var pictures = string.Join(", ", parts.Where(p => p.Sprite != null).Select(p => p.Name));
        // That the whole drawing is missing was told already.
        if (this != placeholders.Figure)
            Log.Error($"The drawing \"{Name}\" has no picture called \"{part}\", only: {pictures}");
        return placeholders.Sprite;
    }

    private Rect? Measure(bool airy)
    {
        Rect? body = null;
        var places = new Vector2?[parts.Count];
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            var isLeftOut = part.Hidden || (!airy && Array.Exists(part.Name.Split('-', '.', '~'), _airy.Contains));
            places[i] = isLeftOut ? null : part.Parent < 0 ? Vector2.Zero : places[part.Parent] + part.Position;
            if (places[i] is not { } place || part.Sprite is not { } sprite)
                continue;
            var shape = Rect.Between(sprite.Shape.Min + place, sprite.Shape.Max + place);
            body = body is { } known ? Rect.Between(Vector2.Min(known.Min, shape.Min), Vector2.Max(known.Max, shape.Max)) : shape;
        }
        return body;
    }
}
