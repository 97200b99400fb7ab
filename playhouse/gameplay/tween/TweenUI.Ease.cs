/*
 * Holds the curves that turn a tween's progress into the share of the way it shows. Base calls the
 * chosen one in each step and passes the result on through easevalue. Most curves hand over to
 * Eases.At; the linear, spring and exponential ones are worked out here. Of picks a curve by its
 * number from a table, so a new curve needs a method and an entry at the place of its EaseType.
 */
namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>How much of the way is done after a share of the time, from 0 to 1.</summary>
    public static class Ease
    {
        /// <summary>In the order of <see cref="EaseType"/>.</summary>
        private static readonly Func<float, float>[] _all =
        [
            linear, clerp, spring,
            easeInQuad, easeOutQuad, easeInOutQuad,
            easeInCubic, easeOutCubic, easeInOutCubic,
            easeInQuart, easeOutQuart, easeInOutQuart,
            easeInQuint, easeOutQuint, easeInOutQuint,
            easeInSine, easeOutSine, easeInOutSine,
            easeInExpo, easeOutExpo, easeInOutExpo,
            easeInCirc, easeOutCirc, easeInOutCirc,
            easeInBounce, easeOutBounce, easeInOutBounce,
            easeInBack, easeOutBack, easeInOutBack,
            easeInElastic, easeOutElastic, easeInOutElastic,
        ];

        public static float linear(float t) => t;

        /// <summary>
        /// Same values as linear, but its own entry in the table keeps the later ones at their
        /// numbers.
        /// </summary>
        public static float clerp(float t) => t;

        /// <summary>Overshoots, and swings ever faster as it settles.</summary>
        public static float spring(float t)
        {
            // Above 1, the power below would have a negative base and give NaN.
            t = Calc.Clamp01(t);
            // The angle grows with the fourth power of t, hence the quickening, while the last
            // factor fades the swing to 0 at t = 1.
            var swing = MathF.Sin(MathF.PI * t * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f);
            // The stretch falls from 2.2 to 1, so the curve ends exactly at 1. At t = 0.5 the
            // swing is about 0.157, and 0.657 * 1.6 gives 1.05, already past the goal.
            return (t + swing) * (1 + 1.2f * (1 - t));
        }

        /// <summary>
        /// Stage.Ease is written out because Ease alone means this class here.
        /// </summary>
        public static float easeInQuad(float t) => Eases.At(Stage.Ease.InQuad, t);
        public static float easeOutQuad(float t) => Eases.At(Stage.Ease.OutQuad, t);
        public static float easeInOutQuad(float t) => Eases.At(Stage.Ease.InOutQuad, t);

        public static float easeInCubic(float t) => Eases.At(Stage.Ease.InCubic, t);
        public static float easeOutCubic(float t) => Eases.At(Stage.Ease.OutCubic, t);
        public static float easeInOutCubic(float t) => Eases.At(Stage.Ease.InOutCubic, t);

        public static float easeInQuart(float t) => Eases.At(Stage.Ease.InQuart, t);
        public static float easeOutQuart(float t) => Eases.At(Stage.Ease.OutQuart, t);
        public static float easeInOutQuart(float t) => Eases.At(Stage.Ease.InOutQuart, t);

        public static float easeInQuint(float t) => Eases.At(Stage.Ease.InQuint, t);
        public static float easeOutQuint(float t) => Eases.At(Stage.Ease.OutQuint, t);
        public static float easeInOutQuint(float t) => Eases.At(Stage.Ease.InOutQuint, t);

        public static float easeInSine(float t) => Eases.At(Stage.Ease.InSine, t);
        public static float easeOutSine(float t) => Eases.At(Stage.Ease.OutSine, t);
        public static float easeInOutSine(float t) => Eases.At(Stage.Ease.InOutSine, t);

        // Unlike the stage's, these three miss their slow ends by up to a thousandth.
        public static float easeInExpo(float t) => MathF.Pow(2, 10 * (t - 1));
        /// <summary>
        /// The in-curve turned about its middle: exactly 0 at t = 0, but 1 - 2^-10, about 0.999, at
        /// t = 1.
        /// </summary>
        public static float easeOutExpo(float t) => 1 - easeInExpo(1 - t);
        /// <summary>
        /// Two half-size curves that meet at 0.5. For t = 0.75 it is 1 - 2^-5 / 2, about 0.984.
        /// </summary>
        public static float easeInOutExpo(float t) => t < 0.5f ? easeInExpo(2 * t) / 2 : 1 - easeInExpo(2 - 2 * t) / 2;

        public static float easeInCirc(float t) => Eases.At(Stage.Ease.InCirc, t);
        public static float easeOutCirc(float t) => Eases.At(Stage.Ease.OutCirc, t);
        public static float easeInOutCirc(float t) => Eases.At(Stage.Ease.InOutCirc, t);

        public static float easeInBounce(float t) => Eases.At(Stage.Ease.InBounce, t);
        public static float easeOutBounce(float t) => Eases.At(Stage.Ease.OutBounce, t);
        public static float easeInOutBounce(float t) => Eases.At(Stage.Ease.InOutBounce, t);

        /// <summary>
        /// Base limits the progress that goes in, not the value that comes out: one beyond 0 or 1
        /// reaches Apply as it is.
        /// </summary>
        public static float easeInBack(float t) => Eases.At(Stage.Ease.InBack, t);
        public static float easeOutBack(float t) => Eases.At(Stage.Ease.OutBack, t);
        public static float easeInOutBack(float t) => Eases.At(Stage.Ease.InOutBack, t);

        public static float easeInElastic(float t) => Eases.At(Stage.Ease.InElastic, t);
        public static float easeOutElastic(float t) => Eases.At(Stage.Ease.OutElastic, t);
        public static float easeInOutElastic(float t) => Eases.At(Stage.Ease.InOutElastic, t);

        /// <summary>
        /// As uint a negative number becomes huge, so one comparison catches both ends: 4 gives
        /// easeOutQuad, -1 gives easeInOutQuad.
        /// </summary>
        internal static Func<float, float> Of(EaseType type) => (uint)type < _all.Length ? _all[(int)type] : easeInOutQuad;
    }
}
