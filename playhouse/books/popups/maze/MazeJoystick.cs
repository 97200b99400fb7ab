namespace Playhouse.Books;

// Steers the hero by the moves of a finger that is somewhere else.
public sealed partial class MazeComponent
{
    /// <summary>The board's setting.</summary>
    internal bool joystickControl = true;

    /// <summary>The finger that is down steers by its moves, instead of leading the hero to where it is.</summary>
    internal bool useJoystick;

    /// <summary>The cell from which the finger's moves count; negative for none.</summary>
    internal float joystickPressColumn = -1;

    internal float joystickPressRow = -1;

    /// <summary>The finger's last clear move, in cells.</summary>
    internal float joystickDeltaX;

    internal float joystickDeltaY;

    private void SteerByJoystick()
    {
        if (!fingerDown)
        {
            ForgetJoystick();
            return;
        }
        if (joystickPressColumn < 0)
        {
            (joystickPressColumn, joystickPressRow) = (targetHeroColumn, targetHeroRow);
            return;
        }
        var (x, y) = (targetHeroColumn - joystickPressColumn, targetHeroRow - joystickPressRow);
        x = Math.Abs(x) < 0.75f * Math.Abs(y) ? 0 : x;
        y = Math.Abs(y) < 0.75f * Math.Abs(x) ? 0 : y;
        // In a finer maze it takes more cells.
        var (unitX, unitY) = (maze!.columns / 32f, maze.rows / 24f);
        if (Math.Abs(x) >= 2 * unitX || Math.Abs(y) >= 2 * unitY)
        {
            (joystickDeltaX, joystickDeltaY) = (x, y);
            (joystickPressColumn, joystickPressRow) = (targetHeroColumn, targetHeroRow);
        }
        Approach(column + joystickDeltaX * 3 / unitX, row + joystickDeltaY * 3 / unitY);
    }

    private void ForgetJoystick()
    {
        (joystickPressColumn, joystickPressRow) = (-1, -1);
        (joystickDeltaX, joystickDeltaY) = (0, 0);
    }
}
