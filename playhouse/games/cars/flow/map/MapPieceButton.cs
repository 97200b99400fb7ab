using Playhouse.Games.Garage;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>A place on the map: tapped, a race to it begins.</summary>
public sealed class MapPieceButton : Component, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>The key of the race's scene.</summary>
    internal string? referenceLoadScene;

    /// <summary>What lies at the end of the road.</summary>
    internal Template? locationReference;
    internal Template? locationBackgroundReference;
    internal string locationNameAnalytics = "";

    /// <summary>Raised before the place says its name.</summary>
    internal readonly SceneEvent _chosen = new();

    private static readonly Color _pressedColor = new(1, 0.611f, 0.196f, 1);

    private SpriteRenderer? _outline;
    private Color _outlineColor;

    protected override void OnWake()
    {
        _outline = Get<SpriteRenderer>();
        _outlineColor = _outline?.Color ?? default;
    }

    public void OnPointerEnter(PointerEvent pointer) => _outline?.Color = _pressedColor;

    public void OnPointerExit(PointerEvent pointer) => _outline?.Color = _outlineColor;

    public void OnPointerClick(PointerEvent pointer)
    {
        // Another finger may have chosen another place, or gone back.
        if (GlobalSceneManager.IsChangingScenes)
            return;
        _chosen.Raise();
        Get<Sound>()?.PlaySound();
        ChooseLocation();
        AppTrackQ7.Current?.NameOfObject = locationNameAnalytics;
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.IndoorTapOnMiniGame);
        GlobalSceneManager.Instance.LoadScene(referenceLoadScene.GetRuntimeKey(), canHideLoadingScreen: false);
    }

    /// <summary>The next race leads there.</summary>
    private void ChooseLocation()
    {
        var memory = UserPreferences.Instance;
        memory.currentGameLocation = locationReference;
        memory.currentGameLocationBackground = locationBackgroundReference;
        memory.currentGameLocationKey = locationNameAnalytics;
    }
}
