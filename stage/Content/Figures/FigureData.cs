namespace Stage;

/// <summary>A drawing as the tree of its parts, parents before their children, in drawing order.</summary>
public sealed class FigureData(IReadOnlyList<FigurePart> parts) : Asset
{
    public IReadOnlyList<FigurePart> Parts => parts;

    /// <summary>Width and height of the whole drawing, in logical pixels.</summary>
    public Vector2 Size { get; init; }

    /// <summary>The pivot of its first part, on which it stands when it is put into a place of another figure.</summary>
    public Vector2 Foot { get; } = parts.FirstOrDefault(p => p is { Parent: 0, IsContinuation: false })?.Position ?? default;

    /// <summary>One part's picture, for what is built of single pictures, like a slider of its track and its knob.</summary>
    public Sprite Picture(string part)
    {
        foreach (var one in parts)
            if (one.Name == part && one.Sprite != null)
                return one.Sprite;
        var pictures = string.Join(", ", parts.Where(p => p.Sprite != null).Select(p => p.Name));
        Log.Error($"The drawing \"{Name}\" has no picture called \"{part}\", only: {pictures}");
        return Host.Current.Content.Names.Placeholders.Sprite;
    }
}
