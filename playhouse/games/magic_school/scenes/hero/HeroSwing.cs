using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>How the raccoon hangs while it is carried: it leans into its way, its limbs stay behind, kick and flutter.</summary>
internal static class HeroSwing
{
    private const string Body = "body";

    /// <summary>Seconds to and fro.</summary>
    private const float Swing = 0.8f;

    /// <summary>
    /// For each part of the raccoon, in degrees to the left: how it hangs, how far it stays behind at full speed, and how far it swings
    /// by itself, the legs one after the other.
    /// </summary>
    private static readonly (string Part, float Hangs, float StaysBehind, float Swings)[] _parts =
    [
        ("tail", 8, 22, 7),
        ("leg-left", -6, 32, 12),
        ("leg-right", 6, 32, -12),
        ("arm-left", -62, 26, 10),
        ("arm-right", 62, 26, -10),
        ("head", 0, 5, 2),
        ("ear-left", 6, -26, 5),
        ("ear-right", -6, -26, 5),
    ];

    private static readonly Clip _leans = new("leans", 1,
        [Leans(Body, 0, 13), .. _parts.Select(part => Leans(part.Part, part.Hangs, part.StaysBehind))]);

    private static readonly Clip _swings = new("swings", Swing,
        [.. _parts.Select(part => Swings(part.Part, part.Swings))])
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Float("Inclination", 0.5f)],
        States = [new("leans", _leans) { TimeParameter = "Inclination" }],
        Above = [new("Swing", new MachineState("swings", _swings))],
    };

    /// <summary>Stands beside the raccoon, and turns "Inclination" into the way in which each part is to hang.</summary>
    public static SceneObject Make()
    {
        var lean = new SceneObject("Lean", new Animator(_machine));
        lean.Add(Body);
        foreach (var (part, _, _, _) in _parts)
            lean.Add(part).Add(Swinging(part));
        return lean;
    }

    /// <summary>Ties the raccoon and its parts to a <see cref="Make"/>. Nothing is felt of it until these are switched on.</summary>
    public static Constraint[] Tie(Figure raccoon, SceneObject lean) =>
    [
        Tie(raccoon.SceneObject, lean.Child(Body)!),
        .. _parts.Select(part => Tie(raccoon.Part(part.Part), lean.Child($"{part.Part}/{Swinging(part.Part)}")!)),
    ];

    private static Constraint Tie(SceneObject part, SceneObject to) =>
        part.Add(new Constraint(to.Transform) { Moves = false, Weight = 0, Enabled = false });

    private static string Swinging(string part) => $"{part} swinging";

    private static ClipItem Leans(string part, float hangs, float staysBehind) =>
        Turn(part, (0, hangs + staysBehind), (0.5f, hangs), (1, hangs - staysBehind));

    private static ClipItem Swings(string part, float angle) => Turn(Swinging(part), ToAndFro(Swing, 1, -angle, angle));
}
