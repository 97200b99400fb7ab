/*
 * Registers named actions with DeveloperOverlay when enabled, and takes the same names off again
 * when disabled. The fixed actions change the trail, speed the plane up, drop paint or shift the
 * plane; one more per encounter comes from Encounters.All. They reach the flight through signals
 * and PlaneData.instance, so those that touch the plane need it to be there already. Meet and
 * GoHigher keep state between calls, in _met and _height.
 */
using Playhouse.Core;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Stage;

namespace Director.Trials;

/// <summary>Gives a flight what it would have to look for, and takes the plane to any place in the sky.</summary>
internal sealed class FlightHelp : Component
{
    private const float CosmicHeight = 80;
    private const float HalfBlock = 80;
    private const float FarBack = -20 * 160;

    private static readonly float[] _heights = [-3, 4, 10, 20, 35, 50, 65, 80, 104];

    private static readonly Gradient _rainbow =
        new((0, Color.Parse("#f2645a")), (0.25f, Color.Parse("#ffd34e")), (0.5f, Color.Parse("#6fd3b5")), (1, Color.Parse("#a98be0")));

    private readonly (string Name, Action Action)[] _actions;
    private readonly Dictionary<string, SceneObject> _met = [];
    private int _height;

    /// <summary>
    /// Filled in the constructor because Meet and GoHigher are instance methods, which a field
    /// initializer cannot refer to.
    /// </summary>
    public FlightHelp() => _actions =
    [
        (nameof(Paint), Paint), (nameof(Hearts), Hearts), (nameof(Boost), Boost), (nameof(Drop), Drop),
        (nameof(Rise), Rise), (nameof(GoHigher), GoHigher), (nameof(GoOn), GoOn), (nameof(GoBack), GoBack),
        .. Encounters.All.Select(friend => (friend.Name, (Action)(() => Meet(friend)))),
    ];

    private static Transform Plane => PlaneData.instance!.planeInMemory!.Transform;

    protected internal override void OnEnable()
    {
        foreach (var (name, action) in _actions)
            DeveloperOverlay.AddAction(name, action);
    }

    protected internal override void OnDisable()
    {
        foreach (var (name, _) in _actions)
            DeveloperOverlay.RemoveAction(name);
    }

    private static void Paint() => Signals.Get<TrailColorChangeSignal>().Dispatch(_rainbow);

    private static void Hearts() => Signals.Get<TrailParticleChangeSignal>().Dispatch(
        [Content.Art("planes/trail-heart-a"), Content.Art("planes/trail-heart-b")], Content.Sound("planes/trail-heart"));

    private static void Boost() => PlaneData.instance!.currentPlaneBehaviour!.SetMode(PlaneMode.Turbo);

    /// <summary>Puts a drop of paint into the plane's way.</summary>
    private static void Drop()
    {
        var plane = PlaneData.instance!.currentPlaneBehaviour!;
        // First throws if no sky item has a name that begins this way.
        SkyItems.All.First(static thing => thing.item.Name.StartsWith("paint-blot", StringComparison.Ordinal))
            .item.Make(at: (Vector2)plane.Transform.Position + plane.Direction * 9, parent: Scenes.Active.Root);
    }

    /// <summary>Puts it into the plane's way. As in the game, there is one of each.</summary>
    private void Meet(Encounter friend)
    {
        // The friend put there earlier under this name is destroyed first, so repeated calls leave
        // one; the first call finds none and skips that.
        _met.GetValueOrDefault(friend.Name)?.Destroy();
        _met[friend.Name] = friend.Item.item.Make(
            at: (Vector2)Plane.Position + PlaneData.instance!.currentPlaneBehaviour!.Direction * 16, parent: Scenes.Active.Root);
    }

    private static void Rise() => Plane.SetPositionY(CosmicHeight);

    /// <summary>
    /// The index rises before it is used: the first call goes to 4, the eighth to 104, and the
    /// ninth wraps round to -3.
    /// </summary>
    private void GoHigher() => Plane.SetPositionY(_heights[++_height % _heights.Length]);

    private static void GoOn() => Plane.Position += (HalfBlock, 0, 0);

    private static void GoBack() => Plane.Position += (FarBack, 0, 0);
}
