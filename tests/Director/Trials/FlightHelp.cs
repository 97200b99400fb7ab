using Playhouse.Core;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Stage;

namespace Director.Trials;

/// <summary>Gives a flight what it would have to look for.</summary>
internal sealed class FlightHelp : Component
{
    private const float CosmicHeight = 80;

    private static readonly Gradient _rainbow =
        new((0, Color.Parse("#f2645a")), (0.25f, Color.Parse("#ffd34e")), (0.5f, Color.Parse("#6fd3b5")), (1, Color.Parse("#a98be0")));

    private (string Name, Action Action)[] _actions = [];

    protected internal override void OnEnable()
    {
        _actions = [(nameof(Paint), Paint), (nameof(Hearts), Hearts), (nameof(Boost), Boost), (nameof(Rise), Rise), (nameof(Drop), Drop)];
        foreach (var (name, action) in _actions)
            DeveloperOverlay.AddAction(name, action);
    }

    protected internal override void OnDisable()
    {
        foreach (var (name, _) in _actions)
            DeveloperOverlay.RemoveAction(name);
    }

    public static void Paint() => Signals.Get<TrailColorChangeSignal>().Dispatch(_rainbow);

    public static void Hearts() => Signals.Get<TrailParticleChangeSignal>().Dispatch(
        [Content.Art("planes/trail-heart-a"), Content.Art("planes/trail-heart-b")], Content.Sound("planes/trail-heart"));

    public static void Boost() => PlaneData.instance!.currentPlaneBehaviour!.SetMode(PlaneMode.Turbo);

    /// <summary>Of paint, into the plane's way.</summary>
    public static void Drop()
    {
        var plane = PlaneData.instance!.currentPlaneBehaviour!;
        SkyItems.All.First(static thing => thing.item.Name.StartsWith("paint-blot", StringComparison.Ordinal))
            .item.Make(at: (Vector2)plane.Transform.Position + plane.Direction * 9, parent: Scenes.Active.Root);
    }

    public static void Rise()
    {
        var plane = PlaneData.instance!.planeInMemory!.Transform;
        plane.Position = plane.Position with { Y = CosmicHeight };
    }
}
