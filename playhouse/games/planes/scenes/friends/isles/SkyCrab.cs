/*
 * Builds a crab on an isle which leaps at the plane and hangs below it. The CrabController sits on
 * the object "Crab" and has the figure within it as its crabObject. Its _caught and _released
 * events bring the sounds, and the catch makes the pilot laugh as well. The figure's machine goes
 * from waiting to Jump and from there to Hangs. Several sorting groups lie around the figure, so
 * that it can be behind the plane at first and before the foam later.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A crab in a bathing ring, who jumps at the plane and hangs below it.</summary>
internal static class SkyCrab
{
    private const float Ground = -3.6f;

    /// <summary>From the ground to its raised claws.</summary>
    private const float Height = 2.3f;


    /// <summary>
    /// The name of the state that begins the leap. It leads on to "Hangs" by itself.
    /// </summary>
    private const string Jump = "Jump";

    private static readonly Clip _waits = new("waits", 4,
        Turn("claw-left", ToAndFro(4, 4, -10, 14)),
        Turn("claw-right", ToAndFro(4, 4, 10, -14)),
        Turn("eye-left", ToAndFro(4, 3, -6, 5)),
        Turn("eye-right", ToAndFro(4, 3, 6, -5)),
        Turn("leg-*", ToAndFro(4, 8, -5, 5)), Scale("ball-*", Blinks.At(1.4f, 3.2f)),
        Stretch(Whole, ToAndFro(4, 4, 1, 1.04f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Starts squashed to 0.85, as if to spring, and is long at 0.25 s. It doesn't loop, so that
    /// "Hangs" can follow.
    /// </summary>
    private static readonly Clip _jumps = new("jumps", 0.9f,
        Stretch(Middle, (0, 0.85f), (0.25f, 1.25f), (0.7f, 1)),
        Turn("leg-1", (0, 0), (0.2f, -35), (0.8f, 0)), Turn("leg-2", (0, 0), (0.2f, -18), (0.8f, 0)),
        Turn("leg-3", (0, 0), (0.2f, 18), (0.8f, 0)), Turn("leg-4", (0, 0), (0.2f, 35), (0.8f, 0)),
        Show("mouth", (0, "open")));

    /// <summary>
    /// The mouth is open for the first 2 of each 3 seconds. The null then lets go of it, and it has
    /// its usual look until the loop starts anew.
    /// </summary>
    private static readonly Clip _hangs = new("hangs", 3,
        Turn(Middle, ToAndFro(3, 2, -9, 9)),
        Turn("leg-1", ToAndFro(3, 4, -20, 14)), Turn("leg-2", ToAndFro(3, 5, 16, -14)),
        Turn("leg-3", ToAndFro(3, 5, -16, 14)), Turn("leg-4", ToAndFro(3, 4, 20, -14)),
        Turn("eye-left", ToAndFro(3, 3, -8, 6)), Turn("eye-right", ToAndFro(3, 3, 8, -6)), Scale("ball-*", Blinks.At(2.2f)),
        Show("mouth", (0, "open"), (2, null)))
    { Loops = true };

    /// <summary>
    /// "Hangs" has no transition of its own, so the crab hangs on until it is put into another
    /// state.
    /// </summary>
    private static readonly Flyer _crab = new("sky-crab", "crab-giggles")
    {
        Flight = _waits,
        Greets = new Clip("greets", 1,
            Turn("leg-*", ToAndFro(0.9f, 5, -24, 24)),
            Turn("eye-left", ToAndFro(0.9f, 3, 0, 16)),
            Turn("eye-right", ToAndFro(0.9f, 3, 0, -16)),
            Stretch(Whole, (0, 1), (0.08f, 0.85f), (0.25f, 1.1f), (0.45f, 1)),
            Show("mouth", (0, "open"), (0.9f, null))),
        Ways = [new(Jump, _jumps) { Transitions = [new("Hangs")] }, new("Hangs", _hangs)],
    };

    /// <summary>
    /// 2.4 + 3.6 = 6, down to the isle's lowest tip.
    /// </summary>
    public static Encounter Friend => new("meet-crab", Make) { RoomBelow = Isle.Depth - Ground };

    private static SceneObject Make()
    {
        var figure = _crab.MakeFigure();
        figure.Add(new StalkingEye { eyes = Onlookers.EyesOf(figure, reach: 0.035f), eyeSpeed = 6, _onUpdate = true });
        // The division by the plane's scale undoes what the crab would get from a parent of that
        // scale, so that it shows at 0.7. With a plane at half size, for example, the target would
        // be 1.4.
        var controller = new CrabController
        {
            crabObject = figure,
            _targetScale = new Vector2(0.7f, 0.7f) / PlaneBuilder.Scale,
            _planeMaxY = PlaneBehaviour.Ceiling,
            _catchMaxY = PlaneBehaviour.Ceiling,
        };
        // Off at first, so the crab is sorted with its place, behind the plane. Once enabled, it
        // sorts at the root, one step above what is drawn before the plane. FoamSorting holds it
        // for that.
        var beforeFoam = new SortingGroup { Order = SkyThing.Before + 1, SortsAtRoot = true, Enabled = false };
        controller._caught.Add(static () =>
        {
            Content.Sound("planes/crab-jumps").PlayOnce();
            PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
        });
        controller._released.Add(static () => Content.Sound("planes/crab-lets-go").PlayOnce());
        // The crab is added at -3.6 + 2.3 = -1.3, the height of its claws, so that it hangs and
        // turns about them. Its touch circle lies 1 lower, over the body, and passes a touch on to
        // the figure's own reaction.
        var place = new SceneObject("Crab's place", new SortingGroup { Order = SkyThing.Behind });
        place.Add(Isle.Make(), at: (0, Ground));
        // Below the plane it is small, and fingers find it by a larger area.
        place.Add("Crab", at: (0, Ground + Height),
            new SortingGroup(), new Passenger(), new CircleCollider { Radius = 1.6f, Offset = (0, -1), IsTrigger = true },
            new TouchReaction { _reaction = () => figure.Get<TouchReaction>()!.React() }, new CornerTouchFilter(), controller)
            .Add("Before foam", beforeFoam, new FoamSorting { _beforeFoam = beforeFoam }, figure);
        return place;
    }
}
