/*
 * Fades all listed images to one colour on press and to another on release, with one tween kept
 * per image so that a new fade replaces the running one.
 */
namespace Playhouse.Core;

/// <summary>Tints the pictures of a button while it is pressed.</summary>
public sealed class ButtonPressTint : Component, IPointerDown, IPointerUp
{
    internal Image[] _images = [];
    internal Color _defaultColor = Color.White;
    internal Color _toColor = Color.White;
    internal float _duration = 0.5f;

    private Tween?[] _doColor = [];

    /// <summary>
    /// One slot for each image, so _images must be filled before this and not grow later.
    /// </summary>
    protected override void OnWake() => _doColor = new Tween?[_images.Length];

    protected override void OnDisable()
    {
        for (var i = 0; i < _images.Length; i++)
        {
            // A tween left running could colour the image again after the reset.
            _doColor[i]?.Kill();
            _images[i].Color = _defaultColor;
        }
    }

    public void OnPointerDown(PointerEvent pointer) => Tint(_toColor);

    public void OnPointerUp(PointerEvent pointer) => Tint(_defaultColor);

    private void Tint(Color color)
    {
        for (var i = 0; i < _images.Length; i++)
        {
            _doColor[i]?.Kill();
            _doColor[i] = _images[i].ColorTo(color, _duration);
        }
    }
}
