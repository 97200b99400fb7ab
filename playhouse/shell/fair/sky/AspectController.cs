namespace Playhouse.Shell;

/// <summary>Lets the camera on its object see as much of the fair as the screen's shape allows.</summary>
public sealed class AspectController : Component
{
    private Camera? _camera;

    protected override void OnWake()
    {
        _camera = Get<Camera>();
        _camera?.Size = GameUtils.GetAspectRatio() switch
        {
            GameUtils.GameAspectRatio.FourToThree => 9,
            GameUtils.GameAspectRatio.NineteenToNine => 8,
            _ => 7.5f,
        };
    }

    /// <summary>The height at which the bushes in front stand.</summary>
    public static float GetBaushesYValue() => GameUtils.GetAspectRatio() == GameUtils.GameAspectRatio.FourToThree ? -8 : -7;
}
