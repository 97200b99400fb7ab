using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>A plane that can be chosen.</summary>
/// <param name="Name">Of its object and its template.</param>
/// <param name="Drawing">Also names its folder and its sounds.</param>
internal sealed record PlaneModel(string Name, string Drawing, IslandType World)
{
    public string Key => PlaneListItem.AddressOf(World, Name);
}
