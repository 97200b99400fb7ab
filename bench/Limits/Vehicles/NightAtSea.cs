/*
 * Times the boat scene with a full hold and many bubbles: Load drops up to 19 things into the
 * boat, which is then moved on and steered until 300 bubbles exist, and the mean of the next 600
 * frames is returned.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.Boats;
using Stage;

namespace Bench.Limits;

/// <summary>The mean frame late on a trip, in the dark, with a full hold and a trail of bubbles.</summary>
internal sealed class NightAtSea : ILimit
{
    private const float Place = 800;
    private const int Things = 19;
    private const int Bubbles = 300;
    private const int Frames = 600;

    public string Name => $"a frame at sea at night with {Bubbles} bubbles and a full hold";
    public double Max => 4;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene);
        sea.SetOut();
        var boat = BoatDrag.instance!;
        Load(sea, boat);
        boat.Transform.SetPositionXY(Place, boat.yPosition);
        // No release follows, so the finger stays down through the measured frames.
        sea.Press((1800, 500));
        (boat.bubbles!.frequency, boat.bubbles.bubbleSpawnRate) = (50, 3);
        sea.PlayUntil(() => Scenes.FindAll<WaterBubble>().Count() >= Bubbles);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            sea.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private static void Load(BoatsScene sea, BoatDrag boat)
    {
        // The list is complete before the loop plays frames and moves what was found.
        foreach (var thing in Scenes.FindAll<ObjectDrag>().Where(thing => thing.canDropToBoat).Take(Things).ToList())
        {
            thing.Transform.SetPositionXY(boat.Transform.Position + (3, 3));
            sea.Play(0.1f);
            thing.OnClick();
            // The next thing has to wait until the boat reports this one as dropped.
            sea.PlayUntil(() => boat.drop.GetDropped() == thing && thing.isActive);
        }
    }
}
