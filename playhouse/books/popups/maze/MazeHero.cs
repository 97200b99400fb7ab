using Playhouse.Gameplay;

namespace Playhouse.Books;

// How the hero follows a finger.
public sealed partial class MazeComponent
{
    /// <summary>The cell under the finger, which stays when the finger goes. Negative for none.</summary>
    internal float targetHeroColumn = -1;

    internal float targetHeroRow = -1;

    internal bool fingerDown;

    /// <summary>Its size at rest. Zero until a finger first takes hold of it.</summary>
    internal Vector3 defaultScale;

    private readonly FingerTrace _trace = new();

    /// <summary>Comes in every frame with the cell under the finger.</summary>
    public void MoveHeroTo(int column, int row, bool mouseDown)
    {
        if (column < 0 && row < 0)
        {
            LetGo();
            return;
        }
        var isNear = Math.Abs(column - this.column) <= 1 && Math.Abs(row - this.row) <= 1;
        if (mouseDown)
        {
            useJoystick = joystickControl && !isNear;
            _trace.Clear();
        }
        (column, row) = (Calc.Clamp(column, 0, maze!.columns - 1), Calc.Clamp(row, 0, maze.rows - 1));
        (targetHeroColumn, targetHeroRow) = (column, row);
        fingerDown = true;
        if (IsCellEmpty(column, row))
            _trace.Add(column, row);
        if (mouseDown && isNear)
            Lift();
    }

    /// <summary>It still goes where the finger was.</summary>
    public void MoveHeroFingerUp()
    {
        if (!fingerDown)
            return;
        fingerDown = false;
        (joystickDeltaX, joystickDeltaY) = (0, 0);
        Settle(0.1f);
    }

    private void LetGo()
    {
        if (fingerDown)
            Settle(0.25f);
        fingerDown = false;
        (targetHeroColumn, targetHeroRow) = (-1, -1);
        ForgetJoystick();
        _trace.Clear();
    }

    private void Lift()
    {
        if (defaultScale == default)
            defaultScale = Transform.Scale;
        TweenUI.Stop(this);
        TweenUI.Scale(this, 0.25f).To(defaultScale * 1.5f)
            .OnComplete(() => TweenUI.Scale(this, 0.1f).To(defaultScale * 1.25f).Start())
            .Start();
    }

    private void Settle(float seconds)
    {
        if (defaultScale == default)
            return;
        TweenUI.Stop(this);
        TweenUI.Scale(this, seconds).To(defaultScale).Start();
    }

    private void HeroMovementUpdate()
    {
        if (!IsOnCell)
            GoOn();
        else if (targetHeroColumn < 0)
            return;
        else if (joystickControl && useJoystick)
            SteerByJoystick();
        else if (!FollowFinger() && fingerDown)
            Approach(targetHeroColumn, targetHeroRow);
    }

    private bool FollowFinger()
    {
        var (toColumn, toRow) = ((int)targetHeroColumn, (int)targetHeroRow);
        if (!WalkTo(toColumn, toRow))
            return _trace.After((int)column, (int)row) is var (nextColumn, nextRow) && WalkTo(nextColumn, nextRow);
        _trace.Clear();
        _trace.Add(toColumn, toRow);
        return true;
    }

    /// <summary>Takes a step of the shortest way. False when that would lead around something.</summary>
    private bool WalkTo(int toColumn, int toRow)
    {
        var path = maze!.astar!.Search((int)column, (int)row, toColumn, toRow, this);
        if (path == null || path.Count > Math.Abs(column - toColumn) + Math.Abs(row - toRow) + 1)
            return false;
        StepAlong(path);
        return true;
    }

    /// <summary>Without a way it goes in the finger's direction, and around a single thing that stands there.</summary>
    private void Approach(float toColumn, float toRow)
    {
        var (right, up) = (toColumn - column, toRow - row);
        var (width, height) = ((int)Math.Abs(right), (int)Math.Abs(up));
        var (sideways, upright) = (right > 0 ? Direction.Right : Direction.Left, up > 0 ? Direction.Up : Direction.Down);
        var (longer, shorter) = width > height ? (sideways, upright) : (upright, sideways);
        if ((Math.Max(width, height) >= 2 && Take(longer)) || (Math.Min(width, height) >= 2 && Take(shorter)))
            return;
        if (Math.Max(width, height) < 3 || width == height)
            return;
        var (ahead, beside) = width > height ? (Math.Sign(right), 0) : (0, Math.Sign(up));
        if (width > height)
            _ = (up >= 0 && IsFree(ahead, 1) && Take(Direction.Up)) || (up <= 0 && IsFree(ahead, -1) && Take(Direction.Down));
        else
            _ = (right >= 0 && IsFree(1, beside) && Take(Direction.Right)) || (right <= 0 && IsFree(-1, beside) && Take(Direction.Left));

        bool IsFree(int aside, int above) => IsCellEmpty((int)column + aside, (int)row + above);
    }

    private bool Take(Direction direction)
    {
        moveDirection = direction;
        return Move(direction);
    }
}
