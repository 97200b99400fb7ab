using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>All forms of the game by their names.</summary>
internal static class ShapesForms
{
    /// <summary>The folders of the drawings that forms show in mid-play: every scene of the game needs them.</summary>
    public static readonly string[] ArtFolders =
    [
        "shapes/forms", "shared/corner", "shared/buttons", "shared/interface", "shared/particles",
    ];

    public static FormSettings All => new()
    {
        _items =
        [
            new(MainMenuForm.TypeName, MenuScreen.Make),
            new(MainGameForm.TypeName, GameScreen.Make),
            new(MainGameMenuPopup.TypeName, LevelMenu.Make),
            new(ExtraGameForm.TypeName, ExtraScreen.Make),
            new(ExtraGameMenuPopup.TypeName, ExtraMenu.Make),
            .. PopupTemplates.All,
            new(LoadingForm.TypeName, MakeLoading),
        ],
    };

    private static SceneObject MakeLoading()
    {
        var form = new SceneObject(LoadingForm.TypeName, new Canvas(), new LoadingForm());
        form.Add("Veil", LayoutRect.Fill(), Panels.Veil());
        form.AddPicture("snail", LayoutRect.At(Alignment.Center, default, (420, 420)));
        return form;
    }
}
