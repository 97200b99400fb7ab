namespace Playhouse.Games.Shapes;

/// <summary>The corners, edges and the middle of the picture as points of the world.</summary>
internal sealed class AnchorPositions
{
    private readonly Vector2[] _positions = new Vector2[(int)EntityAnchor.Count];

    /// <summary>The middle for whatever is no anchor.</summary>
    public Vector2 this[EntityAnchor anchor] => _positions[(int)(anchor is >= 0 and < EntityAnchor.Count ? anchor : EntityAnchor.Center)];

    /// <summary>Measures them anew. Without a camera they stay as they are.</summary>
    public void Update()
    {
        if (Camera.Main is not { } camera)
            return;
        var topLeft = camera.ToWorld((0, Screen.Height));
        var bottomRight = camera.ToWorld((Screen.Width, 0));
        var center = camera.ToWorld(Screen.All.Center);
        ReadOnlySpan<float> columns = [topLeft.X, center.X, bottomRight.X];
        ReadOnlySpan<float> rows = [topLeft.Y, center.Y, bottomRight.Y];
        for (var i = 0; i < _positions.Length; i++)
            _positions[i] = (columns[i % columns.Length], rows[i / columns.Length]);
    }
}
