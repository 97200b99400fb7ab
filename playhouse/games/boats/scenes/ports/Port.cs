using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A port to sail to, with all that only it has: on the map, at its quay, and on the way there.</summary>
/// <param name="Id">Its template has this name.</param>
/// <param name="Drawings">What the names of its drawings end with.</param>
/// <param name="World">The world whose boats come from there.</param>
internal sealed record Port(PortNameEnum Id, string Drawings, IslandType World)
{
    public string Name => Id.ToString();

    /// <summary>Its middle on the map, in pixels from the upper left.</summary>
    public required Vector2 OnMap { get; init; }

    /// <summary>The first stretch of the way that the map shows, in units from the map's middle.</summary>
    public required Vector3[] WayOnMap { get; init; }

    /// <summary>The part of its drawing on the map that moves, and how.</summary>
    public required (string Part, Func<OnSelectionSceneAnimation> Movement) LifeOnMap { get; init; }

    /// <summary>The x of what one knows it by, in units from the middle of its town.</summary>
    public required float Landmark { get; init; }

    /// <summary>The friends on its quay, at the left and the right end.</summary>
    public required (PortFriend Left, PortFriend Right) Dwellers { get; init; }

    /// <summary>The door of its boathouse gathers like a curtain. Others roll up.</summary>
    public bool HasCurtain { get; init; }

    /// <summary>What the raccoon wears on the way there: the end of a drawing's name.</summary>
    public required string Hat { get; init; }

    /// <summary>Stands in the harbor, beside the boats of its world.</summary>
    public BerthSign Sign { get; init; } = BerthSign.Anchor;

    public required SkyColors Sky { get; init; }

    public required CoastScenery Coast { get; init; }

    /// <summary>Its clouds bring snow. Others bring rain.</summary>
    public bool HasSnow { get; init; }

    /// <summary>The tunes of the way, in their order.</summary>
    public required string[] Songs { get; init; }

    public required SeaGuest[] Guests { get; init; }

    /// <summary>Three islands with toys, of which the first is the port's own.</summary>
    public required string[] ToyIslands { get; init => field = Exactly(3, value, "toys"); }

    /// <summary>Four islands with a game.</summary>
    public required string[] GameIslands { get; init => field = Exactly(4, value, "a game"); }

    /// <summary>On the way, islands with a game and others come by turns.</summary>
    private string[] Exactly(int count, string[] islands, string with) => islands.Length == count
        ? islands
        : throw new ArgumentException($"{Name} needs {count} islands with {with}, and names {islands.Length}");
}
