using Stage;

namespace Director.Trials;

/// <summary>Every finger on it paints with the chosen colour.</summary>
internal sealed class Paper : Component, IPointerDown
{
    internal Bitmap _painting = null!;
    internal SoundClip _sound = null!;

    private readonly SoftBrush _brush = new(64);

    public Color32 Color { get; set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        _sound.PlayOnce(0.5f);
        StartRoutine(Paint(pointer));
    }

    // A finger that leaves the paper comes back in without a gap.
    private IEnumerator<Wait> Paint(PointerEvent pointer)
    {
        var at = PixelUnder(pointer);
        _brush.Dab(_painting, at, Color);
        while (Touches.Find(pointer.Finger) is { HasEnded: false })
        {
            yield return Wait.NextFrame;
            at = _brush.Stroke(_painting, at, PixelUnder(pointer), Color);
        }
    }

    private Vector2 PixelUnder(PointerEvent pointer) => Get<SpriteRenderer>()!.PixelAt(pointer.PointAt(Transform.Position.Z));
}
