namespace Stage;

/// <summary>One press of one finger, from touching to lifting; every handler on its way gets the same object.</summary>
public sealed class PointerEvent
{
    /// <summary>The mouse is finger 0.</summary>
    public int Finger { get; internal set; }

    /// <summary>In pixels of the 1920 x 1080 picture, from its lower left.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 Wheel { get; internal set; }

    /// <summary>The camera through which the pressed thing was seen; null for what lies over everything.</summary>
    public Camera? PressCamera { get; internal set; }

    /// <summary>The topmost thing under the finger now.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>Where the finger meets <see cref="Hit"/> in the world.</summary>
    public Vector3 WorldPoint { get; internal set; }

    /// <summary>The object whose handler took the press.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that is dragged. Setting it to null ends the drag without further calls.</summary>
    public SceneObject? DragTarget { get; set; }

    public bool Dragging { get; internal set; }

    /// <summary>For handlers that agree among themselves who answered.</summary>
    public bool Used { get; set; }
}
