namespace Playhouse.Games.Planes;

/// <summary>Lets the eyes of drawn friends follow the pilot.</summary>
internal static class Onlookers
{
    private const string Pupil = "pupil";

    /// <param name="reach">How far a pupil goes from the middle of its eye, in units.</param>
    public static EyesStaring Stares(this SceneObject friend, float reach = 0.06f)
    {
        var eyes = new EyesStaring { _radiusOfMovement = reach };
        AddPupils(friend.Transform, eyes._eyes);
        return friend.Add(eyes);
    }

    private static void AddPupils(Transform part, List<EyeStaring> eyes)
    {
        foreach (var child in part.Children)
            if (child.SceneObject.Name.StartsWith(Pupil, StringComparison.Ordinal))
                eyes.Add(new(child, part));
            else
                AddPupils(child, eyes);
    }
}
