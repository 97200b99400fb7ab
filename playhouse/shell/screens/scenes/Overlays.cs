namespace Playhouse.Shell;

/// <summary>The screens that can lie over a scene, and what runs them.</summary>
public static class Overlays
{
    /// <summary>For a game's scene, which needs the pack "shared".</summary>
    public static SceneObject Make() => new("Screens",
        new ScreenController { _initilizeSelf = true, _screensLayerTemplate = new Template("Layer", () => new SceneObject("Layer", new Canvas())) },
        new UIController { clickSound = Content.Sound("button") });

    internal static ScreenConfiguration Configure() => Configure([]);

    internal static ScreenConfiguration Configure(IEnumerable<Func<ScreenSet>> setsOfGames) => new()
    {
        _defaultScreenSet = new ScreenSet { _screenDatas = [.. GateScreens.All, .. AlertScreens.All, .. ParentScreens.All] },
        _screenSets = [.. setsOfGames.Select(make => make())],
    };
}
