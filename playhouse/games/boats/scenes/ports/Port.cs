using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <param name="Name">Of its template: other scenery asks for it.</param>
/// <param name="Drawings">What the names of its drawings end with.</param>
/// <param name="World">Whose boats come from there.</param>
/// <param name="OnMap">Its middle, in pixels from the upper left.</param>
internal sealed record Port(string Name, string Drawings, IslandType World, Vector2 OnMap);
