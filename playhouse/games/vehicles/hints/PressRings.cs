/*
 * Makes a looping picture of rings centred on a pixel; it is handed out inactive, and the caller
 * switches it on and moves it.
 */
namespace Playhouse.Games.Vehicles;

/// <summary>Rings that spread as long as the hand keeps its finger down.</summary>
internal static class PressRings
{
    private const float Seconds = 1.2f;

    private static readonly Vector2 _size = (400, 400);

    /// <summary>
    /// The rings start 0.35 seconds apart. The last one ends at 0.75 + 1.2 = 1.95, just within the
    /// 2 seconds of the loop, so none is cut off.
    /// </summary>
    private static readonly Clip _spread = new("spread", 2,
        Grow("ring-a", 0.05f), Show("ring-a", 0.05f),
        Grow("ring-b", 0.4f), Show("ring-b", 0.4f),
        Grow("ring-c", 0.75f), Show("ring-c", 0.75f))
    { Loops = true };

    /// <summary>Switched off until the finger is down.</summary>
    public static SceneObject Make(Vector2 pixel)
    {
        var rings = new SceneObject("Rings", new Canvas(), new ClipPlayer { First = _spread });
        rings.Add("Picture", LayoutRect.At(Alignment.BottomLeft, pixel - _size / 2, _size),
            new FigureFrame { Figure = Content.Figure("garage/press-rings"), TakesPointers = false });
        rings.Active = false;
        return rings;
    }

    /// <summary>
    /// Takes off half the size, as Make does, to centre the picture: pixel (500, 300) gives (300,
    /// 100).
    /// </summary>
    public static void MoveTo(SceneObject rings, Vector2 pixel) => rings.Child("Picture")!.Rect.AnchoredPosition = pixel - _size / 2;

    private static ClipItem Grow(string ring, float begins) => Clip.Scale(ring, Key.Linear(begins, 0.25f), (begins + Seconds, 1));

    /// <summary>
    /// The stepped 0 hides a ring until its turn; without it, the ring would show before it grows.
    /// </summary>
    private static ClipItem Show(string ring, float begins) =>
        Clip.Fade(ring, Key.Stepped(0, 0), Key.Linear(begins, 0.95f), (begins + Seconds, 0));
}
