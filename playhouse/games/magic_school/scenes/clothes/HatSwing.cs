namespace Playhouse.Games.MagicSchool;

/// <summary>A tassel, a bell or a plume hangs from its hat, and turns as far as the hat's "Inclination" says.</summary>
internal static class HatSwing
{
    private const string Part = "swing";
    private const float Angle = 25;

    private static readonly Clip _swings = new("swings", 1, Clip.Turn(Part, (0, Angle), (0.5f, 0), (1, -Angle)));

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Float("Inclination", 0.5f)],
        States = [new("swings", _swings) { TimeParameter = "Inclination" }],
    };

    public static bool IsSwinging(SceneObject hat) => hat.Child(Part) != null;

    public static Animator AddTo(SceneObject hat) => hat.Add(new Animator(_machine));
}
