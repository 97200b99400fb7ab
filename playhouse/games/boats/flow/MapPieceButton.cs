using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A port on the map: tapped, the boat sails there.</summary>
public sealed class MapPieceButton : Component, IPointerEnter, IPointerExit, IPointerClick
{
    internal IslandType islandType;

    /// <summary>Sets out before the sea opens.</summary>
    internal MapBoat _boat = null!;
    internal readonly SceneEvent _clicked = new();

    internal static readonly Color PRESSED_BTN_MATERIAL_COLOR = new(1, 0.611f, 0.196f, 1);

    private static readonly PerRun<HashSet<IslandType>> _visited = new(static () => []);

    private SpriteRenderer? _currentMaterial;
    private Color _startColor;

    /// <summary>A boat has sailed there since the game was started.</summary>
    internal bool IsVisited => _visited.Value.Contains(islandType);

    protected override void OnWake()
    {
        _currentMaterial = Get<SpriteRenderer>();
        _startColor = _currentMaterial?.Color ?? default;
    }

    public void OnPointerEnter(PointerEvent pointer) => _currentMaterial?.Color = PRESSED_BTN_MATERIAL_COLOR;

    public void OnPointerExit(PointerEvent pointer) => _currentMaterial?.Color = _startColor;

    public void OnPointerClick(PointerEvent pointer)
    {
        // Another finger may have chosen another port, or gone back.
        if (_boat.HasLeft || GlobalSceneManager.IsChangingScenes)
            return;
        VehicleHolder.Current?.IslandType = islandType;
        AppTrackQ7.Current?.NameOfObject = "Sea_City";
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.IndoorTapOnMiniGame);
        _visited.Value.Add(islandType);
        _clicked.Raise();
        _boat.SetOut(islandType, Signals.Get<RaceSceneLoadSignal>().Dispatch);
    }
}
