namespace Playhouse.Games.Shapes;

/// <summary>All forms of the game by their names.</summary>
internal static class ShapesForms
{
    public static FormSettings All => new()
    {
        _items =
        [
            Plain<MainMenuForm>(MainMenuForm.TypeName),
            Plain<MainGameForm>(MainGameForm.TypeName),
            Plain<ExtraGameForm>(ExtraGameForm.TypeName),
        ],
    };

    private static Template Plain<TForm>(string name) where TForm : Form, new() => new(name, () => new SceneObject(name, new Canvas(), new TForm()));
}
