using System.Diagnostics;
using Director;
using Playhouse.Games.Cars;
using Stage;

namespace Bench.Fixtures;

/// <summary>
/// A race over every piece of its road with each of its toys, one after the other, in a car with all upgrades. A finger drives it to
/// the end.
/// </summary>
internal sealed class WholeRoad : CarsScene
{
    /// <summary>It usually takes 5.</summary>
    private const float SecondsAPiece = 20;

    private readonly double[] _spent;
    private readonly int[] _frames;
    private bool _hasSwitched;

    public WholeRoad(RaceKind race) : base(LongRoad.GameWith(race), ConstantsCars.GarageStandardScene)
    {
        var pieces = LongRoad.PiecesOf(race);
        _spent = new double[pieces];
        _frames = new int[pieces];
        WaitFor(ConstantsCars.GarageStandardScene);
        DressedCar.PutUpgradesOn(CarView.instance!);
        EntryPoints.Find(ConstantsCars.GetScenePathByName(race.Scene)).Load();
        WaitFor(race.Scene);
        PlayUntil(() => CarWheel.instance!.Get<CarSounds>()!._startedEngine);
        Press((1900, 200));
        PlayUntil(() => Place >= 1);
        for (var left = SecondsAPiece * pieces; Place < pieces - 0.5f; left -= FrameTime)
        {
            if (left < 0)
                throw new TimeoutException($"The car is stuck at {Place:0.0} pieces of {race.Scene}");
            Drive();
        }
    }

    /// <summary>Milliseconds of a frame on the piece where frames take longest.</summary>
    public double BusiestPiece => _spent.Zip(_frames, static (spent, frames) => spent / Math.Max(1, frames)).Max();

    /// <summary>Milliseconds of the longest frame that switches one piece on and another one off.</summary>
    public double LongestSwitch { get; private set; }

    /// <summary>Where the car is, in lengths of a piece from the beginning of the first one.</summary>
    private static float Place => CarWheel.instance!.rb2d.Position.X / RoadPiece.Length;

    /// <summary>Loading takes real time, however much is played meanwhile.</summary>
    private void WaitFor(string scene)
    {
        while (!IsIn(ConstantsCars.GetScenePathByName(scene)))
            Frame();
    }

    private void Drive()
    {
        var before = Place;
        var start = Stopwatch.GetTimestamp();
        Frame();
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // In the middle of a piece the next one is switched on, and its bodies follow with the next step.
        var isSwitch = MathF.Round(before) != MathF.Round(Place);
        if (isSwitch || _hasSwitched)
            LongestSwitch = Math.Max(LongestSwitch, time);
        _hasSwitched = isSwitch;
        _spent[(int)before] += time;
        _frames[(int)before]++;
    }
}
