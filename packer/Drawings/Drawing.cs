namespace Packer;

/// <summary>One source picture, ready for the atlas: as a whole, as the tree of its parts, or both.</summary>
internal sealed class Drawing(string name)
{
    public string Name => name;

    /// <summary>Where in the pack it lies, as in "race/winter"; "" at its top. Its pictures come into memory with that folder.</summary>
    public string Folder { get; set; } = "";

    /// <summary>In logical pixels.</summary>
    public float Width { get; init; }
    public float Height { get; init; }

    /// <summary>Its own origin, in its own coordinates.</summary>
    public (float X, float Y) Origin { get; init; }

    public Picture? Whole { get; init; }

    public IReadOnlyList<Node> Nodes { get; init; } = [];

    /// <summary>One picture alone, which stands with its middle where it is put.</summary>
    public static Drawing Of(Picture picture, string name, string folder) => new(name)
    {
        Folder = folder,
        Width = picture.Width,
        Height = picture.Height,
        Origin = (picture.Width / 2f, picture.Height / 2f),
        Whole = picture,
    };

    public IEnumerable<Picture> Pictures =>
        Nodes.Where(n => n.Picture != null).Select(n => n.Picture!).Concat(Whole is null ? [] : [Whole]);
}
