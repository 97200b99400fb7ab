/*
 * Brings the surroundings of the menu's houses to life and lets them answer to touch. AddMenuToys
 * sets the backdrop swinging, gives four of its parts a sound, and then adds train, hill and mouse
 * to the root. The clips address parts of the drawings by name, so a part that is renamed in a
 * figure must be renamed here too.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Who lives in the menu's toy land, around the houses: a mobile for a sky, a hill, a mouse, and a train that passes by.</summary>
internal static class MenuToys
{
    /// <summary>
    /// The wheels in _drives make two full turns, -720 degrees, by the time this distance is
    /// covered, and unwind on the way back. Change both together, or the wheels seem to slip.
    /// </summary>
    private const float WayOfMouse = 2.6f;

    /// <summary>Somebody has woken it. It looks about, and falls asleep again.</summary>
    private static readonly Clip _wakes = new("wakes", 2.6f,
        Clip.Stretch("hill", (0, 1), (0.1f, 0.86f), (0.26f, 1.1f), (0.4f, 0.97f), (0.55f, 1), (2, 1), (2.3f, 0.95f), (2.6f, 1)),
        Clip.Turn("tuft", (0, 0), (0.12f, 22), (0.32f, -18), (0.52f, 12), (0.75f, -7), (1, 0)),
        Clip.Show("eyes", (0, "open"), (1.2f, "closed"), (1.33f, "open"), (2.1f, "closed")),
        Clip.Show("mouth", (0, "open"), (1.1f, "smile")));

    /// <summary>
    /// First and last keys are equal, and _wakes ends on the same values, 1 for the hill and 0 for
    /// the tuft, so either clip can follow the other smoothly.
    /// </summary>
    private static readonly Clip _snores = new("snores", 3,
        Clip.Stretch("hill", (0, 1), (1.2f, 1.05f), (2.2f, 0.98f), (3, 1)),
        Clip.Turn("tuft", (0, 0), (1.2f, 5), (2.2f, -4), (3, 0)));

    /// <summary>It is wound up, hurries off and rolls back.</summary>
    private static readonly Clip _drives = new("drives", 2.8f,
        Clip.Move(Clip.Whole, (0.25f, 0, 0), (0.4f, -0.1f, 0), (1.2f, WayOfMouse, 0), (1.6f, WayOfMouse, 0), (2.8f, 0, 0)),
        Clip.Turn("wheel*", (0.25f, 0), (0.4f, 25), (1.2f, -720), (1.6f, -720), (2.8f, 0)),
        Clip.Scale("key", Clip.ToAndFro(1.2f, 6, from: (1, 1), to: (0.2f, 1))),
        Clip.Turn("tail", (0, 0), (0.5f, 18), (1.2f, 12), (1.5f, -14), (2.8f, 0)),
        Clip.Turn("ear*", (0, 0), (0.5f, 14), (1.2f, 10), (1.45f, -12), (1.8f, 0)),
        Clip.Show("eye", (0, "open"), (1.3f, "closed"), (1.45f, "open")));

    /// <summary>
    /// The ears join in 0.3 seconds after the nose. All are back at 0 by 0.6 and the blink is over
    /// by 0.93, so the clip ends in the pose in which it began.
    /// </summary>
    private static readonly Clip _sniffs = new("sniffs", 1.2f,
        Clip.Turn("nose", (0, 0), (0.15f, 10), (0.3f, -10), (0.45f, 10), (0.6f, 0)),
        Clip.Turn("ear*", (0.3f, 0), (0.45f, 10), (0.6f, 0)),
        Clip.Show("eye", (0, "open"), (0.8f, "closed"), (0.93f, "open")));

    /// <summary>The sky is a mobile.</summary>
    private static readonly Clip _swings = new("swings", 15,
        Clip.Turn("sun", Clip.ToAndFro(15, 3, from: -2, to: 2)),
        Clip.Turn("cloud-left", Clip.ToAndFro(15, 2, from: 1.5f, to: -2)),
        Clip.Turn("balloon", Clip.ToAndFro(15, 3, from: 2.5f, to: -2.5f)),
        Clip.Turn("cloud-right", Clip.ToAndFro(15, 2, from: -2.5f, to: 2.5f)))
    { Loops = true };

    /// <summary>
    /// The same four parts that _swings turns. AddMenuToys uses what Part answers without a check,
    /// so each name must exist in the backdrop.
    /// </summary>
    private static readonly (string Part, string Sound)[] _mobile =
        [("sun", "sparkle"), ("cloud-left", "pop-small"), ("balloon", "slide-whistle-up"), ("cloud-right", "pop-small")];

    public static void AddMenuToys(this SceneObject root, Figure backdrop)
    {
        backdrop.SceneObject.Add(new ClipPlayer { First = _swings });
        foreach (var (part, sound) in _mobile)
            backdrop.Part(part).Add(new TouchReaction { _sound = Content.Sound(sound) });

        root.AddTrain();
        root.Add(Content.Figure("sleepy-hill"), at: (-6.5f, -5.15f)).WithTouchReaction(_wakes, "boing", _snores);
        // Keys of _drives are offsets from this place: the mouse runs from x -1.7 to 0.9 and back.
        root.Add(Content.Figure("wind-up-mouse"), at: (-1.7f, -5.05f)).WithTouchReaction(_drives, "count", _sniffs);
    }
}
