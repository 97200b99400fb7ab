using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Lets the eyes of drawn friends follow the pilot.</summary>
internal static class Onlookers
{
    private const string Pupil = "pupil";

    /// <summary>Lets all its eyes follow the pilot the same way.</summary>
    /// <param name="reach">How far a pupil goes from the middle of its eye, in units.</param>
    public static EyesStaring WatchPilot(this SceneObject friend, float reach = 0.06f) => friend.Add(new EyesStaring
    {
        _radiusOfMovement = reach,
        _eyes = [.. PupilsOf(friend).Select(static pupil => new EyeStaring(pupil, pupil.Parent!))],
    });

    /// <summary>Its eyes for a <see cref="StalkingEye"/>, where each follows for itself.</summary>
    /// <param name="reach">How far a pupil goes, in units of the drawing: it fits whatever size the friend has.</param>
    public static Eye[] EyesOf(SceneObject friend, float reach) =>
        [.. PupilsOf(friend).Select(pupil => new Eye(pupil.Parent!, pupil, reach))];

    private static IEnumerable<Transform> PupilsOf(SceneObject friend) =>
        friend.GetAllBelow<Transform>(Search.All).Where(static part => part.SceneObject.Name.StartsWith(Pupil, StringComparison.Ordinal));
}
