using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Three little animals in a bush, whose eyes follow the car. It stands behind the road at its origin.</summary>
internal static class EyesBush
{
    private const float Size = 1.35f;

    // How far each pupil moves, in pixels of the drawing: the rabbit in the middle has larger eyes.
    private static readonly float[] _reaches = [4.5f, 4.5f, 6, 6, 4.5f, 4.5f];

    private static readonly Clip _blinks = new("blinks", 5.2f,
    [
        .. Blink(1, 2, at: [1.1f, 1.5f]),
        .. Blink(3, 4, at: [2.3f, 4.3f]),
        .. Blink(5, 6, at: [0.4f, 3.4f]),
    ])
    { Loops = true, StaggersStart = true };

    private static readonly AnimatorMachine _machine = new() { States = [new("Blinks", _blinks)] };

    public static SceneObject Make()
    {
        var bush = RoadFigure.Make("eyes-bush", RoadSortingOrders.Scenery, _machine, Size);
        bush.Add(new StalkingEye { eyes = [.. _reaches.Select((pixels, i) => EyeOf(bush.Get<Figure>()!, i + 1, pixels))] });
        return RoadFigure.Behind("EyesBush", bush.Swells("rustle", by: 0.15f));
    }

    private static Eye EyeOf(Figure bush, int number, float pixels) => new(
        bush.Part($"eye-{number}").Transform,
        bush.Part($"pupil-{number}").Transform,
        radiusOfMovement: pixels / Screen.PixelsPerUnit * RoadScenery.Scale * Size);

    private static IEnumerable<ClipItem> Blink(int left, int right, float[] at)
    {
        Key[] keys = [.. at.SelectMany(static time =>
            new Key[] { (time, 1, 1), (time + 0.04f, 1, 0.1f), (time + 0.12f, 1, 0.1f), (time + 0.16f, 1, 1) })];
        return [Scale($"eye-{left}", keys), Scale($"eye-{right}", keys)];
    }
}
