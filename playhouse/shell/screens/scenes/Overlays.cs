namespace Playhouse.Shell;

/// <summary>The screens that can lie over a scene, and what runs them.</summary>
public static class Overlays
{
    /// <summary>Makes the screens of a game's scene, which needs the pack "shared".</summary>
    public static SceneObject Make() => Make(new ScreenController { _initilizeSelf = true });

    /// <summary>Makes the screens of the menu, which has some of its own, and from which the app is left.</summary>
    internal static SceneObject MakeForMenu()
    {
        var screens = Make(new ScreenController { _initilizeSelf = true, _ownSet = MenuScreens.SetName, _isOnMainScene = true });
        screens.Add(new AdGoToStore());
        return screens;
    }

    /// <summary>Makes the screens of a scene that hardly ever shows one: until the first is shown, their drawings take no memory.</summary>
    public static SceneObject MakeLate() => Make(new ScreenController
    {
        _lateFolders = ["shared/corner", "shared/buttons", "shared/interface", "shared/figures"],
    });

    internal static ScreenConfiguration Configure() => Configure([]);

    internal static ScreenConfiguration Configure(IReadOnlyList<GameModule> games) => new()
    {
        _defaultScreenSet = new ScreenSet { _screenDatas = [.. GateScreens.All, .. AlertScreens.All, .. ParentScreens.All] },
        _screenSets =
        [
            MenuScreens.Make([.. games.SelectMany(game => game.Islands)]),
            .. games.SelectMany(game => game.ScreenSets).Select(make => make()),
        ],
    };

    private static SceneObject Make(ScreenController controller)
    {
        controller._screensLayerTemplate = new Template("Layer", () => new SceneObject("Layer", new Canvas()));
        return new SceneObject("Screens", controller, new UIController { clickSound = Content.Sound("button") });
    }
}
