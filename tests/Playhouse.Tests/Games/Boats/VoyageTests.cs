using Director;
using Playhouse.Games.Boats;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>Whole trips under one held finger, past all that lives and lies on the way.</summary>
public sealed class VoyageTests : SailingTests
{
    /// <summary>Seconds, with all that carries, lifts or holds the boat on its way.</summary>
    private const float Longest = 240;

    /// <summary>Seconds at top speed without something new to touch.</summary>
    private const float LongestWait = 5;

    private const float Look = 0.25f;

    /// <summary>Each boat sails, and to each port.</summary>
    public static TheoryData<string, IslandType, int> Voyages =>
    [
        .. from i in Enumerable.Range(0, Math.Max(BoatTemplates.All.Count, Ports.All.Count))
           select (BoatTemplates.All[i % BoatTemplates.All.Count].Name, Ports.All[i % Ports.All.Count].World, i + 1),
    ];

    [Theory]
    [MemberData(nameof(Voyages))]
    public void One_held_finger_finishes_from_each_port_and_there_is_always_something_new_to_touch(string boat, IslandType port, int seed)
    {
        Running.Seed = seed;
        SailOut(boat, port);
        Running.Press((1800, 500));
        var (start, touched, waits) = (Clock.Time, new HashSet<SceneObject>(), new List<(float Seconds, float X)>());
        for (var last = Clock.Time; !Finish.isFinish && Clock.Time - start < Longest;)
        {
            Running.Play(Look);
            if (!InPicture().Any(touched.Add))
                continue;
            waits.Add((Clock.Time - last, Boat.Transform.Position.X));
            last = Clock.Time;
        }
        Assert.True(Finish.isFinish, $"Stuck at {Boat.Transform.Position}");
        Assert.All(waits, wait => Assert.True(wait.Seconds <= LongestWait, $"Nothing new for {wait.Seconds} s before {wait.X}"));
        AssertNothingFailed();
    }

    /// <summary>What answers a finger and is seen.</summary>
    private static IEnumerable<SceneObject> InPicture() =>
        from component in Scenes.FindAll<Component>()
        where component is IPointerDown or IDragTouchable
        let thing = component.SceneObject
        where thing.GetAbove<BoatDrag>() == null && thing.Get<UiElement>() == null
        let pixel = Camera.Main!.ToScreen(thing.Transform.Position)
        where pixel.X > 0 && pixel.X < Screen.Width && pixel.Y > 0 && pixel.Y < Screen.Height
        select thing;
}
