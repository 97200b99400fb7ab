namespace Stage;

/// <summary>Looks at the world, straight on. Its half height is 5.4 units, one unit 100 pixels, unless a scene says otherwise.</summary>
public sealed class Camera : Component
{
    /// <summary>The first enabled camera tagged "Main", found at no cost.</summary>
    public static Camera? Main => null;

    /// <summary>Half the height of what it sees, in units.</summary>
    public float Size { get; set; } = 5.4f;

    /// <summary>Cameras of a higher depth draw over those of a lower one.</summary>
    public float Depth { get; set; }

    /// <summary>The object layers that it sees.</summary>
    public int Layers { get; set; } = ObjectLayers.Everything;

    /// <summary>The point of the world at this z that is seen at a point of the picture.</summary>
    public Vector3 ToWorld(Vector2 screen, float z = 0) => throw new NotImplementedException();

    /// <summary>Where a point of the world is seen, in pixels of the picture.</summary>
    public Vector2 ToScreen(Vector3 world) => throw new NotImplementedException();
}
