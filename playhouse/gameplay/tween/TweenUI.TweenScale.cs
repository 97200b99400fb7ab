/*
 * Fills in missing ends from the target's scale at the start, then writes the eased scale with
 * each Apply.
 */
namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Scales its target, always within its parent.</summary>
    public class TweenScale : TweenVector3
    {
        protected override void Init() => Init(static thing => thing.Scale);

        protected override void Apply()
        {
            if (transform.Alive() is not { } scaled)
            {
                NDebug.Log("target is null on TweenScale");
                return;
            }
            // Axes without a start or an end keep their present scale.
            Apply(scaled.Scale);
            scaled.Scale = valueVector3;
        }
    }
}
