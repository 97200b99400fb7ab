namespace Playhouse.Games.Planes;

/// <summary>A game that is played at a place of its own in the sky.</summary>
/// <param name="Name">Ends the names of its folder, of the button that leads to it, and of the line that invites to it.</param>
/// <param name="Make">Its middle becomes that of the picture in which it is played, 19.2 x 10.8 units large.</param>
internal sealed record BuildingSite(string Name, Func<SiteKit, SceneObject> Make)
{
    public string Folder => $"planes/game-{Name}";
}
