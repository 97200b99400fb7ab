namespace Playhouse.Games.Shapes;

/// <summary>All forms of the game by their names.</summary>
internal static class ShapesForms
{
    /// <summary>Of the drawings that they show in mid-play: every scene of the game needs them.</summary>
    public static readonly string[] ArtFolders = [$"{ShapesGame.Pack}/forms", "shared/interface", "shared/particles"];

    public static FormSettings All => new()
    {
        _items =
        [
            new(MainMenuForm.TypeName, MenuScreen.Make),
            new(MainGameForm.TypeName, GameScreen.Make),
            new(MainGameMenuPopup.TypeName, LevelMenu.Make),
            .. PopupTemplates.All,
            Plain<LoadingForm>(LoadingForm.TypeName),
            Plain<ExtraGameForm>(ExtraGameForm.TypeName),
        ],
    };

    private static Template Plain<TForm>(string name) where TForm : Form, new() => new(name, () => new SceneObject(name, new Canvas(), new TForm()));
}
