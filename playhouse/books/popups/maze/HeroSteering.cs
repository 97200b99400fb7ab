using Playhouse.Gameplay;
using Direction = Playhouse.Books.MazeComponent.Direction;

namespace Playhouse.Books;

/// <summary>Leads the hero of a maze after a finger, and makes it larger while that holds it.</summary>
internal sealed class HeroSteering(MazeComponent piece)
{
    private readonly FingerTrace _trace = new();

    /// <summary>The cell under the finger, which stays when the finger goes. Negative for none.</summary>
    public (float Column, float Row) Target { get; private set; } = (-1, -1);

    public bool IsFingerDown { get; private set; }

    /// <summary>The finger that is down steers by its moves, instead of leading the hero to where it is.</summary>
    public bool UsesJoystick { get; private set; }

    public MazeJoystick Joystick { get; } = new();

    /// <summary>Its size at rest. Zero until a finger first takes hold of it.</summary>
    public Vector3 DefaultScale { get; set; }

    /// <param name="column">Negative, as the row, when there is nowhere to go any more.</param>
    public void Follow(int column, int row, bool mouseDown)
    {
        if (column < 0 && row < 0)
        {
            LetGo();
            return;
        }
        var isNear = Math.Abs(column - piece.column) <= 1 && Math.Abs(row - piece.row) <= 1;
        if (mouseDown)
        {
            UsesJoystick = piece.joystickControl && !isNear;
            _trace.Clear();
        }
        (column, row) = (Calc.Clamp(column, 0, piece.maze!.columns - 1), Calc.Clamp(row, 0, piece.maze.rows - 1));
        Target = (column, row);
        IsFingerDown = true;
        if (piece.IsCellEmpty(column, row))
            _trace.Add(column, row);
        if (mouseDown && isNear)
            Lift();
    }

    /// <summary>It still goes where the finger was.</summary>
    public void FingerUp()
    {
        if (!IsFingerDown)
            return;
        IsFingerDown = false;
        Joystick.Center();
        Settle(0.1f);
    }

    public void Walk()
    {
        if (!piece.IsOnCell)
            piece.GoOn();
        else if (Target.Column < 0)
            return;
        else if (piece.joystickControl && UsesJoystick)
            SteerByJoystick();
        else if (!FollowFinger() && IsFingerDown)
            Approach(Target.Column, Target.Row);
    }

    private void LetGo()
    {
        if (IsFingerDown)
            Settle(0.25f);
        IsFingerDown = false;
        Target = (-1, -1);
        Joystick.Forget();
        _trace.Clear();
    }

    private void Lift()
    {
        if (DefaultScale == default)
            DefaultScale = piece.Transform.Scale;
        TweenUI.Stop(piece);
        TweenUI.Scale(piece, 0.25f).To(DefaultScale * 1.5f)
            .OnComplete(() => TweenUI.Scale(piece, 0.1f).To(DefaultScale * 1.25f).Start())
            .Start();
    }

    private void Settle(float seconds)
    {
        if (DefaultScale == default)
            return;
        TweenUI.Stop(piece);
        TweenUI.Scale(piece, seconds).To(DefaultScale).Start();
    }

    private void SteerByJoystick()
    {
        if (!IsFingerDown)
        {
            Joystick.Forget();
            return;
        }
        // In a finer maze it takes more cells.
        var (unitX, unitY) = (piece.maze!.columns / 32f, piece.maze.rows / 24f);
        Joystick.Follow(Target.Column, Target.Row, 2 * unitX, 2 * unitY);
        Approach(piece.column + Joystick.Delta.X * 3 / unitX, piece.row + Joystick.Delta.Y * 3 / unitY);
    }

    private bool FollowFinger()
    {
        var (toColumn, toRow) = ((int)Target.Column, (int)Target.Row);
        if (!WalkTo(toColumn, toRow))
            return _trace.After((int)piece.column, (int)piece.row) is var (nextColumn, nextRow) && WalkTo(nextColumn, nextRow);
        _trace.Clear();
        _trace.Add(toColumn, toRow);
        return true;
    }

    /// <summary>Takes a step of the shortest way. False when that would lead around something.</summary>
    private bool WalkTo(int toColumn, int toRow)
    {
        var path = piece.FindPath(toColumn, toRow);
        if (path == null || path.Count > Math.Abs(piece.column - toColumn) + Math.Abs(piece.row - toRow) + 1)
            return false;
        piece.StepAlong(path);
        return true;
    }

    /// <summary>Without a way it goes in the finger's direction, and around a single thing that stands there.</summary>
    private void Approach(float toColumn, float toRow)
    {
        var (right, up) = (toColumn - piece.column, toRow - piece.row);
        var (width, height) = ((int)Math.Abs(right), (int)Math.Abs(up));
        var (sideways, upright) = (right > 0 ? Direction.Right : Direction.Left, up > 0 ? Direction.Up : Direction.Down);
        var (longer, shorter) = width > height ? (sideways, upright) : (upright, sideways);
        if ((Math.Max(width, height) >= 2 && piece.StepTo(longer)) || (Math.Min(width, height) >= 2 && piece.StepTo(shorter)))
            return;
        if (Math.Max(width, height) < 3 || width == height)
            return;
        var (ahead, beside) = width > height ? (Math.Sign(right), 0) : (0, Math.Sign(up));
        if (width > height)
            _ = (up >= 0 && StepIfFree(Direction.Up, ahead, 1)) || (up <= 0 && StepIfFree(Direction.Down, ahead, -1));
        else
            _ = (right >= 0 && StepIfFree(Direction.Right, 1, beside)) || (right <= 0 && StepIfFree(Direction.Left, -1, beside));

        bool StepIfFree(Direction direction, int aside, int above) =>
            piece.IsCellEmpty((int)piece.column + aside, (int)piece.row + above) && piece.StepTo(direction);
    }
}
