/*
 * Finds the mean frame time under each of eight kinds of magic and returns the highest. All of
 * them run one after another in the same hall, so MeasureWith has to end each one before the next
 * begins.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Bench.Limits;

/// <summary>Each wand in turn fills the school's hall, while a finger drags the panel to and fro. The heaviest magic counts.</summary>
internal sealed class MagicInHall : ILimit
{
    private const int Frames = 240;

    /// <summary>
    /// The signals are looked up each time this is read, which Measure does only after the hall
    /// exists.
    /// </summary>
    private static Action[] Magic =>
    [
        Signals.Get<MagicWandEnableBalloonsSignal>().Dispatch, Signals.Get<MagicWandEnableBubblesSignal>().Dispatch,
        Signals.Get<MagicWandEnableButterfliesSignal>().Dispatch, Signals.Get<MagicWandEnableFireworksSignal>().Dispatch,
        Signals.Get<MagicWandEnableFrogsSignal>().Dispatch, Signals.Get<MagicWandEnableGhostsSignal>().Dispatch,
        Signals.Get<MagicWandEnableHurricaneSignal>().Dispatch, Signals.Get<MagicWandEnableMagicLinesSignal>().Dispatch,
    ];

    public string Name => "a frame of the school's hall, full of magic";
    public double Max => 1.5;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var hall = new SchoolHall();
        hall.MovePanel();
        return Magic.Max(begin => MeasureWith(hall, begin));
    }

    private static double MeasureWith(SchoolHall hall, Action begin)
    {
        begin();
        hall.Play(3);
        hall.Press((960, 120));
        var start = Stopwatch.GetTimestamp();
        // The finger swings between x = 460 and x = 1460. One swing takes about 126 moves, so 240
        // moves make nearly two.
        for (var i = 0; i < Frames; i++)
            hall.Move((960 + 500 * MathF.Sin(i * 0.05f), 120), seconds: 0);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
        hall.Release();
        // The figure is already taken, so this clearing up costs nothing. Without the signal and
        // the second of play, one wand's magic could run into the next measurement.
        Signals.Get<HeroAnimationEndSignal>().Dispatch();
        hall.Play(1);
        return time;
    }
}
