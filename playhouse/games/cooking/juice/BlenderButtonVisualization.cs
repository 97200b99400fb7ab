/*
 * Runs the turn and the color changes of a button side by side in one sequence, so that the next
 * look can stop them together.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Colors and turns a blender's button.</summary>
public sealed class BlenderButtonVisualization : Component
{
    internal SpriteRenderer[] _buttonBackground = [];
    internal SpriteRenderer _buttonFront = null!;
    internal Transform _buttonTransform = null!;

    private Sequence? _sequence;
    private BlenderButtonVisualizationData? _current;

    public void ChangeButtonState(BlenderButtonVisualizationData visualization)
    {
        // Asking again for the look that is current, or still on its way, doesn't restart the
        // change.
        if (visualization == _current)
            return;
        _current = visualization;
        // Otherwise the former change would go on pulling at the same angle and colors.
        _sequence?.Kill();
        var seconds = visualization.TimeTransformation;
        _sequence = new Sequence().BoundTo(this).Join(_buttonTransform.TurnLocalTo(visualization.VectorAngle, seconds));
        _sequence.Join(_buttonFront.ColorTo(visualization.ButtonFrontColor, seconds));
        foreach (var background in _buttonBackground)
            _sequence.Join(background.ColorTo(visualization.ButtonBackgroundColor, seconds));
    }
}
