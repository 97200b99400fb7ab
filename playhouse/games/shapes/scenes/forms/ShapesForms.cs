namespace Playhouse.Games.Shapes;

/// <summary>All forms of the game by their names.</summary>
internal static class ShapesForms
{
    public static FormSettings All => new()
    {
        _items =
        [
            new(MainMenuForm.TypeName, MenuScreen.Make),
            new(MainGameForm.TypeName, GameScreen.Make),
            new(MainGameMenuPopup.TypeName, LevelMenu.Make),
            Plain<LoadingForm>(LoadingForm.TypeName),
            Plain<ExtraGameForm>(ExtraGameForm.TypeName),
        ],
    };

    private static Template Plain<TForm>(string name) where TForm : Form, new() => new(name, () => new SceneObject(name, new Canvas(), new TForm()));
}
