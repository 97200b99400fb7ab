/*
 * Makes two sorts of buoys, each a picture with an animator on an anchored object. Both rest in a
 * floating clip and are sent into a single reaction clip by its name: the red one by a touch, the
 * one with the bell by a touch or by the _onRing of its BuoySound.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The buoys along the way: red ones on which gulls sit, and one with a bell that boats ring.</summary>
internal static class SeaBuoys
{
    private const float Size = 0.8f;
    private const float BellSize = 0.72f;

    /// <summary>The height on the red one at which gulls stand.</summary>
    private const float Top = 1.32f * Size;
    private const string Startled = "startled";

    /// <summary>A boat is heard from the mast of the buoy down to the keels.</summary>
    private static readonly Vector2 _bellArea = (1.6f, 6);

    private static readonly Clip _floats = new("floats", 5,
        Scale("light", ToAndFro(5, 5, 0.96f, 1.1f)),
        Scale("eyes", Blinks.At(1.9f, 4.2f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Static fields are filled from top to bottom, so _floats must stand above this machine. The
    /// tracks of the startled clip are back at rest by 1.1 of its 1.2 seconds, so it does not break
    /// off in the middle of a movement.
    /// </summary>
    private static readonly AnimatorMachine _red = AnimatorMachine.Reactions(AsState(_floats), AsState(new Clip(Startled, 1.2f,
        Scale("light", ToAndFro(1, 4, 1, 1.35f)),
        Scale("eyes", (0, 1, 1), (0.08f, 1.15f, 1.25f), (0.9f, 1.1f, 1.2f), (1.1f, 1, 1)),
        Stretch(Whole, (0, 1), (0.08f, 0.84f), (0.24f, 1.1f), (0.42f, 0.95f), (0.6f, 1)),
        Show("mouth", (0, "open"), (1, null)))));

    private static readonly Clip _rings = BellBuoy.Ring();
    private static readonly AnimatorMachine _bell = AnimatorMachine.Reactions(AsState(BellBuoy.Floats), AsState(_rings));

    /// <returns>The place of a gull on it.</returns>
    public static Transform AddRed(SceneObject to, float x)
    {
        var picture = Anchored.Picture("sea-buoy", Size, _red);
        var buoy = to.Add(Anchored.Make("Buoy", width: 0.9f, new Buoy(), picture), at: (x, SeaScene.WaterLine));
        picture.Add(new TouchReaction
        {
            _sound = Content.Sound("ring-squeak"),
            _reaction = () =>
            {
                picture.Get<Animator>()!.Set(Startled);
                Anchored.Bob(buoy.Get<Body>()!);
            },
        });
        // The place hangs on the buoy and not on its picture, so it goes along when the body bobs
        // but is not squashed with the picture. Its height is 1.32 * 0.8 = 1.056.
        return buoy.Add("Gull's place", at: (0, Top)).Transform;
    }

    public static Template WithBell() => new("Bell buoy", MakeWithBell);

    private static SceneObject MakeWithBell()
    {
        var picture = Anchored.Picture("bell-buoy", BellSize, _bell);
        picture.WithTouchReaction(_rings.Name, "buoy-bell");
        var bell = new BuoySound();
        bell._onRing.Add(() => picture.Get<Animator>()!.Set(_rings.Name));
        var buoy = Anchored.Make("Bell buoy", width: 1.4f, picture);
        buoy.Add("Boat near", new BoxCollider { Size = _bellArea, IsTrigger = true },
            new Sound { clip = Content.Sound("buoy-bell") }, bell);
        return buoy;
    }

    /// <summary>
    /// State and clip share one name, which is what lets Set(Startled) and Set(_rings.Name) find
    /// the state.
    /// </summary>
    private static MachineState AsState(Clip clip) => new(clip.Name, clip);
}
