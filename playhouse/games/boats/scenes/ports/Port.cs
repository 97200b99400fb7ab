using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <param name="Name">The name of its template, by which other scenery knows the port.</param>
/// <param name="Drawings">What the names of its drawings end with.</param>
/// <param name="World">The world whose boats come from there.</param>
/// <param name="OnMap">Its middle, in pixels from the upper left.</param>
internal sealed record Port(string Name, string Drawings, IslandType World, Vector2 OnMap)
{
    /// <summary>The x of what one knows it by, in units from the middle of its town.</summary>
    public required float Landmark { get; init; }

    /// <summary>The friends on its quay, at the left and the right end.</summary>
    public required (PortFriend Left, PortFriend Right) Dwellers { get; init; }

    /// <summary>The door of its boathouse gathers like a curtain. Others roll up.</summary>
    public bool HasCurtain { get; init; }
}
