/*
 * Sets the target's X and Y scale once, on waking: 1.1 for 16:9 and 19:9 screens, 1 for others,
 * with Z at 0.
 */
using static Playhouse.Core.GameUtils;

namespace Playhouse.Shell;

/// <summary>Makes the valley a little larger on wide screens.</summary>
public sealed class DinoIslandAspectController : Component
{
    private const float WideScale = 1.1f;

    internal Transform targetTransform = null!;

    protected override void OnWake()
    {
        var scale = GetAspectRatio() is GameAspectRatio.SixteenToNine or GameAspectRatio.NineteenToNine ? WideScale : 1;
        targetTransform.Scale = (scale, scale, 0);
    }
}
