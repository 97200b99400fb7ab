namespace Playhouse.Games.ColoringBook;

/// <summary>Someone who lives among the sheets of a section, and answers a touch.</summary>
/// <param name="At">Where its middle rests, in pixels from the lower left of the picture.</param>
/// <param name="Edge">The side of the picture from which it comes.</param>
/// <param name="Size">Scale of its drawing.</param>
internal sealed record SectionFriend(string Drawing, Vector2 At, Vector2 Edge, float Size = 1)
{
    /// <summary>Whether it floats on air or water.</summary>
    public bool Floats { get; init; }
}
