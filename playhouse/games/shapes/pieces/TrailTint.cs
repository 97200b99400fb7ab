/*
 * Copies the followed shape's color to the trail's particles, checking each frame but writing only
 * on a change.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Gives a trail the color of the shape that it follows.</summary>
internal sealed class TrailTint : Component
{
    private Trail _trail = null!;
    private Transform? _source;
    private Shape? _shape;
    private Color _color;

    protected override void OnWake() => _trail = Get<Trail>()!;

    protected override void OnFrame()
    {
        if (_source != _trail.Source)
        {
            _source = _trail.Source;
            // Without a source this becomes null, and the particles keep their last color.
            _shape = _source?.Get<Shape>();
        }
        if (_shape == null || _shape.Color == _color)
            return;
        _color = _shape.Color;
        _trail.Particles!.StartColor = _color;
    }
}
