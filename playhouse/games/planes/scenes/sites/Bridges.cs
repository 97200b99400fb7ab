namespace Playhouse.Games.Planes;

/// <summary>A crane lowers parts on ropes, and the child builds a bridge of them.</summary>
internal static class Bridges
{
    public static BuildingSite Site => new("bridge", Make);

    private static SceneObject Make(SiteKit kit)
    {
        var game = new SceneObject("Bridges");
        game.Add("Left bank", at: (-4.5f, -1.2f)).Add(Content.Figure("bridge-bank-left"));
        game.Add("Right bank", at: (4.5f, -1.2f)).Add(Content.Figure("bridge-bank-right"));
        game.Add("Crane", at: (0, 5.4f)).Add(Content.Figure("bridge-crane"));
        return game;
    }
}
