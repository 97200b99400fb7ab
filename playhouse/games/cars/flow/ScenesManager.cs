using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Tells all parts of a car, and all else that outlives a scene, which of the cars' scenes comes and has come.</summary>
public sealed class ScenesManager : SoleComponent<ScenesManager>
{
    private static readonly PerRun<Dictionary<string, SceneEvent>> _events = new(() => []);

    public static event Action OnMainMenuLoaded { add => Event(nameof(OnMainMenuLoaded)).Add(value); remove => Event(nameof(OnMainMenuLoaded)).Remove(value); }

    /// <summary>A switch by <see cref="SwitchScene"/> begins.</summary>
    public static event Action OnBeginLoadScene { add => Event(nameof(OnBeginLoadScene)).Add(value); remove => Event(nameof(OnBeginLoadScene)).Remove(value); }

    /// <summary>The way back to the garage begins.</summary>
    public static event Action OnGarageLoad { add => Event(nameof(OnGarageLoad)).Add(value); remove => Event(nameof(OnGarageLoad)).Remove(value); }

    public static event Action OnTrackLoad { add => Event(nameof(OnTrackLoad)).Add(value); remove => Event(nameof(OnTrackLoad)).Remove(value); }

    /// <summary>Before those for its kind of scene.</summary>
    public static event Action OnLoadingDone { add => Event(nameof(OnLoadingDone)).Add(value); remove => Event(nameof(OnLoadingDone)).Remove(value); }

    public static event Action OnCarsListLoaded { add => Event(nameof(OnCarsListLoaded)).Add(value); remove => Event(nameof(OnCarsListLoaded)).Remove(value); }

    public static event Action OnMapLoaded { add => Event(nameof(OnMapLoaded)).Add(value); remove => Event(nameof(OnMapLoaded)).Remove(value); }

    public static event Action OnGarageLoaded { add => Event(nameof(OnGarageLoaded)).Add(value); remove => Event(nameof(OnGarageLoaded)).Remove(value); }

    public static event Action OnTrackLoaded { add => Event(nameof(OnTrackLoaded)).Add(value); remove => Event(nameof(OnTrackLoaded)).Remove(value); }

    public string CurrentSceneName => Scenes.Active.Name;

    public bool IsChristmasScene => CurrentSceneName == ConstantsCars.XmasScene;

    /// <summary>A race is on.</summary>
    public bool IsTrack => CurrentSceneName.StartsWith(ConstantsCars.CityScene, StringComparison.Ordinal);

    protected override void OnWake() => Publish();

    public void SwitchScene(string key) => throw new NotImplementedException(key);

    private static SceneEvent Event(string name) => _events.Value.TryGetValue(name, out var known) ? known : _events.Value[name] = new();
}
