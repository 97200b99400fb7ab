namespace Playhouse.Games.Cooking;

/// <summary>How a blender's button looks in one of its states.</summary>
public sealed class BlenderButtonVisualizationData : Asset
{
    internal Color _buttonBackgroundColor;
    internal Color _buttonFrontColor;

    /// <summary>Angles of the button in degrees.</summary>
    internal Vector3 _vectorAngle;

    /// <summary>Seconds for the change to this look.</summary>
    internal float _timeTransformation;

    public Color ButtonBackgroundColor => _buttonBackgroundColor;
    public Color ButtonFrontColor => _buttonFrontColor;
    public Vector3 VectorAngle => _vectorAngle;
    public float TimeTransformation => _timeTransformation;
}
