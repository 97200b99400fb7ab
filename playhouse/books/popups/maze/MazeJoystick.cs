namespace Playhouse.Books;

/// <summary>Steers by the moves of a finger, wherever that is. The last clear move counts until the next one.</summary>
internal sealed class MazeJoystick
{
    /// <summary>The cell from which the finger's moves count.</summary>
    public (float Column, float Row)? Press { get; private set; }

    /// <summary>The finger's last clear move, in cells.</summary>
    public (float X, float Y) Delta { get; private set; }

    /// <summary>Comes in every frame with the cell under the finger.</summary>
    /// <param name="clearX">How many cells make a clear move to the side.</param>
    /// <param name="clearY">How many do up or down.</param>
    public void Follow(float column, float row, float clearX, float clearY)
    {
        Press ??= (column, row);
        var (x, y) = (column - Press.Value.Column, row - Press.Value.Row);
        x = Math.Abs(x) < 0.75f * Math.Abs(y) ? 0 : x;
        y = Math.Abs(y) < 0.75f * Math.Abs(x) ? 0 : y;
        if (Math.Abs(x) >= clearX || Math.Abs(y) >= clearY)
            (Press, Delta) = ((column, row), (x, y));
    }

    /// <summary>Stops, though further moves count from where the last one ended.</summary>
    public void Center() => Delta = default;

    public void Forget() => (Press, Delta) = (null, default);
}
