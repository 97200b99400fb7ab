using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A key frame of a hero's paw: its place at a moment. The arms are drawn without elbows, so of a bent one only the part beyond the elbow
/// is seen.
/// </summary>
/// <param name="Out">The distance from the middle of the body, in units of the drawing.</param>
/// <param name="Up">The height above the shoulders.</param>
internal readonly record struct HeroPaws(float Time, float Out, float Up)
{
    private const string Raised = "raised-paws";

    private const float ArmLength = 1.22f;
    private const float Longest = 1.3f;
    private const float ArmAngle = 26;
    private const float Shoulder = 0.64f;
    private const float Elbow = 0.68f;

    private bool Hangs { get; init; }

    /// <summary>The arm's length: a paw that is far out has to reach beyond the large head.</summary>
    private float Size => Hangs ? 1 : Calc.Lerp(1, Longest, (Out - 1.1f) / 0.6f);

    private float Sine => (Out - Elbow) / (ArmLength * Size);

    /// <summary>Degrees outwards by which the arm is turned from where it hangs.</summary>
    public float Turned => Hangs ? 0 : 180 - ArmAngle - MathF.Asin(Sine) / Calc.ToRadians;

    private Vector2 Moved => Hangs ? default : new Vector2(Elbow - Shoulder,
        Up - ArmLength * Size * MathF.Sqrt(1 - Sine * Sine)) * HeroClipBuilder.Unit;

    public static HeroPaws Hang(float time) => new(time, 0, 0) { Hangs = true };

    /// <summary>Catches a food at once and carries it, until the last bite. Then the paws do without it, until they hang again.</summary>
    public static ClipItem[] Carry(string food, float lastBite, float end, params ReadOnlySpan<HeroPaws> paws)
    {
        List<Key> ways = [(0, 0.1f * HeroClipBuilder.Unit)];
        foreach (var held in paws)
            ways.Add((held.Time, held.Up * HeroClipBuilder.Unit));
        return
        [
            Switch(food, (0, true), (lastBite, false)), Lift(food, [.. ways]),
            Raise(0.08f, end), .. Hold("arm-left", [Hang(0), .. paws, Hang(end)]), .. Hold("arm-right", [Hang(0), .. paws, Hang(end)]),
        ];
    }

    public static ClipItem[] Hold(string arm, params ReadOnlySpan<HeroPaws> paws)
    {
        var side = arm == "arm-left" ? -1 : 1;
        var (ways, turns, sizes) = (new Key[paws.Length], new Key[paws.Length], new Key[paws.Length]);
        for (var i = 0; i < paws.Length; i++)
        {
            ways[i] = (paws[i].Time, side * paws[i].Moved.X, paws[i].Moved.Y);
            turns[i] = (paws[i].Time, side * paws[i].Turned);
            sizes[i] = (paws[i].Time, paws[i].Size);
        }
        return [Move(arm, ways), Turn(arm, turns), Scale(arm, sizes)];
    }

    /// <summary>Meanwhile the arms and what they hold lie before all else.</summary>
    public static ClipItem Raise(float from, float to) => Switch(Raised, (from, true), (to, false));

    public static void AddTo(Figure hero)
    {
        UpperArm.AddTo(hero, "arm-left", isLeft: true);
        UpperArm.AddTo(hero, "arm-right", isLeft: false);
        hero.SceneObject.Add(
            new SceneObject(Raised, new ArmsInFront { _arms = [hero.Part("arm-left"), hero.Part("arm-right")] }) { Active = false });
    }

    private sealed class ArmsInFront : Component
    {
        private const int Steps = 3;

        internal SceneObject[] _arms = [];

        protected override void OnEnable() => Lift(Steps);

        protected override void OnDisable() => Lift(-Steps);

        private void Lift(int steps)
        {
            foreach (var arm in _arms)
                foreach (var picture in arm.GetAllBelow<Renderer>(Search.All))
                    picture.Order += steps;
        }
    }
}
