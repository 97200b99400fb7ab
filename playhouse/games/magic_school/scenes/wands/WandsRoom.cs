namespace Playhouse.Games.MagicSchool;

internal static class WandsRoom
{
    public const string Pack = "magic_wands";

    public static IReadOnlyList<string> ArtFolders => [Pack, "shared/particles", "shared/hand"];

    public static SceneObject Make()
    {
        var room = new SceneObject("Room");
        room.Add("Wall", new SpriteRenderer { Sprite = Content.Art($"{Pack}/wall"), Order = Gameplay.Orders.Backdrop });
        room.Add(new ShowsChoice());
        return room;
    }

    private sealed class ShowsChoice : Component
    {
        protected override void OnStart() => SchoolScreens.MagicWands.Show();
    }
}
