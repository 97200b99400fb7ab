using Director;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>A child at the endless game, who always takes the lowest shape and needs the same time for each.</summary>
/// <param name="driver">Plays the finger.</param>
/// <param name="pace">Seconds from one fit to the next.</param>
internal sealed class PacedPlayer(Driver driver, float pace)
{
    private const float DragSeconds = 0.6f;

    private int _frames;

    public static bool IsOver => Forms.TopForm is ExtraGameMenuPopup { IsGameOver: true };

    private static FormManager Forms => IoC.Resolve<FormManager>()!;

    /// <summary>Since it began.</summary>
    public float Seconds => _frames * HostClock.SteadyFrame;

    /// <summary>Until so many seconds have passed, or the game is over.</summary>
    public void PlayUntil(float seconds)
    {
        while (!IsOver && Seconds < seconds)
            if (FindLowest() is { } shape)
                Fit(shape);
            else
                Pass(HostClock.SteadyFrame);
    }

    private static Shape? FindLowest() => Scenes.FindAll<Shape>()
        .Where(shape => shape is { Mode: ShapeMode.Fly, Hole.Mode: HoleMode.None } && shape.Transform.Position.Y < 5)
        .MinBy(shape => shape.Transform.Position.Y);

    private void Fit(Shape shape)
    {
        Pass(pace - DragSeconds);
        if (shape.Mode != ShapeMode.Fly || shape.Hole is not { } hole || IsOver)
            return;
        driver.Press(PlaceOf(shape));
        driver.Move(PlaceOf(hole), seconds: DragSeconds);
        driver.Release();
        _frames += (int)(DragSeconds / HostClock.SteadyFrame);
    }

    private static Place PlaceOf(DriftingPiece piece) => new(Camera.Main!.ToScreen(piece.Transform.Position));

    private void Pass(float seconds)
    {
        for (var left = seconds; left > HostClock.SteadyFrame / 2 && !IsOver; left -= HostClock.SteadyFrame, _frames++)
            driver.Frame();
    }
}
