using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Where the raccoon has its paws while it eats. Its arms have no elbows: bent, they are seen only from there on, and before its face.
/// </summary>
/// <param name="Out">From the middle to each paw, in units of the drawing.</param>
/// <param name="Up">From the shoulders to the paws.</param>
internal readonly record struct FoodPaws(float Time, float Out, float Up)
{
    private const string Raised = "food-raised-paws";

    private const float ArmLength = 1.22f;
    private const float ArmAngle = 26;
    private const float Shoulder = 0.64f;
    private const float Elbow = 0.68f;

    /// <summary>Catches a food at once and carries it, until the last bite. Then the paws do without it, until they hang again.</summary>
    public static ClipItem[] Carry(string food, float lastBite, float end, params ReadOnlySpan<FoodPaws> paws)
    {
        List<Key> ways = [(0, 0.1f * FoodPose.Unit)];
        foreach (var held in paws)
            ways.Add((held.Time, held.Up * FoodPose.Unit));
        return
        [
            Switch(food, (0, true), (lastBite, false)), Lift(food, [.. ways]),
            Switch(Raised, (0.08f, true), (end, false)),
            .. Hold("arm-left", 0, end, paws), .. Hold("arm-right", 0, end, paws),
        ];
    }

    /// <summary>One paw alone.</summary>
    public static ClipItem[] Hold(string arm, float from, float to, params ReadOnlySpan<FoodPaws> paws)
    {
        var side = arm == "arm-left" ? -1 : 1;
        List<Key> ways = [(from, 0, 0)], turns = [(from, 0)];
        foreach (var held in paws)
        {
            var sin = (held.Out - Elbow) / ArmLength;
            ways.Add((held.Time, side * (Elbow - Shoulder) * FoodPose.Unit, (held.Up - ArmLength * MathF.Sqrt(1 - sin * sin)) * FoodPose.Unit));
            turns.Add((held.Time, side * (180 - ArmAngle - MathF.Asin(sin) / Calc.ToRadians)));
        }
        return [Move(arm, [.. ways, (to, 0, 0)]), Turn(arm, [.. turns, (to, 0)])];
    }

    public static void AddTo(Figure raccoon) => raccoon.SceneObject.Add(
        new SceneObject(Raised, new ArmsInFront { _arms = [raccoon.Part("arm-left"), raccoon.Part("arm-right")] }) { Active = false });

    /// <summary>While it is switched on, the arms and what they hold lie before all else.</summary>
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
