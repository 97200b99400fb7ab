using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The little island on which a friend stands in the sky. Each world has its own.</summary>
internal static class Isle
{
    public const string Name = "Isle";

    /// <summary>From the ground to the lowest tip.</summary>
    public const float Depth = 2.4f;

    /// <summary>Who lives below: each isle has some of them.</summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("life", Rest(8,
        Turn("carrot", ToAndFro(8, 3, -5, 5)),
        Lift("mole", (0, 0), (3, 0), (3.3f, -0.22f), (4.6f, -0.22f), (4.9f, 0)),
        Turn("worm", ToAndFro(8, 4, -5, 6)),
        Turn("cactus", ToAndFro(8, 3, -3, 3)),
        Stretch("lizard", ToAndFro(8, 4, 1, 1.04f)),
        Scale("snore", ToAndFro(8, 4, 0.6f, 1.15f)),
        Turn("fan", Key.Linear(0, 0), Key.Linear(8, -1080)),
        Scale("glow", ToAndFro(8, 4, 1, 1.12f)),
        Move("fish", ToAndFro(8, 2, (-0.06f, 0), (0.06f, 0.02f))),
        Blinks(1.6f, "eye*"))));

    /// <summary>Makes an isle, drawn behind all that stands on it. Its middle is on the ground.</summary>
    public static SceneObject Make()
    {
        var isle = Content.Figure($"{PlaneWorlds.Of(DefaultPlane.World).Name}-isle");
        isle.Name = Name;
        isle.Add(new SortingGroup { Order = -1 });
        isle.Add(new Animator(_machine));
        return isle;
    }
}
